import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { Goods } from '#app/ref/goodsRules';
import { wornBy } from '#app/game/model/hero/strengthRules';
import type { CmdEquip, CmdHero } from '#protobuf/messages';

/* What forging, strengthening and refining cost, and how likely they succeed. */

/** Chances and progress are in thousandths. */
export const SURE = 1000;
/** How many lines refining can fill. */
export const REFINE_LINES = 3;
/** Pieces of one suit that make their hero stronger and let him glow, and a whole suit. */
export const SUIT = 3;
export const WHOLE_SUIT = 5;

/** The piece that is being forged or broken through; one at a time. */
export const runningRise = (equips: readonly CmdEquip[]): CmdEquip | undefined =>
    equips.find(({ isQualityUp }) => isQualityUp);

/** What the next star costs; nothing above the last one. */
export const nextRise = (resId: number, ref: RefBase): RefRows['equipQuality'] | undefined =>
    ref.RefMgrequipQuality.getRef('resId', resId + 1);

/** Each failure makes the next try likelier. */
export const riseChance = ({ pro }: RefRows['equipQuality'], own?: Pick<CmdEquip, 'qualityProgress'>): number =>
    Math.min(pro + (own?.qualityProgress ?? 0), SURE);

/** What finishing at once costs, by the whole time that it takes. */
export const riseDiamonds = (seconds: number, ref: RefBase): number =>
    Math.ceil(seconds / ref.RefMgrequipConfig.getRef('key', 'cdSpeedDiamond').value);

/** What is left of the material when a breakthrough fails. */
export function leftOf(consume: readonly Goods[], ref: RefBase): Goods[] {
    const { value: share } = ref.RefMgrequipConfig.getRef('key', 'equipQualityFail');
    return consume
        .map(({ resId, number }) => ({ resId, number: Math.floor((Number(number) * share) / SURE) }))
        .filter(({ number }) => number);
}

/** What the next level of strength costs and brings; nothing above the last one. */
export function nextLevel({ resId, level }: CmdEquip, ref: RefBase): RefRows['equipLevel'] | undefined {
    return ref.RefMgrequipLevel.getRef(['level', 'type'], level + 1, ref.RefMgrequip.getRef('resId', resId)!.type);
}

export const levelChance = ({ pro }: RefRows['equipLevel'], { addPro, levelProgress }: CmdEquip): number =>
    levelProgress >= SURE ? SURE : Math.min(pro + addPro, SURE);

/** Whether a piece is forged, and of a colour that can be refined. */
export function canRefine({ resId, quality }: CmdEquip, ref: RefBase): boolean {
    const { suitQuality } = ref.RefMgrequip.getRef('resId', resId)!;
    return quality > 0 && ref.RefMgrequipConfig.getRef('key', 'refineQuality').value.includes(suitQuality);
}

/** The suit by which others know a hero, and whether it is whole; below three pieces it isn't seen. */
export function seenSuit(hero: CmdHero, equips: readonly CmdEquip[], ref: RefBase) {
    const suit = suitOf(hero, equips, ref);
    return suit && suit.num >= SUIT ? { sameType: suit.sameType, super: suit.num >= WHOLE_SUIT } : {};
}

/** The suit of which a hero wears most pieces, and how many. */
export function suitOf(hero: CmdHero, equips: readonly CmdEquip[], ref: RefBase) {
    const counts = new Map<number, number>();
    for (const { resId } of wornBy(hero, equips)) {
        const { sameType } = ref.RefMgrequip.getRef('resId', resId)!;
        if (sameType) counts.set(sameType, (counts.get(sameType) ?? 0) + 1);
    }
    const [most] = [...counts].sort(([, a], [, b]) => b - a);
    return most ? { sameType: most[0], num: most[1] } : null;
}
