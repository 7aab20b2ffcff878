/*
 * Checks the arithmetic of the diamond grid: its size in pixels, the neighbours of a cell, and the
 * way from a cell to its middle and back.
 */
import { expect, test } from 'vitest';
import { cellAt, cellMiddle, mapHeightOf, mapWidthOf, neighbour, SIDES } from './tileRules';

const grid = { width: 88, height: 220, tilewidth: 252, tileheight: 126 };

test('the map is as large as its cells, half of one sticking out on every other row', () => {
    // 88.5 × 252 = 22302 and 221 × 126 / 2 = 13923.
    expect([mapWidthOf(grid), mapHeightOf(grid)]).toEqual([22302, 13923]);
});

test('every row has its neighbours on the right side', () => {
    const around = (gx: number, gy: number) => SIDES.map((side) => Object.values(neighbour(gx, gy, side)));
    expect(around(5, 8)).toEqual([
        [4, 7],
        [4, 9],
        [5, 9],
        [5, 7],
    ]);
    // Odd rows are shifted right, so here the left neighbours keep the column and the right ones
    // add 1.
    expect(around(5, 9)).toEqual([
        [5, 8],
        [5, 10],
        [6, 10],
        [6, 8],
    ]);
});

test('a point of the map lies in the cell whose diamond holds it', () => {
    for (const [gx, gy] of [
        [0, 0],
        [3, 4],
        [87, 219],
        [40, 111],
    ] as const) {
        const { x, y } = cellMiddle(grid, gx, gy);
        // A point is inside while |right| / 126 + |down| / 63 stays below 1; these reach at most
        // about 0.95.
        for (const [right, down] of [
            [0, 0],
            [-120, 0],
            [120, 0],
            [0, -60],
            [60, 30],
        ] as const)
            expect(cellAt(grid, x + right, y + down)).toEqual({ gx, gy });
        // 70 / 126 + 35 / 63 is about 1.11, just past the side.
        expect(cellAt(grid, x + 70, y + 35)).toEqual(neighbour(gx, gy, 'rightDown'));
        expect(cellAt(grid, x - 70, y - 35)).toEqual(neighbour(gx, gy, 'leftUp'));
    }
});
