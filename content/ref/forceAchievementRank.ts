import { goodsList, int, picture, table } from '#tools/ref/table';

/** Force achievement ranking rewards. */
export default table({
    columns: {
        endRank: int,
        point: int,
        startRank: int,
        icon: picture,
        reward: goodsList,
    },
    rows: [],
});
