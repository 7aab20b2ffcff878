import { GUN } from '#content/map/mainCity';
import { gun } from './_scene';

const weapon = gun(GUN, [[1500, 4500]]);

/** The gun rises behind the wall and opens fire. */
export default (
    <com
        w={0}
        h={0}
        motions={{ t0: [{ of: '静止', at: 0, ms: 900, y: [70, 0], alpha: [0, 1], ease: 'cubicOut' }, ...weapon.steps] }}
    >
        {weapon.elements}
    </com>
);
