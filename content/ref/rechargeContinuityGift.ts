import { type Goods, goodsList, int, table } from '#tools/ref/table';
import { diamond, item } from './_goods';
import { heroFragments, skillFragments } from './_offers';

/** By the nth day with a purchase. */
const ROUNDS: Goods[][][] = [
    [
        [diamond(60), item('招募令', 2)],
        [diamond(80), item('突破石', 20)],
        [diamond(100), item('高级招募令', 1)],
        [diamond(120), item('战术沙盘', 5)],
        [diamond(150), item('黄金宝箱', 2)],
        [diamond(200), item('完美强化石', 20)],
        [diamond(300), heroFragments('纪时', 10)],
    ],
    [
        [diamond(60), item('将军回忆录', 5)],
        [diamond(80), item('精制强化石', 20)],
        [diamond(100), item('合金锭', 5)],
        [diamond(120), item('黄金宝箱', 1)],
        [diamond(150), item('特别招募令', 1)],
        [diamond(200), item('王者强化石', 5)],
        [diamond(300), skillFragments('致命打击', 20)],
    ],
];

/** Beside that, for so many days. */
const FINISH: Record<number, Goods[]>[] = [
    { 7: [item('鎏金门牌', 30), item('王者宝箱', 3), diamond(680)] },
    { 3: [item('王者宝箱', 1), diamond(100)], 5: [item('陨铁', 20), item('王者宝箱', 2), diamond(300)] },
];

/** Gifts for days on which something was paid for; two rounds take turns. */
export default table({
    columns: {
        days: int,
        round: int,
        finishRewards: goodsList,
        rewards: goodsList,
    },
    rows: ROUNDS.flatMap((days, i) =>
        days.map((rewards, day) => ({
            days: day + 1,
            round: i + 1,
            rewards,
            finishRewards: FINISH[i]![day + 1] ?? [],
        })),
    ),
});
