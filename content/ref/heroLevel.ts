import { int, ref, table } from '#tools/ref/table';
import { range, roundTo, through } from './_curves';
import { soldiers, steps } from './_soldiers';

/** Steps of growth that a level is worth to soldiers. */
const STEPS = 1 / 3;

const early = through([2, 50], [3, 110], [10, 410], [20, 1020], [40, 2940], [50, 4980]);
const exp = (level: number): number => {
    if (level === 1) return 0;
    return level < 50 ? roundTo(10, early(level)) : 4980 + 300 * (level - 50);
};

/** What heroes add to their soldiers by level. */
export default table({
    key: ['soldierType', 'level'],
    columns: {
        soldierType: ref('soldier'),
        level: int,
        armyNumber: int,
        attack: int,
        defence: int,
        /** From the level below. */
        exp: int,
    },
    rows: soldiers.flatMap((soldier) =>
        range(1, 200).map((level) => ({
            soldierType: soldier.resId,
            level,
            ...steps(soldier, STEPS * level),
            exp: exp(level),
        })),
    ),
});
