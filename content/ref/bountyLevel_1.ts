import { goodsList, int, table } from '#tools/ref/table';

export const columns = {
    level: int,
    bountyExp: int,
    highReward: goodsList,
    reward: goodsList,
};

/** Season-pass levels and rewards, edition 1. */
export default table({
    key: ['level'],
    columns,
    rows: [],
});
