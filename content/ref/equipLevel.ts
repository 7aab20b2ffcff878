import { goodsList, int, ref, table } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** What strengthening costs and brings. */
export default table({
    key: ['level', 'type'],
    columns: {
        level: int,
        type: ref('equipType'),
        addPro: int,
        addProgress: int,
        attributeBase: bonuses,
        /** What this level adds besides. */
        attributeHigh: bonuses,
        point: int,
        /** The chance of success, in thousandths. */
        pro: int,
        consume: goodsList,
    },
    rows: [],
});
