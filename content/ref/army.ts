import { goodsList, table } from '#tools/ref/table';
import { armyColumns } from './_army';

/** Armies that nobody plays. */
export default table({
    key: ['id'],
    columns: {
        ...armyColumns,
        reward: goodsList,
    },
    rows: [],
});
