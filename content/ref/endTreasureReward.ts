import { goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';

const REWARDS = [
    [3, item('高级招募令', 1)],
    [10, item('王者宝箱', 1)],
    [15, item('特别招募令', 1)],
    [30, item('绝密档案', 1)],
] as const;

/** End-of-day treasure count rewards. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        times: int,
        reward: goodsList,
    },
    rows: [1, 2].flatMap((season) =>
        REWARDS.map(([times, reward], i) => ({ id: 10 * season + i + 1, season, times, reward: [reward] })),
    ),
});
