import { goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';

const AWARDS = [
    [5, item('黄金宝箱', 1)],
    [15, item('高级招募令', 2)],
    [30, item('王者宝箱', 2)],
    [80, item('绝密档案', 2)],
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
    rows: [1, 2].flatMap((round) =>
        AWARDS.map(([times, reward], i) => ({ id: 10 * round + i + 1, round, times, reward: [reward] })),
    ),
});
