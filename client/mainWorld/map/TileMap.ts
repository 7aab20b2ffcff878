import { cellsIn, type MapPoint } from '#app/game/model/world/tileRules';
import type { WorldFile, WorldLayer } from '#app/game/model/world/worldFile';
import { ScriptObject } from '#framework/base/ScriptObject';
import { frameBudget } from '#platform/stage/frameBudget';
import { outlines } from './outlines';

/** A layer that is drawn: the picture of each cell, by its grid id. 0: none. */
export interface TileLayer {
    name: string;
    zOrder: number;
    grids: ArrayLike<number>;
}

const OWNERS = 'check_force_';
/** Ways that are unpacked in one turn. */
const ROADS = 200;

/** The world's file, unpacked: who owns each cell, what is drawn there, and where the roads run. */
export class TileMap extends ScriptObject {
    static override readonly __cname = 'TileMap';
    /** The world never changes: who comes again finds it unpacked. */
    private static readonly known = new WeakMap<WorldFile, Promise<TileMap>>();

    readonly width: number;
    readonly height: number;
    readonly tilewidth: number;
    readonly tileheight: number;
    /** As `TileMapUtil` has them. */
    readonly roads = new Map<number | string, number[] | MapPoint[]>();
    readonly secretRoads = new Map<string, MapPoint[]>();
    private readonly owners: Uint16Array;
    private readonly layers: TileLayer[] = [];
    private readonly lines = new Map<number, readonly number[][]>();

    private constructor(readonly file: WorldFile) {
        super();
        ({ width: this.width, height: this.height, tilewidth: this.tilewidth, tileheight: this.tileheight } = file);
        this.owners = this.newGrids();
    }

    static of(file: WorldFile): Promise<TileMap> {
        let map = TileMap.known.get(file);
        if (!map) TileMap.known.set(file, (map = new TileMap(file).unpack()));
        return map;
    }

    private async unpack(): Promise<this> {
        for (const layer of this.file.layers) {
            const { name, zOrder } = layer;
            await frameBudget.next();
            if (zOrder !== undefined) this.layers.push({ name, zOrder, grids: this.fill(this.newGrids(), layer) });
            else if (name.startsWith(OWNERS)) this.fill(this.owners, layer);
        }
        let roads = 0;
        for (const [from, to, points] of bothWays(this.file.road)) {
            if (roads++ % ROADS === 0) await frameBudget.next();
            this.roads.set(`${from}_${to}`, points);
            const linked = this.roads.get(from) as number[] | undefined;
            if (linked) linked.push(to);
            else this.roads.set(from, [to]);
        }
        await frameBudget.next();
        for (const [from, to, points] of bothWays(this.file.secretRoad)) this.secretRoads.set(`${from}_${to}`, points);
        return this;
    }

    private newGrids(): Uint16Array {
        return new Uint16Array(this.width * this.height);
    }

    private fill(grids: Uint16Array, { gridRange }: WorldLayer): Uint16Array {
        for (const [value, ranges] of Object.entries(gridRange))
            for (const range of ranges) {
                if (typeof range === 'number') grids[range] = Number(value);
                else grids.fill(Number(value), range[0], range[1] + 1);
            }
        return grids;
    }

    /** By grid id, what the cells carry; 0: nothing. "check_city_force" has the city on whose land each one lies. */
    getCheckLayer(name: string): ArrayLike<number> | undefined {
        return name === 'check_city_force' ? this.owners : undefined;
    }

    /** In drawing order. */
    getLayerList(): readonly TileLayer[] {
        return this.layers;
    }

    /** The lines around a city's land. */
    outlinesOf(cityId: number): readonly number[][] {
        let lines = this.lines.get(cityId);
        if (!lines) {
            const land = this.file.layers.find(({ name, gridRange }) => name.startsWith(OWNERS) && gridRange[cityId]);
            lines = outlines([...cellsIn(land?.gridRange[cityId] ?? [])], this);
            this.lines.set(cityId, lines);
        }
        return lines;
    }
}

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
