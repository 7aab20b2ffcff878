/*
 * Builds 200 levels; the function passed in gives 50 in band 0, 100 in band 1, and 500 from band 9
 * on.
 */
import { goodsList, int, table } from '#tools/ref/table';
import { passLevels } from './_pass';

/**
 * The season 2 table uses these too.
 */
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
    rows: passLevels(200, (band) => Math.min(50 * (band + 1), 500)),
});
