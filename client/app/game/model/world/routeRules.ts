import type { RefBase } from '#app/generated/refGen/RefBase';
import { canBeAttacked, CityType } from './cityRules';
import { type RoadMap, shortestWay } from './roadRules';
import type { WorldFile } from './worldFile';

/** What a city means for heroes who march. */
export interface Stop {
    cityType: number;
    /** Their own force holds it. */
    isSameForce: boolean;
    isAtPeace: boolean;
}

/** Days from one of the season's to the one on which secret paths open; 0: they are open. */
export const daysToSecretPaths = (day: number, { RefMgrgameConfig }: RefBase): number =>
    Math.max(RefMgrgameConfig.getRef('key', 'SrcretPathOpenDay').value - day, 0);

/** How long a road is on which heroes march for as long as on a secret path. */
export const secretLength = ({ RefMgrgameConfig }: RefBase): number =>
    RefMgrgameConfig.getRef('key', 'marchSpeed').value * RefMgrgameConfig.getRef('key', 'secretMarchTime').value;

/**
 * Roads and secret paths together. A march on a secret path takes the same time however long it is: as long as one on a road
 * of that `length`.
 */
export function withSecretPaths(
    roads: RoadMap,
    { secretRoad }: Pick<WorldFile, 'secretRoad'>,
    length: number,
): RoadMap {
    const ways = new Map([...roads].map(([city, links]) => [city, new Map(links)]));
    for (const key of Object.keys(secretRoad)) {
        const [from, to] = key.split('_').map(Number) as [number, number];
        for (const [a, b] of [
            [from, to],
            [to, from],
        ] as const) {
            const links = ways.get(a) ?? new Map<number, number>();
            ways.set(a, links.set(b, Math.min(length, links.get(b) ?? Infinity)));
        }
    }
    return ways;
}

/**
 * The cities through which heroes march, both ends included; nothing when they can't get there. They pass only through own
 * cities at peace, and only the last one may be another's, though never its main city. The capital and its gates are open
 * while the war for them goes on.
 */
export function routeOf(
    ways: RoadMap,
    from: number,
    to: number,
    stopAt: (cityId: number) => Stop,
    isCapitalWar: boolean,
): number[] | undefined {
    const isOpen = ({ cityType, isSameForce }: Stop): boolean =>
        (cityType === CityType.main && isSameForce) || canBeAttacked(cityType, isCapitalWar);
    if (!isOpen(stopAt(to))) return undefined;
    return shortestWay(ways, from, to, (city) => {
        const stop = stopAt(city);
        return stop.isSameForce && stop.isAtPeace && isOpen(stop);
    });
}
