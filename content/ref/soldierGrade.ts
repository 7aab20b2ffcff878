import { goodsList, int, ref, table } from '#tools/ref/table';
import { range } from './_curves';
import { item, power } from './_goods';
import { GREEN, RED } from './_quality';
import { soldiers, steps } from './_soldiers';

const HIGHEST = 100;
/** Grades that share a colour. */
const COLOUR = HIGHEST / (RED - GREEN + 1);

/** What the grades of soldiers cost and bring. */
export default table({
    key: ['resId', 'grade'],
    columns: {
        resId: ref('soldier'),
        grade: int,
        quality: int,
        /** All that the grades up to this one add. */
        attack: int,
        defence: int,
        armyNumber: int,
        /** Badges and power for this grade. */
        consume: goodsList,
    },
    rows: soldiers.flatMap((soldier) =>
        range(0, HIGHEST).map((grade) => ({
            resId: soldier.resId,
            grade,
            quality: Math.min(GREEN + Math.floor(grade / COLOUR), RED),
            ...steps(soldier, grade),
            consume: grade ? [item(`${soldier.name}徽章`, Math.ceil(grade / 10)), power(500 * grade)] : [],
        })),
    ),
});
