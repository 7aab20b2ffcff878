import { type MapPoint, cellMiddle, mapHeightOf, mapWidthOf, neighbour, SIDES } from '#app/game/model/world/tileRules';
import type { TileGrid } from '#app/game/model/world/worldFile';
import type { Spot } from './Plan';

/** The corners of a cell, clockwise from the top. */
export const CORNERS = ['top', 'right', 'bottom', 'left'] as const;

/** The land as the generator walks over it: cells by number, and the corners where they meet. */
export class Grid implements TileGrid {
    readonly tilewidth = 252;
    readonly tileheight = 126;
    readonly cells: number;
    readonly mapWidth: number;
    readonly mapHeight: number;
    /** Four a cell, in the order of `SIDES`; -1 beyond the edge. */
    private readonly beyond: Int32Array;
    private readonly cornersInRow: number;

    constructor(
        readonly width: number,
        readonly height: number,
    ) {
        this.cells = width * height;
        this.mapWidth = mapWidthOf(this);
        this.mapHeight = mapHeightOf(this);
        this.cornersInRow = 2 * width + 2;
        this.beyond = new Int32Array(4 * this.cells);
        for (let cell = 0; cell < this.cells; cell++) {
            for (const [i, side] of SIDES.entries()) {
                const { gx, gy } = neighbour(cell % width, Math.floor(cell / width), side);
                this.beyond[4 * cell + i] = gx < 0 || gy < 0 || gx >= width || gy >= height ? -1 : gy * width + gx;
            }
        }
    }

    column = (cell: number): number => cell % this.width;
    row = (cell: number): number => Math.floor(cell / this.width);
    middle = (cell: number): MapPoint => cellMiddle(this, this.column(cell), this.row(cell));

    spotOf = (cell: number): Spot => {
        const { x, y } = this.middle(cell);
        return [(2 * x) / this.mapWidth - 1, (2 * y) / this.mapHeight - 1];
    };

    /** The cell beyond a side, by its place in `SIDES`; -1 when the land ends there. */
    next = (cell: number, side: number): number => this.beyond[4 * cell + side]!;
    neighbours = (cell: number): number[] =>
        SIDES.flatMap((_side, i) => (this.next(cell, i) < 0 ? [] : this.next(cell, i)));

    /** Steps to the lower right and to the lower left: on the ground, cells are squares along these two ways. */
    ground(cell: number): readonly [u: number, v: number] {
        const row = this.row(cell);
        const across = 2 * this.column(cell) + (row % 2);
        return [(across + row) / 2, (row - across) / 2];
    }

    /** How far two cells are apart on the ground, in cells. */
    distance(a: number, b: number): number {
        const [[u, v], [toU, toV]] = [this.ground(a), this.ground(b)];
        return Math.hypot(toU - u, toV - v);
    }

    // ---- corners

    get corners(): number {
        return this.cornersInRow * (this.height + 2);
    }

    /** By its place in `CORNERS`. */
    corner(cell: number, which: number): number {
        const row = this.row(cell);
        const left = 2 * this.column(cell) + (row % 2);
        const [x, y] = [
            [left + 1, row],
            [left + 2, row + 1],
            [left + 1, row + 2],
            [left, row + 1],
        ][which] as [number, number];
        return y * this.cornersInRow + x;
    }

    cornerAt(corner: number): MapPoint {
        const [x, y] = [corner % this.cornersInRow, Math.floor(corner / this.cornersInRow)];
        return { x: (x * this.tilewidth) / 2, y: (y * this.tileheight) / 2 };
    }

    cornerNear(x: number, y: number): number {
        const row = Math.round((2 * y) / this.tileheight);
        const column = Math.round((2 * x) / this.tilewidth);
        // Every other place in the rows of corners is the middle of a cell.
        return row * this.cornersInRow + column + ((row + column) % 2 ? 0 : 1);
    }

    /** The four corners at the other ends of the sides that meet there. */
    cornersAround(corner: number): number[] {
        const [x, y] = [corner % this.cornersInRow, Math.floor(corner / this.cornersInRow)];
        const isInside = ([toX, toY]: readonly [number, number]): boolean =>
            toX >= 0 && toY >= 0 && toX < this.cornersInRow && toY < this.height + 2;
        const around = [
            [x - 1, y - 1],
            [x - 1, y + 1],
            [x + 1, y + 1],
            [x + 1, y - 1],
        ] as const;
        return around.filter(isInside).map(([toX, toY]) => toY * this.cornersInRow + toX);
    }
}
