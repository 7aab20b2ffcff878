import { goodsList, int, table } from '#tools/ref/table';
import type { Goods } from '#tools/ref/table';
import { diamond, item } from './_goods';

/** For so many points. */
const REWARDS: [times: number, ...reward: Goods[]][] = [
    [3000, item('黄金宝箱', 1), diamond(100)],
    [5000, item('高级招募令', 1), diamond(200)],
    [10_000, item('王者宝箱', 1), diamond(400)],
    [20_000, item('绝密档案', 1), diamond(800)],
];

/** Fabulously-rich count rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        times: int,
        reward: goodsList,
    },
    rows: REWARDS.map(([times, ...reward], i) => ({ id: i + 1, times, reward })),
});
