import { roundFace } from './_round';

// The training order of the force: for officers who may give it.
export default (
    <button w={84} h={96} sound="dianji1">
        {roundFace({ title: '训练', icon: '训练' })}
    </button>
);
