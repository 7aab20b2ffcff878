/*
 * Describes the homes as plans keyed by building id, each giving a ground and a function that
 * lists the solids for a stage. Higher stages make walls taller and often add floors, plants or
 * roof equipment. What stands on a roof must repeat the formula of the wall below it, because
 * nothing links the two. Small helpers build the repeated parts, such as town houses and glass
 * houses, and return lists that the building code flattens. An empty list stands where a stage
 * adds nothing.
 */
import { rect } from '../svg';
import type { Plan } from './plan';
import { door, neon, seams, windows } from '../solid/decals';
import { parapet, storeys } from '../solid/houses';
import { lamp, pool } from '../solid/light';
import { car, fence, garden, stores, tree } from '../solid/props';
import { antenna, smoke, solarPanels, vents, waterTower } from '../solid/roofs';
import { box, rod, saddle } from '../solid/shapes';

/** Homes of those who stayed. */
export const flats: Record<number, Plan> = {
    // tenement
    302005: {
        ground: 'concrete',
        // The wall height 46 + 13 × stage appears again for the parapet and the water tanks, so
        // change all of them together. Each stage adds one floor and one balcony of the same 13:
        // stage 0 has balconies at 12, 25 and 38 under a roof at 46, stage 3 reaches 77 under a
        // roof at 85. Balconies and entrance start at y -26, where the front wall ends.
        solids: (stage) => [
            storeys([-66, -64, 0], [104, 38, 46 + stage * 13], '#a39a84', {
                rows: 3 + stage,
                columns: 9,
                lit: 0.6,
                seed: 22,
                margin: [4, 3, 4],
                size: [0.5, 0.56],
            }),
            parapet([-66, -64, 46 + stage * 13], 104, 38, '#8a826e'),
            ...Array.from({ length: 3 + stage }, (_, i) => balcony(-66, -26, 13 * i + 12, 104)),
            [-40, 10].map((x) => waterTower([x, -46, 46 + stage * 13], 8, '#5f8090')),
            box({ at: [-16, -26, 0], size: [14, 12, 12], color: '#8a826e', left: door({ width: 8, height: 10 }) }),
            laundry(-60, 22),
            pool([-8, 4], 30),
            stores([24, 14], 11, 4),
            car([-24, 40], '#8a7a45'),
            lamp([54, 40]),
        ],
    },
    // apartment block
    302006: {
        ground: 'concrete',
        // Two wings meet at x -2 and grow at different rates, 15 and 11 a stage, so the step
        // between them widens from 16 to 28. The solar panels use the height of the low wing, the
        // vents and the antenna that of the high one. The garden replaces the lamp from stage 1.
        solids: (stage) => [
            storeys([-64, -64, 0], [62, 58, 60 + stage * 15], '#71858f', {
                rows: 4 + stage,
                columns: 5,
                lit: 0.65,
                seed: 23,
                size: [0.62, 0.5],
            }),
            parapet([-64, -64, 60 + stage * 15], 62, 58, '#5a6d77'),
            storeys([-2, -64, 0], [46, 46, 44 + stage * 11], '#8296a0', {
                rows: 3 + stage,
                columns: 4,
                lit: 0.65,
                seed: 24,
                size: [0.62, 0.5],
            }),
            solarPanels([0, -52, 44 + stage * 11], 2),
            vents([-56, -56, 60 + stage * 15], 2),
            antenna([-16, -20, 60 + stage * 15], 24),
            box({
                at: [-46, -6, 0],
                size: [24, 9, 15],
                color: '#4d5f69',
                left: door({ width: 13, height: 12, color: '#7fb0b8' }),
            }),
            pool([-34, 18], 30),
            tree([-60, 26]),
            tree([2, 2]),
            car([8, 20], '#a3552f'),
            stage > 0 ? garden([-40, 36, 0]) : lamp([-20, 46]),
        ],
    },
    // row of town houses
    302008: {
        ground: 'asphalt',
        // Houses 29 wide stand 30 apart, which leaves a narrow gap. Every second one is 6 taller,
        // so at stage 0 the heights are 34, 40, 34, 40. The pools of light use the same step,
        // moved by 14 to about the middle of each house. The index also picks the door colour.
        solids: (stage) => [
            ...['#b56a4a', '#7d9a8f', '#c9a86a', '#8a7298'].map((color, i) =>
                townHouse(-68 + i * 30, color, 34 + stage * 9 + (i % 2) * 6, i),
            ),
            [0, 1, 2, 3].map((i) => pool([-54 + i * 30, 0], 18)),
            [-40, 20].map((x) => tree([x, 26], 17)),
            car([-20, 34], '#4f6b74'),
            car([22, 40], '#8a4a3a'),
            lamp([-64, 30]),
        ],
    },
    // greenhouse home
    302009: {
        ground: 'grass',
        // The first glass house is always there and the second joins at stage 1; it stands 44
        // further along y, which leaves 12 between them. The roof garden rises with the walls. The
        // rows of windows go 2, 3, 3, 4 over the stages, and the water tower comes at stage 2.
        solids: (stage) => [
            storeys([-66, -66, 0], [54, 40, 36 + stage * 10], '#d0cbb8', {
                rows: 2 + Math.ceil(stage / 2),
                columns: 4,
                lit: 0.8,
                seed: 26,
                size: [0.7, 0.6],
            }),
            garden([-62, -62, 36 + stage * 10]),
            ...[0, 1].slice(0, 1 + Math.min(1, stage)).map((i) => glassHouse(-8 + i * 4, -64 + i * 44)),
            box({
                at: [-58, -26, 0],
                size: [40, 26, 18],
                color: '#b9b39c',
                left: [
                    door({ at: 0.24, width: 9, height: 14, color: '#4f7d5a' }),
                    windows({ rows: 1, columns: 1, lit: 1, margin: [4, 14, 4], size: [1, 0.8] }),
                ],
                right: windows({ rows: 1, columns: 2, lit: 1 }),
                top: seams({ rows: 2, columns: 3 }),
            }),
            pool([-38, 14], 28),
            garden([-62, 22, 0]),
            garden([-24, 30, 0]),
            tree([40, 36], 20),
            stage > 1 ? waterTower([54, 14, 0], 22, '#7fa0ad') : [],
        ],
    },
    // residential tower
    302010: {
        ground: 'concrete',
        // The heights stack up: the base ends at 22, the tower adds 78 + 17 × stage, the top
        // storey begins at 100 + 17 × stage and the antenna 10 above that. At stage 3 these are
        // 151 and 161. The garden lies on the base at height 22, beside the tower, which ends at x
        // 4.
        solids: (stage) => [
            storeys([-58, -58, 0], [80, 72, 22], '#7a868f', {
                rows: 1,
                columns: 8,
                lit: 1,
                seed: 27,
                size: [0.8, 0.66],
                margin: [3, 3, 3],
            }),
            storeys([-50, -50, 22], [54, 50, 78 + stage * 17], '#5f7488', {
                rows: 6 + stage,
                columns: 5,
                lit: 0.62,
                seed: 28,
                size: [0.76, 0.6],
                frame: '#33424f',
            }),
            garden([8, -46, 22], 10),
            box({
                at: [-42, -42, 100 + stage * 17],
                size: [36, 34, 10],
                color: '#4d5f70',
                left: neon('moon', '#8fd0ff', 8),
                right: windows({ rows: 1, columns: 3, lit: 1 }),
            }),
            antenna([-24, -24, 110 + stage * 17], 28),
            pool([-18, 34], 38),
            tree([-48, 38]),
            tree([44, -20]),
            car([16, 34], '#3a4652', { length: 30 }),
            lamp([56, 34]),
        ],
    },
    // villa above the roofs
    302011: {
        ground: 'grass',
        // Everything stands on a terrace of 10. The lower storey ends at 32, its slab at 35, and
        // the upper storey at 53 + 4 × stage, where the roof slab of 3 begins. So the solar panels
        // sit at 56 + 4 × stage; at stage 3 that is 68. Just the upper storey grows, so the lower
        // numbers are fixed. The swimming pool is a thin plate lying on the terrace.
        solids: (stage) => [
            box({
                at: [-72, -72, 0],
                size: [104, 84, 10],
                color: '#8f8a7d',
                left: seams({ rows: 2, columns: 12, strength: 0.35 }),
                right: seams({ rows: 2, columns: 10, strength: 0.35 }),
                top: seams({ rows: 6, columns: 7, strength: 0.2 }),
            }),
            storeys([-64, -64, 10], [66, 40, 22], '#e0d8c4', {
                rows: 1,
                columns: 5,
                lit: 1,
                seed: 29,
                size: [0.84, 0.76],
                margin: [3, 2, 2],
            }),
            box({ at: [-68, -66, 32], size: [74, 50, 3], color: '#4d4a46' }),
            storeys([-50, -62, 35], [56, 30, 18 + stage * 4], '#d5ccb4', {
                rows: 1,
                columns: 4,
                lit: 1,
                seed: 30,
                size: [0.84, 0.76],
                margin: [3, 2, 2],
            }),
            box({ at: [-54, -66, 53 + stage * 4], size: [66, 42, 3], color: '#4d4a46' }),
            box({
                at: [-56, -16, 10],
                size: [44, 20, 0.6],
                color: '#4fc3d8',
                // The bright water is set in by 2 on every side, so on a basin of 44 by 20 it
                // measures 40 by 16 and the darker box shows as a rim.
                top: (w, h) => rect(2, 2, w - 4, h - 4, { fill: '#8feaf5', opacity: 0.55 }),
            }),
            pool([-20, 30], 34, '#8feaf5', 0.3),
            stage > 0 ? solarPanels([-46, -58, 56 + stage * 4], 2) : [],
            [
                [14, -60],
                [18, -34],
            ].map(([x, y]) => tree([x!, y!], 26, '#4f7a4a')),
            tree([50, -50], 24, '#4f7a4a'),
            tree([50, 0], 20, '#587548'),
            car([-14, 34], '#c9b36a', { length: 32 }),
            fence([-70, 60], 128, 'x', 10),
            smoke([-16, -48, 60 + stage * 4], 4),
        ],
    },
};

/**
 * The place is the corner at the wall, and the slab sticks out 5 from there towards larger y. Pass
 * the y of the front wall, or it will hang free or vanish inside.
 */
function balcony(x: number, y: number, z: number, width: number) {
    return box({ at: [x, y, z], size: [width, 5, 1.5], color: '#7d7666', top: [] });
}

function laundry(x: number, y: number) {
    // The cloths are 7 wide and 9 apart, so the last ends at x + 38, just before the second post
    // at x + 40. They hang from 18 down to 10, close below the line at 19. A fifth cloth would
    // need a longer line.
    const cloths = ['#d8d4c6', '#b5653a', '#6f8f9a', '#c9b36a'].map((color, i) =>
        box({ at: [x + 4 + i * 9, y, 10], size: [7, 0.6, 8], color }),
    );
    return [
        rod(
            [
                [x, y, 0],
                [x, y, 20],
            ],
            '#8f9aa4',
            1.6,
        ),
        rod(
            [
                [x, y, 19],
                [x + 40, y, 19],
            ],
            '#8f9aa4',
            0.8,
        ),
        rod(
            [
                [x + 40, y, 0],
                [x + 40, y, 20],
            ],
            '#8f9aa4',
            1.6,
        ),
        cloths,
    ];
}

/**
 * The seed has two uses: with 40 added it seeds the windows, and unchanged it picks one of four
 * door colours, so it must be 0 to 3. Beyond that the colour would be undefined.
 */
function townHouse(x: number, color: string, height: number, seed: number) {
    // The rows follow the height, about one for every 15: a house of 34 gets 2, one of 40 gets 3.
    // The porch starts at y -12, where the wall ends, and with 9 on both sides of its 11 it stands
    // in the middle.
    return [
        storeys([x, -62, 0], [29, 50, height], color, {
            rows: Math.round(height / 15),
            columns: 2,
            lit: 0.75,
            seed: seed + 40,
            size: [0.44, 0.56],
            margin: [3, 2, 13],
        }),
        saddle({
            at: [x, -62, height],
            size: [29, 50, 15],
            color: '#46505a',
            gable: color,
            ridge: 'y',
            over: 1.5,
            slope: seams({ rows: 5, strength: 0.3 }),
        }),
        box({
            at: [x + 9, -12, 0],
            size: [11, 5, 13],
            color: '#d0c7b0',
            left: door({ width: 7, height: 11, color: ['#8a2f3c', '#3d6a5d', '#4d5f80', '#7a5a3c'][seed] }),
        }),
    ];
}

function glassHouse(x: number, y: number) {
    // Used for the long wall and for the roof, so both have the same seven columns. The short side
    // has its own four, which keeps the panes nearly equal in width: 58 / 7 is about 8.3 and 32 /
    // 4 is 8.
    const glass = windows({ rows: 2, columns: 7, lit: 0.15, size: [0.86, 0.84], margin: [1, 1, 1], frame: '#d5dcdd' });
    // The roof begins at the wall height of 14 and has no overhang, so wall and slope meet in one
    // edge. The greenish light falls 8 in front of the long wall.
    return [
        box({
            at: [x, y, 0],
            size: [58, 32, 14],
            color: '#7fb08a',
            left: glass,
            right: windows({ rows: 2, columns: 4, lit: 0.3, size: [0.86, 0.84], margin: [1, 1, 1], frame: '#d5dcdd' }),
        }),
        saddle({ at: [x, y, 14], size: [58, 32, 12], color: '#8fc49a', ridge: 'x', over: 0, slope: glass }),
        pool([x + 30, y + 40], 26, '#9af0b0', 0.35),
    ];
}
