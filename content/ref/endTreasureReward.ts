import { goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';

/** Each with its own number. */
const REWARDS = [
    [1, 3, item('高级招募令', 1)],
    [2, 10, item('王者宝箱', 1)],
    [3, 15, item('特别招募令', 1)],
    [4, 30, item('绝密档案', 1)],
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
    standsFor: ['times'],
    rows: [1, 2].flatMap((season) =>
        REWARDS.map(([own, times, reward]) => ({ id: 10 * season + own, season, times, reward: [reward] })),
    ),
});
