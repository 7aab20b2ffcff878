/*
 * Turns poses written as path data into SVG strings: living figures with a rim of light, and the
 * walking dead with a glowing eye. A pose is a list of strokes whose thickness gives the body its
 * bulk; `drawn` paints them in one colour, and filled shapes or the eye go on top. The exported
 * functions then move the pose's origin to the given point and scale it to the wanted height, so
 * coordinates in a pose are in its own units, not the picture's.
 */
import { faint } from '../color';
import { around, down, ellipse, group, path } from '../svg';

interface Limbs {
    d: string;
    width: number;
}

/**
 * Strokes go out in list order, so a later limb covers an earlier one. `wider` is added to the
 * full stroke width and shows half on each side: 17 with 1.7 becomes 18.7, an edge of 0.85 all
 * around.
 */
const drawn = (limbs: readonly Limbs[], color: string, wider = 0): string =>
    limbs
        .map(({ d, width }) =>
            path(d, { stroke: color, width: width + wider, more: 'stroke-linecap="round" stroke-linejoin="round"' }),
        )
        .join('');

/** People who look away from us, 200 high, their feet at the origin: round strokes, then shapes over them. */
const STANDING: Record<
    'rifle' | 'tied' | 'hammer' | 'cheering' | 'waving',
    { limbs: readonly Limbs[]; shapes: string }
> = {
    rifle: {
        limbs: [
            { d: 'M-9 -88L-13 -46L-15 -8L-20 -5M9 -88L14 -46L17 -8L23 -5', width: 17 },
            { d: 'M0 -92L0 -134', width: 38 },
            { d: 'M-23 -138L-33 -108L-26 -80M23 -138L33 -110L31 -82', width: 13 },
            { d: 'M0 -150L0 -172', width: 15 },
            { d: 'M-40 -172L26 -78', width: 5 },
            { d: 'M10 -100L28 -74', width: 9 },
        ],
        shapes: 'M-24 -146C-30 -110 -30 -84 -38 -50L-24 -54L-14 -46L-2 -55L12 -44L24 -52L48 -40C34 -84 30 -112 25 -146C14 -156 -14 -156 -24 -146zM-13 -182A13 15 0 0 1 13 -182A13 15 0 0 1 -13 -182zM-20 -184C-8 -192 8 -192 21 -184L19 -180C8 -186 -8 -186 -19 -180z',
    },
    tied: {
        limbs: [
            { d: 'M-7 -88L-11 -46L-9 -8L-13 -5M7 -88L12 -46L17 -9L23 -6', width: 14 },
            { d: 'M0 -92L0 -96', width: 30 },
            { d: 'M0 -104L0 -132', width: 24 },
            { d: 'M-16 -134L-24 -108L-20 -82M16 -134L33 -114L18 -96', width: 9 },
            { d: 'M0 -146L0 -162', width: 10 },
            { d: 'M-24 -86L-28 -40', width: 4 },
        ],
        shapes: 'M-11 -174A11.5 13.5 0 0 1 12 -174A11.5 13.5 0 0 1 -11 -174zM4 -188C20 -196 30 -180 26 -160C24 -146 28 -136 22 -126C16 -138 16 -150 14 -162zM-17 -140C-12 -148 12 -148 17 -140L14 -100L20 -76H-20L-14 -100z',
    },
    hammer: {
        limbs: [
            { d: 'M-11 -88L-18 -46L-18 -8L-24 -5M11 -88L18 -46L21 -8L27 -5', width: 21 },
            { d: 'M0 -94L0 -128', width: 50 },
            { d: 'M-10 -138H10', width: 34 },
            { d: 'M-26 -138L-36 -108L-28 -80M26 -138L42 -116L36 -140', width: 17 },
            { d: 'M0 -152L0 -172', width: 19 },
            { d: 'M28 -112L58 -196', width: 6 },
        ],
        shapes: 'M-14 -184A14 15 0 0 1 14 -184A14 15 0 0 1 -14 -184zM42 -206L78 -192L71 -174L35 -188z',
    },
    cheering: {
        limbs: [
            { d: 'M-8 -88L-15 -46L-19 -8L-25 -5M8 -88L14 -46L20 -8L26 -5', width: 16 },
            { d: 'M0 -92L0 -130', width: 36 },
            { d: 'M-19 -136L-38 -160L-32 -196M19 -136L37 -162L36 -200', width: 11 },
            { d: 'M0 -146L0 -160', width: 13 },
        ],
        shapes: 'M-13 -172A13 15 0 0 1 13 -172A13 15 0 0 1 -13 -172z',
    },
    waving: {
        limbs: [
            { d: 'M-8 -88L-10 -46L-13 -8L-19 -5M8 -88L12 -46L14 -8L20 -5', width: 15 },
            { d: 'M0 -92L0 -130', width: 33 },
            { d: 'M-17 -136L-27 -110L-22 -84M17 -136L34 -164L28 -204', width: 11 },
            { d: 'M0 -146L0 -160', width: 12 },
        ],
        shapes: 'M-12 -172A12 14 0 0 1 12 -172A12 14 0 0 1 -12 -172zM-16 -180C-10 -192 12 -192 16 -178L15 -160C8 -150 -8 -150 -15 -160z',
    },
};

/** A dark figure before a light; `rim` is the light that reaches around it. */
export function standing(kind: keyof typeof STANDING, x: number, y: number, height: number, rim = '#ffb65c'): string {
    const { limbs, shapes } = STANDING[kind];
    // Called twice below, first in the rim colour and slightly wider, then dark at the true width,
    // so that only a thin edge of the first stays visible. At 0 the shapes get no stroke.
    const whole = (color: string, wider: number): string =>
        drawn(limbs, color, wider) + path(shapes, { fill: color, stroke: wider ? color : undefined, width: wider });
    // The fading dark patch comes first because it begins 6 units above the origin and would
    // otherwise cover the feet. It ends 120 units below: at a height of 150 the scale is 0.75, so
    // that is 90 below `y`.
    return group(
        `transform="translate(${x} ${y}) scale(${height / 200})"`,
        path('M-24 -6L26 -6L62 120L-56 120z', { fill: down('#050709b0', '#05070900') }),
        whole(rim, 1.7),
        whole('#0b0e12', 0),
    );
}

/** Legs, back, arms and head of the dead, who walk with their arms ahead. */
const DEAD: readonly Limbs[] = [
    { d: 'M4 -86L-10 -46L-6 -4L-18 -2M6 -86L20 -46L34 -8L24 -4', width: 15 },
    { d: 'M5 -90L2 -112L-8 -138', width: 30 },
    { d: 'M-8 -140L-34 -122L-66 -128M-4 -136L-26 -108L-58 -100', width: 10 },
    { d: 'M-66 -128l-10 -5M-66 -128l-11 2M-58 -100l-10 -3M-58 -100l-9 5', width: 3.5 },
    { d: 'M-14 -154L-22 -168', width: 22 },
];

export function dead(
    x: number,
    y: number,
    height: number,
    options: { right?: boolean; color?: string; eyes?: string } = {},
): string {
    const { right = false, color = '#10151a', eyes = '#ff6a3a' } = options;
    const scale = height / 184;
    // A wide soft glow and a small solid core at the same spot. It has to follow the body, since
    // the head's stroke would hide it.
    const eye =
        ellipse(-28, -168, 9, 7, {
            fill: around(0.5, 0.5, 0.5, faint(eyes, 0.7), [0.4, faint(eyes, 0.3)], faint(eyes, 0)),
        }) + ellipse(-28, -168, 2.2, 1.6, { fill: eyes });
    // The pose looks to the left. For `right` only the horizontal scale turns negative, which
    // mirrors it about `x` and keeps it upright: a height of 92 gives scale(-0.5 0.5). The eye
    // sits inside the group and so turns with the head.
    return group(`transform="translate(${x} ${y}) scale(${right ? -scale : scale} ${scale})"`, drawn(DEAD, color), eye);
}
