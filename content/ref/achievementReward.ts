import { int, list, table } from '#tools/ref/table';

/** Combat-merit achievement reward steps. */
export default table({
    key: ['id'],
    columns: {
        /** 0 is the row that repeats. */
        id: int,
        achievement: int,
        highReward: int,
        highRewardInterval: list(int),
        interval: list(int),
        rewardInterval: list(int),
        reward: int,
    },
    rows: [],
});
