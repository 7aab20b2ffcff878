import { roundFace } from './_round';

// Leads to the city of which the player is the castellan.
export default (
    <button w={84} h={96} sound="dianji1">
        {roundFace({ title: '城市', icon: '城市' })}
    </button>
);
