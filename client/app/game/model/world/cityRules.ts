import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdWorldCity } from '#protobuf/messages';

/** What `cityType` tells of a city. */
export const CityType = {
    capital: 1,
    main: 2,
    /** Yields diamonds; open to attacks in the evening. */
    diamonds: 3,
    depot: 4,
    fort: 5,
    town: 6,
    stronghold: 7,
    gate: 8,
} as const;
export type CityType = (typeof CityType)[keyof typeof CityType];

/** The capital and its gates, which are fought for in a war of their own. */
export const isAtCapital = (cityType: number | undefined): boolean =>
    cityType === CityType.capital || cityType === CityType.gate;

/** Whether a kind of city can be attacked: never where a force is at home, the capital and its gates only in the war for them. */
export const canBeAttacked = (cityType: number, isCapitalWar = false): boolean =>
    cityType !== CityType.main && (isCapitalWar || !isAtCapital(cityType));

/** The city in the middle of the world; its ways lead through its gates. */
export const CAPITAL = 1201;
export const GATES = { east: 1202, north: 1203, west: 1204, south: 1205 } as const;

/** The forces that players belong to. */
export const FORCES: readonly number[] = [1, 2, 3];

/** Where they are at home, in this order. Nobody can take these cities. */
export const MAIN_CITIES: readonly number[] = [1003, 1005, 1011];

/** The gate of the capital that each of them faces. */
export const FACED_GATES: readonly number[] = [GATES.east, GATES.south, GATES.north];

/** The force of whoever belongs to none, and of what none holds. */
export const NOBODY = 4;

/** What `take` of a city says of the reward for its occupation. Before most can be had, zombies have to go. */
export const Take = { notYet: 0, ready: 1, taken: 2 } as const;

/** Whether zombies stand between a player and the reward of a city that his force has taken. */
export const hasZombies = (occupyReward: readonly unknown[], take: number): boolean =>
    occupyReward.length > 0 && take === Take.notYet;

/** Whether a player can fetch the reward of a city that his force has taken. */
export const isRewardReady = (cityType: number, take: number, state: number): boolean =>
    !state && (take === Take.ready || (take === Take.notYet && cityType <= CityType.main));

const HOUR = 3_600_000;

/**
 * Diamonds that wait for a player in a city of his force: some with each hour that strikes, up to a limit, where clocks are so
 * many minutes east of Greenwich. One that is behind finds none.
 */
export function diamondsWaiting(
    { lastTakeDiamondTime = 0, occupyTime = 0 }: Pick<CmdWorldCity, 'lastTakeDiamondTime' | 'occupyTime'>,
    now: number,
    zone: number,
    { RefMgrgameConfig }: Pick<RefBase, 'RefMgrgameConfig'>,
): number {
    const hourOf = (at: number): number => Math.floor((at + 60_000 * zone) / HOUR);
    const hours = hourOf(now) - hourOf(Math.max(lastTakeDiamondTime, occupyTime));
    const most = RefMgrgameConfig.getRef('key', 'maxHour').value;
    return Math.max(0, Math.min(hours, most)) * RefMgrgameConfig.getRef('key', 'hourDiamond').value;
}
