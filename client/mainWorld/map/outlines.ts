import { cellMiddle, neighbour, SIDES } from '#app/game/model/world/tileRules';
import type { TileGrid } from '#app/game/model/world/worldFile';
import type { CellMap } from './TileMapLayerCell';

/** Which corners of a cell a side joins, clockwise around the land: from its middle, in half cells. */
const ENDS = {
    leftUp: [-1, 0, 0, -1],
    rightUp: [0, -1, 1, 0],
    rightDown: [1, 0, 0, 1],
    leftDown: [0, 1, -1, 0],
} as const;

/** The lines around a land, each closed, as x and y in turn. Islands have their own; holes are left out. */
export function outlines(cells: CellMap, grid: TileGrid): number[][] {
    const [halfWidth, halfHeight] = [grid.tilewidth / 2, grid.tileheight / 2];
    /** Where each line goes on from a corner. Two may begin at one, where the land only touches itself. */
    const next = new Map<string, [x: number, y: number][]>();
    for (const cell of cells.values()) {
        const { x, y } = cellMiddle(grid, cell.gx, cell.gy);
        for (const side of SIDES) {
            const beyond = neighbour(cell.gx, cell.gy, side);
            if (cells.has(`${beyond.gx}_${beyond.gy}`)) continue;
            const [fromX, fromY, toX, toY] = ENDS[side];
            const key = `${x + fromX * halfWidth} ${y + fromY * halfHeight}`;
            const to: [number, number] = [x + toX * halfWidth, y + toY * halfHeight];
            const known = next.get(key);
            if (known) known.push(to);
            else next.set(key, [to]);
        }
    }
    const found: number[][] = [];
    for (const [start] of next) {
        const line: number[] = [];
        for (let key = start, to = next.get(key)?.pop(); to; to = next.get(key)?.pop()) {
            line.push(...to);
            key = `${to[0]} ${to[1]}`;
        }
        if (line.length && areaOf(line) > 0) found.push(withoutMiddles(line));
    }
    return found;
}

/** Below 0 when the line runs against the clock, as around a hole. */
function areaOf(line: readonly number[]): number {
    let sum = 0;
    for (let i = 0; i < line.length; i += 2) {
        const j = (i + 2) % line.length;
        sum += line[i]! * line[j + 1]! - line[j]! * line[i + 1]!;
    }
    return sum;
}

/** Leaves out the points between which the line only goes on. */
function withoutMiddles(line: readonly number[]): number[] {
    const kept: number[] = [];
    for (let i = 0; i < line.length; i += 2) {
        const before = (i + line.length - 2) % line.length;
        const after = (i + 2) % line.length;
        const [x, y] = [line[i]!, line[i + 1]!];
        const isStraight = line[before]! + line[after]! === 2 * x && line[before + 1]! + line[after + 1]! === 2 * y;
        if (!isStraight) kept.push(x, y);
    }
    return kept;
}
