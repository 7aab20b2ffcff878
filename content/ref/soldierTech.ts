import { int, ref, table } from '#tools/ref/table';
import { range, roundTo } from './_curves';
import { soldiers, steps } from './_soldiers';

const HIGHEST = 60;
const chance = (level: number) => (level <= 20 ? 900 : level <= 40 ? 600 : 500);

/** What the levels of soldier technology bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('soldier'),
        level: int,
        armyNumber: int,
        attack: int,
        defence: int,
        /** What has to be studied before the next level can be tried. */
        exp: int,
        /** The chance of success, in thousandths. */
        pro: int,
    },
    rows: soldiers.flatMap((soldier) =>
        range(1, HIGHEST).map((level) => ({
            resId: soldier.resId,
            level,
            ...steps(soldier, level),
            exp: roundTo(100, 4500 + (15_000 * (level - 1)) / (HIGHEST - 1)),
            pro: chance(level),
        })),
    ),
});
