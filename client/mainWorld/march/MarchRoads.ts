import type { MapPoint } from '#app/game/model/world/tileRules';
import type { Rect } from '../map/MapViewUtil';
import type { TileMapUtil } from '../map/TileMapUtil';

/** The ways between neighbouring cities as marches walk them. Each is worked out once. */
export class MarchRoads {
    private readonly ways = new Map<string, readonly MapPoint[]>();
    private readonly grounds = new Map<string, Rect>();

    constructor(private readonly util: TileMapUtil) {}

    /** Points at equal distances, along the road or else the secret path; none where neither leads. */
    get(from: number, to: number): readonly MapPoint[] {
        const key = `${from}_${to}`;
        const known = this.ways.get(key);
        if (known) return known;
        const { util } = this;
        const road = this.roadOf(from, to);
        const points: MapPoint[] = [];
        if (road) {
            const even = util.reviseTlPoint(road);
            points.push(...even, road.at(-1)!);
            util.vec2Return2Pool(even);
            util.vec2Return2Pool(road);
        }
        this.ways.set(key, points);
        return points;
    }

    private roadOf(from: number, to: number): MapPoint[] | undefined {
        return this.util.getRoadTlPoint(from, to) ?? this.util.getSecretRoadTlPoint(from, to);
    }

    /** What a way covers of the map: whoever doesn't see that needn't know where on it somebody walks. */
    groundOf(from: number, to: number): Rect {
        const key = `${from}_${to}`;
        let ground = this.grounds.get(key);
        if (!ground) {
            const road = this.roadOf(from, to) ?? [];
            const [xs, ys] = [road.map(({ x }) => x), road.map(({ y }) => y)];
            const [x, y] = [Math.min(...xs), Math.min(...ys)];
            ground = { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
            this.grounds.set(key, ground);
            this.util.vec2Return2Pool(road);
        }
        return ground;
    }
}

/** The point at a share of a way, from 0 to 1. */
export function pointAt(points: readonly MapPoint[], share: number): MapPoint {
    const at = share * (points.length - 1);
    const index = Math.min(Math.floor(at), points.length - 2);
    const [a, b] = [points[index]!, points[index + 1]!];
    const part = at - index;
    return { x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part };
}
