import type { RefBase } from '#app/generated/refGen/RefBase';
import { DAY, serverDay } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';

/** Heroes who can go into one run. */
export const MOST_HEROES = 5;
/** A wave is beaten every three seconds. */
export const WAVE_TIME = 3000;
/** Results are settled once in so many days. */
const CYCLE = 4;
/** Screens ask once a second: a run that ends before the next time is over. */
const SOON = 1000;

export const isRunOver = (endTime: number, now: number): boolean => now + SOON >= endTime;

/** The server's clock: when it opened, its time zone and its season. */
export interface Opening {
    startDate: number;
    timeZone: number;
    season: number;
}

/** Days until the next settlement, from a day of the season on. */
function daysToSettlement(day: number, season: number, { RefMgrcorpseInvasionConfig: config }: RefBase): number {
    const start = config.getRef('key', season > 1 ? 'startTime_season_2' : 'startTime_season_1').value;
    const left = start - (day > start ? day % CYCLE : day) - 1;
    return left < 0 ? start : left;
}

/** When results are settled: on the present day that may be over. */
export function settlementOf(now: number, { startDate, timeZone, season }: Opening, ref: RefBase): number {
    const days = daysToSettlement(serverDay(now, startDate, timeZone), season, ref);
    return hourOfDay(now, ref.RefMgrcorpseInvasionConfig.getRef('key', 'settlementTime').value, timeZone) + days * DAY;
}

/** When results will be settled next. */
export function nextSettlement(now: number, opening: Opening, ref: RefBase): number {
    const at = settlementOf(now, opening, ref);
    return at > now ? at : settlementOf(now + DAY, opening, ref);
}

/** When they were settled last; before the first time, a cycle ago. */
export function lastSettlement(now: number, opening: Opening, ref: RefBase): number {
    for (let days = 1; days < CYCLE; days++) {
        const at = nextSettlement(now - days * DAY, opening, ref);
        if (at <= now) return at;
    }
    return now - CYCLE * DAY;
}

/** How strong the corpses are: they have a new leader after every settlement. */
export function periodOf(now: number, opening: Opening, ref: RefBase): number {
    const day = serverDay(nextSettlement(now, opening, ref), opening.startDate, opening.timeZone);
    return Math.min(Math.floor((day - 1) / CYCLE) + 1, ref.RefMgrcorpseInvasionInfo.getRefAll().length);
}
