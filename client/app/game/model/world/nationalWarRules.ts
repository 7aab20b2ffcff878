import type { RefBase } from '#app/generated/refGen/RefBase';
import { YEAR } from '#app/utils/dayRules';

/** Of the four days of the game's year, the one on whose evening the forces fight. */
const SUMMER = 2;

/** Who holds a force's target against it, and fights to have it back. */
export const rivalOf = (force: number): number => (force % 3) + 1;
/** Who fights for a force's target against its holder. */
export const attackerOf = (holder: number, force: number): number => (holder === force ? rivalOf(force) : force);

/** How far the war between the forces is. */
export interface NationalWar {
    /** Its cities are known. */
    readonly isKnown: boolean;
    readonly isOn: boolean;
    /** Everybody marches faster and fights better. */
    readonly hasBonuses: boolean;
}

/** The war in an hour of one of the server's days. */
export function nationalWarIn(serverDay: number, hour: number, ref: RefBase): NationalWar {
    const of = (key: 'entryShowTime' | 'buffSendHour' | 'buffRomoveHour'): number =>
        ref.RefMgrplayingConfig.getRef('key', key).value;
    const [start, end] = ref.RefMgrplayingConfig.getRef('key', 'time').value as [number, number];
    const isSummer = serverDay % YEAR === SUMMER;
    return {
        isKnown: isSummer && hour >= of('entryShowTime') && hour < end,
        isOn: isSummer && hour >= start && hour < end,
        hasBonuses: isSummer && hour >= of('buffSendHour') && hour < of('buffRomoveHour'),
    };
}
