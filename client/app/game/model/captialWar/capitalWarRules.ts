import type { RefBase } from '#app/generated/refGen/RefBase';
import { CAPITAL, FACED_GATES, GATES, NOBODY } from '#app/game/model/world/cityRules';

/** What is said of a war: that it will begin, and that it has. */
export enum CapitalNotice {
    announced = 1,
    begun = 2,
}

/** Days from a day of the server to the next one with a war for the capital; 0: it is that day. */
export function daysToNextWar(day: number, firstDay: number, interval: number): number {
    if (day <= firstDay) return firstDay - day;
    return (interval - ((day - firstDay) % interval)) % interval;
}

/** Days from a server's day to the next war in a season of the world. */
export function daysToWar(day: number, season: number, ref: RefBase): number {
    const first = ref.RefMgrcenterConfig.getRef('key', season > 1 ? 'openDay_season_2' : 'openDay_season_1').value;
    return daysToNextWar(day, first, ref.RefMgrcenterConfig.getRef('key', 'dayInterval').value);
}

/** What a force fights for next: the gate that it faces, and once a gate is its own, the capital. `forceOf` tells whose a city is. */
export function nextTarget(force: number, forceOf: (cityId: number) => number | undefined): number {
    const hasGate = Object.values(GATES).some((gate) => forceOf(gate) === force);
    return hasGate ? CAPITAL : FACED_GATES[force - 1]!;
}

/** The capital in an hour of a day with a war. */
interface Capital {
    hour: number;
    /** Whose it is, and whether it is fought for. */
    force: number;
    state: number;
}

/** Whether a war that has begun is over: after an hour as soon as a force holds the capital in peace, in the end in any case. */
export function isWarOver({ hour, force, state }: Capital, ref: RefBase): boolean {
    const of = (key: 'battleHour' | 'npcWinTime' | 'battleEndTime'): number =>
        ref.RefMgrcenterConfig.getRef('key', key).value;
    if (hour >= of('battleEndTime')) return true;
    if (hour >= of('npcWinTime')) return !state;
    return hour >= of('battleHour') + 1 && force !== NOBODY && !state;
}

/** By how much the force that holds the capital trains and researches faster. */
export const capitalBonus = (key: 'soldierProduceAdd' | 'techLevelUpAdd', ref: RefBase): number =>
    ref.RefMgrcenterConfig.getRef('key', key).value / 1000;
