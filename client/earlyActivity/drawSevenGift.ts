/*
 * Fills one gift card: rewards, the three page switches, the unlock text, then price and buy
 * button. From there the path splits. A gift with a payChannelKey is paid through ModelRecharge,
 * and the function returns early; for the others the first entry of consume gives icon and price,
 * and a click goes through ModelRole.spendDiamonds with buy as its callback.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UIBase } from '#framework/layer/UIBase';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';

export type SevenGift = RefRows['taskSevenDayGift_1'];

/** A gift with its price: in money, or in diamonds or gold; `buy` pays those. */
export function drawSevenGift(
    view: UIBase,
    item: Com<'ui://七日任务/组件_七日_礼包'>,
    gift: SevenGift,
    page: '可购买' | '未解锁' | '已购买',
    buy: (gift: SevenGift) => unknown,
): void {
    const { id, day, rewards, originalPrice, payChannelKey } = gift;
    DI.CtrlMgr.CtrlCommon.setRewardList(item.tm('list'), rewards);
    item.setSelectedPage('折扣', originalPrice ? '有' : '无');
    item.setSelectedPage('充值', payChannelKey ? '是' : '否');
    item.setSelectedPage('状态', page);
    item.tm('text_lock').text = StringUtil.format(FW.G_W('第{0}天解锁'), day);
    if (payChannelKey) {
        // The price is the first number within the key, so a key like 'pay_30' shows 30. A key
        // without a digit would throw here.
        item.tm('price').text = StringUtil.format(FW.G_W('{0}元'), /-?\d+/.exec(payChannelKey)![0]);
        item.tm('btn_buy').title = FW.G_W('购买');
        const extra = { fromType: 'sevenDayTaskGift', id };
        item.tm('btn_buy').setClick(() => DI.ModelMgr.ModelRecharge.onPay(payChannelKey, extra), view);
        return;
    }
    const { resId, number } = gift.consume[0]!;
    // Diamonds are written out in full; amounts of other resources are shortened.
    const inWords = (amount: number | string): string =>
        resId === roleProperty.diamond ? String(amount) : BigNum.shortNum(amount);
    const { smallIcon } = DI.Ref.RefMgrroleProperty.getRef('id', resId)!;
    for (const name of ['icon', 'icon_discount', 'icon_original'] as const) item.tm(name).url = smallIcon;
    item.tm('文本_价格').text = inWords(number);
    item.tm('price_discount').setVar('price', inWords(number)).flushVars();
    item.tm('price_original').setVar('price', inWords(originalPrice)).flushVars();
    // Only a diamond price is handed on; with any other resource spendDiamonds gets 0.
    const diamonds = resId === roleProperty.diamond ? Number(number) : 0;
    for (const name of ['btn_buy', 'btn_buy_discount'] as const) {
        item.tm(name).title = FW.G_W('购买');
        item.tm(name).setClick(() => DI.ModelMgr.ModelRole.spendDiamonds(rewards, diamonds, () => buy(gift)), view);
    }
}
