/*
 * Poses a four-legged animal for one moment and returns it as loose pieces. Its measures become
 * spots on the body, which the `Stance` turns into screen shapes with a distance each. The pieces
 * are not sorted here: whoever draws them has to order them by `near`, together with those of a
 * rider if there is one. Nothing is remembered between calls, so the same phase and strike give
 * the same pose.
 */
import { lit } from '../color';
import { polygon } from '../svg';
import type { Piece, Spot, Stance } from './body';
import type { Action } from './pose';

export interface Beast {
    color: string;
    /** Mane, tail and hooves. */
    dark: string;
    /** How high the back is. */
    back: number;
    /**
     * The upper end of the neck, where the ears grow. The skull runs from here to `head`, so a
     * horse, with 41 here and 35 there, lets its muzzle hang.
     */
    neck: Spot;
    head: Spot;
    /** Of the body, compared with a horse. */
    bulk?: number;
    /**
     * Goes before `spikes`: if both are given only the stripes are drawn, and with neither there
     * is a mane in `dark`.
     */
    stripes?: string;
    eyes?: string;
    saddle?: string;
    /** Bones along the back. */
    spikes?: string;
    wings?: string;
    tongue?: string;
}

export const beasts = {
    horse: { color: '#8a5a38', dark: '#2a1c14', back: 26, neck: [20, 0, 41], head: [28, 0, 35], saddle: '#33507a' },
    tiger: {
        color: '#e8963a',
        dark: '#c9702a',
        back: 19,
        neck: [17, 0, 23],
        head: [23, 0, 22],
        stripes: '#2a1c14',
        bulk: 1.05,
        eyes: '#9aff6a',
        saddle: '#3d4a34',
    },
    /** Skinned, with a tongue as long as he is. */
    licker: {
        color: '#b5564a',
        dark: '#e8dcc0',
        back: 15,
        neck: [14, 0, 16],
        head: [20, 0, 13],
        bulk: 0.85,
        spikes: '#e8dcc0',
        tongue: '#e0607a',
    },
    dragon: {
        color: '#5d6a4c',
        dark: '#3a3028',
        back: 24,
        neck: [21, 0, 39],
        head: [29, 0, 37],
        bulk: 1.15,
        spikes: '#d8d2b8',
        wings: '#7a2f2a',
        eyes: '#ff5a2e',
    },
} satisfies Record<string, Beast>;

/**
 * Phase counts whole cycles: 0.25 gives 1, 0.5 gives 0, and 1 is back at the start, so a loop
 * closes without a jump.
 */
const wave = (phase: number): number => Math.sin(phase * 2 * Math.PI);

/** An animal on four legs, alone or under a rider. */
export function beastPieces(stance: Stance, beast: Beast, action: Action, phase: number, strike: number): Piece[] {
    const { color, dark, back, bulk = 1, stripes, saddle, eyes, spikes, wings, tongue } = beast;
    const isMoving = action === 'move';
    // The absolute value makes two hops of up to 1.6 in each cycle of a walk; otherwise the body
    // just sways by 0.4.
    const bounce = isMoving ? Math.abs(wave(phase)) * 1.6 : wave(phase) * 0.4;
    const up = ([ahead, left, height]: Spot): Spot => [ahead + strike * 4, left, height + bounce];
    const neck = up(beast.neck);
    // `up` adds its own 4 to the 3 here, so at a strike of 1 the head of a horse goes from 28 to
    // 35 ahead and sinks by 2.
    const head = up([beast.head[0] + strike * 3, 0, beast.head[2] - strike * 2]);
    const [rump, chest]: Spot[] = [
        [-12, 0, back + bounce - 1],
        [11, 0, back + bounce],
    ];
    const leg = (ahead: number, left: number, shift: number): Piece[] => {
        const swing = isMoving ? wave(phase + shift) * 8 : 0;
        // A quarter cycle ahead of the swing, so the foot is raised just while it moves forward
        // and stays on the ground while it goes back.
        const lift = isMoving ? Math.max(0, wave(phase + shift + 0.25)) * 4 : 0;
        const hip: Spot = [ahead, left, back + bounce - 3];
        // Just under half of the leg's height and set 1 forward. It follows half of the swing but
        // all of the lift, so the leg bends as it steps.
        const knee: Spot = [ahead + swing * 0.5 + 1, left, (back - 3) * 0.48 + lift];
        const foot: Spot = [ahead + swing, left, 1.6 + lift];
        return [
            stance.limb(hip, knee, [4.6 * bulk, 2.9 * bulk], color, -3),
            stance.limb(knee, foot, [2.7 * bulk, 2 * bulk], lit(color, -0.1), -3),
            stance.ball(foot, 2.5 * bulk, dark, -2.6),
        ];
    };
    const along = (share: number): Spot => [rump![0] + (chest![0] - rump![0]) * share, 0, back + bounce];
    // Legs that stand diagonally opposite share a shift, 0 or 0.5, and so step together. The last
    // number of each piece corrects its distance: legs are pushed behind the trunk, eyes and
    // markings pulled before it.
    return [
        ...leg(10, 4, 0),
        ...leg(10, -4, 0.5),
        ...leg(-12, 4, 0.5),
        ...leg(-12, -4, 0),
        stance.limb(rump!, chest!, [8.4 * bulk, 8.8 * bulk], color, -1),
        stance.limb([12, 0, back + bounce + 2], neck, [7 * bulk, 4.8 * bulk], color, 0),
        stance.limb(neck, head, [5.2 * bulk, 3.6 * bulk], lit(color, 0.06), 1.4),
        ...[2.4, -2.4].map((left) =>
            stance.limb(
                [neck[0] - 1, left, neck[2] + 3],
                [neck[0] - 2, left * 1.3, neck[2] + 8],
                [1.6, 0.6],
                color,
                1.6,
            ),
        ),
        ...(eyes ? [2.6, -2.6].map((left) => stance.ball([head[0] - 1, left, head[2] + 2], 1.3, eyes, 5)) : []),
        stance.limb([-19, 0, back + bounce], [-25 - strike * 2, 2 * wave(phase), back - 14], [2.6, 1.4], dark, -1),
        ...(stripes
            ? [0.05, 0.3, 0.55, 0.8, 1.02].map((share) => {
                  const at = along(share);
                  return stance.limb(
                      [at[0], 7 * bulk, at[2] + 3],
                      [at[0], -7 * bulk, at[2] + 3],
                      [1.3, 1.3],
                      stripes,
                      3,
                  );
              })
            : spikes
              ? [0, 0.25, 0.5, 0.75, 1].map((share) => {
                    const at = along(share);
                    return stance.limb([at[0], 0, at[2] + 6], [at[0] - 3, 0, at[2] + 14], [2, 0.3], spikes, 4);
                })
              : [stance.limb([neck[0] - 4, 0, neck[2] + 2], [11, 0, back + bounce + 10], [2.6, 3], dark, 1)]),
        ...(saddle ? [stance.limb([-5, 0, back + bounce + 5], [4, 0, back + bounce + 5], [6.4, 6.4], saddle, 1)] : []),
        ...(tongue
            ? [
                  stance.limb(
                      [head[0] + 3, 0, head[2] - 2],
                      [head[0] + 9 + strike * 22, 0, head[2] - 8 + strike * 8],
                      [1.9, 0.9],
                      tongue,
                      4,
                  ),
              ]
            : []),
        ...(wings
            ? [1, -1].map((side) => wing(stance, side, back + bounce, wings, action === 'idle' ? phase : phase * 2))
            : []),
    ];
}

function wing(stance: Stance, side: number, back: number, color: string, phase: number): Piece {
    // Between 1 and 19, never below zero. The outer points take all of it, the inner ones 0.6 and
    // 0.3, and the two at the body none, so the wing bends instead of moving as a board.
    const lift = 10 + 9 * wave(phase);
    const points: Spot[] = [
        [6, side * 5, back + 5],
        [8, side * 22, back + 16 + lift],
        [-4, side * 40, back + 8 + lift],
        [-9, side * 27, back + 2 + lift * 0.6],
        [-14, side * 16, back - 2 + lift * 0.3],
        [-12, side * 5, back + 3],
    ];
    const svg =
        polygon(
            points.map((point) => stance.screen(point)),
            { fill: color, stroke: lit(color, -0.4), width: 2, more: 'stroke-linejoin="round"' },
        ) +
        polygon(
            [points[0]!, points[1]!, points[3]!].map((point) => stance.screen(point)),
            { fill: lit(color, 0.18) },
        );
    // One spot near the root stands for the whole wing, which is therefore drawn entirely before
    // or behind any other piece.
    return { near: stance.near([0, side * 14, back + 8]), svg };
}
