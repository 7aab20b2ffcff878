import { DI } from '#app/controller/DI';
import { GoodsType, wholeOf } from '#app/ref/goodsRules';

/** For goods whose tables name no place of their own. */
const USUAL: { readonly [Type in GoodsType]?: readonly number[] } = {
    [GoodsType.skill]: [3, 11, 36],
    [GoodsType.skillFragment]: [3, 11, 36],
    [GoodsType.heroFragment]: [4, 36, 37],
    [GoodsType.buildFragment]: [34, 36, 37],
};

/** Where more of some goods is to be had: rows of the table `goto`. */
export function getWays(goodsId: number) {
    const { RefMgrgoto, RefMgritem, RefMgrroleProperty } = DI.Ref;
    const type = DI.Ref.getGoodsType(goodsId);
    const row =
        RefMgritem.getRef('resId', goodsId) ?? RefMgrroleProperty.getRef('id', goodsId) ?? heroOfFragment(goodsId);
    const ids = row?.gotokey ?? USUAL[type] ?? [];
    return ids.flatMap((id) => RefMgrgoto.getRef('id', id) ?? []);
}

export function heroOfFragment(goodsId: number) {
    if (DI.Ref.getGoodsType(goodsId) !== GoodsType.heroFragment) return undefined;
    return DI.Ref.RefMgrhero.getRef('resId', wholeOf(goodsId, DI.Ref));
}
