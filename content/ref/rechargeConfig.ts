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
    permanentCardReward: [goodsList, [diamond(1980)]],
    permanentCardDailyReward: [goodsList, [diamond(150), item('招募令', 1)]],
    /** Days without a visit whose rewards are kept. */
    permanentCardPreMaxDay: [int, 10],
    /** Kinds of value gifts that come back each day, week and month. */
    valueGiftLimitTimeTypes: [list(int), [1, 2, 3]],
    specialItem: [list(goodsId), []],
    specialItemReward: [goodsList, []],
});
