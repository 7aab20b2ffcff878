import { goodsList, int, table } from '#tools/ref/table';

/** Continuous recharge gifts. */
export default table({
    columns: {
        days: int,
        round: int,
        finishRewards: goodsList,
        rewards: goodsList,
    },
    rows: [],
});
