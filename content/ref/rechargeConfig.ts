import { goodsId, goodsList, int, list, payKey, settings } from '#tools/ref/table';
import { diamond, item } from './_goods';

/** Settings of paid cards and gifts. */
export default settings({
    weekCardPayKey: [payKey, 'goods_30'],
    monthCardPayKey: [payKey, 'goods_30'],
    monthCardReward: [goodsList, [diamond(1000)]],
    monthCardDailyReward: [goodsList, [diamond(300), item('月度补给箱', 1)]],
    monthCardDays: [int, 30],
    /** Yuan that open the permanent card. */
    permanentCardRecharge: [int, 198],
    permanentCardReward: [
        goodsList,
        [
            diamond(1980),
            item('高级招募令', 2),
            item('黄金宝箱', 3),
            item('将军回忆录', 20),
            item('运钞箱', 2),
            item('8小时加速', 3),
        ],
    ],
    permanentCardDailyReward: [
        goodsList,
        [
            diamond(150),
            item('招募令', 1),
            item('青铜宝箱', 1),
            item('战术笔记', 5),
            item('现金箱', 1),
            item('1小时加速', 1),
        ],
    ],
    /** Days without a visit whose rewards are kept. */
    permanentCardPreMaxDay: [int, 10],
    /** Chains of value gifts that begin anew again and again. */
    valueGiftLimitTimeTypes: [list(int), [101, 102, 103, 104]],
    specialItem: [list(goodsId), []],
    specialItemReward: [goodsList, []],
});
