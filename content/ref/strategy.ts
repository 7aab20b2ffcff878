import { goodsList, int, table, text } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** Tactics by level. */
export default table({
    key: ['id', 'level'],
    columns: {
        id: int,
        level: int,
        name: text,
        attribute: bonuses,
        attributeBase: bonuses,
        attributeHigh: bonuses,
        grade: int,
        strategyId: int,
        consume: goodsList,
    },
    rows: [],
});
