import type { RefBase } from '#app/generated/refGen/RefBase';
import { itemType } from '#app/generated/refGen/RefEnum';
import { GoodsType, goodsType } from '#app/ref/goodsRules';

/* What lies in the bag, in which order, and what can be used there. */

export interface Held {
    readonly resId: number;
    readonly number: number;
}

/** The items that equipment is made and strengthened with. */
export function forgeMaterials({ RefMgrequipQuality, RefMgrequipLevel, RefMgrequipConfig }: RefBase): Set<number> {
    const costs = [
        ...RefMgrequipQuality.getRefAll().map(({ consume }) => consume),
        ...RefMgrequipLevel.getRefAll().map(({ consume }) => consume),
        RefMgrequipConfig.getRef('key', 'refineConsume').value,
        RefMgrequipConfig.getRef('key', 'highRefineConsume').value,
    ];
    const ids = costs.flatMap((cost) => cost.map(({ resId }) => resId));
    return new Set(ids.filter((id) => goodsType(id) === GoodsType.item));
}

/** 1 leaves it to luck, 2 lets the player choose; nothing when it is no box. */
export const boxTypeOf = (resId: number, ref: RefBase): number | undefined =>
    ref.RefMgritemBox.getRef('boxResId', resId)?.type;

/** By the type of the box. */
const BOX_USES = [undefined, 'count', 'choose'] as const;
const [COUNTED, LEADS_ELSEWHERE] = [1, 4];
/** What the button "use" does with an item. */
export function useOf(resId: number, ref: RefBase): 'count' | 'choose' | 'go' | undefined {
    const item = ref.RefMgritem.getRef('resId', resId);
    if (item?.type === itemType.chest) return BOX_USES[boxTypeOf(resId, ref) ?? 0];
    if (item?.useType === COUNTED) return 'count';
    return item?.useType === LEADS_ELSEWHERE && item.gotokey2?.length ? 'go' : undefined;
}

/** First what can be opened or used here, then the rarer. */
export function inBagOrder(held: readonly Held[], ref: RefBase): Held[] {
    const rank = ({ resId }: Held): number => {
        const use = useOf(resId, ref);
        const quality = ref.RefMgritem.getRef('resId', resId)?.quality ?? 0;
        return (use && use !== 'go' ? 100 : 0) + quality;
    };
    const ranks = new Map(held.map((one) => [one, rank(one)]));
    return held.toSorted((a, b) => ranks.get(b)! - ranks.get(a)! || a.resId - b.resId);
}

interface Chance {
    resId: number;
    amount: string;
    /** Of a hundred. */
    percent: number;
}

/** What can lie in a box that leaves it to luck, the likeliest first. */
export function chancesOf(boxId: number, ref: RefBase): Chance[] {
    if (boxTypeOf(boxId, ref) !== 1) return [];
    const rows = ref.RefMgritemBoxPro.getTlRef('boxResId', boxId) ?? [];
    const all = rows.reduce((sum, { probability }) => sum + probability, 0);
    return rows
        .map(({ resId, minNumber, maxNumber, probability }) => ({
            resId,
            amount: minNumber === maxNumber ? String(minNumber) : `${minNumber}–${maxNumber}`,
            percent: (100 * probability) / all,
        }))
        .toSorted((a, b) => b.percent - a.percent);
}
