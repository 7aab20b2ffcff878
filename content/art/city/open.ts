/*
 * Builds the blocks without houses, from park and gardens to graveyard and army camp. Each entry
 * lays its ground first, then adds ready solids and the small builders further down. Rows of like
 * things come from index arithmetic, which also varies their size, colour or kind, so adding or
 * reordering entries changes the look of those after them. Pond, gravel path and court lines are
 * drawn as flat shapes; the first two set their own bounds as well.
 */
import { ellipse, path, rect } from '../svg';
import { board, door, grime, hazard, seams, windows } from '../solid/decals';
import { glow, lamp, pool } from '../solid/light';
import { car, crate, fence, flag, garden, planter, sandbags, stores, table, tree } from '../solid/props';
import { antenna, dish, solarPanels, waterTower } from '../solid/roofs';
import { box, type Decal, rod, saddle, tube } from '../solid/shapes';
import type { Solid, Solids } from '../solid/solid';
import { project } from '../solid/space';
import { ground, tent } from './homes';
import type { Piece } from './piece';

/** Blocks without houses: where the city breathes, grows its food and keeps its watch. */
export const open = {
    // Size and colour of a tree follow from its index: sizes run 17, 21, 25 and start again, so
    // the fifth tree gets 21 and the second green.
    park: () => [
        ground('#3d4a34', 21),
        pond(-14, -16, 34),
        gravel(-70, 40, 134),
        [
            [-62, -58],
            [-34, -64],
            [10, -62],
            [44, -54],
            [-64, -22],
            [54, -16],
            [40, 16],
            [-58, 14],
        ].map(([x, y], i) => tree([x!, y!], 17 + (i % 3) * 4, ['#4f6b45', '#5d7a45', '#6d7a45'][i % 3])),
        bench(-36, 30),
        bench(14, 30),
        planter([-20, 56], 'x'),
        lamp([-66, 50]),
        lamp([30, 48]),
    ],
    // The small beds stand in two columns, 42 apart and 36 long, which leaves a path of 6 between
    // them. The shed is a box with a roof of the same corner and base; the roof starts at 14, the
    // height of the box.
    gardens: () => [
        ground('#46412f', 23),
        [0, 1, 2].flatMap((row) => [0, 1].map((side) => garden([-68 + side * 42, -64 + row * 22, 0], 36))),
        glassHouse(22, -64),
        garden([-68, 10, 0], 52),
        garden([-68, 32, 0], 52),
        garden([-8, 32, 0], 44),
        waterTower([52, 8, 0], 26, '#7fa0ad'),
        box({ at: [0, 4, 0], size: [22, 16, 14], color: '#8a6a48', left: door({ width: 8, height: 11 }) }),
        saddle({ at: [0, 4, 14], size: [22, 16, 7], color: '#5d666e', gable: '#8a6a48', ridge: 'x', over: 2 }),
        fence([-72, 60], 126, 'x', 8),
        lamp([46, 48]),
    ],
    // The antenna stands in the middle of the hut's roof: 32 + 14 is 46, -60 + 12 is -48, and 18
    // is the hut's height. Moving the hut means moving all three.
    solar: () => [
        ground('#484a46', 25),
        [0, 1, 2, 3].map((row) => solarPanels([-66, -64 + row * 27, 0], 5)),
        box({
            at: [32, -60, 0],
            size: [28, 24, 18],
            color: '#8b8f8e',
            left: [hazard(0.78, 0.95), board('lightning-helix', '#3f4f5a', '#ffd86a', [0.3, 0.12, 0.4, 0.56])],
            right: grime(3, 4),
            top: seams({ rows: 2, columns: 2 }),
        }),
        antenna([46, -48, 18], 26),
        pool([44, -22], 22, '#8fd0ff', 0.4),
        [0, 1, 2].map((i) =>
            box({ at: [34, -8 + i * 18, 0], size: [18, 12, 12], color: '#5f7d6a', left: hazard(0.8, 1) }),
        ),
        fence([-72, 56], 126, 'x'),
        lamp([56, 50]),
    ],
    // The court covers x -66 to 26 and y -62 to 0. The hoops stand 2 inside its ends, on the
    // middle line at y -31, and face each other through the signs 1 and -1. The two long boxes
    // form the steps of a stand, the upper one set back by 6.
    court: () => [
        ground('#45494b', 27),
        box({ at: [-66, -62, 0], size: [92, 62, 0.6], color: '#6d4a3a', top: courtLines }),
        hoop(-64, -31, 1),
        hoop(24, -31, -1),
        box({ at: [38, -60, 0], size: [14, 58, 5], color: '#7d7668', top: seams({ rows: 6 }) }),
        box({ at: [44, -60, 5], size: [8, 58, 5], color: '#7d7668', top: seams({ rows: 6 }) }),
        pool([-20, -30], 62, '#ffe2a0', 0.5),
        lamp([-70, 4], 46),
        lamp([30, 4], 46),
        car([-56, 26], '#7d8a8f'),
        table([4, 34]),
        tree([56, 20], 20, '#4f6b45'),
        tree([-66, 56], 18),
        tree([30, 54], 17, '#6d7a45'),
    ],
    // Four rows of seven, less the last three of the second row, give 25 graves. The kind is
    // counted through all 28 places, so the empty ones don't shift the kinds after them. Seven
    // places to a row against five kinds move the pattern on by 2 in each row.
    graves: () => [
        ground('#383f35', 29),
        chapel(-62, -66),
        [0, 1, 2, 3].flatMap((row) =>
            [0, 1, 2, 3, 4, 5, 6].map((i) =>
                row === 1 && i > 3 ? [] : grave(-60 + i * 18, -4 + row * 16, (row * 7 + i) % 5),
            ),
        ),
        tree([22, -56], 24, '#42563c'),
        tree([52, -50], 20, '#4a5d40'),
        fence([-72, 62], 126, 'x', 9),
        lamp([-2, -20]),
    ],
    // The three tents are 28 wide at steps of 34, and the hut follows after the same gap of 6.
    // Antenna and dish start at 15, the hut's height. The fourth crate is raised by 8.6 to lie
    // across the first two.
    army: () => [
        ground('#474334', 31),
        tent(-66, -64, '#6a7355'),
        tent(-32, -64, '#6a7355'),
        tent(2, -64, '#6a7355'),
        box({
            at: [36, -64, 0],
            size: [28, 40, 15],
            color: '#6a7355',
            left: door({ width: 8, height: 11 }),
            right: windows({ rows: 1, columns: 2, lit: 1 }),
        }),
        antenna([48, -50, 15], 34),
        dish([42, -34, 15], 8),
        car([-64, -22], '#5d6649', { length: 40, load: '#7d8460' }),
        car([-14, -20], '#5d6649', { length: 40, load: '#7d8460' }),
        stores([-64, 10], 33, 6),
        [0, 1, 2].map((i) => crate([-20 + i * 11, 12, 0], 10, '#6a7355')),
        crate([-14, 13, 8.6], 10, '#6a7355'),
        sandbags([-70, 52], 60, 'x', 3),
        sandbags([6, 52], 56, 'x', 3),
        flag([-2, 50, 0], 38, '#d9902e'),
        pool([-4, 34], 44),
        lamp([56, 6]),
    ],
    /** Where the chip institute will stand one day. */
    foundations: () => [
        ground('#4b4740', 33),
        box({
            at: [-56, -56, 0],
            size: [100, 92, 2],
            color: '#7d7f7a',
            top: seams({ rows: 4, columns: 4, strength: 0.4 }),
        }),
        [-50, -18, 14, 38].flatMap((x) =>
            [-50, -6, 30].map((y) =>
                rod(
                    [
                        [x, y, 2],
                        [x, y, 15 + ((x * y) % 7)],
                    ],
                    '#a9673a',
                    2.2,
                ),
            ),
        ),
        stores([-64, 46], 6, 6),
        fence([-72, 62], 126, 'x', 10),
        sign(-6, 60),
        lamp([54, 50]),
    ],
} satisfies Record<string, Piece>;

/**
 * A constant, unlike the hoisted functions below, so it can't be used until the module has loaded
 * past this point. The entry above may name it because it runs later, when it is called.
 */
const sign = (x: number, y: number): Solids =>
    box({ at: [x, y, 8], size: [26, 1.5, 15], color: '#7d6242', left: board('processor', '#39495a', '#8fe0f5') });

/**
 * The radius counts in ground units for the bounds, but the ellipses are in picture units,
 * flattened by fixed factors: 34 gives a shore of 51 by about 25 and water of 47.6 by about 22.
 */
function pond(x: number, y: number, radius: number): Solid {
    const [px, py] = project([x, y, 0]);
    // The bounds lie below 0 although the centre is projected at 0, which keeps them clear of
    // whatever stands on the ground. Shore, water, reflection and glints are painted in that
    // order.
    return {
        min: [x - radius, y - radius, -2],
        max: [x + radius, y + radius, -1],
        svg:
            ellipse(px, py, radius * 1.5, radius * 0.74, { fill: '#6d6a58' }) +
            ellipse(px, py, radius * 1.4, radius * 0.66, { fill: '#24424d' }) +
            ellipse(px - radius * 0.3, py - radius * 0.14, radius * 0.8, radius * 0.28, {
                fill: '#5d8b99',
                opacity: 0.45,
            }) +
            path(
                `M${px + radius * 0.2} ${py + radius * 0.3}h${radius * 0.6}M${px - radius * 0.8} ${py + radius * 0.2}h${radius * 0.5}`,
                {
                    stroke: '#d7e3e0',
                    width: 1,
                    opacity: 0.4,
                },
            ),
    };
}

/** A gravel path along the x axis. */
function gravel(x: number, y: number, length: number): Solid {
    const [x1, y1] = project([x, y, 0]);
    const [x2, y2] = project([x + length, y, 0]);
    // The stroke's width is in picture units and doesn't follow the 12 that the bounds allow
    // across the path.
    return {
        min: [x, y - 6, -2],
        max: [x + length, y + 6, -1],
        svg: path(`M${x1} ${y1}L${x2} ${y2}`, { stroke: '#7d7660', width: 11, opacity: 0.7 }),
    };
}

/**
 * The back rest stands on the far side of the seat, at the lower y, so it doesn't cover the seat.
 */
function bench(x: number, y: number): Solids {
    return [
        box({ at: [x, y, 3], size: [18, 5, 1.6], color: '#8d6b47' }),
        box({ at: [x, y - 1, 4], size: [18, 1.4, 6], color: '#8d6b47' }),
    ];
}

function glassHouse(x: number, y: number): Solids {
    // One decal serves the walls and the slopes of the roof, so a change to the panes shows on all
    // of them.
    const glass = windows({ rows: 2, columns: 6, lit: 0.3, size: [0.86, 0.84], margin: [1, 1, 1], frame: '#c9d2d2' });
    // The roof starts at the walls' height of 13 and has no overhang, so the glass runs on without
    // an edge. The greenish light lies 10 beyond the front end, in the middle of its width.
    return [
        box({ at: [x, y, 0], size: [40, 60, 13], color: '#6f9a7a', left: glass, right: glass }),
        saddle({
            at: [x, y, 13],
            size: [40, 60, 12],
            color: '#84b48e',
            gable: '#6f9a7a',
            ridge: 'y',
            over: 0,
            slope: glass,
        }),
        pool([x + 20, y + 70], 26, '#9af0b0', 0.4),
    ];
}

/**
 * Works from the size it is handed: on a top of 92 by 62 the frame keeps 3 from the edge, the
 * middle line is at 46 and the circle around 46, 31.
 */
const courtLines: Decal = (width, height) =>
    rect(3, 3, width - 6, height - 6, { stroke: '#e6dcc4', width: 1.2, opacity: 0.8 }) +
    path(`M${width / 2} 3V${height - 3}`, { stroke: '#e6dcc4', width: 1.2, opacity: 0.8 }) +
    ellipse(width / 2, height / 2, 9, 9, { stroke: '#e6dcc4', width: 1.2, opacity: 0.8 });

/**
 * `way` is 1 or -1 and turns the ring along the x axis; any other size would stretch it. From x 24
 * with -1 the ring reaches from 22 to 16, towards the middle of the court.
 */
function hoop(x: number, y: number, way: number): Solids {
    return [
        rod(
            [
                [x, y, 0],
                [x, y, 26],
            ],
            '#8f9aa4',
            2.2,
        ),
        box({ at: [x - 1, y - 8, 20], size: [2, 16, 11], color: '#e6dcc4' }),
        rod(
            [
                [x + way * 2, y, 22],
                [x + way * 8, y, 22],
            ],
            '#d9662e',
            2,
        ),
    ];
}

function grave(x: number, y: number, kind: number): Solids {
    // Kind 0 is a cross of two rods, the bar at 8 of its 11 height; all other kinds are stones.
    if (kind === 0) {
        return [
            rod(
                [
                    [x, y, 0],
                    [x, y, 11],
                ],
                '#8d7a5c',
                2,
            ),
            rod(
                [
                    [x - 3.5, y, 8],
                    [x + 3.5, y, 8],
                ],
                '#8d7a5c',
                2,
            ),
        ];
    }
    // Kinds 1 to 4 get here and share three colours, so 1 and 4 look alike. Kind 3 also has a
    // candle, 3 in front of the stone, with its own small pool of light.
    return [
        box({ at: [x - 3, y - 1, 0], size: [7, 2, 8], color: ['#8a8d88', '#7d817d', '#969890'][kind % 3]! }),
        kind === 3 ? [pool([x, y + 5], 9, '#ffb04a', 0.7), glow([x, y + 4, 1.5], 3.4)] : [],
    ];
}

function chapel(x: number, y: number): Solids {
    // Shared by nave, gables and tower, so that they read as one building.
    const wall = '#a39a84';
    // The tower stands 2 beyond the nave's end and is centred on its depth: 7 + 8 is 15, half of
    // 30. The spire uses that same centre and starts at 40, the tower's height, which is also
    // where the nave's ridge ends at 22 + 18.
    return [
        box({
            at: [x, y, 0],
            size: [50, 30, 22],
            color: wall,
            left: [windows({ rows: 1, columns: 4, lit: 1, margin: [4, 5, 5], size: [0.36, 1] }), grime(4, 4)],
            right: door({ width: 9, height: 15 }),
        }),
        saddle({
            at: [x, y, 22],
            size: [50, 30, 18],
            color: '#4a5058',
            gable: wall,
            ridge: 'x',
            over: 3,
            slope: seams({ rows: 6, strength: 0.3 }),
        }),
        box({
            at: [x + 52, y + 7, 0],
            size: [16, 16, 40],
            color: wall,
            left: [windows({ rows: 1, columns: 1, lit: 1, margin: [6, 4, 24], size: [0.7, 1] }), grime(6, 3)],
            right: door({ width: 8, height: 13 }),
        }),
        tube({ at: [x + 60, y + 15, 40], radius: 10, upper: 0.5, height: 17, color: '#4a5058' }),
        pool([x + 78, y + 16], 22),
    ];
}
