/*
 * Builds the pictures of buttons, tabs, bars, fields and check boxes once, on import. Angular ones
 * go through `plate`, round ones are stacked discs. On and off states of a tab share size and cuts
 * and differ in metal and gloss, so swapping them moves nothing.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { down, ellipse, path } from '../svg';
import { type Cuts, type Metal, plate } from './plate';

/**
 * The rim goes from light to dark, so the plate looks raised under light from above.
 */
const ON: Metal = { face: ['#e6a33c', '#b87425', '#8a561b'], rim: ['#ffe3a8', '#f0b04a', '#8a561b'] };
const OFF: Metal = { face: ['#2b3239', '#21272c'], rim: ['#56626d', '#333c44', '#21272c'] };
/**
 * Here the rim gets lighter towards the bottom, the reverse of `ON`, which makes the plate look
 * hollow.
 */
const HOLE: Metal = { face: ['#08090b', '#14181b'], rim: ['#0b0d10', '#2b333a', '#56626d'] };

/**
 * Cuts go clockwise from the top left: this one leaves the lower edge square, and `SIDE` leaves
 * the right edge square.
 */
const TOP: Cuts = [10, 10, 0, 0];
const SIDE: Cuts = [10, 0, 0, 10];
const BOX: Cuts = [4, 4, 4, 4];

/** A button stands out by its own thickness and catches light on its upper half. */
const button = (color: string): Drawing =>
    plate({
        width: 56,
        height: 64,
        cuts: [10, 4, 10, 4],
        depth: 5,
        face: [lit(color, 0.16), color, lit(color, -0.24)],
        rim: [lit(color, 0.7), lit(color, 0.1), [0.93, lit(color, -0.3)], lit(color, -0.62)],
        gloss: 0.08,
    });

/**
 * Size and cuts equal those of `track`, so a fill lies exactly over its groove.
 */
const fill = (color: string): Drawing =>
    plate({
        width: 32,
        height: 20,
        cuts: BOX,
        face: [lit(color, 0.35), color, lit(color, -0.25)],
        rim: [lit(color, 0.75), lit(color, 0.2), lit(color, -0.35)],
        gloss: 0.14,
    });

const round = (size: number, face: readonly [string, string, string]): Drawing => {
    const middle = size / 2;
    const disc = (inset: number, fill: string | ReturnType<typeof down>): string =>
        ellipse(middle, middle, middle - inset, middle - inset, { fill });
    // Later discs cover earlier ones and leave rings. For size 72 the radii are 36, 34.5 and 31.5:
    // a dark outline of 1.5, a lit edge of 3, then the face.
    return {
        width: size,
        height: size,
        body: disc(0, '#0b0d10') + disc(1.5, down('#9aa8b5', '#4a555f', '#262d33')) + disc(4.5, down(...face)),
    };
};

/**
 * The dark stroke must come first: 8 under 5 leaves an outline of 1.5 on both sides of the tick.
 */
const tick =
    path('M9 18L16 25L28 10', { stroke: '#1b1408', width: 8 }) +
    path('M9 18L16 25L28 10', { stroke: '#ffd27a', width: 5 });

/** What fingers press, pull and fill. */
export const controls = {
    'btn-gold': button('#d8922c'),
    'btn-blue': button('#3b78a8'),
    'btn-dark': button('#46525d'),
    'btn-red': button('#b04331'),
    'btn-green': button('#5b8f3d'),
    'btn-round': round(72, ['#414c56', '#2a3138', '#20262b']),
    'tab-on': plate({ width: 56, height: 56, cuts: TOP, ...ON, gloss: 0.1 }),
    'tab-off': plate({ width: 56, height: 56, cuts: TOP, ...OFF }),
    'side-on': plate({ width: 56, height: 56, cuts: SIDE, ...ON, gloss: 0.1 }),
    'side-off': plate({ width: 56, height: 56, cuts: SIDE, ...OFF }),
    track: plate({ width: 32, height: 20, cuts: BOX, ...HOLE }),
    'fill-gold': fill('#e69c2e'),
    'fill-blue': fill('#3f95cc'),
    'fill-green': fill('#6bb043'),
    'fill-red': fill('#d1503a'),
    knob: round(40, ['#ffcf7a', '#d8922c', '#8a561b']),
    field: plate({ cuts: BOX, face: ['#0b0d0f', '#14171a'], rim: ['#0b0d0f', '#3b454e', '#66727e'] }),
    'check-off': plate({ width: 36, height: 36, cuts: BOX, ...HOLE }),
    'check-on': plate({ width: 36, height: 36, cuts: BOX, ...HOLE, marks: tick }),
} satisfies Record<string, Drawing>;
