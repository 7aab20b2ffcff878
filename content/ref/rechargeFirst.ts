import { goodsList, int, table, text, type Goods } from '#tools/ref/table';
import { diamond, item } from './_goods';

const tier = (id: number, recharegeNumber: number, diamonds: number, rewards: Goods[]) => ({
    id,
    recharegeNumber,
    desc: `累计充值${recharegeNumber}元`,
    rewardDiamond: [diamond(diamonds)],
    rewards,
});

/** Rewards for the first yuan. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Yuan paid in all. */
        recharegeNumber: int,
        desc: text,
        /** Only the highest one reached is paid, when the activity ends. */
        rewardDiamond: goodsList,
        rewards: goodsList,
    },
    rows: [
        tier(1, 6, 10000, [item('黄金宝箱', 1)]),
        tier(2, 30, 12000, [item('黄金宝箱', 5)]),
        tier(3, 128, 14000, [item('王者宝箱', 5)]),
        tier(4, 328, 16000, [item('完美强化石', 10)]),
        tier(5, 648, 18000, [item('王者强化石', 10)]),
        tier(6, 888, 20000, [item('王者强化石', 20)]),
    ],
});
