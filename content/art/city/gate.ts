/*
 * Builds the parts of the city gate, the van that passes through it, the gun's platform and the
 * bunker. Each entry returns solids around its own origin, so the measures of floor, leaf and beam
 * have to agree across entries. Both van entries call one builder, whose flag decides which end is
 * seen and which lights are lit.
 */
import { lit } from '../color';
import { grime, hazard, seams, shutter, windows } from '../solid/decals';
import { guardTower } from '../solid/defence';
import { billboard } from '../solid/houses';
import { glow, pool } from '../solid/light';
import { sandbags } from '../solid/props';
import { vents } from '../solid/roofs';
import { box, rod, tube } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import { flat } from '../solid/street';
import { rect } from '../svg';
import type { Piece } from './piece';

const STEEL = '#66727c';
/**
 * Also darkened for the doors at the back, so a new colour carries over to them.
 */
const VAN = '#b0873a';

/** The gate in the wall, and what drives through it: from the city (`van_out`) or back into it. */
export const gate = {
    /** Under one leaf. */
    gate_floor: () => [
        flat(
            [-17, -8],
            34,
            16,
            rect(0, 5, 34, 2, { fill: '#1b1f22' }) + rect(0, 9, 34, 2, { fill: '#8f9aa4', opacity: 0.6 }),
        ),
        pool([0, 24], 40),
    ],
    gate_tower: () => guardTower([-13, -13], 54),
    // Centred on the origin and 36 high, which leaves 4 below the beam at 40. It is 30 wide, 2
    // less at each end than the floor strip of 34.
    gate_leaf: () =>
        box({
            at: [-15, -3, 0],
            size: [30, 6, 36],
            color: '#7d6242',
            left: [seams({ rows: 3, columns: 3, strength: 0.5 }), hazard(0.4, 0.58), grime(4, 4)],
        }),
    // Its length of 68 is that of two floor strips side by side. The lights sit at y 6, just in
    // front of the beam's side at y 5.
    gate_beam: () => [
        box({ at: [-34, -5, 40], size: [68, 10, 8], color: STEEL, left: hazard(0.2, 0.8), top: seams({ columns: 8 }) }),
        [-16, 16].map((x) => glow([x, 6, 40], 7)),
    ],
    van_out: () => van(true),
    van_in: () => van(false),
    /** What the gun stands on. */
    gun_platform: () => [
        box({
            at: [-30, -26, 0],
            size: [60, 56, 34],
            color: '#7f827e',
            left: [seams({ rows: 3, columns: 3, strength: 0.4 }), hazard(0.02, 0.16), grime(14, 7)],
            right: [seams({ rows: 3, columns: 3, strength: 0.4 }), hazard(0.02, 0.16)],
            top: seams({ rows: 3, columns: 3 }),
        }),
        pool([0, 46], 34),
    ],
    /** The way to the defence line. */
    bunker: () => [
        box({
            at: [-26, -10, 0],
            size: [52, 20, 34],
            color: '#7f827e',
            left: [shutter({ width: 28, height: 25, color: '#8a4a2c', open: 0.25 }), hazard(0.02, 0.16), grime(12, 6)],
            right: [seams({ rows: 3 }), hazard(0.84, 1)],
            top: seams({ columns: 4 }),
        }),
        billboard([-15, 6, 32], 'biohazard', '#ff6a4a', 30, 3),
        pool([0, 30], 44, '#ff7a3a', 0.7),
        sandbags([-44, 22], 22, 'x', 3),
        sandbags([22, 22], 22, 'x', 3),
    ],
} satisfies Record<string, Piece>;

/** An armoured van along the y axis, its front or its back towards the viewer. */
function van(isLeaving: boolean): Solids {
    // Reaches 2.9 beyond the body's side at x 10. The far side gets no wheels, as the body hides
    // it.
    const wheel = (y: number): Solids => tube({ at: [9.5, y, 0], radius: 3.4, height: 6, color: '#15181b' });
    // Measured from the upper left of the face, so `height - …` keeps lamps and bumper near the
    // bottom. On a face 20 wide the two back doors cover 2 to 9.4 and 10.6 to 18, with a gap of
    // 1.2 in the middle.
    const face = (width: number, height: number): string =>
        isLeaving
            ? rect(1.5, height - 8, 4, 3, { fill: '#fff0b8' }) +
              rect(width - 5.5, height - 8, 4, 3, { fill: '#fff0b8' }) +
              rect(2, 3, width - 4, 5.5, { fill: '#1a2631' }) +
              rect(0, height - 2.4, width, 2.4, { fill: '#23292e' })
            : rect(2, 3, width / 2 - 2.6, height - 6, { fill: lit(VAN, -0.2) }) +
              rect(width / 2 + 0.6, 3, width / 2 - 2.6, height - 6, { fill: lit(VAN, -0.2) }) +
              rect(1, height - 6, 3, 2.4, { fill: '#ff5a44' }) +
              rect(width - 4, height - 6, 3, 2.4, { fill: '#ff5a44' });
    // The body starts at 4 and is 18 high, so whatever stands on the roof starts at 22. The
    // headlamp's glow at z 12 matches the lamp drawn 10 below the top of the face. An empty list
    // stands for no solid when the van comes back.
    return [
        isLeaving ? pool([0, 46], 34, '#ffe9b8', 0.55) : pool([0, 30], 18, '#ff5a44', 0.3),
        wheel(-14),
        wheel(14),
        box({
            at: [-10, -24, 4],
            size: [20, 48, 18],
            color: VAN,
            left: face,
            right: [
                windows({ rows: 1, columns: 4, lit: 0.5, seed: 4, margin: [3, 5, 9], size: [0.7, 1] }),
                seams({ columns: 5, strength: 0.3 }),
                grime(9, 5),
            ],
            top: seams({ rows: 5, strength: 0.3 }),
        }),
        vents([-6, -16, 22], 1),
        box({ at: [-7, 2, 22], size: [14, 12, 5], color: '#6a7355', top: seams({ rows: 2, columns: 2 }) }),
        rod(
            [
                [8, -22, 22],
                [8, -22, 40],
            ],
            '#a7b2bc',
            1.2,
        ),
        isLeaving ? glow([-6, 25, 12], 5) : [],
    ];
}
