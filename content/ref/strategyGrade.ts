import { goodsList, int, list, picture, record, ref, table } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** Tactics by grade. */
export default table({
    key: ['id', 'grade'],
    columns: {
        id: ref('strategy'),
        grade: int,
        attribute: bonuses,
        conditions: list(record({ type: int, value: int })),
        number: int,
        icon: picture,
        consume: goodsList,
    },
    rows: [],
});
