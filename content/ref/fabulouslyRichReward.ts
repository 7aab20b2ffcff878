import { goodsList, int, table } from '#tools/ref/table';

/** Fabulously-rich count rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        times: int,
        reward: goodsList,
    },
    rows: [],
});
