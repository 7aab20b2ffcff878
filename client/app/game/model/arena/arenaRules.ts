import type { RefBase } from '#app/generated/refGen/RefBase';
import { seasonOf } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';

/* The evening of the ring challenge, as the server and the screens reckon it. */

const MINUTE = 60_000;
/** Tries that a player has at first, and the most that he can have. */
export const MAX_TIMES = 5;

export enum ArenaState {
    /** Not today, or not yet. */
    none = -1,
    /** Players guess which ring will be the dark horse. */
    preview,
    fighting,
    /** Results can be seen. */
    over,
    closed,
}

/** The server's clock. */
interface Clock {
    startDate: number;
    timeZone: number;
}

/** When each state begins on the day of a moment, from the preview on. */
export function arenaTimes(now: number, zone: number, { RefMgrarenaConfig: config }: RefBase) {
    const [preview, begin, end] = (['readyTime', 'beginTime', 'endTime'] as const).map((key) =>
        hourOfDay(now, config.getRef('key', key).value, zone),
    ) as [number, number, number];
    return [preview, begin, end, end + config.getRef('key', 'clearTime').value * MINUTE] as const;
}

export function arenaState(now: number, { startDate, timeZone }: Clock, ref: RefBase): ArenaState {
    if (seasonOf(now, startDate, timeZone) !== ref.RefMgrarenaConfig.getRef('key', 'openSeason').value) {
        return ArenaState.none;
    }
    const next = arenaTimes(now, timeZone, ref).findIndex((at) => now < at);
    return next < 0 ? ArenaState.closed : next - 1;
}

/** Percent by which challengers fight better against somebody who has held his ring since then. */
export function holdingBonus(since: number, now: number, zone: number, ref: RefBase): number {
    const [minutes, step] = ref.RefMgrarenaConfig.getRef('key', 'fightingBuff').value as [number, number];
    const held = Math.min(now, arenaTimes(now, zone, ref)[2]) - since;
    return (Math.max(Math.floor(held / (minutes * MINUTE)), 0) * step) / 10;
}

/** How often a try has come back since fighting began. */
export function recoveries(now: number, zone: number, ref: RefBase): number {
    const [, begin, end] = arenaTimes(now, zone, ref);
    const step = ref.RefMgrarenaConfig.getRef('key', 'recoverTime').value * MINUTE;
    return Math.max(Math.floor((Math.min(now, end) - begin) / step), 0);
}

/** When the next try comes back; nothing outside the fighting. */
export function nextRecovery(now: number, zone: number, ref: RefBase): number | undefined {
    const [, begin, end] = arenaTimes(now, zone, ref);
    if (now <= begin || now >= end) return undefined;
    return begin + (recoveries(now, zone, ref) + 1) * ref.RefMgrarenaConfig.getRef('key', 'recoverTime').value * MINUTE;
}

/** What one more try costs after so many. */
export const priceOfTry = (bought: number, ref: RefBase): number =>
    ref.RefMgrarenaConfig.getRef('key', 'buyDiamondAutoIncrement').value * (bought + 1);
