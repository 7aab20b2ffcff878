/*
 * Builds scenery for factory sites, using the same scheme of a numbered table whose functions turn
 * a stage into placed shapes. Higher stages raise the main block, add towers, tanks or chimneys,
 * or lengthen a row of repeated pieces. Local helpers make the repeated structures, and some
 * return one shape while others return a list, which decides whether a caller spreads or flattens
 * the result. The saw-tooth roof helper is a constant set after the table, so the stage functions
 * can run only once the module has finished loading.
 */
import type { Plan } from './plan';
import { band, board, door, grime, hazard, neon, seams, shutter, windows } from '../solid/decals';
import { billboard, parapet, storeys } from '../solid/houses';
import { glow, lamp, pool } from '../solid/light';
import { car, crate, fence, stores } from '../solid/props';
import { antenna, chimney, smoke, vents } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/**
 * The three colours are read when a stage function runs, not while the table is being built.
 */
const CONCRETE = '#8b8f8e';
const BRICK = '#8f5b45';
/**
 * Serves as the default colour of the saw-tooth roof, used when a caller leaves out the last
 * argument.
 */
const SHEET = '#6f8089';

/** Factories. */
export const works: Record<number, Plan> = {
    // cannery
    300007: {
        ground: 'concrete',
        // The roof call repeats the hall's corner, its height of 30 and its 96 by 56 footprint, so
        // resizing the hall means editing both. The teeth divide the width evenly: three of 32 at
        // stage 0, four of 24 from stage 1. The tank's dome sits at 44, the height of its tube,
        // with the same radius of 16, and both appear under one condition so that the dome cannot
        // be left without its tank.
        solids: (stage) => [
            box({
                at: [-70, -64, 0],
                size: [96, 56, 30],
                color: '#8e9a8a',
                left: [
                    band(0.82, 1, '#3f6f62'),
                    shutter({ at: 0.18, width: 22, height: 20, open: 0.5 }),
                    shutter({ at: 0.46, width: 22, height: 20 }),
                    board('canned-fish', '#d8cfae', '#a83b2c', [0.68, 0.16, 0.24, 0.5]),
                ],
                right: [windows({ rows: 1, columns: 4, lit: 0.7, margin: [6, 3, 10] }), band(0.82, 1, '#3f6f62')],
            }),
            ...sawRoof(-70, -64, 30, 96, 56, 3 + Math.min(1, stage)),
            pool([-50, 6], 28),
            stage > 0
                ? [
                      tube({ at: [48, -46, 0], radius: 16, height: 44, color: '#b8bdb9', rings: [0.3, 0.6] }),
                      dome({ at: [48, -46, 44], radius: 16, height: 7, color: '#c9cdc9' }),
                  ]
                : [],
            stage > 1 ? chimney([54, -12, 0], 70, 6, BRICK) : [],
            car([-30, 26], '#6e8a7c', { length: 42, load: '#d8cfae' }),
            stores([40, 26], 5, 4),
        ],
    },
    // munition works
    300008: {
        ground: 'asphalt',
        // Each stage adds 5 to the height while the rows stay at two, so the floors stretch
        // instead of multiplying. Parapet and billboard follow the same height. Bunkers stand 24
        // apart and are 18 deep, leaving lanes of 6; their number has no upper limit, and at stage
        // 3 the fifth runs from y 36 to 54, just short of the fence line at 58. The third crate is
        // raised to 8.6 and placed between the other two to rest on them.
        solids: (stage) => [
            storeys([-68, -66, 0], [78, 54, 40 + stage * 5], '#6a7158', {
                rows: 2,
                columns: 5,
                lit: 0.6,
                seed: 8,
                margin: [6, 5, 14],
            }),
            parapet([-68, -66, 40 + stage * 5], 78, 54, '#5a614b'),
            billboard([-60, -20, 40 + stage * 5], 'bullets', '#ff5a3a', 34, 4),
            box({
                at: [-62, -12, 0],
                size: [52, 18, 22],
                color: '#5a614b',
                left: [shutter({ at: 0.3, width: 18, height: 17, open: 0.35 }), hazard(0, 0.14)],
                right: hazard(0.76, 0.95),
                top: seams({ columns: 4 }),
            }),
            ...Array.from({ length: 2 + stage }, (_, i) => bunker(24, -60 + i * 24)),
            crate([-4, 24, 0], 10, '#6a7158'),
            crate([8, 26, 0], 10, '#6a7158'),
            crate([2, 25, 8.6], 10, '#6a7158'),
            fence([-72, 58], 110, 'x'),
            lamp([54, 50]),
        ],
    },
    // steel mill
    300009: {
        ground: 'concrete',
        // The roof starts at 44, the height of the hall, on the same footprint. Stages 1, 2 and 3
        // each add something: a chimney, then a second furnace, then another chimney. The pipe
        // belongs to the stage 2 group because it needs both furnaces: at height 40 it runs from y
        // -28 to -10, across the space between their narrowing sides. Smoke starts at 68, a little
        // over the first furnace's top at 64.
        solids: (stage) => [
            box({
                at: [-70, -68, 0],
                size: [74, 60, 44],
                color: '#6b5a50',
                left: [seams({ columns: 12 }), shutter({ at: 0.36, width: 34, height: 30, open: 0.8 }), grime(2, 8)],
                right: [seams({ columns: 10 }), windows({ rows: 2, columns: 4, lit: 0.4 }), grime(3, 8)],
            }),
            saddle({
                at: [-70, -68, 44],
                size: [74, 60, 16],
                color: '#4b555d',
                gable: '#6b5a50',
                ridge: 'x',
                slope: [seams({ columns: 12 }), windows({ rows: 1, columns: 3, lit: 1, size: [0.5, 0.26] })],
            }),
            pool([-44, 8], 44, '#ff7a2b', 0.85),
            glow([-40, -4, 10], 18, '#ff8a2b', 0.55),
            tube({ at: [28, -44, 0], radius: 18, upper: 12, height: 64, color: '#7a4f3c', rings: [0.25, 0.5, 0.75] }),
            smoke([28, -44, 68], 11),
            stage > 0 ? chimney([54, -56, 0], 92, 7, '#8a7468') : [],
            stage > 1
                ? [
                      tube({ at: [30, 0, 0], radius: 14, upper: 10, height: 48, color: '#7a4f3c', rings: [0.4, 0.8] }),
                      rod(
                          [
                              [28, -28, 40],
                              [30, -10, 40],
                          ],
                          '#5d666e',
                          4,
                      ),
                  ]
                : [],
            stage > 2 ? chimney([54, -22, 0], 78, 6, '#8a7468') : [],
            ...[0, 1, 2].map((i) => box({ at: [-20 + i * 3, 30 + i * 7, 0], size: [60, 6, 5], color: '#8b97a1' })),
        ],
    },
    // power plant
    300010: {
        ground: 'concrete',
        // The limit of 2 on the stage keeps the count within the three listed positions. Without
        // it a fourth tower would read past the list, and the assertion and cast would hide that
        // until the position was unpacked and threw. The cast is there because the literal is
        // typed as plain number arrays, not pairs. Flattening once turns the towers' separate
        // lists into one run of shapes.
        solids: (stage) => [
            ...Array.from({ length: 1 + Math.min(2, stage) }, (_, i) =>
                coolingTower(
                    [
                        [-42, -42],
                        [14, -46],
                        [-46, 14],
                    ][i]! as [number, number],
                ),
            ).flat(),
            box({
                at: [-6, -10, 0],
                size: [56, 40, 26],
                color: CONCRETE,
                left: [windows({ rows: 1, columns: 5, lit: 1, margin: [7, 4, 10] }), band(0.88, 1, '#d9a02e')],
                right: [neon('power-lightning', '#7de3ff', 20, [0.5, 0.45]), band(0.88, 1, '#d9a02e')],
                top: seams({ rows: 3, columns: 3 }),
            }),
            vents([2, -2, 26], 3),
            stage > 0 ? pylon(58, -58) : [],
            fence([-70, 58], 96, 'x'),
            pool([22, 42], 26, '#8fe6ff', 0.3),
        ],
    },
    // medicine works
    300011: {
        ground: 'concrete',
        // Rows grow by half the stage, rounded up, while the height grows by 10 each time: stages
        // 1 and 2 both have three rows, at heights 46 and 56, and stage 3 has four at 66. Parapet,
        // vents and antenna repeat the height sum to stay on the roof. The domes sit at 50 and 36,
        // the heights of their own tanks. The low wing starts at y -20, where the main block ends.
        solids: (stage) => [
            storeys([-66, -66, 0], [70, 46, 36 + stage * 10], '#b9c4c6', {
                rows: 2 + Math.ceil(stage / 2),
                columns: 6,
                lit: 0.75,
                seed: 3,
                size: [0.78, 0.5],
                frame: '#50626c',
            }),
            parapet([-66, -66, 36 + stage * 10], 70, 46, '#9fb0b5'),
            vents([-56, -56, 36 + stage * 10], 3),
            tube({ at: [30, -46, 0], radius: 15, height: 50, color: '#d5dcdd', rings: [0.5] }),
            dome({ at: [30, -46, 50], radius: 15, height: 8, color: '#dfe6e7' }),
            stage > 0
                ? [
                      tube({ at: [32, -10, 0], radius: 13, height: 36, color: '#d5dcdd', rings: [0.5] }),
                      dome({ at: [32, -10, 36], radius: 13, height: 7, color: '#dfe6e7' }),
                  ]
                : [],
            box({
                at: [-56, -20, 0],
                size: [56, 34, 22],
                color: '#a9b8bb',
                left: [
                    door({ at: 0.22, width: 12, height: 15, color: '#4d7f86' }),
                    neon('medicines', '#63f0b4', 18, [0.66, 0.48]),
                ],
                right: windows({ rows: 1, columns: 3, lit: 1 }),
                top: seams({ rows: 2, columns: 4 }),
            }),
            pool([-30, 26], 30, '#8ff0c8', 0.35),
            stage > 1 ? antenna([-10, -56, 36 + stage * 10], 30) : [],
            car([10, 34], '#dfe6e7', { length: 32, load: '#dfe6e7' }),
        ],
    },
};

/** Sheds with teeth of glass on their roofs. */
const sawRoof = (x: number, y: number, z: number, width: number, depth: number, teeth: number, color = SHEET) =>
    Array.from({ length: teeth }, (_, i) =>
        saddle({
            at: [x + (i * width) / teeth, y, z],
            size: [width / teeth, depth, 12],
            color,
            gable: '#a8aaa0',
            ridge: 'y',
            over: 0,
            slope: windows({ rows: 1, columns: 4, lit: 0.75, seed: i, size: [0.8, 0.55] }),
        }),
    );

/**
 * Returns a single shape, not a list, placed by its corner on the ground.
 */
function bunker(x: number, y: number) {
    // With its base at height 0 the roof shape is the whole building, its slopes reaching the
    // ground, so the door has to go on the end face.
    return saddle({
        at: [x, y, 0],
        size: [34, 18, 13],
        color: '#5c6b42',
        gable: '#7d8467',
        ridge: 'x',
        over: 1,
        right: door({ width: 7, height: 8, color: '#3d4630' }),
    });
}

/**
 * Takes the centre of the tower, and needs 24 clear around it for the foot.
 */
function coolingTower([x, y]: readonly [number, number]) {
    // The waist comes from two tubes joined at height 46. The lower one narrows from 24 to 15 and
    // the upper one widens from 15 to 18, so the shared height and the radius of 15 must match or
    // a step shows. The upper tube ends at 68, and the smoke starts 2 above that.
    return [
        tube({ at: [x, y, 0], radius: 24, upper: 15, height: 46, color: '#b4b2a8' }),
        tube({
            at: [x, y, 46],
            radius: 15,
            upper: 18,
            height: 22,
            color: '#b4b2a8',
            roof: '#3a3d3e',
            rings: [0.6, 0.8],
        }),
        smoke([x, y, 70], 15, '#dfe4e8'),
    ];
}

/**
 * The point is the middle of the base, and the arms reach 14 from it in both x and y, well beyond
 * the feet at 6.
 */
function pylon(x: number, y: number) {
    // The four legs start at the corners of a square 12 wide and lean in to one shared tip at
    // height 74.
    const legs = [
        [-6, -6],
        [6, -6],
        [-6, 6],
        [6, 6],
    ].map(([dx, dy]) =>
        rod(
            [
                [x + dx!, y + dy!, 0],
                [x, y, 74],
            ],
            '#8f9aa4',
            1.6,
        ),
    );
    // Both arms lie on the same diagonal and pass through the axis, where the legs have nearly
    // met: at 56 each leg is only about 1.5 off centre in x and y. The lower arm is the longer
    // one, reaching 14 against 10.
    return [
        ...legs,
        rod(
            [
                [x - 14, y + 14, 56],
                [x + 14, y - 14, 56],
            ],
            '#8f9aa4',
            2,
        ),
        rod(
            [
                [x - 10, y + 10, 66],
                [x + 10, y - 10, 66],
            ],
            '#8f9aa4',
            2,
        ),
    ];
}
