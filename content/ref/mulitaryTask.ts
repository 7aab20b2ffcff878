import { conditions, goodsList, int, table, text } from '#tools/ref/table';

/** Military tasks outside of the ranks. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        completeCondition: conditions,
        rewards: goodsList,
    },
    rows: [],
});
