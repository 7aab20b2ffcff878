/*
 * Builds the pieces along the city's border: stretches of wall, a tower, obstacles, the river bank
 * and two boats. Each entry is a function that returns solids placed around its own origin. Both
 * quay pieces start from the same bank, which keeps its edge on one line in both. The boats' hulls
 * are drawn by hand as flat shapes and carry their own bounds.
 */
import { lit } from '../color';
import { grime, hazard, seams, windows } from '../solid/decals';
import { guardTower, hedgehog, wall } from '../solid/defence';
import { glow, lamp } from '../solid/light';
import { barrel, container, crane, crate, stores } from '../solid/props';
import { box, rod, tube } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import { project } from '../solid/space';
import { ellipse, group, path, polygon, type Point } from '../svg';
import type { Piece } from './piece';

/**
 * The long wall and the bank reach half of this to either side of the origin, from -110 to 110.
 * The lamps and the tubes on the bank have fixed places and don't follow a change.
 */
const PITCH = 220;

/** What keeps the dead and the river out. */
export const edge = {
    /** As long as a block with its street. */
    wall: () => [
        wall([-PITCH / 2, -4], PITCH, 'x', 38),
        [-60, 20].map((x) => lamp([x, -14], 52)),
        box({ at: [-PITCH / 2, -22, 0], size: [PITCH, 18, 24], color: '#6d6c64', top: seams({ columns: 12 }) }),
    ],
    tower: () => [guardTower([-13, -13], 62), beamPole(0, 0, 77)],
    hedgehogs: () => [hedgehog([-28, 6]), hedgehog([4, -6]), hedgehog([30, 10])],
    /** Shorter, beside the gate. */
    wall_short: () => wall([-81, -4], 162, 'x', 38),
    /** The river's bank, with what comes over the water. */
    quay: () => [
        quayWall(),
        container([-58, -96, 0], '#3f6a78'),
        container([-58, -70, 0], '#8a4a34'),
        container([-56, -94, 18], '#a0803c'),
        stores([-40, 20], 3, 6),
        lamp([-20, -20]),
        lamp([-20, 70]),
    ],
    quay_crane: () => [
        quayWall(),
        crane([-34, -40], 92, -70),
        crate([-50, 20, 0], 12),
        crate([-50, 36, 0], 12),
        barrel([-30, 60]),
        barrel([-20, 66], '#4f6f7d'),
        lamp([-20, 10]),
    ],
    boat: () => boat('#7a4a3a', '#b0a68a'),
    boat_small: () => rowingBoat(),
} satisfies Record<string, Piece>;

/** Along the y axis; its side falls to the water. */
function quayWall(): Solids {
    // The box starts at -16 and is 16 high, so its top is level with the ground at 0 and its outer
    // side drops away at x 0.
    return [
        box({
            at: [-14, -PITCH / 2, -16],
            size: [14, PITCH, 16],
            color: '#77766c',
            right: [seams({ columns: 10, rows: 2, strength: 0.4 }), grime(8, 14, '#22302a')],
            top: [seams({ rows: 12, strength: 0.3 })],
        }),
        [-90, -45, 0, 45, 90].map((y) => tube({ at: [-5, y, 0], radius: 1.8, height: 4, color: '#2f3438' })),
    ];
}

/**
 * `z` is the foot of the pole: with 77 the rod ends at 85 and the light sits at 86.
 */
function beamPole(x: number, y: number, z: number): Solids {
    return [
        rod(
            [
                [x, y, z],
                [x, y, z + 8],
            ],
            '#8f9aa4',
            2,
        ),
        glow([x, y, z + 9], 7, '#ffe9b8'),
    ];
}

function boat(hull: string, cabin: string): Solids {
    const at = (x: number, y: number, z: number): Point => project([x, y, z]);
    // Runs along the deck's edge to the bow at y 52, then back along the bottom, where the hull is
    // 2 narrower.
    const side = [at(12, -44, 8), at(12, 34, 8), at(0, 52, 11), at(0, 50, 0), at(10, 32, -2), at(10, -42, -2)];
    // Shares two points at x 12 and the bow with `side`; move them together or the hull comes
    // apart.
    const deck = [at(-12, -44, 8), at(12, -44, 8), at(12, 34, 8), at(0, 52, 11), at(-12, 34, 8)];
    // The deck is painted last, so its outline covers the joints with the sides. The hull's bounds
    // end at z 8, where cabin and crate begin.
    return [
        {
            min: [-12, -44, 0],
            max: [12, 52, 8],
            svg:
                polygon(side, { fill: lit(hull, -0.2) }) +
                polygon([at(0, 52, 11), at(0, 50, 0), at(-10, 32, -2), at(-12, 34, 8)], { fill: lit(hull, 0.1) }) +
                polygon(deck, { fill: '#8a7a5c', stroke: lit(hull, 0.3), width: 1.6 }),
        },
        box({
            at: [-8, -30, 8],
            size: [16, 30, 14],
            color: cabin,
            left: windows({ rows: 1, columns: 2, lit: 1, margin: [3, 1, 5], size: [0.7, 1] }),
            right: windows({ rows: 1, columns: 4, lit: 0.8, margin: [3, 2, 5], size: [0.7, 1] }),
            top: hazard(0.8, 1),
        }),
        tube({ at: [0, -20, 22], radius: 3, height: 9, color: '#b5482f', rings: [0.6] }),
        crate([-6, 8, 8], 9),
        glow([0, 44, 14], 5, '#ffe2a0'),
    ];
}

function rowingBoat(): Solids {
    const [x, y] = project([0, 0, 0]);
    // Drawn in picture units around the projected origin and turned about that same point, so the
    // bounds are written by hand and must be kept in step.
    return {
        min: [-6, -16, 0],
        max: [6, 16, 3],
        svg: group(
            `transform="rotate(-27 ${x} ${y})"`,
            ellipse(x, y + 3, 25, 7, { fill: '#0d1b22', opacity: 0.5 }),
            path(`M${x - 24} ${y - 2}Q${x} ${y + 13} ${x + 24} ${y - 2}z`, { fill: '#6d4a34' }),
            ellipse(x, y - 2, 24, 5, { fill: '#3a2a20', stroke: '#a07a54', width: 1.6 }),
            path(`M${x - 8} ${y - 6}v8M${x + 8} ${y - 6}v8`, { stroke: '#a07a54', width: 2.4 }),
        ),
    };
}
