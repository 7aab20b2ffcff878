import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import type { Goods } from '#app/ref/goodsRules';
import { stretchRow } from '#app/game/uiBase/stretchRow';

const HEIGHT = 318;

export type ShopCard = Com<'ui://商店/组件_商店_商品'>;

/** Something for sale. */
export interface ForSale {
    goods: Goods;
    /** What is paid: any goods. */
    payId: number;
    price: string;
    bought: number;
    /** The most that can be bought; none where it is left out. */
    times?: number;
    /** Tenths of the price. */
    discount?: number;
    isLocked?: boolean;
    /** What opens it. */
    condition?: string;
    canPay: boolean;
    buy: () => unknown;
}

/**
 * Draws something for sale, for any kind of money. A grey button can be tapped all the same: then it says why.
 * A few cards share the height of their list.
 */
export function drawShopCard(card: ShopCard, sale: ForSale, list?: List): void {
    if (list) stretchRow(list, card, HEIGHT);
    const { goods, payId, price, bought, times, discount = 10, isLocked, condition, canPay, buy } = sale;
    const isSoldOut = bought >= (times ?? Infinity);
    const isFree = price === '0';
    card.setSelectedPage('售罄', isSoldOut ? '是' : '否');
    card.setSelectedPage('锁', isLocked ? '是' : '否');
    card.setSelectedPage('折扣', discount < 10 ? '有' : '无');
    card.setSelectedPage('免费', isFree ? '是' : '否');
    card.tm('文本_折扣').text = String(discount);
    card.tm('文本_名称').text = DI.Ref.getRefNameById(goods.resId);
    card.tm('com_item').showTips = true;
    card.tm('com_item').updateByRefId(goods.resId, goods.number);
    card.tm('icon').url = DI.Ref.getRefSmallIconById(payId);
    card.tm('文本_价格').text = isFree ? FW.G_W('免费') : BigNum.shortNum(price);
    const button = card.tm('按钮_购买');
    button.setSelectedPage('限购', condition ? '条件' : times ? '有' : '无');
    button.title = condition ?? `${bought}/${times}`;
    button.grayed = isSoldOut || !!isLocked || !canPay;
    button.setClick(buy, card);
}
