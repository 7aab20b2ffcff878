/*
 * Builds scenery for shop sites: a table keyed by number gives a ground and a function that turns
 * a stage into a list of placed shapes. Coordinates are x, y and height in one site-wide space, so
 * pieces meet only because their numbers agree. Stage enters as added height, as a count cut off
 * at some limit, or as a condition that yields an empty list when a part is absent. The helpers at
 * the end return small groups placed from the point they are given, and their nested lists go
 * straight into the result. Nothing is kept between calls.
 */
import { rect } from '../svg';
import type { Plan } from './plan';
import { band, board, door, seams, shopFront, shutter, windows } from '../solid/decals';
import { awning, billboard, parapet, storeys } from '../solid/houses';
import { glow, lamp, pool } from '../solid/light';
import { barrel, car, crate, sandbags, stores, table, tree } from '../solid/props';
import { vents } from '../solid/roofs';
import { box, rod, saddle, tube } from '../solid/shapes';

/** Shops by day. */
export const shops: Record<number, Plan> = {
    // street market
    301001: {
        ground: 'asphalt',
        // Stalls fill rows of three: stage 0 gives 3 in the row at y -58, and stage 3 or more
        // gives 6, with the second row at y -10. The index doubles as the seed, so six stalls get
        // six different cloths. The sagging line at y -22 has its ends at height 34, the same as
        // the tops of the two posts at x -70 and 62. The glows at height 27 hang just under its
        // lowest point, 28.
        solids: (stage) => [
            ...Array.from({ length: 3 + Math.min(3, stage) }, (_, i) =>
                stall(-66 + (i % 3) * 44, -58 + Math.floor(i / 3) * 48, i),
            ),
            [0, 1, 2].map((i) => pool([-50 + i * 44, -14], 24)),
            rod(
                [
                    [-70, -22, 34],
                    [-30, -22, 28],
                    [10, -22, 30],
                    [62, -22, 34],
                ],
                '#3a444d',
                1,
            ),
            [-58, -40, -20, 0, 22, 44].map((x) => glow([x, -22, 27], 5)),
            rod(
                [
                    [-70, -22, 0],
                    [-70, -22, 34],
                ],
                '#5d666e',
                2,
            ),
            rod(
                [
                    [62, -22, 0],
                    [62, -22, 34],
                ],
                '#5d666e',
                2,
            ),
            stores([-62, 42], 4, 4),
            crate([20, 46, 0]),
            barrel([40, 48]),
        ],
    },
    // corner store
    301002: {
        ground: 'asphalt',
        // The roof height 30 + stage * 16 is written out three times, for the walls, the vents and
        // the billboard, and the three must change together or the roof pieces float or sink.
        // Stage 2 gives height 62 with three rows of windows. The low shop front begins at y -4,
        // where the main block ends (-66 + 62), and the sign box begins at x 10, the block's other
        // edge (-66 + 76).
        solids: (stage) => [
            storeys([-66, -66, 0], [76, 62, 30 + stage * 16], '#7f8f86', {
                rows: 1 + stage,
                columns: 5,
                lit: 0.7,
                seed: 2,
                margin: [5, 5, 27],
            }),
            box({
                at: [-66, -4, 0],
                size: [76, 4, 24],
                color: '#d8d4c6',
                left: [
                    shopFront({ at: 0.34, width: 42, height: 15 }),
                    door({ at: 0.8, width: 10, height: 17, color: '#3d7a68' }),
                    band(0, 0.2, '#3d9a6e'),
                ],
                right: band(0, 0.2, '#3d9a6e'),
            }),
            awning([-66, 0, 25], 50, ['#e9e2cf', '#3d8a68']),
            box({
                at: [10, -56, 2],
                size: [3, 34, 13],
                color: '#d8d4c6',
                right: [board('shopping-bag', '#3d9a6e', '#ffffff')],
            }),
            vents([-54, -54, 30 + stage * 16], 3),
            pool([-34, 20], 36),
            billboard([-20, -40, 30 + stage * 16], 'milk-carton', '#63f0b4', 28, 5),
            car([24, -60], '#8a4a3a'),
            crate([-58, 14, 0]),
            crate([-46, 16, 0], 8),
        ],
    },
    // noodle shop
    301003: {
        ground: 'asphalt',
        // From stage 1 an upper floor 20 high stands on the 28 high walls, so the roof base moves
        // from 28 to 48. The two conditions must agree, or the roof would cut through that floor
        // or hang above the walls. The roof keeps the ground floor's 70 by 58 footprint, wider
        // than the 60 by 46 floor below it. Tables number one at stage 0, two at stage 1 and three
        // from stage 2, when the slice runs out of entries.
        solids: (stage) => [
            box({
                at: [-62, -62, 0],
                size: [70, 58, 28],
                color: '#8f4a38',
                left: [
                    shopFront({ at: 0.38, width: 38, height: 17 }),
                    door({ at: 0.83, width: 10, height: 18 }),
                    seams({ rows: 5 }),
                ],
                right: [windows({ rows: 1, columns: 3, lit: 1, margin: [6, 3, 8] }), seams({ rows: 5 })],
            }),
            stage > 0
                ? storeys([-58, -58, 28], [60, 46, 20], '#b98a5c', { rows: 1, columns: 5, lit: 0.8, seed: 6 })
                : [],
            saddle({
                at: [-62, -62, stage > 0 ? 48 : 28],
                size: [70, 58, 18],
                color: '#39474f',
                gable: '#8f4a38',
                ridge: 'x',
                over: 7,
                slope: seams({ columns: 14, strength: 0.35 }),
            }),
            awning([-62, -3, 26], 54, ['#c23b2c', '#e6d7b0'], 11),
            lantern(-60, 12, 19),
            lantern(-34, 12, 19),
            lantern(-8, 12, 19),
            pool([-34, 20], 40, '#ff9a4a'),
            billboard([14, -34, 0], 'noodles', '#ff6a7a', 34, 26),
            [0, 1, 2].slice(0, 1 + stage).map((i) => table([22 + (i % 2) * 22, 10 + Math.floor(i / 2) * 22])),
        ],
    },
    // filling station
    301004: {
        ground: 'concrete',
        // Post count and canopy width depend on the same test. At stage 0 the posts stand at x -44
        // and 4 under a canopy from -56 to 18; from stage 1 it reaches 56 and so covers the third
        // post at 40. Posts are 34 high because the canopy's underside is at 34. Each post brings
        // two pumps, shifted by 3 so that their width of 6 is centred on it.
        solids: (stage) => [
            box({
                at: [-70, -68, 0],
                size: [66, 38, 24],
                color: '#c4bca6',
                left: [
                    shopFront({ at: 0.3, width: 28, height: 14 }),
                    door({ at: 0.72, width: 9, height: 16 }),
                    band(0, 0.18, '#c2452f'),
                ],
                right: [windows({ rows: 1, columns: 2, lit: 1 }), band(0, 0.18, '#c2452f')],
                top: seams({ rows: 2, columns: 3 }),
            }),
            vents([-60, -60, 24], 2 + Math.min(1, stage)),
            [-44, 4, 40].slice(0, stage > 0 ? 3 : 2).map((x) => [
                rod(
                    [
                        [x, 0, 0],
                        [x, 0, 34],
                    ],
                    '#d8dcdd',
                    4,
                ),
                fuelPump(x - 3, 10),
                fuelPump(x - 3, 24),
            ]),
            box({
                at: [-56, -10, 34],
                size: [stage > 0 ? 112 : 74, 50, 6],
                color: '#d9d4c4',
                left: [band(0.2, 0.8, '#c2452f')],
                right: band(0.2, 0.8, '#c2452f'),
                top: [
                    seams({ rows: 2, columns: 5 }),
                    board('gas-pump', '#c2452f', '#fff4d8', [0.36, 0.12, 0.28, 0.76]),
                ],
            }),
            pool([-20, 20], 60, '#ffe0a0', 0.55),
            car([-34, 44], '#4f7486'),
            stage > 1 ? tube({ at: [42, -46, 0], radius: 15, height: 30, color: '#c9c4b4', rings: [0.5] }) : [],
            billboard([10, -64, 0], 'gas-pump', '#ff7a4a', 26, 40),
        ],
    },
    // garage
    301006: {
        ground: 'concrete',
        // The opening of each shutter is looked up by index, so a fourth position would need a
        // fourth value in that list. The upper block at stage 1 and above starts at 32, the height
        // of the hall. Stacked tubes rise 3.4 per step while being 3.2 high, which leaves a gap of
        // 0.2: the stack of four starts its top one at 10.2 and ends at 13.4.
        solids: (stage) => [
            box({
                at: [-70, -68, 0],
                size: [100, 52, 32],
                color: '#5f7480',
                left: [
                    ...[0.18, 0.5, 0.82].map((at, i) =>
                        shutter({ at, width: 25, height: 22, open: [0.85, 0, 0.5][i] }),
                    ),
                    band(0.02, 0.2, '#d9902e'),
                ],
                right: [
                    seams({ columns: 8 }),
                    board('wrench', '#d9902e', '#20262b', [0.26, 0.3, 0.48, 0.5]),
                    band(0.02, 0.2, '#d9902e'),
                ],
                top: seams({ columns: 6, rows: 3 }),
            }),
            vents([-58, -58, 32], 2),
            stage > 0
                ? [storeys([-20, -62, 32], [46, 34, 18], '#6f8591', { rows: 1, columns: 4, lit: 0.7, seed: 5 })]
                : [],
            pool([-50, 4], 30),
            pool([10, 4], 26),
            car([-62, 18], '#a3552f'),
            stage > 0 ? car([-14, 22], '#6d7a4a', { load: '#8a7a55', length: 36 }) : [],
            [0, 1, 2, 3].map((i) =>
                tube({ at: [42, -8, i * 3.4], radius: 6, height: 3.2, color: '#24282c', roof: '#3a4046' }),
            ),
            [0, 1].map((i) =>
                tube({ at: [42, 8, i * 3.4], radius: 6, height: 3.2, color: '#24282c', roof: '#3a4046' }),
            ),
            barrel([42, 24], '#9a3f2c'),
            stage > 1 ? billboard([-64, -20, 32], 'car-wheel', '#ffb53d', 32, 4) : [],
        ],
    },
    // clinic
    301007: {
        ground: 'concrete',
        // Walls, parapet and billboard share the height 38 + stage * 14, and the parapet also
        // repeats the 66 by 52 footprint, so a change to one belongs in the others. At stage 1
        // that is height 52 with three rows. The tree is an alternative to the second tent because
        // its spot at (30, -16) lies inside that tent's footprint, x 14 to 58 and y -30 to -8.
        solids: (stage) => [
            storeys([-66, -66, 0], [66, 52, 38 + stage * 14], '#c9cfcc', {
                rows: 2 + stage,
                columns: 5,
                lit: 0.8,
                seed: 7,
                frame: '#5f7480',
                margin: [6, 4, 8],
            }),
            parapet([-66, -66, 38 + stage * 14], 66, 52, '#aeb8b7'),
            billboard([-58, -18, 38 + stage * 14], 'hospital-cross', '#ff5a4a', 30, 3),
            box({
                at: [-50, -14, 0],
                size: [34, 18, 20],
                color: '#dfe4e1',
                left: [door({ width: 16, height: 15, color: '#8fc4c0' }), band(0, 0.16, '#c9473a')],
                right: band(0, 0.16, '#c9473a'),
            }),
            pool([-34, 18], 34, '#dff4f0', 0.5),
            car([6, 6], '#e6e8e4', { length: 34, load: '#e6e8e4' }),
            tent(14, -58),
            stage > 0 ? tent(14, -30) : tree([30, -16]),
            sandbags([-66, 48], 60, 'x'),
            lamp([56, 52]),
        ],
    },
};

/**
 * The point given is the counter's corner at ground level, not its centre. The seed must be a
 * whole number from 0 up, since a negative one would index outside the colour lists and the
 * non-null assertions would hide it.
 */
function stall(x: number, y: number, seed: number) {
    // Six cloths repeat after six seeds: seed 7 takes the same one as seed 1.
    const cloth = (['#c23b2c', '#3d7a8a', '#c9953f', '#5d8a4a', '#8a5a9a', '#b5653a'] as const)[seed % 6]!;
    // Parts stack on the counter top at height 8. The three heaps are 7 wide at a step of 9,
    // covering 2 to 27 of the counter's 30. Their colours rotate with the seed, so seed 1 begins
    // with the second colour. The awning is 34 wide and starts 2 before the counter, giving 2 of
    // overhang at both ends.
    return [
        box({
            at: [x, y, 0],
            size: [30, 15, 8],
            color: '#7d5f40',
            left: seams({ columns: 6, strength: 0.4 }),
            right: seams({ columns: 3, strength: 0.4 }),
        }),
        ...[0, 1, 2].map((i) =>
            box({
                at: [x + 2 + i * 9, y + 3, 8],
                size: [7, 9, 3],
                color: ['#c9782f', '#7d9a3f', '#b8a06a'][(i + seed) % 3]!,
            }),
        ),
        rod(
            [
                [x, y, 8],
                [x, y, 25],
            ],
            '#6d5a44',
            1.6,
        ),
        rod(
            [
                [x + 30, y, 8],
                [x + 30, y, 25],
            ],
            '#6d5a44',
            1.6,
        ),
        awning([x - 2, y - 2, 27], 34, [cloth, '#e6dcc4'], 20),
    ];
}

/**
 * Here z is the middle of the body, not its base, so the caller gives the height of the light
 * itself.
 */
function lantern(x: number, y: number, z: number) {
    // The tube starts 3 below z and is 6 high, which keeps the glow at its centre: z 19 gives a
    // body from 16 to 22.
    return [
        glow([x, y, z], 10, '#ff6a3a'),
        tube({ at: [x, y, z - 3], radius: 2.6, height: 6, color: '#e0432c', roof: '#ffb98a' }),
    ];
}

/**
 * Takes the corner of the base, so callers wanting it centred on a post subtract half the width of
 * 6.
 */
function fuelPump(x: number, y: number) {
    return box({
        at: [x, y, 0],
        size: [6, 5, 13],
        color: '#c2452f',
        // The pane is sized from the face it is drawn on, with a margin of 1 at both sides: a face
        // 6 by 13 gets a pane 4 wide and 3.9 high.
        left: (w, h) => rect(1, 2, w - 2, h * 0.3, { fill: '#ffe3a0' }),
    });
}

/**
 * Stands on the ground from its corner and takes up 44 by 22, so tents set one behind another need
 * more than 22 between their y values; the clinic uses 28.
 */
function tent(x: number, y: number) {
    // The whole tent is one gabled shape with no walls under it, so the emblem goes on the slope
    // and the door on the end face.
    return saddle({
        at: [x, y, 0],
        size: [44, 22, 19],
        color: '#d8d5c8',
        gable: '#bcb9aa',
        ridge: 'x',
        over: 1,
        slope: board('hospital-cross', '#d8d5c8', '#c9473a', [0.35, 0.2, 0.3, 0.6]),
        right: door({ width: 9, height: 12, color: '#7a8a84' }),
    });
}
