import type { WorldFile } from './worldFile';

/** By city, those to which a road leads, with its length in pixels of the map. */
export type RoadMap = ReadonlyMap<number, ReadonlyMap<number, number>>;

/** The length of a line, given as x and y in turn. */
export function lengthOf(points: readonly number[]): number {
    let length = 0;
    for (let i = 2; i < points.length; i += 2)
        length += Math.hypot(points[i]! - points[i - 2]!, points[i + 1]! - points[i - 1]!);
    return length;
}

/** The file has each road once; they lead both ways. */
export function roadMapOf({ road }: Pick<WorldFile, 'road'>): RoadMap {
    const roads = new Map<number, Map<number, number>>();
    const add = (from: number, to: number, length: number): void => {
        const links = roads.get(from);
        if (links) links.set(to, length);
        else roads.set(from, new Map([[to, length]]));
    };
    for (const [key, points] of Object.entries(road)) {
        const [from, to] = key.split('_').map(Number) as [number, number];
        const length = lengthOf(points);
        add(from, to, length);
        add(to, from, length);
    }
    return roads;
}

/**
 * The cities on the shortest way, both ends included; nothing when there is none. The way leads only through cities that
 * `mayPass`; whether one may go to the last one, and leave the first, is for others to say.
 */
export function shortestWay(
    roads: RoadMap,
    from: number,
    to: number,
    mayPass: (cityId: number) => boolean = () => true,
): number[] | undefined {
    const lengths = new Map([[from, 0]]);
    const before = new Map<number, number>();
    const open = new Set([from]);
    while (open.size) {
        let next = -1;
        for (const city of open) if (next < 0 || lengths.get(city)! < lengths.get(next)!) next = city;
        if (next === to) break;
        open.delete(next);
        if (next !== from && !mayPass(next)) continue;
        for (const [city, length] of roads.get(next) ?? []) {
            const total = lengths.get(next)! + length;
            if (total >= (lengths.get(city) ?? Infinity)) continue;
            lengths.set(city, total);
            before.set(city, next);
            open.add(city);
        }
    }
    if (!lengths.has(to)) return undefined;
    const way = [to];
    while (way[0] !== from) way.unshift(before.get(way[0]!)!);
    return way;
}

/** How long a way over several cities is. */
export const wayLength = (roads: RoadMap, way: readonly number[]): number =>
    way.slice(1).reduce((sum, city, i) => sum + roads.get(way[i]!)!.get(city)!, 0);
