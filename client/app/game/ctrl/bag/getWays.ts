import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GoodsType, wholeOf } from '#app/ref/goodsRules';

/** For goods whose tables name no place of their own. */
const USUAL: { readonly [Type in GoodsType]?: readonly RefRows['goto']['key'][] } = {
    [GoodsType.skill]: ['shopSkill', 'decompose', 'superGift'],
    [GoodsType.skillFragment]: ['shopSkill', 'decompose', 'superGift'],
    [GoodsType.heroFragment]: ['shopSpirit', 'superGift', 'chapterTask'],
    [GoodsType.buildFragment]: ['chest', 'superGift', 'chapterTask'],
};

/** Where more of some goods is to be had: rows of the table `goto`. */
export function getWays(goodsId: number) {
    const { RefMgrgoto, RefMgritem, RefMgrroleProperty } = DI.Ref;
    const type = DI.Ref.getGoodsType(goodsId);
    const row =
        RefMgritem.getRef('resId', goodsId) ?? RefMgrroleProperty.getRef('id', goodsId) ?? heroOfFragment(goodsId);
    if (row?.gotokey) return row.gotokey.map((id) => RefMgrgoto.getRef('id', id)!);
    return (USUAL[type] ?? []).map((key) => RefMgrgoto.getRef('key', key));
}

export function heroOfFragment(goodsId: number) {
    if (DI.Ref.getGoodsType(goodsId) !== GoodsType.heroFragment) return undefined;
    return DI.Ref.RefMgrhero.getRef('resId', wholeOf(goodsId, DI.Ref));
}
