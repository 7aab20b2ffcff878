/*
 * Builds two decorated squares from the shared solids, one around a chart and one around a podium
 * with a cup. Nothing is passed in, so both show fixed pictures and no real figures. The chart is
 * handed over as a function that turns a width and a height into SVG text, and it is read when the
 * square is built, after the module has loaded.
 */
import { faint } from '../color';
import { board, seams } from '../solid/decals';
import { billboard } from '../solid/houses';
import { slab } from '../solid/ground';
import { glow, lamp, pool } from '../solid/light';
import { flag, planter, tree } from '../solid/props';
import { box, type Decal, rod, tube } from '../solid/shapes';
import { path, rect } from '../svg';
import type { Piece } from './piece';

const GOLD = '#e8b23a';

/** Two squares with boards: what the city earns, and how that compares. */
export const profit = {
    // The posts rise from the top of the plinth at 8 to 26, four units into the board that starts
    // at 22. The gold blocks begin 24 apart and are 16 wide, which leaves gaps of 8; their heights
    // run 6, 11, 16, 21, with one more row of seams each time.
    profit_income: () => [
        slab(-78, 70, 'concrete'),
        box({ at: [-46, -40, 0], size: [92, 12, 8], color: '#7d7f7a', left: seams({ columns: 8 }) }),
        [-38, 36].map((x) =>
            rod(
                [
                    [x, -34, 8],
                    [x, -34, 26],
                ],
                '#5d666e',
                4,
            ),
        ),
        box({ at: [-46, -36, 22], size: [92, 5, 50], color: '#262c32', left: chart }),
        pool([0, 0], 56, '#8fe06a', 0.4),
        [0, 1, 2, 3].map((i) =>
            box({
                at: [-44 + i * 24, 8, 0],
                size: [16, 12, 6 + i * 5],
                color: GOLD,
                left: seams({ rows: 1 + i, columns: 3 }),
                right: seams({ rows: 1 + i, columns: 2 }),
                top: seams({ columns: 3 }),
            }),
        ),
        planter([-66, 50], 'x'),
        planter([20, 50], 'x'),
        lamp([-66, -60]),
        lamp([58, 40]),
    ],
    // Heights and icons are picked by the same index, so both lists must keep the order second,
    // first, third. The cup is three tubes stacked on the middle step: its top is at 20, then come
    // 24 and 31. A new height for that step means moving all three, and the glow with them.
    profit_rank: () => [
        slab(-78, 70, 'concrete'),
        [0, 1, 2].map((i) =>
            box({
                at: [-38 + i * 26, -30, 0],
                size: [25, 24, [13, 20, 9][i]!],
                color: '#8a8577',
                left: board(
                    ['podium-second', 'podium-winner', 'podium-third'][i]!,
                    '#8a8577',
                    GOLD,
                    [0.1, 0.05, 0.8, 0.9],
                ),
            }),
        ),
        tube({ at: [1, -18, 20], radius: 5, height: 4, color: '#6d6350' }),
        tube({ at: [1, -18, 24], radius: 2, height: 7, color: GOLD }),
        tube({ at: [1, -18, 31], radius: 4, upper: 8, height: 12, color: GOLD, roof: '#8a6a20' }),
        glow([1, -18, 38], 24, '#ffd76e', 0.35),
        pool([0, 8], 56, '#ffd27a', 0.55),
        billboard([-66, -60, 0], 'trophy', '#ffb53d', 40, 24),
        flag([40, -56, 0], 44, GOLD),
        flag([56, -40, 0], 40, GOLD),
        [-56, 40].map((x) => tree([x, 36], 18, '#4f6b45')),
        planter([-26, 52], 'x', 40),
        lamp([-70, 60]),
    ],
} satisfies Record<string, Piece>;

/** A line that goes up, as all of them should. */
const chart: Decal = (width, height) => {
    // Shares are measured from the top, as y grows downwards in SVG, so falling numbers make a
    // rising line. At 92 by 50 it runs from 6, 37 to 86, 8.
    const points = [0.74, 0.6, 0.66, 0.44, 0.5, 0.3, 0.16].map(
        (share, i) => `${6 + (i * (width - 12)) / 6} ${height * share}`,
    );
    const grid = [0.25, 0.5, 0.75].map((share) => `M4 ${height * share}H${width - 4}`).join('');
    // Later entries cover earlier ones: screen, grid, tinted area, then the bright line. The area
    // closes at x = 6, which must stay the x of the first point.
    return [
        rect(2, 2, width - 4, height - 4, { fill: '#10181d', stroke: '#8fe06a', width: 1 }),
        path(grid, { stroke: '#8fe06a', width: 0.5, opacity: 0.35 }),
        path(`M${points.join('L')}V${height - 5}H6z`, { fill: faint('#8fe06a', 0.25) }),
        path(`M${points.join('L')}`, { stroke: '#b8ff8a', width: 2 }),
    ].join('');
};
