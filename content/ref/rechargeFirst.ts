/*
 * Lists six steps of total payment, from 6 to 888 yuan, each with diamonds in one column and other
 * goods in another. All rows come from one helper, which keeps them in the same shape.
 */
import { goodsList, int, table, text, type Goods } from '#tools/ref/table';
import { diamond, item } from './_goods';

/**
 * Writes the amount into the text as well, so the two can't drift apart: 128 gives "累计充值128元".
 * `diamonds` is the full sum for a step, not an addition to the lower ones.
 */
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
    standsFor: ['recharegeNumber'],
    rows: [
        tier(1, 6, 10000, [item('黄金宝箱', 1), item('高级招募令', 1), item('将军回忆录', 10), item('突破石', 30)]),
        tier(2, 30, 12000, [item('黄金宝箱', 5), item('特别招募令', 1), item('半封遗书', 3), item('合金锭', 5)]),
        tier(3, 128, 14000, [item('王者宝箱', 5), item('绝密档案', 1), item('战术沙盘', 20), item('合金锭', 20)]),
        tier(4, 328, 16000, [item('完美强化石', 100), item('王者宝箱', 5), item('绝密档案', 1), item('鎏金门牌', 20)]),
        tier(5, 648, 18000, [item('王者强化石', 50), item('王者宝箱', 8), item('绝密档案', 2), item('鎏金门牌', 40)]),
        tier(6, 888, 20000, [item('王者强化石', 80), item('王者宝箱', 10), item('绝密档案', 3), item('鎏金门牌', 60)]),
    ],
});
