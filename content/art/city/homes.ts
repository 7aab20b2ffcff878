/*
 * Builds the blocks where people live, each as a nested list of solids that begins with its own
 * patch of ground. Places are given around the middle of the block, and what stands on a roof
 * repeats the height of the house below it, so the two have to change together. Cottage, tent, bus
 * and clothes line are builders that take a corner or an end and work out the rest from it. The
 * ground and the tent also serve the open blocks in open.ts.
 */
import { door, grime, home, seams, shutter, windows } from '../solid/decals';
import { awning, parapet, storeys } from '../solid/houses';
import { lamp, pool } from '../solid/light';
import { campfire, car, container, crate, fence, garden, stores, table, tree } from '../solid/props';
import { antenna, chimney, dish, solarPanels, vents, waterTower } from '../solid/roofs';
import { box, rod, saddle, tube } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import { field } from '../solid/street';
import type { Piece } from './piece';

/** The ground of a block, worn at its edges. */
export const ground = (color: string, seed: number, edge = 78): Solids =>
    field(
        [
            [-edge, -edge],
            [edge - 8, -edge],
            [edge - 8, edge - 8],
            [-edge, edge - 8],
        ],
        color,
        seed,
    );

/** Where those live whose houses earn nothing: low blocks between the lots. */
export const homes = {
    // The chimney belongs to the first cottage and has to move with it. That roof rises from 18 to
    // about 33.6 at y -47, so at y -56 the slope is near 25, just under the chimney's foot at 26.
    cottages: () => [
        ground('#454b38', 3),
        cottage(-66, -64, 46, 34, '#8f5b45', '#4a4038'),
        cottage(6, -60, 42, 36, '#8a7a5f', '#41505a'),
        cottage(-62, 12, 44, 34, '#7f8f86', '#54453c'),
        chimney([-30, -56, 26], 14, 3.5, '#7d5a4c'),
        garden([0, 4, 0], 34),
        garden([0, 28, 0], 34),
        tree([-8, -30], 18, '#4f6b45'),
        tree([54, -8], 20, '#56704a'),
        tree([50, 40], 16),
        lamp([-10, 56]),
        fence([-72, 62], 60, 'x', 9),
    ],
    // Two wings with 8 between them: the long one ends at y -32, the low one begins at y -24. Each
    // parapet repeats the corner, size and height of its wing, and vents, water tower and antenna
    // stand at the same heights of 42 and 30.
    tenement: () => [
        ground('#4b4e4d', 4),
        storeys([-68, -66, 0], [96, 34, 42], '#94866e', {
            rows: 3,
            columns: 9,
            lit: 0.55,
            seed: 71,
            margin: [4, 3, 5],
            size: [0.5, 0.56],
        }),
        parapet([-68, -66, 42], 96, 34, '#7d7058'),
        vents([-56, -56, 42], 2),
        waterTower([4, -50, 42], 6, '#5f8090'),
        storeys([-68, -24, 0], [34, 70, 30], '#7d6d5c', { rows: 2, columns: 3, lit: 0.6, seed: 72 }),
        parapet([-68, -24, 30], 34, 70, '#6b5c4c'),
        antenna([-52, 10, 30], 22),
        clothesLine(-18, -6, 46),
        pool([0, 14], 44),
        table([6, 22]),
        tree([44, -8], 18),
        tree([40, 44], 20, '#56704a'),
        stores([-16, 44], 8, 4),
        lamp([58, 20]),
    ],
    // What rests on a container starts at z 18, as the upper container and the solar panels do.
    // The three tubes are seats, 14 to 16 away from the campfire on three of its sides.
    containers: () => [
        ground('#50473a', 6),
        container([-68, -64, 0], '#8a4a34', { length: 52, left: home }),
        container([-68, -40, 0], '#3f6a78', { length: 52, left: home }),
        container([-62, -56, 18], '#a0803c', { length: 48, left: home }),
        container([0, -64, 0], '#5d7a4a', { length: 50, left: home }),
        awning([4, -45, 16], 30, ['#c9a25a', '#7d5a3a'], 13),
        solarPanels([4, -62, 18], 2),
        container([14, -4, 0], '#4d5f80', { length: 46, left: home }),
        campfire(-26, 16),
        [
            [-40, 18],
            [-26, 32],
            [-12, 18],
        ].map(([x, y]) => tube({ at: [x!, y!, 0], radius: 2.6, height: 5, color: '#7a5a3c' })),
        car([-62, 40], '#8a7a45', { length: 34, load: '#6d6350' }),
        crate([40, 36, 0]),
        crate([51, 38, 0], 8),
        lamp([4, 52]),
    ],
    // Tents are placed by their corner and are 28 wide, so the back row leaves gaps of 10 and 12.
    tents: () => [
        ground('#4d4435', 9),
        tent(-64, -62, '#8f8a6a'),
        tent(-26, -64, '#7d8460'),
        tent(14, -60, '#9a7a5c'),
        tent(-66, -16, '#6f7d80'),
        tent(26, -14, '#8f8a6a'),
        tent(-52, 30, '#9a7a5c'),
        campfire(-10, 2),
        campfire(14, 42),
        clothesLine(-24, 24, 30),
        stores([44, 34], 14, 4),
        tree([56, -46], 18, '#5a6b45'),
        lamp([-70, 62]),
    ],
    // The index sets place, height and seed of each shop: they are 35 wide at steps of 36, and 30,
    // 38 and 30 high. The dish stands at 30 on the first one, so it would sink into a roof of 38
    // if the order changed.
    shops: () => [
        ground('#474b50', 12),
        ...['#8f5f4a', '#5f7d80', '#a08a5a'].map((color, i) => [
            storeys([-68 + i * 36, -66, 0], [35, 44, 30 + (i % 2) * 8], color, {
                rows: 1 + (i % 2),
                columns: 3,
                lit: 0.7,
                seed: 80 + i,
                margin: [4, 3, 20],
            }),
            box({
                at: [-68 + i * 36, -22, 0],
                size: [35, 3, 17],
                color: '#b8ad94',
                left: [
                    door({ at: 0.78, width: 8, height: 14 }),
                    windows({ rows: 1, columns: 1, lit: 1, margin: [4, 4, 3], size: [0.62, 1] }),
                ],
            }),
            awning([-66 + i * 36, -19, 18], 30, [['#b5482f', '#3d7a68', '#c9953f'][i]!, '#ddd2b5'], 10),
            pool([-50 + i * 36, -2], 24),
        ]),
        dish([-58, -50, 30], 8),
        car([-52, 24], '#4f6b74'),
        table([10, 26]),
        table([36, 18]),
        tree([-66, 56], 17),
        tree([58, 52], 17),
        lamp([-2, 56]),
    ],
    // The shutters are 0.2 of 120 apart, which is 24, and 19 wide, so 5 of wall stays between
    // them. How far each is open is looked up by index, so a further shutter needs a further
    // value. The first pool of light lies before the one that is open widest.
    garages: () => [
        ground('#44494c', 15),
        box({
            at: [-70, -66, 0],
            size: [120, 30, 20],
            color: '#7d7668',
            left: [0.1, 0.3, 0.5, 0.7, 0.9].map((at, i) =>
                shutter({ at, width: 19, height: 15, open: [0.8, 0, 0, 0.5, 0][i] }),
            ),
            right: grime(5, 4),
            top: seams({ columns: 5 }),
        }),
        vents([-58, -58, 20], 1),
        pool([-60, -24], 24),
        bus(-58, -2, '#b0873a'),
        bus(-58, 22, '#7d8a8f'),
        car([18, 4], '#8a4a3a'),
        car([22, 26], '#5f7d8a'),
        tube({ at: [44, 52, 0], radius: 9, height: 14, color: '#a05a3a', rings: [0.5] }),
        stores([-66, 52], 17, 6),
        lamp([58, -20]),
    ],
} satisfies Record<string, Piece>;

/**
 * `x` and `y` are the corner with the lowest values. They also seed the windows, so moving a
 * cottage can change which of them are lit: at -66, -64 the seeds are -130 and -66.
 */
export function cottage(x: number, y: number, width: number, depth: number, wall: string, roof: string): Solids {
    // The roof's height follows the depth, so its pitch stays the same for any size: a depth of 34
    // gives 15.6. The pool of light lies 12 in front of the side with the door.
    return [
        box({
            at: [x, y, 0],
            size: [width, depth, 18],
            color: wall,
            left: [
                seams({ rows: 5, strength: 0.25 }),
                door({ at: 0.24, width: 8, height: 13 }),
                windows({ rows: 1, columns: 2, lit: 0.8, seed: x + y, margin: [5, width * 0.18, 6], size: [0.5, 1] }),
            ],
            right: [
                grime(width),
                windows({ rows: 1, columns: 2, lit: 0.6, seed: x, margin: [5, 4, 6], size: [0.5, 1] }),
            ],
        }),
        saddle({
            at: [x, y, 18],
            size: [width, depth, depth * 0.46],
            color: roof,
            gable: wall,
            ridge: 'x',
            over: 4,
            slope: seams({ rows: 6, strength: 0.3 }),
        }),
        pool([x + width * 0.3, y + depth + 12], 20),
    ];
}

/**
 * A roof without walls, standing on the ground. The ridge runs along y, so that a gable faces the
 * front and can take the door.
 */
export function tent(x: number, y: number, color: string): Solids {
    return saddle({
        at: [x, y, 0],
        size: [28, 24, 16],
        color,
        gable: color,
        ridge: 'y',
        over: 1,
        slope: seams({ rows: 4, strength: 0.25 }),
        left: door({ width: 8, height: 10, color: '#e0a04a' }),
    });
}

function clothesLine(x: number, y: number, length: number): Solids {
    // One cloth for each full 10 of length, and at most five: 46 gives four, 30 gives three, less
    // than 10 gives none.
    const cloths = ['#cfcab8', '#b5653a', '#6f8f9a', '#c9b36a', '#8a6a7a'].slice(0, Math.floor(length / 10));
    const post = (at: number): Solids =>
        rod(
            [
                [at, y, 0],
                [at, y, 18],
            ],
            '#8f9aa4',
            1.6,
        );
    // Cloths are 9.4 apart and 7 wide, starting 3 from the first post, so the last one ends before
    // or at the second: four on a line of 46 end at 38.2. Their tops at 17 stay just under the
    // line at 17.5.
    return [
        post(x),
        post(x + length),
        rod(
            [
                [x, y, 17.5],
                [x + length, y, 17.5],
            ],
            '#8f9aa4',
            0.8,
        ),
        cloths.map((color, i) => box({ at: [x + 3 + i * 9.4, y, 9], size: [7, 0.6, 8], color })),
    ];
}

export function bus(x: number, y: number, color: string): Solids {
    // Wheels are set on the front side alone and stand out 1.6 beyond it.
    return [
        box({
            at: [x, y, 2],
            size: [62, 15, 17],
            color,
            left: [
                windows({ rows: 1, columns: 8, lit: 0.3, seed: x + y, margin: [3, 2, 7], size: [0.82, 1] }),
                grime(y + 40, 5),
            ],
            right: windows({ rows: 1, columns: 1, lit: 0, margin: [3, 1, 7], size: [0.9, 1] }),
            top: seams({ columns: 6, strength: 0.2 }),
        }),
        [12, 50].map((at) => tube({ at: [x + at, y + 14, 0], radius: 2.6, height: 4, color: '#191c1f' })),
    ];
}
