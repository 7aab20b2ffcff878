import { DI } from '#app/controller/DI';
import { itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import { COMMON, recruitCost } from '#app/game/ctrl/heroZhaomu/recruitCost';
import { chancesOf, useOf } from '#app/game/model/bag/bagRules';
import { goodsKinds, GoodsType, goodsType } from '#app/ref/goodsRules';

/** Fragments of anybody will do: whose they are is luck. */
function isSuch(goods: number, wanted: number): boolean {
    const kind = goodsType(wanted);
    return goods === wanted || (!!goodsKinds[kind]?.offset && goodsType(goods) === kind);
}

const owns = (itemId: number): boolean => DI.ModelMgr.ModelBag.getBagItemNum(itemId) > 0;

/** An item in the bag that turns into the goods. */
export const itemWith = (goods: number): number | undefined =>
    DI.Ref.RefMgritem.getTlRef('type', itemType.resource)?.find(
        ({ resId, effects }) =>
            owns(resId) && useOf(resId, DI.Ref) === 'count' && effects.some((one) => one.resId === goods),
    )?.resId;

/** Where goods come from, in the order in which the player is led there: whether there are some at this moment. */
const SOURCES = {
    bag: (goods: number) => !!itemWith(goods),
    city: (goods: number) => goods === roleProperty.gold,
    income: (goods: number) => {
        const { isPushReceiveBtn, sectionId_PveHangReward: section } = DI.ModelMgr.ModelPve;
        const { produce = [], hourProduce = [] } = DI.Ref.RefMgrpveSection.getRef('resId', section) ?? {};
        return isPushReceiveBtn && [...produce, ...hourProduce].some(({ resId }) => resId === goods);
    },
    recruits: (goods: number) => goodsType(goods) === GoodsType.heroFragment && recruitCost(COMMON).isEnough,
    boxes: (goods: number) =>
        DI.Ref.RefMgrspecialBox.getRefAll().some(
            ({ resId }) => owns(resId) && chancesOf(resId, DI.Ref).some((one) => isSuch(one.resId, goods)),
        ),
    /** Whoever holds it finds everything sooner or later, and boxes with the rest. */
    line: () => true,
};
export type Source = keyof typeof SOURCES;

export const sourceOf = (goods: number): Source =>
    (Object.keys(SOURCES) as Source[]).find((source) => SOURCES[source](goods))!;
