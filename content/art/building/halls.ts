/*
 * Builds the scenes for three large buildings as lists of coloured solids, looked up by a numeric
 * key. A plan's solids function takes the stage and adds multiples of it to heights and base
 * levels, so whatever stands on a growing wall must carry the same stage term or it will float or
 * sink. Lists may hold nested arrays, which is why some groups are spread and others are left as
 * they are. Face decorations are passed as functions of the face's size, either from the decal
 * helpers or from clock below.
 */
import { ellipse, path } from '../svg';
import type { Plan } from './plan';
import { band, board, door, grime, neon, seams, shopFront, windows } from '../solid/decals';
import { awning, billboard, parapet, storeys } from '../solid/houses';
import { lamp, pool } from '../solid/light';
import { car, flag, sandbags, stores, tree } from '../solid/props';
import { vents } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/**
 * Shared by the city hall's main walls and its clock tower, so the two read as one building.
 */
const STONE = '#b3a88f';
const GOLD = '#d9a441';

/** The houses of government and money. */
export const halls: Record<number, Plan> = {
    // city hall
    320001: {
        ground: 'concrete',
        // Levels stack from the ground up: the walls start at 6 and are 34 + stage * 7 high, so
        // the parapet and tower start at 40 + stage * 7. The tower adds 26 + stage * 4, which puts
        // the dome at 66 + stage * 11. At stage 3 that is 61 for the roof and 99 for the dome.
        // Changing one growth rate means changing the sums above it. Window rows go 2, 3, 3, 4
        // because half the stage is rounded up.
        solids: (stage) => [
            box({
                at: [-74, -74, 0],
                size: [116, 92, 6],
                color: '#8f897a',
                left: seams({ columns: 10 }),
                right: seams({ columns: 8 }),
            }),
            storeys([-68, -68, 6], [104, 50, 34 + stage * 7], STONE, {
                rows: 2 + Math.ceil(stage / 2),
                columns: 9,
                lit: 0.85,
                seed: 51,
                size: [0.46, 0.62],
            }),
            parapet([-68, -68, 40 + stage * 7], 104, 50, '#c9bfa5'),
            box({
                at: [-34, -18, 6],
                size: [38, 16, 32],
                color: '#c2b79c',
                left: [
                    door({ width: 14, height: 19, color: '#8a5a2f' }),
                    board('laurel-crown', '#c2b79c', '#8a5a2f', [0.34, 0.04, 0.32, 0.3]),
                ],
                right: windows({ rows: 1, columns: 1, lit: 1 }),
            }),
            [0, 1, 2, 3, 4].map((i) => tube({ at: [-32 + i * 8.5, 4, 6], radius: 2, height: 30, color: '#ded4ba' })),
            saddle({ at: [-36, -18, 38], size: [42, 26, 12], color: '#3f6b62', gable: '#c9bfa5', ridge: 'y', over: 2 }),
            box({
                at: [-28, -58, 40 + stage * 7],
                size: [26, 26, 26 + stage * 4],
                color: STONE,
                left: clock,
                right: clock,
            }),
            dome({ at: [-15, -45, 66 + stage * 11], radius: 13, height: 13, color: '#4a8074' }),
            rod(
                [
                    [-15, -45, 82 + stage * 11],
                    [-15, -45, 98 + stage * 11],
                ],
                GOLD,
                2,
            ),
            flag([-64, -24, 40 + stage * 7], 24, '#d9902e'),
            flag([28, -24, 40 + stage * 7], 24, '#d9902e'),
            pool([-15, 30], 50),
            tree([-60, 34]),
            tree([30, 34]),
            tube({ at: [-15, 48, 0], radius: 11, height: 4, color: '#9a9482', roof: '#5fb0c4' }),
        ],
    },
    // supermarket
    320003: {
        ground: 'asphalt',
        // The roof level 30 + stage * 4 is repeated for the vents and the billboard, which must
        // rise with the walls. The awning and doors stay at fixed heights. From stage 1 a loaded
        // car takes the place of the stores near the same corner.
        solids: (stage) => [
            box({
                at: [-72, -70, 0],
                size: [116, 66, 30 + stage * 4],
                color: '#d0c6ac',
                left: [
                    shopFront({ at: 0.24, width: 42, height: 17 }),
                    shopFront({ at: 0.78, width: 42, height: 17 }),
                    door({ at: 0.51, width: 15, height: 18, color: '#8fc4c0' }),
                    band(0.04, 0.3, '#c9562f'),
                ],
                right: [windows({ rows: 1, columns: 5, lit: 1, margin: [12, 3, 8] }), band(0.04, 0.3, '#c9562f')],
                top: seams({ rows: 3, columns: 5 }),
            }),
            vents([-60, -60, 30 + stage * 4], 4),
            billboard([-44, -8, 30 + stage * 4], 'shopping-cart', '#ffd86a', 54, 2),
            awning([-28, -4, 24], 28, ['#c9562f', '#efe6cf'], 13),
            pool([-14, 20], 60),
            car([-62, 30], '#4f6b74'),
            car([-20, 34], '#8a4a3a'),
            stage > 0 ? car([18, 30], '#d0c6ac', { length: 40, load: '#c9562f' }) : stores([22, 30], 9, 4),
            lamp([58, 44]),
            lamp([-70, 58]),
        ],
    },
    // bank
    330001: {
        ground: 'concrete',
        // The columns start on the plinth at 7 and are 38 + stage * 6 high, so the beam rests on
        // them at 45 + stage * 6 and the gabled roof starts 8 higher, at 53 + stage * 6. The pile
        // of gold gains a layer per stage.
        solids: (stage) => [
            box({
                at: [-72, -72, 0],
                size: [106, 88, 7],
                color: '#9a927f',
                left: seams({ columns: 9 }),
                right: seams({ columns: 8 }),
            }),
            box({
                at: [-64, -64, 7],
                size: [88, 62, 42 + stage * 6],
                color: '#c9bd9c',
                left: [windows({ rows: 1, columns: 6, lit: 1, margin: [5, 4, 12], size: [0.4, 0.9] }), grime(4, 4)],
                right: [board('combination-lock', '#a39a80', '#5d5440', [0.2, 0.2, 0.6, 0.62])],
                top: seams({ rows: 3, columns: 4 }),
            }),
            ...Array.from({ length: 7 }, (_, i) =>
                tube({ at: [-58 + i * 13, 6, 7], radius: 3, height: 38 + stage * 6, color: '#e3d9bc' }),
            ),
            box({ at: [-66, 0, 45 + stage * 6], size: [92, 14, 8], color: '#dccfac', left: band(0.3, 0.7, GOLD) }),
            saddle({
                at: [-66, -66, 53 + stage * 6],
                size: [92, 80, 20],
                color: '#6d6350',
                gable: '#dccfac',
                ridge: 'y',
                over: 2,
                slope: seams({ rows: 8, columns: 6 }),
                // The neon helper returns a drawing function, and this wrapper calls it at once
                // with the gable's own width and height.
                left: (w, h) => neon('crown-coin', '#ffd86a', 22, [0.5, 0.66])(w, h),
            }),
            pool([-20, 30], 56, '#ffd27a', 0.6),
            ...goldPile(34, 22, 2 + stage),
            car([-56, 38], '#4d5a4a', { length: 38, load: '#4d5a4a' }),
            lamp([-72, 24]),
            lamp([38, -6]),
            sandbags([-6, 54], 44, 'x', 2),
        ],
    },
};

/**
 * Sizes everything from the width, so the dial stays round and keeps its place while the tower
 * grows taller. For a width of 26 the centre is at 13, 13 and the radius is 8.84. SVG y grows
 * downward, so the first hand runs up to y 6.76 and the second runs right to x 17.68, which shows
 * three o'clock.
 */
function clock(width: number): string {
    const middle = width / 2;
    return (
        ellipse(middle, middle, width * 0.34, width * 0.34, { fill: '#fff0c4', stroke: '#8a5a2f', width: 1.6 }) +
        path(`M${middle} ${middle}V${width * 0.26}M${middle} ${middle}H${width * 0.68}`, {
            stroke: '#3a2a1a',
            width: 1.4,
        })
    );
}

/**
 * Stacks slabs 4 high into a stepped pile centred on x, y. Each layer loses 6 by 4 in size and
 * moves in by half of that, 3 by 2, which keeps the centre fixed: layer 1 starts at x - 11, y - 6,
 * z 4 and measures 22 by 12.
 */
function goldPile(x: number, y: number, layers: number) {
    return Array.from({ length: layers }, (_, layer) =>
        box({
            at: [x - 14 + layer * 3, y - 8 + layer * 2, layer * 4],
            size: [28 - layer * 6, 16 - layer * 4, 4],
            color: '#e8b23a',
            left: seams({ columns: 4 }),
            right: seams({ columns: 3 }),
            top: seams({ columns: 4, rows: 3 }),
        }),
    );
}
