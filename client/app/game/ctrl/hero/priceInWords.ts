import { BigNum } from '#libutil/BigNum';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';

/** "have/need" for a rich text: green when there is enough, else red. Diamonds are counted one by one. */
export function priceInWords({ resId, number }: Goods): string {
    const { ModelRole } = DI.ModelMgr;
    const color = ModelRole.isItemOKById(number, resId) ? '#52a731' : '#cb3737';
    const inShort = (amount: number | string): string =>
        resId === roleProperty.diamond ? String(amount) : BigNum.shortNum(amount);
    return `[color=${color}]${inShort(DI.Ref.getRefNumById(resId))}[/color]/${inShort(number)}`;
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
