import { goodsList, int, table } from '#tools/ref/table';

/** End-of-day treasure count rewards. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        times: int,
        reward: goodsList,
    },
    rows: [],
});
