import { goodsList, int, table } from '#tools/ref/table';

/** Tournament rewards. */
export default table({
    key: ['level', 'ranking'],
    columns: {
        level: int,
        ranking: int,
        rewardRank: int,
        rewards: goodsList,
    },
    rows: [],
});
