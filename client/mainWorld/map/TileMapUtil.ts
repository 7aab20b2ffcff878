import { cellMiddle, mapHeightOf, type MapPoint, mapWidthOf } from '#app/game/model/world/tileRules';
import type { WorldFile } from '#app/game/model/world/worldFile';
import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { Pool } from '#framework/pool/Pool';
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
    tmCityId2TmCityId: TileMap['roads'] = new Map();
    /** By "from_to", the points of the secret paths. */
    tmCityRoad: TileMap['secretRoads'] = new Map();
    readonly tmCityPoint = new Map<number, MapPoint>();
    readonly tmResBuildPosition = new Map<number, MapPoint>();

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
        this.tileMap = await TileMap.of(file);
        this.tmCityId2TmCityId = this.tileMap.roads;
        this.tmCityRoad = this.tileMap.secretRoads;
        this.mapWidth = mapWidthOf(file);
        this.mapHeight = mapHeightOf(file);
        this.tileHeightHalf = file.tileheight / 2;
        for (const [id, [x, y]] of Object.entries(file.cityPoint)) this.tmCityPoint.set(Number(id), { x, y });
        for (const [id, [x, y]] of Object.entries(file.resPoint)) this.tmResBuildPosition.set(Number(id), { x, y });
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
