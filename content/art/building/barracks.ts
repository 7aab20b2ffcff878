/*
 * Describes the military buildings as plans keyed by building id, each with a ground and a
 * function that lists its solids for a stage. The building code flattens these nested lists, so
 * helpers may return a single solid or a list of them. A stage, 0 to 3, raises walls, adds items
 * or swaps one for another in the same or another place. Positions are x, y and height on a lot
 * that runs from -78 to 70 on both axes, and parts that rest on others repeat their heights by
 * hand.
 */
import { ellipse } from '../svg';
import type { Plan } from './plan';
import { board, door, grime, hazard, seams, shutter, windows } from '../solid/decals';
import { billboard, storeys } from '../solid/houses';
import { glow, lamp, pool } from '../solid/light';
import { crate, fence, flag, sandbags, stores, tree } from '../solid/props';
import { antenna, chimney } from '../solid/roofs';
import { box, rod, saddle, tube } from '../solid/shapes';

/**
 * Shared by the walls and gables of the drill halls and by the first tank, so a change recolours
 * them together.
 */
const OLIVE = '#6a7355';

/** Where soldiers train. */
export const barracks: Record<number, Plan> = {
    // infantry barracks
    310001: {
        ground: 'dirt',
        // The tents grow with the stage but stop at three, as the list has no more: one at stage
        // 0, two at 1, three from 2 on. They stand 36 apart. The four rods behind them are open
        // hoops, 9 apart, each going up, across and down again.
        solids: (stage) => [
            drillHall(-68, -66, 86, 'crossed-swords', '#ffb53d', stage),
            [0, 1, 2].slice(0, 1 + stage).map((i) => armyTent(-62 + i * 36, 4)),
            [0, 1, 2, 3].map((i) =>
                rod(
                    [
                        [30 + i * 9, 6, 0],
                        [30 + i * 9, 6, 14],
                        [30 + i * 9, 22, 14],
                        [30 + i * 9, 22, 0],
                    ],
                    '#a07a4c',
                    2.4,
                ),
            ),
            sandbags([-68, 52], 50, 'x', 3),
            sandbags([2, 52], 50, 'x', 3),
            flag([-10, 50, 0], 40, '#c23b2c'),
            pool([-10, 40], 40),
        ],
    },
    // riders' barracks
    310002: {
        ground: 'dirt',
        // Motorbikes fill rows of four, and a new row starts 20 further along y. Stage 0 shows
        // three; stage 3 shows six, the last two at x -58 and -34 in the second row. The colours
        // repeat after three. The main roof starts at 26, the height of the walls, while the small
        // saddle at height 0 lies directly on the ground. From stage 2 a chimney takes the place
        // of the tree.
        solids: (stage) => [
            box({
                at: [-68, -66, 0],
                size: [96, 46, 26],
                color: '#8a5a40',
                left: [
                    ...[0.14, 0.38, 0.62, 0.86].map((at) => shutter({ at, width: 17, height: 19, open: 0.9 })),
                    seams({ columns: 16, strength: 0.25 }),
                ],
                right: [seams({ columns: 8 }), board('horseshoe', '#8a5a40', '#ffd28a', [0.28, 0.2, 0.44, 0.6])],
            }),
            saddle({
                at: [-68, -66, 26],
                size: [96, 46, 19],
                color: '#4d4a46',
                gable: '#8a5a40',
                ridge: 'x',
                over: 5,
                slope: seams({ columns: 14 }),
            }),
            billboard([-36, -44, 42], 'full-motorcycle-helmet', '#ff8a3a', 32, 6),
            pool([-20, -6], 50),
            ...Array.from({ length: 3 + stage }, (_, i) =>
                motorbike(-58 + (i % 4) * 24, 4 + Math.floor(i / 4) * 20, ['#b5482f', '#4f6b74', '#c9953f'][i % 3]!),
            ),
            saddle({
                at: [16, 30, 0],
                size: [26, 18, 11],
                color: '#a07a4c',
                ridge: 'y',
                over: 0,
                slope: seams({ rows: 4, strength: 0.4 }),
            }),
            fence([-70, 58], 120, 'x', 10),
            stage > 1 ? chimney([40, -50, 0], 44, 5) : tree([48, -46]),
        ],
    },
    // shooters' barracks
    310003: {
        ground: 'dirt',
        // The thin rods lie almost on the ground and run from the sandbags towards the three
        // targets. Both the targets and the rods step by 20 along y, so lane and target stay
        // paired; changing one spacing means changing the other. The first tower grows from 46 to
        // 70, and a second one replaces the stores from stage 2.
        solids: (stage) => [
            drillHall(-68, -66, 66, 'crossbow', '#8fe06a', stage),
            tower(18, -60, 46 + stage * 8),
            stage > 1 ? tower(-66, 22, 40) : stores([-64, 22], 5, 4),
            ...Array.from({ length: 3 }, (_, i) => archeryTarget(30 + i * 9, -14 + i * 20)),
            [0, 1, 2].map((i) =>
                rod(
                    [
                        [-22, -8 + i * 20, 0.5],
                        [24 + i * 8, -10 + i * 20, 0.5],
                    ],
                    '#d9cfae',
                    1,
                ),
            ),
            sandbags([-24, -12], 58, 'y', 2),
            pool([-34, 8], 34),
            flag([-50, 50, 0], 36, '#5d8a4a'),
        ],
    },
    // war machines
    310004: {
        ground: 'concrete',
        // The choices spread the growth over the stages: a second tank at 1, a third at 2 and an
        // antenna at 3. Until then a crate, stores and a lamp fill in, so the yard is never bare.
        // The three striped barriers stand 34 apart along the front.
        solids: (stage) => [
            hangar(-68, -66, 92, 58),
            pool([-22, 12], 52),
            tank(-52, 16, OLIVE),
            stage > 0 ? tank(4, 26, '#8a7a55') : crate([10, 30, 0], 11),
            stage > 1 ? tank(26, -22, '#5f6d74') : stores([36, -30], 7, 4),
            billboard([-60, -8, 38], 'battle-tank', '#ff7a4a', 36, 10),
            [0, 1, 2].map((i) =>
                box({
                    at: [-66 + i * 34, 56, 0],
                    size: [22, 5, 8],
                    color: '#9aa1a3',
                    left: hazard(0.2, 0.7),
                    right: hazard(0.2, 0.7),
                }),
            ),
            stage > 2 ? antenna([40, -60, 0], 70) : lamp([52, 50], 44),
        ],
    },
};

/**
 * Both walls and roof depend on the height, which goes 26, 35, 44, 53 over the stages, while the
 * rows of windows go 1, 2, 2, 3. The columns follow the width: 86 gives 7 and 66 gives 6. The
 * width also serves as the seed, so halls of different widths get different seeds.
 */
function drillHall(x: number, y: number, width: number, icon: string, color: string, stage: number) {
    const height = 26 + stage * 9;
    // The roof rests at exactly the height of the walls. The porch starts at y + 44, the depth of
    // the hall, so it touches the front wall; with another depth it would float or sink in.
    return [
        storeys([x, y, 0], [width, 44, height], OLIVE, {
            rows: 1 + Math.ceil(stage / 2),
            columns: Math.round(width / 12),
            lit: 0.7,
            seed: width,
            margin: [6, 4, 8],
        }),
        saddle({
            at: [x, y, height],
            size: [width, 44, 16],
            color: '#4a5240',
            gable: OLIVE,
            ridge: 'x',
            over: 4,
            slope: seams({ columns: 14 }),
        }),
        box({ at: [x + 12, y + 44, 0], size: [18, 8, 17], color: '#7d8667', left: door({ width: 10, height: 13 }) }),
        billboard([x + width - 36, y + 48, 0], icon, color, 30, 14),
    ];
}

/**
 * A roof set on the ground without walls. The ridge runs along y, which turns a gable to the front
 * and gives the door a flat face. The width of 30 leaves a gap of 6 at the spacing used above.
 */
function armyTent(x: number, y: number) {
    return saddle({
        at: [x, y, 0],
        size: [30, 24, 17],
        color: '#7d8460',
        gable: '#646b4a',
        ridge: 'y',
        over: 1,
        slope: seams({ rows: 4 }),
        left: door({ width: 8, height: 11, color: '#3d4630' }),
    });
}

/**
 * The given place is that of the first wheel, and the second stands 15 along x. The frame starts
 * and ends at the wheels, the coloured body lies above it at height 9, and the handlebar crosses
 * it along y near the second wheel. Keep the length in step with the 24 between parked bikes.
 */
function motorbike(x: number, y: number, color: string) {
    const wheel = (at: number) => tube({ at: [x + at, y, 0], radius: 3.4, height: 2, color: '#1b1e21' });
    return [
        wheel(0),
        wheel(15),
        rod(
            [
                [x, y, 3],
                [x + 4, y, 7],
                [x + 11, y, 7],
                [x + 15, y, 3],
            ],
            '#7b868f',
            2.4,
        ),
        rod(
            [
                [x + 4, y, 9],
                [x + 10, y, 9],
            ],
            color,
            4.5,
        ),
        rod(
            [
                [x + 13, y - 4, 12],
                [x + 13, y + 4, 12],
            ],
            '#a7b2bc',
            1.6,
        ),
    ];
}

/**
 * The height is that of the platform, not of the whole tower. The cabin takes 9 above it, then 9
 * stay open for the glow, then comes the roof of 9; a tower of 46 thus ends at 73.
 */
function tower(x: number, y: number, height: number) {
    // The legs mark the corners of a square of 16. The assertions are there because the type of
    // the pairs doesn't say that both numbers exist.
    const legs = [
        [0, 0],
        [16, 0],
        [0, 16],
        [16, 16],
    ].map(([dx, dy]) =>
        rod(
            [
                [x + dx!, y + dy!, 0],
                [x + dx!, y + dy!, height],
            ],
            '#8a6a48',
            2.6,
        ),
    );
    // Braces cross just the two sides at y + 16 and x + 16. They end 6 below the platform, so they
    // grow steeper with the height. Cabin and roof stick out past the legs by 3 and 4.
    return [
        legs,
        rod(
            [
                [x, y + 16, 4],
                [x + 16, y + 16, height - 6],
            ],
            '#8a6a48',
            1.6,
        ),
        rod(
            [
                [x + 16, y + 16, 4],
                [x + 16, y, height - 6],
            ],
            '#8a6a48',
            1.6,
        ),
        box({
            at: [x - 3, y - 3, height],
            size: [22, 22, 9],
            color: '#8a6a48',
            left: seams({ rows: 3, columns: 3, strength: 0.4 }),
            right: seams({ rows: 3, columns: 3, strength: 0.4 }),
        }),
        saddle({ at: [x - 4, y - 4, height + 18], size: [24, 24, 9], color: '#5d666e', ridge: 'x', over: 1 }),
        glow([x + 12, y + 12, height + 13], 10),
    ];
}

function archeryTarget(x: number, y: number) {
    // The discs have radii 6, 4.5, 3 and 1.5 and must be painted from large to small, or the first
    // would cover the rest.
    const rings = (w: number, h: number): string =>
        ['#e6dcc4', '#c23b2c', '#e6dcc4', '#c23b2c']
            .map((color, i) => ellipse(w / 2, h / 2, 6 - i * 1.5, 6 - i * 1.5, { fill: color }))
            .join('');
    // The post ends at 6 and the board begins at 5, so no gap shows between them. The largest disc
    // is 12 across and leaves a narrow rim on the board of 13.
    return [
        rod(
            [
                [x, y, 0],
                [x, y, 6],
            ],
            '#8a6a48',
            2,
        ),
        box({ at: [x - 6, y, 5], size: [13, 2, 13], color: '#a5874f', left: rings }),
    ];
}

/**
 * The two gates differ by their index: the first is almost fully open and the second about a
 * third. The roof starts at 34, the height of the walls, and both take the same width and depth so
 * that they stay aligned.
 */
function hangar(x: number, y: number, width: number, depth: number) {
    return [
        box({
            at: [x, y, 0],
            size: [width, depth, 34],
            color: '#7a8288',
            left: [
                ...[0.25, 0.74].map((at, i) => shutter({ at, width: 36, height: 28, open: i ? 0.35 : 0.95 })),
                hazard(0.02, 0.12),
            ],
            right: [seams({ columns: 8 }), windows({ rows: 1, columns: 4, lit: 0.8, margin: [8, 4, 16] })],
        }),
        saddle({
            at: [x, y, 34],
            size: [width, depth, 14],
            color: '#566068',
            gable: '#7a8288',
            ridge: 'x',
            over: 3,
            slope: seams({ columns: 14 }),
        }),
    ];
}

/**
 * The given place is the corner of the first track. Layers are stacked by fixed heights: tracks to
 * 7, hull to 13, turret to 20. The barrel leaves the turret's end at x + 28, in the middle of its
 * depth, and reaches x + 54, so a tank needs more room along x than its hull of 42.
 */
function tank(x: number, y: number, color: string) {
    // The tracks differ in their y alone; at 0 and 18, with a depth of 6, they leave a gap of 12
    // under the hull.
    const track = (at: number) =>
        box({
            at: [x, y + at, 0],
            size: [42, 6, 7],
            color: '#2a2f33',
            left: seams({ columns: 10, strength: 0.6 }),
            right: [],
        });
    return [
        track(0),
        track(18),
        box({ at: [x + 1, y + 1, 7], size: [40, 22, 6], color, left: grime(x, 5), right: seams({ columns: 3 }) }),
        box({
            at: [x + 8, y + 5, 13],
            size: [20, 14, 7],
            color,
            left: [seams({ columns: 3 }), board('round-star', color, '#e6dcc4', [0.3, 0.1, 0.4, 0.8])],
            top: seams({ columns: 2 }),
        }),
        rod(
            [
                [x + 28, y + 12, 17],
                [x + 54, y + 12, 18],
            ],
            color,
            3.4,
        ),
    ];
}
