import { random } from '#content/art/random';
import { CityType } from '#app/game/model/world/cityRules';
import type { MapPoint } from '#app/game/model/world/tileRules';
import type { GridRange, WorldFile, WorldLayer } from '#app/game/model/world/worldFile';
import { groundPictures } from './ground';
import { roadPoints } from './roadPoints';
import type { World } from './World';

/** Ids of cities in one layer. */
const SPAN = 40;
/** Road pieces are numbered by the sides through which they leave their cell; below them lie those of new roads. */
export const ROAD_PICTURES = 21;

/** Pictures of open water, the first under its own number. */
export const OPEN_WATER = 4;

/** The drawn layers, from the lowest up; decorations lie between the others. */
const DRAWN = [
    ['layer_ground', 1],
    ['layer_decorate_order_0', 1],
    ['layer_water', 2],
    ['layer_decorate_order_1', 2],
    ['layer_road', 3],
    ['layer_decorate_order_2', 3],
    ['layer_decorate_order_3', 4],
    ['layer_decorate_order_4', 4],
    ['layer_decorate_order_5', 5],
    ['layer_decorate_order_6', 5],
    ['layer_decorate_order_7', 5],
] as const;

/** "world.json": all that the game reads of a country. */
export function packWorld(world: World): WorldFile {
    const { grid, places, roads } = world;
    const pictures: Record<string, (cell: number) => number> = {
        layer_ground: groundPictures(world),
        // 15 is open water.
        layer_water: waterPictures(world),
        layer_road: (cell) => (roads.pieces.has(cell) ? ROAD_PICTURES + roads.pieces.get(cell)! : 0),
    };
    const drawn = DRAWN.map(([name, zOrder]) => ({ name, zOrder, gridRange: ranges(world, pictures[name]) }));
    const point = ({ x, y }: MapPoint): [number, number] => [x, y];
    return {
        width: grid.width,
        height: grid.height,
        tilewidth: grid.tilewidth,
        tileheight: grid.tileheight,
        cityEdgeCity: Object.fromEntries(world.touching),
        layers: [...landLayers(world), ...drawn].map((layer, i) => ({ id: i + 1, type: 'tilelayer', ...layer })),
        cityPoint: Object.fromEntries(places.map(({ id }) => [id, point(world.pointOf(id))])),
        resPoint: Object.fromEntries(plots(world).map(({ id, cell }) => [id, point(grid.middle(cell))])),
        road: Object.fromEntries([...roads.ways].map(([key, way]) => [key, roadPoints(grid, way)])),
        secretRoad: Object.fromEntries(
            world.secretPaths.map(([a, b]) => [`${a}_${b}`, tunnel(world.pointOf(a), world.pointOf(b))]),
        ),
    };
}

/** By the corners that lie in water; the open sea has several pictures. */
function waterPictures({ grid, plan, water }: World): (cell: number) => number {
    const chance = random(plan.seed + 10);
    const variants = Uint8Array.from({ length: grid.cells }, () => chance() * OPEN_WATER);
    return (cell) => (water.under(cell) === 15 ? 15 + variants[cell]! : water.under(cell));
}

/** Who owns the land, by spans of forty ids, counted anew from each hundred with which a kind of cities begins. */
function landLayers(world: World): Pick<WorldLayer, 'name' | 'gridRange'>[] {
    const begins = Object.values(world.plan.ids).flatMap((spans) => spans.map(([first]) => first - (first % 100) + 1));
    const spanOf = (id: number): number => {
        const begin = Math.max(...begins.filter((first) => first <= id));
        return id - ((id - begin) % SPAN);
    };
    const spans = [...new Set([...world.touching.keys()].map(spanOf))].toSorted((a, b) => a - b);
    return spans.map((first) => ({
        name: `check_force_${first}_${first + SPAN - 1}`,
        gridRange: ranges(world, (cell) => {
            const id = world.owners[cell]!;
            return id >= first && id < first + SPAN ? id : 0;
        }),
    }));
}

/** Cells by what they carry; neighbours in one row become a range. */
function ranges({ grid }: World, valueOf: ((cell: number) => number) | undefined): WorldLayer['gridRange'] {
    const found: Record<string, GridRange[]> = {};
    if (!valueOf) return found;
    for (let cell = 0; cell < grid.cells; cell++) {
        const value = valueOf(cell);
        if (!value) continue;
        const first = cell;
        while (grid.column(cell + 1) && valueOf(cell + 1) === value) cell++;
        (found[value] ??= []).push(first === cell ? cell : [first, cell]);
    }
    return found;
}

/** Resources lie beside depots and towns. */
export function plots({ places, grid, roads, owners, water }: World): { id: number; city: number; cell: number }[] {
    const rich = places.filter(({ type }) => type === CityType.depot || type === CityType.town);
    return rich.flatMap(({ id: city, cell: middle }, i) => {
        const isFree = (cell: number): boolean =>
            owners[cell] === city && !roads.pieces.has(cell) && !water.under(cell);
        const near = grid.neighbours(middle).flatMap((cell) => grid.neighbours(cell));
        const cell = near.find((one) => one !== middle && isFree(one));
        return cell === undefined ? [] : { id: i + 1, city, cell };
    });
}

/** A path below the ground bends a little, to be told from roads. */
function tunnel(from: MapPoint, to: MapPoint): number[] {
    const steps = 16;
    const [x, y] = [to.x - from.x, to.y - from.y];
    return Array.from({ length: steps + 1 }, (_, i) => {
        const share = i / steps;
        const bend = 0.12 * Math.sin(share * Math.PI);
        return [from.x + x * share - 2 * y * bend, from.y + y * share + (x * bend) / 2].map(Math.round);
    }).flat();
}
