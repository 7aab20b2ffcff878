import { BigNum } from '#libutil/BigNum';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import { haveOfNeed } from '#app/game/uiBase/inColor';

/** "have/need" for a rich text: green when there is enough, else red. Diamonds are counted one by one. */
export function priceInWords({ resId, number }: Goods): string {
    const write = resId === roleProperty.diamond ? String : BigNum.shortNum;
    return haveOfNeed(DI.Ref.getRefNumById(resId), number, write);
}

/** Fills a list with what something costs. */
export function showPrice(view: UIBase, list: List, price: readonly Goods[]): void {
    list.init(view, drawPrice);
    list.update(price);
}

function drawPrice(_: number, row: Com<'ui://英雄新/组件_英雄_消耗'>, goods: Goods): void {
    const item = row.tm('com_item');
    item.showTips = true;
    item.updateByRefId(goods.resId);
    row.tm('title').text = priceInWords(goods);
}
