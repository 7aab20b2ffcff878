import { goodsList, int, table } from '#tools/ref/table';
import type { Goods } from '#tools/ref/table';
import { diamond, item } from './_goods';

/** For so many points. */
const REWARDS: [id: number, times: number, ...reward: Goods[]][] = [
    [1, 3000, item('黄金宝箱', 1), diamond(100)],
    [2, 5000, item('高级招募令', 1), diamond(200)],
    [3, 10_000, item('王者宝箱', 1), diamond(400)],
    [4, 20_000, item('绝密档案', 1), diamond(800)],
];

/** Fabulously-rich count rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        times: int,
        reward: goodsList,
    },
    standsFor: ['times'],
    rows: REWARDS.map(([id, times, ...reward]) => ({ id, times, reward })),
});
