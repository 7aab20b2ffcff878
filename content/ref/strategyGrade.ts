import { Against } from '#app/game/model/hero/tacticsRules';
import { goodsList, int, list, picture, record, ref, table } from '#tools/ref/table';
import { bonuses, raisesBy } from './_bonus';
import { range } from './_curves';
import { item } from './_goods';
import { tactics, WORTH } from './_tactics';
import heroJob from './heroJob';

/** Thousandths that a grade adds: more where it only holds against somebody. */
const ALWAYS = 1.2 * WORTH;
const SOMETIMES = 2.5 * WORTH;

/** The third grade holds against a profession, the fifth against the tactic that this one gets the better of. */
function conditionsOf(place: number, grade: number) {
    if (grade === 3) return [{ type: Against.job, value: (place % heroJob.rows.length) + 1 }];
    return grade === 5 ? [{ type: Against.tactics, value: ((place + 1) % tactics.length) + 1 }] : [];
}

/** Tactics by grade. */
export default table({
    key: ['id', 'grade'],
    columns: {
        id: ref('strategy'),
        grade: int,
        /** What this grade adds to those before it. */
        attribute: bonuses,
        /** Only `Against` a job or a tactic. */
        conditions: list(record({ type: int, value: int })),
        /** Heroes who have to know the tactic before it can rise to this grade. */
        number: int,
        icon: picture,
        consume: goodsList,
    },
    rows: tactics.flatMap(({ icon, grade: each }, i) =>
        range(1, 6).map((grade) => {
            const conditions = conditionsOf(i, grade);
            return {
                id: i + 1,
                grade,
                attribute: grade === 1 ? [] : [raisesBy(conditions.length ? SOMETIMES : ALWAYS, ...each)],
                conditions,
                number: grade,
                icon: `ui://图标_战术/${icon}_${grade}`,
                consume: grade === 1 ? [] : [item('战术沙盘', 20 * grade ** 2)],
            };
        }),
    ),
});
