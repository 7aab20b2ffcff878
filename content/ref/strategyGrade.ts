import { goodsList, int, list, picture, record, ref, table } from '#tools/ref/table';
import { bonuses, raisesBy } from './_bonus';
import { range } from './_curves';
import { item } from './_goods';
import { tactics, WORTH } from './_tactics';

/** Tactics by grade. */
export default table({
    key: ['id', 'grade'],
    columns: {
        id: ref('strategy'),
        grade: int,
        attribute: bonuses,
        /** Only against a job (1) or a tactic (2). */
        conditions: list(record({ type: int, value: int })),
        /** Heroes who have to know the tactic before it can rise to this grade. */
        number: int,
        icon: picture,
        consume: goodsList,
    },
    rows: tactics.flatMap(({ icon, grade: each }, i) =>
        range(1, 6).map((grade) => ({
            id: i + 1,
            grade,
            attribute: grade === 1 ? [] : [raisesBy(WORTH * grade, ...each)],
            conditions: [],
            number: grade,
            icon: `ui://图标_战术/${icon}_${grade}`,
            consume: grade === 1 ? [] : [item('战术沙盘', 20 * grade ** 2)],
        })),
    ),
});
