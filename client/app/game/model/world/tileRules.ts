import type { GridRange, TileGrid } from './worldFile';

export interface MapPoint {
    x: number;
    y: number;
}

/** The sides of a diamond, in the order in which borders are walked. */
export const SIDES = ['leftUp', 'leftDown', 'rightDown', 'rightUp'] as const;
export type Side = (typeof SIDES)[number];

/** The size of the whole map in its own pixels. */
export const mapWidthOf = ({ width, tilewidth }: TileGrid): number => (width + 0.5) * tilewidth;
export const mapHeightOf = ({ height, tileheight }: TileGrid): number => ((height + 1) * tileheight) / 2;

/** The middle of a cell on the map. */
export function cellMiddle({ tilewidth, tileheight }: TileGrid, gx: number, gy: number): MapPoint {
    return { x: (gx + 0.5 + (gy % 2) / 2) * tilewidth, y: ((gy + 1) * tileheight) / 2 };
}

/** The cell that lies at a point of the map, which may be one beyond the edge. */
export function cellAt({ tilewidth, tileheight }: TileGrid, x: number, y: number): { gx: number; gy: number } {
    // Along the two ways that the sides of the diamonds run, cells are squares.
    const u = Math.floor(x / tilewidth + y / tileheight - 0.5);
    const v = Math.floor(y / tileheight - x / tilewidth + 0.5);
    const gy = u + v;
    return { gx: (u - v - Math.abs(gy % 2)) / 2, gy };
}

/** The cell beyond a side. Every other row is shifted to the right. */
export function neighbour(gx: number, gy: number, side: Side): { gx: number; gy: number } {
    const isShifted = Math.abs(gy % 2);
    const isRight = side === 'rightUp' || side === 'rightDown';
    return {
        gx: isRight ? gx + isShifted : gx - 1 + isShifted,
        gy: side === 'leftUp' || side === 'rightUp' ? gy - 1 : gy + 1,
    };
}

/** Each cell of packed ranges. */
export function* cellsIn(ranges: readonly GridRange[]): Generator<number> {
    for (const range of ranges) {
        const [first, last] = typeof range === 'number' ? [range, range] : range;
        for (let cell = first; cell <= last; cell++) yield cell;
    }
}

/**
 * Whether two areas are neighbours: cells of one lie side by side with at least two cells of the other. A single cell that
 * pokes into foreign land makes none.
 */
export function areTouching(
    cells: Iterable<{ gx: number; gy: number }>,
    isOther: (gx: number, gy: number) => boolean,
): boolean {
    let first: { gx: number; gy: number } | undefined;
    for (const { gx, gy } of cells) {
        const touched = SIDES.map((side) => neighbour(gx, gy, side)).find((next) => isOther(next.gx, next.gy));
        if (!touched) continue;
        if (first && (first.gx !== touched.gx || first.gy !== touched.gy)) return true;
        first ??= touched;
    }
    return false;
}
