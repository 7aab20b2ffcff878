import { goodsList, int, list, table } from '#tools/ref/table';

/** City income ranking rewards by rank range. */
export default table({
    columns: {
        /** One rank, or the first and the last of several. */
        index: list(int),
        reward: goodsList,
    },
    rows: [],
});
