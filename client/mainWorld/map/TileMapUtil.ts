import { cellMiddle, mapHeightOf, type MapPoint, mapWidthOf } from '#app/game/model/world/tileRules';
import type { WorldFile } from '#app/game/model/world/worldFile';
import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { Pool } from '#framework/pool/Pool';
import { turns } from '#platform/stage/turns';
import { LostFile } from './LostFile';
import { TileMap } from './TileMap';

/** Pixels between two points of a road that somebody walks along. */
const STEP = 7;

/** The geography of the world: where cities and plots lie, and how the roads between them run. */
export class TileMapUtil extends ScriptObject {
    static override readonly __cname = 'TileMapUtil';

    tileMap!: TileMap;
    mapWidth = 0;
    mapHeight = 0;
    tileHeightHalf = 0;
    /** By city, those to which a road leads; by "from_to", the points of the road. */
    readonly tmCityId2TmCityId = new Map<number | string, number[] | MapPoint[]>();
    readonly tmCityPoint = new Map<number, MapPoint>();
    readonly tmResBuildPosition = new Map<number, MapPoint>();
    /** By "from_to", the points of the secret paths. */
    readonly tmCityRoad = new Map<string, MapPoint[]>();

    private readonly lists = new Pool<MapPoint[]>(
        () => this.poolCreateVec2Tl(),
        (list) => (list.length = 0),
        undefined,
        (list) => {
            list.length = 0;
        },
    );

    /** Fails when the file can't be had. */
    async loadTileMap(url: string): Promise<void> {
        const file = (await ResourceMgr.loadJson(url)) as WorldFile | undefined;
        if (!file) throw new LostFile(url);
        await turns.next();
        this.tileMap = new TileMap(file);
        await turns.next();
        if (this.isValid) this.read(file);
    }

    private read(file: WorldFile): void {
        this.mapWidth = mapWidthOf(file);
        this.mapHeight = mapHeightOf(file);
        this.tileHeightHalf = file.tileheight / 2;
        for (const [id, [x, y]] of Object.entries(file.cityPoint)) this.tmCityPoint.set(Number(id), { x, y });
        for (const [id, [x, y]] of Object.entries(file.resPoint)) this.tmResBuildPosition.set(Number(id), { x, y });
        for (const [from, to, points] of bothWays(file.road)) {
            this.tmCityId2TmCityId.set(`${from}_${to}`, points);
            const linked = this.tmCityId2TmCityId.get(from) as number[] | undefined;
            if (linked) linked.push(to);
            else this.tmCityId2TmCityId.set(from, [to]);
        }
        for (const [from, to, points] of bothWays(file.secretRoad)) this.tmCityRoad.set(`${from}_${to}`, points);
    }

    getCityPointById(cityId: number): MapPoint | undefined {
        return this.tmCityPoint.get(cityId);
    }
    getCityPosition(cityId: number): MapPoint | undefined {
        return this.getCityPointById(cityId);
    }
    getResLotPointByLot(plot: number): MapPoint | undefined {
        return this.tmResBuildPosition.get(plot);
    }

    // ---- cells

    getGridIdByGridPos(gx: number, gy: number): number {
        return gy * this.tileMap.width + gx;
    }
    getGridXById(id: number): number {
        return id % this.tileMap.width;
    }
    /** The middle of a cell: its picture lies around it. */
    getMapPosByGridPos(gx: number, gy: number): MapPoint {
        return cellMiddle(this.tileMap, gx, gy);
    }

    // ---- roads, in lists that go back to the pool

    /** The points are the road's own: whoever gets the list must not change them. */
    getRoadTlPoint(from: number, to: number): MapPoint[] | undefined {
        return this.copyOf(this.tmCityId2TmCityId.get(`${from}_${to}`) as MapPoint[] | undefined);
    }
    getSecretRoadTlPoint(from: number, to: number): MapPoint[] | undefined {
        return this.copyOf(this.tmCityRoad.get(`${from}_${to}`));
    }

    private copyOf(points: readonly MapPoint[] | undefined): MapPoint[] | undefined {
        if (!points) return undefined;
        const list = this.getVec2TlFromPool();
        for (const point of points) list.push(point);
        return list;
    }

    /** Points along a line, all as far from each other. */
    reviseTlPoint(points: readonly MapPoint[], step = STEP): MapPoint[] {
        const list = this.getVec2TlFromPool();
        // How far the line has gone on since the last point.
        let carry = 0;
        for (let i = 1; i < points.length; i++) {
            const from = points[i - 1]!;
            const to = points[i]!;
            const length = Math.hypot(to.x - from.x, to.y - from.y);
            if (!length) continue;
            const [right, down] = [(to.x - from.x) / length, (to.y - from.y) / length];
            const first = list.length ? step - carry : 0;
            // The first one may lie beyond a short piece.
            for (let at = first; at === first || at <= length; at += step) {
                list.push({ x: from.x + right * at, y: from.y + down * at });
            }
            carry = modulo(length - first, step);
        }
        return list;
    }

    getVec2TlFromPool(): MapPoint[] {
        return this.lists.getFromPool();
    }
    vec2Return2Pool(list: MapPoint[]): void {
        this.lists.returnToPool(list);
    }
    poolCreateVec2Tl(): MapPoint[] {
        return [];
    }

    override destroy(): void {
        this.lists.destroy();
        super.destroy();
    }
}

const modulo = (value: number, by: number): number => ((value % by) + by) % by;

/** The file has each way once. */
function* bothWays(roads: WorldFile['road']): Iterable<[from: number, to: number, points: MapPoint[]]> {
    for (const [key, numbers] of Object.entries(roads)) {
        const [from, to] = key.split('_').map(Number) as [number, number];
        const points: MapPoint[] = [];
        for (let i = 0; i < numbers.length; i += 2) points.push({ x: numbers[i]!, y: numbers[i + 1]! });
        yield [from, to, points];
        yield [to, from, points.toReversed()];
    }
}
