import { roundFace } from './_round';

// Finds the next city that a team could attack.
export default (
    <button w={84} h={96} sound="dianji1">
        {roundFace({ title: '攻城', icon: '攻城' })}
    </button>
);
