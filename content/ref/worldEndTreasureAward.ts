import { goodsList, int, table } from '#tools/ref/table';

/** World-end treasure count rewards. */
export default table({
    key: ['id', 'round'],
    columns: {
        id: int,
        round: int,
        times: int,
        reward: goodsList,
    },
    rows: [],
});
