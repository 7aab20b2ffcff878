import type { Amount } from '#libutil/BigNum';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';

/** The gold that one item gives. */
export function goldOf(itemId: number, ref: RefBase): number {
    const effects = ref.RefMgritem.getRef('resId', itemId)?.effects ?? [];
    return effects.findLast(({ resId, number = 0 }) => resId === roleProperty.gold && number > 0)?.number ?? 0;
}

/** How many items it takes to get so much gold, as far as there are some. */
export const itemsNeeded = (gold: Amount, each: number, owned: number): number =>
    each ? Math.min(Math.ceil(Number(gold) / each), owned) : owned;

/** How many items can be used at once: none only when at most one is there. */
export function usableRange(owned: number, most: number): { min: number; max: number } {
    return { min: owned > 1 ? 1 : 0, max: Math.min(owned, most) };
}
