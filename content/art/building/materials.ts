/*
 * Composes the yards and works that supply raw goods, each as a function from stage to a list of
 * solids. Growth comes mostly from adding pieces: counts such as 1 + stage cut a longer table or
 * set an array length, and ternaries give an empty array for a piece that has not appeared yet.
 * Position tables therefore have to cover the highest stage. Two local helpers, logs and pumpJack,
 * return arrays built from a corner or centre point, and the plans drop those straight into their
 * lists.
 */
import { ellipse } from '../svg';
import type { Plan } from './plan';
import { band, board, door, grime, hazard, neon, seams, shutter, windows } from '../solid/decals';
import { glow, lamp, pool } from '../solid/light';
import { barrel, car, container, crane, crate, stores } from '../solid/props';
import { chimney, smoke, vents, waterTower } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/**
 * Wall colour of the pump house in the water works and of the low building in the refinery.
 */
const CONCRETE = '#8b8f8e';
/**
 * Ties together the kiln's body, chimney and fire mouth; the stacked bricks beside it use a
 * brighter tone of their own.
 */
const BRICK = '#8f5b45';
/**
 * Roof colour of the two sheds, in the scrap yard and beside the kiln.
 */
const SHEET = '#6f8089';
/**
 * Used for the scrap shed's walls and gable, which have to match to look like one surface, and for
 * the refinery pipe.
 */
const RUST = '#93603c';

/** Where the city gets what it is built and fed from. */
export const materials: Record<number, Plan> = {
    // scrap yard
    300001: {
        ground: 'dirt',
        // The slice shows 1, 2 or 3 wrecks for stages 0, 1 and 2, and stays at 3 for stage 3
        // because the source list ends there. They step 20 along y, and the middle one is pushed 5
        // along x to break the line. The second container appears from stage 2 at z 18, on top of
        // the one that is there from the start. The crane comes at stage 1 with a height of 78 and
        // reaches 94 at stage 3.
        solids: (stage) => [
            box({
                at: [-70, -70, 0],
                size: [56, 44, 30],
                color: RUST,
                left: [seams({ columns: 12 }), shutter({ width: 28, height: 23, open: 0.45 }), grime(4)],
                right: [seams({ columns: 9 }), grime(5)],
            }),
            saddle({
                at: [-70, -70, 30],
                size: [56, 44, 11],
                color: SHEET,
                gable: RUST,
                ridge: 'x',
                slope: [seams({ columns: 12 }), grime(8, 9)],
            }),
            pool([-40, -14], 30),
            [0, 1, 2]
                .slice(0, 1 + stage)
                .map((i) => car([4 + (i % 2) * 5, -68 + i * 20], ['#7d4a35', '#4f6b74', '#8a7a45'][i]!)),
            container([-2, -4, 0], '#a3552f', { length: 44 }),
            stage > 1 ? container([2, -4, 18], '#4d7181', { length: 40 }) : [],
            stage > 0 ? crane([52, -40], 70 + stage * 8) : [],
            stores([-66, 6], 3, 4),
            barrel([-30, 40]),
            barrel([-20, 46], '#4f6f7d'),
            crate([-58, 46, 0]),
        ],
    },
    // sawmill
    300002: {
        ground: 'dirt',
        // The first log pile has 3, 4, 5 and 5 layers over the four stages, while the second stays
        // at 3. Stage 1 also brings a stack of sawn timber: a base 3 high with a smaller block set
        // on it at z 3, inset so a rim of the base shows. The chimney follows at stage 2 and the
        // crane at stage 3.
        solids: (stage) => [
            box({
                at: [-70, -66, 0],
                size: [80, 46, 26],
                color: '#8a6a48',
                left: [
                    seams({ rows: 6, strength: 0.35 }),
                    shutter({ at: 0.28, width: 24, height: 19, open: 0.7 }),
                    windows({ rows: 1, columns: 2, margin: [7, 42, 6], lit: 1 }),
                ],
                right: [seams({ rows: 6, strength: 0.35 }), windows({ rows: 1, columns: 2, lit: 0.5 })],
            }),
            saddle({
                at: [-70, -66, 26],
                size: [80, 46, 20],
                color: '#5c4a38',
                gable: '#8a6a48',
                ridge: 'x',
                slope: seams({ rows: 7, strength: 0.35 }),
            }),
            pool([-48, -6], 30),
            logs(24, -60, 3 + Math.min(2, stage)),
            logs(-62, 18, 3),
            stage > 1 ? chimney([-10, -58, 36], 34) : [],
            stage > 0
                ? [
                      box({ at: [4, 12, 0], size: [34, 26, 3], color: '#a98a5d' }),
                      box({
                          at: [8, 15, 3],
                          size: [26, 20, 8],
                          color: '#c79f67',
                          left: seams({ rows: 4, strength: 0.5 }),
                          right: seams({ rows: 4, strength: 0.5 }),
                          top: seams({ columns: 5, strength: 0.4 }),
                      }),
                  ]
                : [],
            stage > 2 ? crane([56, 4], 64) : [],
        ],
    },
    // water works
    300003: {
        ground: 'concrete',
        // Shows 1, 2, 3 and 3 tanks over the stages. Later tanks are lower, 38, 33 and 28, and
        // each lid repeats the same height expression so that it sits on its tank. The map gives a
        // pair per tank, so one flat is enough before spreading. The pipe starts at x -22, just
        // outside the first tank's edge at -23, and ends at x 10, 2 inside the pump house wall, so
        // no open end shows. At stage 3 the lamp gives way to a water tower.
        solids: (stage) => [
            ...[
                [-44, -44],
                [4, -46],
                [-46, 6],
            ]
                .slice(0, 1 + Math.min(2, stage))
                .map(([x, y], i) => [
                    tube({
                        at: [x!, y!, 0],
                        radius: 21,
                        height: 38 - i * 5,
                        color: '#7fa0ad',
                        rings: [0.25, 0.5, 0.75],
                    }),
                    dome({ at: [x!, y!, 38 - i * 5], radius: 21, height: 6, color: '#93b4c0' }),
                ])
                .flat(),
            rod(
                [
                    [-22, -44, 8],
                    [-16, -44, 8],
                    [-16, 30, 8],
                    [10, 30, 8],
                ],
                '#4c86a0',
                4,
            ),
            box({
                at: [8, 6, 0],
                size: [44, 36, 24],
                color: CONCRETE,
                left: [
                    door({ at: 0.25, width: 9, height: 15 }),
                    windows({ rows: 1, columns: 2, margin: [6, 20, 9], lit: 1 }),
                    band(0.9, 1, '#4c86a0'),
                ],
                right: [board('water-drop', '#2f6f8c', '#d8f1f8', [0.25, 0.14, 0.5, 0.62]), band(0.9, 1, '#4c86a0')],
                top: seams({ rows: 3, columns: 3 }),
            }),
            vents([14, 12, 24], 2),
            pool([30, 50], 24),
            stage > 2 ? waterTower([40, -50, 0], 44, '#7fa0ad') : lamp([44, -40]),
        ],
    },
    // granary
    300004: {
        ground: 'dirt',
        // There are 2 + stage silos, from 2 up to 5. Their centres are 38 apart with a radius of
        // 17, which leaves a gap of 4 between bodies and 2 between the wider roofs.
        solids: (stage) => [
            ...Array.from({ length: 2 + stage }, (_, i) => {
                // The table has exactly the five places that stage 3 needs. A higher stage would
                // read past its end, and destructuring undefined throws, so extend the table
                // before allowing more silos.
                const [x, y] = [
                    [-52, -52],
                    [-14, -52],
                    [-52, -14],
                    [24, -52],
                    [-52, 24],
                ][i]!;
                // Alternates 62 and 54 so that neighbours differ. The cone above starts at the
                // same value and is 1 wider in radius than the silo, which forms a small eave.
                const height = 62 - (i % 2) * 8;
                return [
                    tube({ at: [x!, y!, 0], radius: 17, height, color: '#a9aba4', rings: [0.2, 0.4, 0.6, 0.8] }),
                    tube({ at: [x!, y!, height], radius: 18, upper: 2, height: 12, color: '#7b868f' }),
                ];
            }).flat(),
            box({
                at: [-24, -22, 0],
                size: [46, 40, 28],
                color: '#a5794a',
                left: [
                    seams({ columns: 9 }),
                    door({ at: 0.28, width: 10, height: 16 }),
                    neon('wheat', '#ffb53d', 17, [0.68, 0.42]),
                ],
                right: [seams({ columns: 8 }), windows({ rows: 1, columns: 2, lit: 1 })],
            }),
            saddle({
                at: [-24, -22, 28],
                size: [46, 40, 15],
                color: '#6d3b2a',
                gable: '#a5794a',
                ridge: 'x',
                slope: seams({ columns: 8 }),
            }),
            rod(
                [
                    [-14, -52, 74],
                    [10, -30, 44],
                ],
                '#7b868f',
                3.4,
            ),
            pool([-8, 28], 24),
            stores([34, 24], 8, 4),
        ],
    },
    // brick kiln
    300005: {
        ground: 'dirt',
        // The body narrows from radius 30 to 25, the radius of the dome that closes it at z 26.
        // The dome tops out at 39 and the chimney starts at 38, so its foot is sunk into the dome.
        // Brick stacks fill two columns row by row: index 0 is at 14, -50, index 1 at 40, -50 and
        // index 2 at 14, -24. Stage 3 makes five stacks, with the last at 14, 2. The shed appears
        // from stage 1.
        solids: (stage) => [
            tube({ at: [-36, -36, 0], radius: 30, upper: 25, height: 26, color: BRICK, rings: [0.3, 0.6] }),
            dome({ at: [-36, -36, 26], radius: 25, height: 13, color: '#7d4c39' }),
            chimney([-36, -36, 38], 36 + stage * 7, 7, BRICK),
            box({
                at: [-44, -12, 0],
                size: [16, 8, 15],
                color: BRICK,
                // An orange door of 9 by 11 on a face 16 wide and 15 high serves as the glowing
                // fire mouth; the glow and the warm pool of light are placed just in front of it.
                left: (w, h) => door({ width: 9, height: 11, color: '#ff8a2b' })(w, h),
            }),
            pool([-32, 6], 34, '#ff7a2b', 0.75),
            glow([-34, -3, 6], 13, '#ff8a2b'),
            ...Array.from({ length: 2 + stage }, (_, i) =>
                box({
                    at: [14 + (i % 2) * 26, -50 + Math.floor(i / 2) * 26, 0],
                    size: [20, 18, 14],
                    color: '#b06344',
                    left: seams({ rows: 5, columns: 5, strength: 0.5 }),
                    right: seams({ rows: 5, columns: 4, strength: 0.5 }),
                    top: seams({ rows: 4, columns: 5, strength: 0.3 }),
                }),
            ),
            stage > 0
                ? [
                      box({
                          at: [-62, 22, 0],
                          size: [40, 28, 18],
                          color: '#8a6a48',
                          left: [seams({ rows: 4 }), door({ width: 9, height: 13 })],
                          right: windows({ rows: 1, columns: 2, lit: 1 }),
                      }),
                      saddle({
                          at: [-62, 22, 18],
                          size: [40, 28, 12],
                          color: SHEET,
                          gable: '#8a6a48',
                          ridge: 'x',
                          slope: seams({ columns: 8 }),
                      }),
                  ]
                : [],
            crate([10, 34, 0]),
        ],
    },
    // oil well and refinery
    300006: {
        ground: 'dirt',
        // The tall vessels number 1 + stage, spaced 29 apart and each 9 lower than the last: 58,
        // 49, 40, 31. Their front edge lies at y -42, which is also the line of the pipe, so
        // moving one means moving the other. The pipe then drops to z 6 and ends at 30, 0, just
        // inside the round tank of radius 19 at 42, 14. From stage 2 a thin stack 78 high carries
        // a flame at 84 and smoke at 90.
        solids: (stage) => [
            pumpJack(-34, 14),
            ...Array.from({ length: 1 + stage }, (_, i) =>
                tube({
                    at: [-52 + i * 29, -54, 0],
                    radius: 12,
                    height: 58 - i * 9,
                    color: '#a3a9a6',
                    rings: [0.2, 0.45, 0.7],
                }),
            ),
            rod(
                [
                    [-52, -42, 40],
                    [30, -42, 40],
                    [30, -42, 6],
                    [30, 0, 6],
                ],
                RUST,
                3.4,
            ),
            tube({ at: [42, 14, 0], radius: 19, height: 24, color: '#b9a06c', rings: [0.5] }),
            box({
                at: [-14, -34, 0],
                size: [36, 26, 18],
                color: CONCRETE,
                left: [windows({ rows: 1, columns: 3, lit: 0.8 })],
                right: hazard(0.78, 0.95),
                top: seams({ rows: 2, columns: 2 }),
            }),
            stage > 1
                ? [
                      rod(
                          [
                              [58, -58, 0],
                              [58, -58, 78],
                          ],
                          '#8f979e',
                          3,
                      ),
                      glow([58, -58, 84], 15, '#ff9a2e', 0.9),
                      smoke([58, -58, 90], 7, '#7c7873'),
                  ]
                : [],
            barrel([2, 50], '#9a7a2f'),
            barrel([12, 50], '#9a7a2f'),
            barrel([7, 58], '#9a7a2f'),
            lamp([-64, 52]),
        ],
    },
};

/**
 * Piles logs with x, y as the low corner. The bottom layer has layers + 1 logs and each layer
 * above has one fewer, so 3 layers give 4 + 3 + 2 = 9 logs and 5 layers give 20. The top layer
 * still holds two. The pile widens along y with the layer count, from 27.4 at 3 layers to 34.4 at
 * 5, so leave room on that side.
 */
function logs(x: number, y: number, layers: number) {
    // The outer map yields one array per layer, and the single flat at the end turns them into a
    // plain list of boxes.
    return Array.from({ length: layers }, (_, layer) =>
        Array.from({ length: layers - layer + 1 }, (_, i) =>
            box({
                at: [x, y + i * 7 + layer * 3.5, layer * 6],
                size: [38, 6.4, 6],
                color: '#7a5a3c',
                // Draws the cut end as two ovals that fill the face, which makes a square box look
                // like a round log. The smaller, darker heart comes second because SVG paints
                // later shapes on top.
                right: (w, h) =>
                    ellipse(w / 2, h / 2, w / 2, h / 2, { fill: '#d3aa74' }) +
                    ellipse(w / 2, h / 2, w / 4, h / 4, { fill: '#a9804f' }),
            }),
        ),
    ).flat();
}

/**
 * The point x, y is the middle of the frame, not a corner. Parts reach from x - 30 to x + 29, so
 * with x at -34 the pump covers -64 to -5.
 */
function pumpJack(x: number, y: number) {
    // The beam runs from z 26 to z 42 over equal distances either side of x, so its midpoint is at
    // z 34, exactly the peak of the frame that carries it. The box at the low end wraps the beam's
    // tip as a counterweight, and the last rod hangs from the high end down to the ground. Change
    // the slope or the peak and these joints come apart.
    return [
        box({ at: [x - 20, y - 8, 0], size: [44, 16, 4], color: '#5d666e' }),
        rod(
            [
                [x - 6, y, 4],
                [x, y, 34],
                [x + 6, y, 4],
            ],
            '#b5542f',
            3.4,
        ),
        rod(
            [
                [x - 26, y, 26],
                [x + 26, y, 42],
            ],
            '#c9632f',
            5,
        ),
        rod(
            [
                [x + 27, y, 45],
                [x + 29, y, 30],
                [x + 29, y, 0],
            ],
            '#3b444c',
            3,
        ),
        box({ at: [x - 30, y - 5, 16], size: [9, 10, 13], color: '#8a4a2c' }),
    ];
}
