import type { RefBase } from '#app/generated/refGen/RefBase';
import { type Goods, times } from '#app/ref/goodsRules';

const HOUR = 3600;

/** Places in the team of the defence line. */
export const LINE_PLACES = 5;

/** Stands for the player's heroes as long as he has sent nobody: the gun has to do it all. */
export const FENCE = 650_001;

/** Milliseconds from one tap that fires the gun to the next: as fast as a finger. */
export const RELOAD = 150;

/** Seconds that the defence line has been earning since its income was collected, up to the most that count. */
export function earningTime(since: number, now: number, ref: RefBase): number {
    const most = ref.RefMgrgameConfig.getRef('key', 'pveMaxCollectTime').value;
    return Math.min(Math.max(Math.floor((now - since) / 1000), 0), most);
}

/** What waits to be collected: so much for each second, and more for each full hour. */
export function lineIncome(sectionId: number, since: number, now: number, ref: RefBase): Goods[] {
    const section = ref.RefMgrpveSection.getRef('resId', sectionId);
    if (!section) return [];
    const seconds = earningTime(since, now, ref);
    return [...times(section.produce, seconds), ...times(section.hourProduce, Math.floor(seconds / HOUR))].filter(
        ({ number }) => number,
    );
}

/** Milliseconds after which there is enough to remind the player of it. */
export const ENOUGH = 10 * 60_000;
export const hasEarned = (since: number, now: number): boolean => now - since >= ENOUGH;

/** What keeps the gun from another level; nothing when gold and rank allow it. */
export function whyNotRaiseGun(
    level: number,
    goldEarned: number,
    most: number,
    ref: RefBase,
): 'gunAtTop' | 'gunNeedsRank' | 'gunNeedsIncome' | undefined {
    const next = ref.RefMgrpveWeapon.getRef('level', level + 1);
    if (!next) return 'gunAtTop';
    if (level >= most) return 'gunNeedsRank';
    return goldEarned < Number(next.goldCollect) ? 'gunNeedsIncome' : undefined;
}
