/*
 * Checks the map's geometry on small worlds made by hand: points along a road, roads in both
 * directions, borders of land, and which decorations a view meets. A last test follows the paging
 * of the view through its steps. Files come from a mocked `ResourceMgr.loadJson`, so the real
 * unpacking runs on data written in the tests. The expected numbers can be worked out from the
 * inputs.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SIDES } from '#app/game/model/world/tileRules';
import { ResourceMgr } from '#engine/ResourceMgr';
import { Paging } from '../ecs/Paging';
import { borderCells } from './borderWalk';
import { MapDecorate } from './MapDecorate';
import { outlines } from './outlines';
import { type CellMap, keyOf, TileMapLayerCell } from './TileMapLayerCell';
import { TileMapUtil } from './TileMapUtil';

const GRID = { width: 20, height: 40, tilewidth: 252, tileheight: 126 };

// Two tests replace `ResourceMgr.loadJson`; without this the mock would stay for the tests after
// them.
afterEach(() => void vi.restoreAllMocks());

// What is left of a step carries over a corner: in [0, 10, 30] the first piece gives 0 and 7 and
// leaves 3, so the next point comes 4 after the corner, at 14. In [0, 8, 10, 30] the piece from 8
// to 10 still gets its point, 6 after 8 and thus beyond its end; the piece after it starts at 10 +
// 4, which is why 14 appears twice.
test.each([
    ['an end that lies on a step', [0, 14], [0, 7, 14]],
    ['an end between two steps', [0, 10], [0, 7]],
    ['a corner between two steps', [0, 10, 30], [0, 7, 14, 21, 28]],
    ['a piece shorter than what is left of a step', [0, 8, 10, 30], [0, 7, 14, 14, 21, 28]],
    ['a point twice', [0, 10, 10, 20], [0, 7, 14]],
    ['a single point', [5], []],
])('a road in steps of 7: %s', (_name, line, steps) => {
    const found = new TileMapUtil().reviseTlPoint(line.map((x) => ({ x, y: 3 })));
    expect(found.map(({ x }) => Math.round(x))).toEqual(steps);
});

test('roads lead both ways, in lists that are given back', async () => {
    const file = { ...GRID, layers: [], cityEdgeCity: {}, cityPoint: {}, resPoint: {}, secretRoad: {} };
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue({ ...file, road: { '1_2': [0, 0, 10, 0, 10, 20] } });
    const util = new TileMapUtil();
    await util.loadTileMap('world.json');
    const back = util.getRoadTlPoint(2, 1)!;
    expect([back[0], util.tmCityId2TmCityId.get(1), util.tmCityId2TmCityId.get(2)]).toEqual([
        { x: 10, y: 20 },
        [2],
        [1],
    ]);
    // The list is emptied on its way through the pool. If it kept its points, the next road could
    // come out with six instead of three.
    util.vec2Return2Pool(back);
    expect(util.getRoadTlPoint(1, 2)).toHaveLength(3);
    expect(util.getRoadTlPoint(1, 3)).toBeUndefined();
});

/** Land by rows of characters: the cells of a row lie side by side, each odd row half a cell to the right. */
function landOf(...rows: string[]): CellMap {
    const cells: CellMap = new Map();
    for (const [gy, row] of rows.entries())
        for (const [gx, mark] of row.split('').entries())
            if (mark === '#') cells.set(keyOf(gx, gy), new TileMapLayerCell(gx, gy, gy * GRID.width + gx, 1));
    return cells;
}

// The empty first rows and columns keep the land off the map's edge, where `borderCells` leaves
// sides out. The walk follows one outer border only: the ring has 16 open sides, but the 4 around
// its hole are not met, and of the two islands' 8 sides just the first one's 4 are. `outlines`
// does count both islands, yet no line for the hole.
test.each([
    ['one cell', landOf('', '.#'), 4, 1],
    ['a patch', landOf('', '', '.#', '.##', '.##', '..#'), 14, 1],
    ['a ring with a hole', landOf('', '', '..#', '.##', '.#.#', '.##', '..#'), 12, 1],
    ['an island beside it', landOf('', '', '.#', '', '', '......#'), 4, 2],
])('the border around %s ends where it began', (_name, land, sides, lines) => {
    const met = [...borderCells(land, GRID)];
    const exposed = [...land.values()].flatMap((cell) => SIDES.filter((side) => !cell.beyond(side, land)));
    expect(met).toHaveLength(sides);
    expect(exposed.length).toBeGreaterThanOrEqual(sides);
    const ids = [...land.values()].map(({ gridId }) => gridId);
    expect(outlines(ids, GRID)).toHaveLength(lines);
});

// "border_1.png" contains "order_1", so the pattern for orders must match the whole key; otherwise
// the size would be read as a list of items. Only "b" has no size, hence the single error.
test('decorations: a picture may be called like an order, and one without a size leaves the others as they are', async () => {
    const size = { width: 100, height: 50 };
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValue({
        order_4: [
            { id: 'a', fileName: 'border_1.png', x: 1000, y: 1000, pivotx: 0.5, pivoty: 1, scalex: 2, scaley: 2 },
            { id: 'b', fileName: 'lost.png', x: 1000, y: 1000 },
            { id: 'c', fileName: 'border_1.png', x: 1000, y: 1000, rotation: 90 },
            { id: 'd', fileName: 'border_1.png', x: 2000, y: 1000, pivotx: 0.2, pivoty: 0.5, scalex: -1, scaley: 1 },
        ],
        'border_1.png': size,
    });
    const decorate = new MapDecorate();
    const error = vi.spyOn(decorate, 'error').mockReturnValue();
    await decorate.loadJson('world_decorate.json');
    expect(error).toHaveBeenCalledOnce();
    const seenFrom = (x: number, y: number): string => decorate.checkShow({ x, y, width: 10, height: 10 }).join('');
    // The first stands on its foot, the other hangs to the left of its corner, and the last is mirrored.
    const spots = [
        [1095, 905],
        [1095, 1005],
        [955, 1095],
        [905, 905],
        [1925, 1000],
        [2025, 1000],
    ] as const;
    // Worked out, "a" covers x 900 to 1100 and y 900 to 1000, "c" x 950 to 1000 and y 1000 to
    // 1100, "d" x 1920 to 2020 and y 975 to 1025. Each view is 10 wide and high.
    expect(spots.map(([x, y]) => seenFrom(x, y))).toEqual(['a', '', 'c', 'a', 'd', '']);
});

test('the view is looked at when the map has rested, and once more for what has changed meanwhile', () => {
    const paging = new Paging(3);
    const steps = (count: number, hasChanged = false, isMoving = false): string =>
        Array.from({ length: count }, () => paging.next(false, hasChanged, isMoving)[0]).join('');
    expect(steps(4)).toBe('wwlc');
    paging.done();
    // The calls share one `paging` and run from left to right, so their order matters.
    expect([steps(2), steps(3, true, true), steps(2)]).toEqual(['rr', 'www', 'ww']);
    // The change is reported during the "c" step itself, so after `done` a whole round follows
    // instead of the "r" seen before.
    expect([steps(1), steps(1, true)]).toEqual(['l', 'c']);
    paging.done();
    expect(steps(4)).toBe('wwlc');
});
