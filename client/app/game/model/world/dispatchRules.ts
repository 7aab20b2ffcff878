import type { RefBase } from '#app/generated/refGen/RefBase';
import { isAtCapital } from './cityRules';

interface Troops {
    /** Soldiers who are with the hero, and how many he can lead. */
    number: number;
    capacity: number;
}

/** Whether a hero has enough soldiers to march there. To own cities, and in the war for the capital, all may go. */
export const hasEnoughSoldiers = (
    { number, capacity }: Troops,
    { cityType, isOwn }: { cityType: number; isOwn: boolean },
    limit: number,
): boolean => number > 0 && (isAtCapital(cityType) || isOwn || number / capacity >= limit / 1000);

/** Whether a kind of city can be attacked at an hour of the day. */
export function isHourOfAttack(cityType: number, hour: number, { RefMgrcityType }: RefBase): boolean {
    const { attackTime } = RefMgrcityType.getRef('type', cityType)!;
    return !attackTime.length || attackTime.some(([start, end]) => hour >= start! && hour < end!);
}
