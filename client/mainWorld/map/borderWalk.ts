import { type Side, SIDES } from '#app/game/model/world/tileRules';
import type { TileGrid } from '#app/game/model/world/worldFile';
import { type CellMap, keyOf, type TileMapLayerCell } from './TileMapLayerCell';

/** What lies ahead while the walk keeps the land's edge on its right: the cell in front, and the one in front of the edge. */
interface Way {
    side: Side;
    ahead: Side;
    /** From the cell to the one that lies beyond both: across the corner. */
    corner: readonly [columns: number, rows: number];
}

const WAYS: readonly Way[] = [
    { side: 'leftUp', ahead: 'leftDown', corner: [-1, 0] },
    { side: 'leftDown', ahead: 'rightDown', corner: [0, 2] },
    { side: 'rightDown', ahead: 'rightUp', corner: [1, 0] },
    { side: 'rightUp', ahead: 'leftUp', corner: [0, -2] },
];

/** Whether the map ends where the cell's side lies: nobody needs a border there. */
function isMapEdge({ gx, gy }: TileMapLayerCell, way: number, { width, height }: TileGrid): boolean {
    if (way === 0) return gy === 0;
    if (way === 1) return gx === 0 && gy % 2 === 0;
    if (way === 2) return gy === height - 1;
    return gx === width - 1 && gy % 2 === 1;
}

/** The cells along the outer border of a land, in the order in which one meets them, each as often as it is met. */
export function* borderCells(cells: CellMap, grid: TileGrid): Iterable<TileMapLayerCell> {
    let at = [...cells.values()].find((cell) => SIDES.some((side) => !cell.beyond(side, cells)));
    if (!at) return;
    const start = at;
    let way = 0;
    let firstWay = -1;
    for (;;) {
        const { side, ahead, corner } = WAYS[way]!;
        // The land goes on here: the border is on another side.
        if (at.beyond(side, cells)) {
            way = (way + 1) % 4;
            continue;
        }
        if (at === start && way === firstWay) return;
        if (firstWay < 0) firstWay = way;
        if (!isMapEdge(at, way, grid)) yield at;
        const next = at.beyond(ahead, cells);
        const across: TileMapLayerCell | undefined = cells.get(keyOf(at.gx + corner[0], at.gy + corner[1]));
        if (!next) way = (way + 1) % 4;
        else if (across) {
            at = across;
            way = (way + 3) % 4;
        } else at = next;
    }
}
