import { goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';

/** Each with its own number. */
const AWARDS = [
    [1, 5, item('黄金宝箱', 1)],
    [2, 15, item('高级招募令', 2)],
    [3, 30, item('王者宝箱', 2)],
    [4, 80, item('绝密档案', 2)],
] as const;

/** World-end treasure count rewards. */
export default table({
    key: ['id', 'round'],
    columns: {
        id: int,
        round: int,
        times: int,
        reward: goodsList,
    },
    standsFor: ['times'],
    rows: [1, 2].flatMap((round) =>
        AWARDS.map(([own, times, reward]) => ({ id: 10 * round + own, round, times, reward: [reward] })),
    ),
});
