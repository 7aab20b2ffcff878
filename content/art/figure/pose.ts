/*
 * Computes where hip, feet and hands are for an action at a phase from 0 to 1. pose builds a
 * standing pose from the arms of the fighting style, and walk, shoot, strike or fallOver copies it
 * and replaces what the action moves. ridingPose starts from the result of pose and puts its own
 * hip, feet and left hand over it. The functions keep no state, so the same input gives the same
 * pose.
 */
import { type Spot, spot } from './body';

export type Action = 'idle' | 'move' | 'attack' | 'over';

/** Where the joints are that decide the others. */
export interface Pose {
    hip: Spot;
    /** Degrees by which the back leans ahead. */
    lean: number;
    /** Left, then right. */
    feet: readonly [Spot, Spot];
    /** From the middle of the chest; left, then right. */
    hands: readonly [Spot, Spot];
    /** Degrees by which a weapon points up. */
    aim: number;
    /** Degrees fallen backwards, and to the right. */
    fall: number;
    roll: number;
    /** How much a shot or blow is at its height, 0 to 1. */
    strike: number;
}

export type Fighting = 'shoot' | 'slash' | 'claw';

/** On a motorbike: the seat, the pegs and the handlebar. */
const RIDING = {
    hip: [-4, 0, 22] as Spot,
    feet: [
        [3, 5.5, 7],
        [3, -5.5, 7],
    ] as const,
    bar: [11, 7, -7] as Spot,
};

/**
 * The phase counts whole turns, so 0 and 1 match, and a shift of 0.25 turns the sine into a
 * cosine.
 */
const wave = (phase: number, shift = 0): number => Math.sin((phase + shift) * 2 * Math.PI);
/**
 * Starts and stops gently, but only within 0 to 1, so callers clamp what could leave that range.
 * 0.25 gives about 0.156, and 0.5 stays 0.5.
 */
const ease = (value: number): number => value * value * (3 - 2 * value);
/** 0 outside, 1 in the middle of the given span. */
const peak = (phase: number, from: number, to: number): number =>
    phase <= from || phase >= to ? 0 : Math.sin(((phase - from) / (to - from)) * Math.PI);
const blend = (from: Spot, to: Spot, share: number): Spot => spot((i) => from[i] + (to[i] - from[i]) * share);
const shifted = ([ahead, left, up]: Spot, by: number): Spot => [ahead + by, left, up];

/** How a fighter holds his arms when he stands ready, and when he strikes. */
const ARMS: Record<
    Fighting,
    { ready: readonly [Spot, Spot]; raised: readonly [Spot, Spot]; struck: readonly [Spot, Spot]; lean: number }
> = {
    shoot: {
        ready: [
            [13, -2, -3],
            [4, -5, -6],
        ],
        raised: [
            [14, -2, 3],
            [5, -5, 1],
        ],
        struck: [
            [12, -2, 4],
            [3, -5, 2],
        ],
        lean: 5,
    },
    slash: {
        ready: [
            [7, 8, -8],
            [9, -9, -4],
        ],
        raised: [
            [4, 10, -2],
            [-4, -9, 13],
        ],
        struck: [
            [2, 10, -6],
            [15, -2, -5],
        ],
        lean: 8,
    },
    claw: {
        ready: [
            [11, 8, -5],
            [12, -8, -9],
        ],
        raised: [
            [12, 9, 10],
            [6, -10, 16],
        ],
        struck: [
            [14, 3, -9],
            [16, -2, -7],
        ],
        lean: 22,
    },
};

/** On a motorbike, or on the back of an animal that is so high. */
export function ridingPose(action: Action, phase: number, back?: number): Pose {
    // Moving and falling ask for the idle pose, so that walk and fallOver don't touch a rider; one
    // who falls only rolls.
    const on = pose('slash', action === 'attack' ? 'attack' : 'idle', phase);
    const bounce = action === 'move' ? Math.abs(wave(phase * 2)) * 1.2 : 0;
    const down = action === 'over' ? ease(Math.min(1, phase / 0.6)) : 0;
    // A back of 0 counts as none and leads to the motorbike.
    if (back) {
        const gallop = action === 'move' ? Math.abs(wave(phase)) * 1.6 : 0;
        return {
            ...on,
            hip: [-2, 0, back + 10 + gallop],
            lean: 6 + on.strike * 14 + (action === 'move' ? 6 : 0),
            feet: [
                [4, 10, back - 11 + gallop],
                [4, -10, back - 11 + gallop],
            ],
            hands: [[10, 3, -12], on.hands[1]],
            roll: down * -74,
        };
    }
    // Only the right hand follows the blow, while the left stays on the handlebar.
    return {
        ...on,
        hip: [RIDING.hip[0], 0, RIDING.hip[2] + bounce],
        lean: 14 + on.strike * 8 + (action === 'move' ? 8 : 0),
        feet: RIDING.feet,
        hands: [RIDING.bar, on.hands[1]],
        roll: down * -74,
    };
}

export function pose(fighting: Fighting, action: Action, phase: number): Pose {
    const arms = ARMS[fighting];
    const sway = fighting === 'claw' ? 1.8 : 0.7;
    const still: Pose = {
        hip: [0, 0, 26 - (fighting === 'claw' ? 3 : 0) + wave(phase) * 0.5],
        lean: arms.lean + wave(phase) * sway,
        feet: [
            [-5, 6, 0],
            [5, -6, 0],
        ],
        hands: arms.ready,
        aim: -12,
        fall: 0,
        roll: 0,
        strike: 0,
    };
    if (action === 'move') return walk(still, phase, fighting === 'claw' ? 8 : 10);
    if (action === 'attack') return fighting === 'shoot' ? shoot(still, phase) : strike(still, arms, phase);
    return action === 'over' ? fallOver(still, phase) : still;
}

function walk(still: Pose, phase: number, step: number): Pose {
    // The feet are half a turn apart. At phase 0.25 the right one is 5 high while the left one,
    // cut off at 0, stays on the ground.
    const foot = (shift: number, left: number): Spot => [
        wave(phase, shift + 0.25) * step,
        left,
        Math.max(0, wave(phase, shift)) * 5,
    ];
    // The hands take this with opposite signs, so each arm swings against the leg on its own side.
    const swing = wave(phase, 0.25) * 2.4;
    return {
        ...still,
        hip: [0, 0, still.hip[2] + Math.abs(wave(phase)) * 1.4 - 1],
        lean: still.lean + 6,
        feet: [foot(0.5, 5), foot(0, -5)],
        hands: [shifted(still.hands[0], swing), shifted(still.hands[1], -swing)],
    };
}

function shoot(still: Pose, phase: number): Pose {
    // Rises during the first fifth, holds at 1 and sinks during the last fifth.
    const up = ease(Math.min(1, phase * 5)) * ease(Math.min(1, (1 - phase) * 5));
    // Three recoils in a row. Their spans meet where both are 0, so the largest is the one under
    // way.
    const kick = Math.max(peak(phase, 0.22, 0.42), peak(phase, 0.42, 0.62), peak(phase, 0.62, 0.82));
    const { ready, raised, struck } = ARMS.shoot;
    const hand = (i: 0 | 1): Spot => blend(blend(ready[i], raised[i], up), struck[i], kick);
    // 5 and -12 repeat the standing lean and aim, so the action begins from them without a jump.
    // At phase 0.32 both up and kick are 1, which gives an aim of 4 and a lean of 5.
    return {
        ...still,
        hands: [hand(0), hand(1)],
        aim: -12 + 12 * up + kick * 4,
        lean: 5 + 4 * up - kick * 4,
        strike: kick,
    };
}

function strike(still: Pose, { ready, raised, struck, lean }: (typeof ARMS)['slash'], phase: number): Pose {
    // Raises until 0.35, hits from 0.38 to 0.52, holds, and returns from 0.7 to 1. Each share
    // stays at 1 once reached, which lets the blends below be nested.
    const [up, hit, back] = [
        ease(Math.min(1, phase / 0.35)),
        ease(Math.min(1, Math.max(0, (phase - 0.38) / 0.14))),
        ease(Math.max(0, (phase - 0.7) / 0.3)),
    ];
    // At phase 1 back is 1, so the hand is at ready again whatever the inner blends give.
    const hand = (i: 0 | 1): Spot => blend(blend(blend(ready[i], raised[i], up), struck[i], hit), ready[i], back);
    const forward = (hit - back) * 7;
    // With a starting lean of 8 the back goes to -4 when raised, to 22 when struck and to 8 again
    // at the end. strike peaks at 0.52, the moment hit reaches 1.
    return {
        ...still,
        hip: [forward, 0, still.hip[2] - hit * 2 + back * 2],
        lean: lean - up * 12 + (hit - back) * 26 + back * 12,
        feet: [
            [-5, 6, 0],
            [5 + forward * 1.4, -6, 0],
        ],
        hands: [hand(0), hand(1)],
        aim: 80 * up * (1 - hit) - 20 * hit,
        strike: peak(phase, 0.38, 0.66),
    };
}

function fallOver(still: Pose, phase: number): Pose {
    // Done at phase 0.65, after which the body lies still.
    const down = ease(Math.min(1, phase / 0.65));
    // The hip dips by 5 halfway and comes back, because the fall of 82 degrees lays the body down,
    // not the hip.
    return {
        ...still,
        hip: [0, 0, still.hip[2] - Math.sin(down * Math.PI) * 5],
        lean: still.lean * (1 - down) - 4 * down,
        feet: [
            [4 * down - 5, 7, 0],
            [5, -7, 2 * down],
        ],
        hands: [
            [4, 15 * down + 3, 6 * down - 4],
            [-2, -15 * down - 4, 9 * down - 4],
        ],
        aim: still.aim - 68 * down,
        fall: down * 82,
    };
}
