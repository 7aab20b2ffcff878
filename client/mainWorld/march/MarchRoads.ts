import type { MapPoint } from '#app/game/model/world/tileRules';
import type { Rect } from '../map/MapViewUtil';
import type { TileMapUtil } from '../map/TileMapUtil';

/** The ways between neighbouring cities as marches walk them. Each is worked out once. */
export class MarchRoads {
    private readonly ways = new Map<string, readonly MapPoint[]>();
    private readonly grounds = new WeakMap<readonly MapPoint[], Rect>();

    constructor(private readonly util: TileMapUtil) {}

    /** Points at equal distances, along the road or else the secret path; none where neither leads. */
    get(from: number, to: number): readonly MapPoint[] {
        const key = `${from}_${to}`;
        const known = this.ways.get(key);
        if (known) return known;
        const { util } = this;
        const road = util.getRoadTlPoint(from, to) ?? util.getSecretRoadTlPoint(from, to);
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

    /** What a way covers of the map. */
    groundOf(from: number, to: number): Rect {
        const points = this.get(from, to);
        const known = this.grounds.get(points);
        if (known) return known;
        let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
        for (const { x, y } of points) {
            left = Math.min(left, x);
            top = Math.min(top, y);
            right = Math.max(right, x);
            bottom = Math.max(bottom, y);
        }
        const ground = { x: left, y: top, width: right - left, height: bottom - top };
        this.grounds.set(points, ground);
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
