import { type Goods, goodsList, int, table, text } from '#tools/ref/table';
import { diamond, item } from './_goods';
import { heroFragments, skillFragments } from './_offers';

type Tier = [id: number, number: number, ...rewards: Goods[]];

/** The parts of the suits can be had nowhere else. */
const PERIODS: Tier[][] = [
    [
        [1, 300, item('招募令', 2), item('突破石', 10)],
        [2, 800, item('鎏金门牌', 2), item('白银宝箱', 3)],
        [3, 1500, item('鎏金门牌', 5), heroFragments('纪时', 5)],
        [4, 3000, item('鎏金门牌', 10), item('黄金宝箱', 3)],
        [5, 5000, item('鎏金门牌', 20), heroFragments('纪时', 15)],
        [6, 10_000, item('鎏金门牌', 40), item('王者宝箱', 3), diamond(500)],
        [7, 20_000, item('鎏金门牌', 80), heroFragments('纪时', 60), diamond(1000)],
        [8, 30_000, item('鎏金门牌', 120), item('王者宝箱', 10), diamond(2000)],
    ],
    [
        [9, 300, item('招募令', 2), item('精制强化石', 10)],
        [10, 800, item('陨铁', 2), item('白银宝箱', 3)],
        [11, 1500, item('陨铁', 5), skillFragments('斩首', 5)],
        [12, 3000, item('陨铁', 10), item('黄金宝箱', 3)],
        [13, 5000, item('陨铁', 20), skillFragments('致命打击', 10)],
        [14, 10_000, item('陨铁', 40), item('王者宝箱', 3), diamond(500)],
        [15, 20_000, item('陨铁', 80), skillFragments('战场掌控', 30), diamond(1000)],
        [16, 30_000, item('陨铁', 120), item('王者宝箱', 10), diamond(2000)],
    ],
];

/** Rewards for the diamonds spent in a week; two periods take turns. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        desc: text,
        /** Diamonds. */
        number: int,
        period: int,
        rewards: goodsList,
    },
    standsFor: ['period', 'number'],
    rows: PERIODS.flatMap((tiers, i) =>
        tiers.map(([id, number, ...rewards]) => ({
            id,
            desc: `累计消费${number}钻石`,
            number,
            period: i + 1,
            rewards,
        })),
    ),
});
