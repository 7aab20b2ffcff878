/*
 * Holds a table of the things a head can wear, each with a function that turns a look into SVG
 * markup. The caller picks an entry by its gear name, uses low to decide whether it goes under or
 * over the hair, and brim for the shade on the forehead. The entries stack their parts from back
 * to front and share a few helpers for rounded cloth, brass lenses, glasses and cap peaks. Most
 * colors derive from the accent or cloth of the look, so one entry fits many people. Coordinates
 * are fixed and fit a head turned to the left.
 */
import { faint, lit, mix } from '../color';
import { around, between, blur, down, ellipse, group, path, rect } from '../svg';
import { badge, GOLD } from './clothes';
import { grown, type Guide } from './hair';
import { volume } from './light';
import type { Gear, PersonLook } from './look';

/** Things worn on the head. Those before the eyes lie under the hair, the rest over it. */
interface Worn {
    /**
     * Left out means over the hair.
     */
    low?: boolean;
    /** The lower edge of the shade that it throws on the forehead. */
    brim?: string;
    /**
     * Returns finished markup in the coordinates of the head; the pieces take no position or size
     * from the look.
     */
    draw: (look: PersonLook) => string;
}

/**
 * Four colors from light to dark around a point up left, which makes a flat shape look rounded.
 * The first is warmed a little. Not to be confused with the round option of rect(), which stands
 * next to it in headset.
 */
const round = (color: string) =>
    around(0.28, 0.2, 0.95, mix(lit(color, 0.3), '#ffd9a0', 0.2), color, lit(color, -0.35), lit(color, -0.65));
/**
 * Made once when the module loads and shared by the lenses and the crown.
 */
const brass = down('#fff0b8', '#e0a840', '#8a5a20');

/**
 * size is the radius of the glass; the rim adds 6 at the sides and 5 above and below. A size of 25
 * thus takes up 31 by 30 from the middle. The shine scales along.
 */
const lens = (x: number, y: number, size: number, color: string): string =>
    volume(4, ellipse(x, y, size + 6, size + 5, { fill: brass })) +
    ellipse(x, y, size, size, { fill: around(0.35, 0.3, 0.8, lit(color, 0.8), color, lit(color, -0.6)) }) +
    path(`M${x - size * 0.6} ${y - size * 0.1}q${size * 0.1} ${-size * 0.6} ${size * 0.7} ${-size * 0.6}`, {
        stroke: '#ffffff',
        width: 3,
        opacity: 0.85,
    });

/**
 * The far glass is narrower than the near one. The bridge and the arm are tied to these numbers:
 * the left glass ends at -42 + 17 = -25, the right one spans 16 - 22 = -6 to 38, and the last path
 * starts at just those points. Whoever moves a glass must move them too.
 */
const spectacles = (color: string): string =>
    [
        [-42, 17, 21],
        [16, 22, 22],
    ]
        .map(
            ([x, width, height]) =>
                ellipse(x!, 5, width!, height!, { fill: faint('#bfe6ff', 0.12), stroke: color, width: 4.2 }) +
                path(`M${x! - 9} 11l8 -15M${x! - 1} 13l7 -13`, { stroke: '#ffffff', width: 2.4, opacity: 0.5 }),
        )
        .join('') + path('M-25 1Q-16 -6 -6 1M38 2L66 -4', { stroke: color, width: 4.2 });

/**
 * Shared by cap, flatCap and peaked. It juts out to the left, where the face looks, and has to be
 * drawn after the dome to lie over its front edge.
 */
const peak = (color: string): string =>
    volume(
        7,
        path('M-98 -48C-98 -68 -44 -80 12 -68C22 -64 20 -54 10 -54C-26 -58 -66 -44 -84 -34C-96 -32 -100 -40 -98 -48z', {
            fill: round(color),
        }),
    );

/**
 * The Record type makes the compiler demand an entry for each kind of gear. A brim is one open
 * curve from left to right, not a closed shape. Entries without one, such as glasses, headset and
 * ears, leave the forehead unshaded.
 */
export const WORN: Record<Gear, Worn> = {
    glasses: {
        low: true,
        // A long beard turns the frame almost fully gold; otherwise it is dark, whatever the
        // accent.
        draw: ({ accent, beard }) => spectacles(beard === 'long' ? mix(accent, GOLD, 0.9) : '#1b171c'),
    },
    // Nobody sees the eyes behind it: its light goes out for a moment.
    visor: {
        low: true,
        // The dark shell is a little larger than the glass on it, which leaves a rim. In a blink
        // the glass keeps its shape and changes its gradient, and the long shine drops from 0.85
        // to 0.35.
        draw: ({ accent, blinks }) =>
            path('M-72 -36C-30 -46 40 -44 78 -30L74 24C50 36 18 34 2 24C-8 16 -24 16 -32 26C-48 38 -62 34 -70 24z', {
                fill: '#1c1216',
            }) +
            path('M-66 -29C-28 -39 38 -37 71 -24L68 19C48 29 20 28 5 18C-10 8 -26 10 -36 20C-48 30 -58 28 -64 20z', {
                fill: blinks
                    ? between([-60, -20], [70, 20], lit(accent, -0.4), lit(accent, -0.6), lit(accent, -0.72))
                    : between([-60, -20], [70, 20], mix(accent, '#ff8a5a', 0.5), '#ff4a30', accent, lit(accent, -0.45)),
            }) +
            path('M-58 -19C-20 -28 10 -28 34 -23', {
                stroke: '#ffffff',
                width: 6,
                opacity: blinks ? 0.35 : 0.85,
                more: 'stroke-linecap="round"',
            }) +
            path('M-50 8l14 -17M4 6l18 -18', { stroke: '#ffffff', width: 5, opacity: 0.3 }),
    },
    scope: {
        low: true,
        // The strap goes first so that the lens covers its middle. The lens sits at x = 16, like
        // the near glass of the spectacles, and leaves the other eye free.
        draw: ({ accent }) =>
            path('M-64 -32L80 -14', { stroke: '#6a4a2a', width: 8 }) +
            lens(16, 4, 25, accent) +
            ellipse(16, 4, 12, 12, { stroke: '#ffffff', width: 2, opacity: 0.6 }),
    },
    mask: {
        brim: 'M-64 -52C-30 -66 40 -66 78 -44',
        // Worn pushed up: the lenses lie around y = -100, so the eyes stay visible. The far lens
        // is smaller, 15 against 19, as with the goggles.
        draw: ({ accent }) =>
            volume(
                7,
                path('M-68 -74C-30 -92 50 -90 90 -58L88 -36C50 -62 -26 -64 -66 -50z', { fill: round('#3a4438') }),
            ) +
            volume(
                9,
                path('M-62 -88C-56 -130 -20 -150 18 -146C56 -140 72 -112 70 -78C30 -92 -20 -96 -62 -88z', {
                    fill: round('#55604e'),
                }),
            ) +
            lens(-34, -100, 15, accent) +
            lens(22, -102, 19, accent) +
            volume(6, ellipse(-8, -142, 19, 17, { fill: round('#7b867a') })) +
            path('M-18 -146h20M-18 -139h20', { stroke: '#23282d', width: 3 }),
    },
    goggles: {
        brim: 'M-62 -56C-30 -70 40 -70 78 -46',
        draw: ({ accent }) =>
            volume(
                6,
                path('M-66 -92C-30 -112 50 -106 92 -62L90 -42C50 -80 -30 -86 -66 -72z', { fill: round('#5a3d28') }),
            ) +
            lens(-36, -84, 18, accent) +
            lens(20, -86, 23, accent) +
            path('M-14 -88h12', { stroke: '#8a5a20', width: 7 }),
    },
    cap: {
        brim: 'M-70 -34C-40 -56 40 -58 80 -36',
        // The seams and the badge lie on the dome and the peak comes last. flatCap and peaked keep
        // the same order.
        draw: ({ accent }) =>
            volume(
                11,
                path('M-66 -58C-78 -128 -36 -174 18 -174C74 -174 102 -118 90 -46C60 -66 -20 -82 -66 -58z', {
                    fill: round(accent),
                }),
            ) +
            path('M16 -174C-6 -150 -16 -110 -14 -76M18 -174C50 -150 64 -110 64 -62', {
                stroke: lit(accent, -0.5),
                width: 2.4,
                opacity: 0.7,
            }) +
            badge('gears', -32, -112, 46, lit(accent, 0.8)) +
            peak(accent),
    },
    flatCap: {
        brim: 'M-70 -36C-40 -58 40 -60 80 -40',
        // Takes nothing from the look, so this one is the same on everybody.
        draw: () =>
            volume(
                11,
                path('M-76 -70C-104 -118 -40 -164 28 -164C92 -164 120 -112 100 -56C60 -62 -30 -88 -76 -70z', {
                    fill: round('#8a6a48'),
                }),
            ) +
            path('M22 -164C-10 -140 -34 -110 -42 -78M24 -164C56 -140 72 -100 72 -62', {
                stroke: '#3a2618',
                width: 2.6,
                opacity: 0.6,
            }) +
            ellipse(23, -163, 7, 4, { fill: '#6a4a30' }) +
            peak('#7a5a3c'),
    },
    peaked: {
        brim: 'M-68 -34C-40 -54 40 -54 78 -34',
        // The cloth is mixed a quarter of the way to a pale blue, so the cap goes with the clothes
        // without matching them exactly. The dark band has to follow the crown, whose lower edge
        // it covers.
        draw: ({ cloth, accent }) =>
            volume(
                12,
                path(
                    'M-96 -104C-100 -150 -30 -176 40 -170C110 -160 128 -110 106 -62C50 -96 -50 -96 -88 -74C-92 -84 -96 -94 -96 -104z',
                    { fill: round(mix(cloth, '#8fa8c0', 0.25)) },
                ),
            ) +
            volume(
                4,
                path('M-78 -82C-30 -98 50 -92 92 -62L90 -38C50 -66 -30 -74 -74 -58z', { fill: round('#20222c') }),
            ) +
            path('M-70 -62C-30 -78 46 -72 90 -42', { stroke: accent, width: 4.4 }) +
            badge('police-badge', -32, -122, 68, accent) +
            peak('#2c3040'),
    },
    beret: {
        brim: 'M-64 -54C-30 -68 40 -66 78 -42',
        // The crown sags to the right, out to x = 132, well past the head. The band then covers
        // the edge where it would meet the forehead.
        draw: ({ accent }) =>
            volume(
                12,
                path(
                    'M-78 -76C-116 -104 -86 -154 -10 -160C70 -166 132 -126 118 -84C112 -64 96 -56 84 -54C40 -82 -30 -92 -78 -76z',
                    { fill: round(accent) },
                ),
            ) +
            volume(
                4,
                path('M-66 -80C-30 -96 46 -88 86 -56L84 -42C46 -74 -30 -80 -66 -66z', { fill: round('#2a1a18') }),
            ) +
            badge('steam-locomotive', -40, -108, 50, GOLD),
    },
    furCap: {
        brim: 'M-66 -40C-40 -60 40 -60 78 -40',
        // The dome takes the color of the cloth, while the fur has a fixed one. A single flap
        // hangs on the near side. It is grown before the fur of the brim, so that the brim hides
        // its root. Shape and guides belong together: whoever moves one must move the other.
        draw: ({ cloth }) =>
            volume(
                11,
                path('M-50 -90C-50 -150 -10 -176 36 -172C84 -166 106 -110 92 -50C50 -90 0 -90 -50 -90z', {
                    fill: round(cloth),
                }),
            ) +
            volume(
                9,
                grown(
                    {
                        shape: 'M60 -66C86 -74 108 -60 108 -30C112 10 102 44 84 50C66 44 62 0 60 -66z',
                        guides: EARFLAP,
                        count: 26,
                        width: 11,
                        jitter: 8,
                    },
                    '#a8835a',
                ) +
                    grown(
                        {
                            shape: 'M-70 -62C-84 -100 -62 -128 -20 -132C30 -136 72 -120 84 -88C84 -70 76 -60 64 -58C30 -76 -30 -76 -70 -62z',
                            guides: BRIM,
                            count: 40,
                            width: 12,
                            jitter: 10,
                        },
                        '#a8835a',
                    ),
            ) +
            badge('round-star', -24, -98, 34, '#d8432c'),
    },
    hat: {
        brim: 'M-70 -30C-40 -50 40 -50 80 -30',
        draw: ({ cloth, accent }) => {
            // Used for crown and wide brim alike, so that they look like one piece of felt.
            const felt = mix(cloth, '#8a5a5a', 0.4);
            // Crown, band, wide brim, then the card. The brim follows the band because it covers
            // the band's lower edge. The card is drawn around its own middle, from -15 to 15 and
            // -21 to 21, so the rotation turns it in place before it is moved to the band.
            return (
                volume(
                    12,
                    path(
                        'M-62 -84C-74 -150 -50 -182 -14 -172C6 -186 40 -188 58 -172C92 -170 98 -120 90 -70C40 -96 -20 -100 -62 -84z',
                        { fill: round(felt) },
                    ),
                ) +
                volume(
                    4,
                    path('M-66 -104C-20 -120 50 -112 94 -88L92 -60C50 -88 -20 -96 -64 -80z', { fill: round(accent) }),
                ) +
                volume(
                    10,
                    path(
                        'M-128 -46C-126 -74 -60 -94 20 -84C90 -78 146 -52 156 -30C140 -22 90 -34 50 -50C0 -64 -60 -58 -100 -38C-116 -34 -128 -38 -128 -46z',
                        { fill: round(felt) },
                    ),
                ) +
                group(
                    'transform="translate(62 -112) rotate(16)"',
                    volume(3, rect(-15, -21, 30, 42, { fill: '#fff8ec', round: 4 })) +
                        badge('spades', 0, 0, 22, '#1c1216'),
                )
            );
        },
    },
    veil: {
        brim: 'M-70 -28C-40 -50 40 -50 80 -28',
        draw: ({ accent }) => {
            // A tint of the accent, so the straw changes with the person, while the band keeps its
            // own color.
            const straw = mix(accent, '#fff0b8', 0.45);
            return (
                volume(
                    12,
                    path('M-58 -80C-66 -150 -30 -180 18 -180C70 -180 98 -140 88 -62C40 -94 -20 -98 -58 -80z', {
                        fill: round(straw),
                    }),
                ) +
                volume(
                    4,
                    path('M-62 -96C-20 -114 50 -108 92 -80L90 -54C50 -84 -20 -90 -60 -74z', { fill: round('#a0529a') }),
                ) +
                volume(
                    11,
                    path(
                        'M-146 -40C-138 -70 -60 -92 20 -82C100 -74 168 -44 176 -14C150 0 100 -26 50 -44C0 -60 -70 -54 -112 -32C-134 -22 -148 -28 -146 -40z',
                        { fill: round(straw) },
                    ),
                ) +
                path('M-128 -42C-70 -74 40 -76 156 -20M-108 -52C-50 -78 50 -76 130 -40', {
                    stroke: '#b0803a',
                    width: 2,
                    opacity: 0.5,
                })
            );
        },
    },
    hardhat: {
        brim: 'M-72 -34C-40 -54 40 -54 80 -34',
        // The ridge and the brim are lighter shades of the shell's accent, which sets them apart
        // although all three share one color. The brim comes last and covers the lower end of the
        // ridge.
        draw: ({ accent }) =>
            volume(
                12,
                path('M-72 -60C-80 -132 -36 -176 18 -176C76 -176 104 -124 94 -50C60 -72 -20 -84 -72 -60z', {
                    fill: round(accent),
                }),
            ) +
            volume(
                5,
                path('M-20 -168C-4 -182 14 -184 28 -178C30 -140 26 -104 18 -74L-14 -76C-22 -110 -24 -140 -20 -168z', {
                    fill: round(lit(accent, 0.2)),
                }),
            ) +
            path('M-50 -152C-58 -126 -58 -96 -54 -70M58 -162C70 -130 72 -96 66 -62', {
                stroke: lit(accent, -0.45),
                width: 3.4,
                opacity: 0.6,
            }) +
            volume(
                8,
                path(
                    'M-104 -46C-104 -68 -50 -84 12 -74C60 -68 100 -52 112 -34C106 -26 80 -36 50 -46C0 -60 -60 -52 -90 -34C-100 -32 -104 -38 -104 -46z',
                    { fill: round(lit(accent, 0.1)) },
                ),
            ),
    },
    helmet: {
        brim: 'M-70 -30C-40 -52 40 -52 80 -30',
        // The shell reaches down to y = 44 on the near side and covers the ear. The strip in the
        // accent color is a raised visor: it lies across the forehead, so eyes and blinks stay
        // visible.
        draw: ({ cloth, accent }) =>
            volume(
                12,
                path(
                    'M-72 -44C-86 -126 -40 -176 18 -176C80 -176 112 -116 100 -40C102 0 96 36 84 44C74 34 70 0 66 -30C30 -64 -30 -66 -72 -44z',
                    { fill: round(mix(cloth, '#8a96a2', 0.3)) },
                ),
            ) +
            volume(
                8,
                path(
                    'M-86 -74C-84 -108 -40 -128 16 -122C60 -116 84 -98 86 -70C50 -86 -40 -92 -82 -58C-86 -62 -86 -68 -86 -74z',
                    { fill: between([-80, -100], [80, -70], lit(accent, 0.35), accent, lit(accent, -0.55)) },
                ),
            ) +
            path('M-66 -92C-30 -112 20 -110 48 -100', {
                stroke: '#ffffff',
                width: 5,
                opacity: 0.7,
                more: 'stroke-linecap="round"',
            }),
    },
    hood: {
        brim: 'M-62 -60C-40 -92 40 -92 66 -50',
        // The path climbs the left side, crosses the head, comes down the right to y = 128 and
        // returns along the inner edge. The face therefore stays open without a hole or a fill
        // rule.
        draw: ({ cloth }) =>
            volume(
                13,
                path(
                    'M-74 60C-106 -20 -96 -140 -30 -172C50 -204 126 -140 126 -40C126 40 112 90 84 128C66 128 50 116 54 96C74 50 80 -20 56 -80C30 -124 -30 -120 -50 -76C-62 -40 -62 20 -50 70C-58 78 -68 74 -74 60z',
                    { fill: round(cloth) },
                ) +
                    path(
                        'M-44 -150C-76 -110 -84 -50 -74 10M30 -178C90 -150 112 -60 100 50M60 -160C116 -110 122 -20 104 70',
                        { stroke: lit(cloth, -0.6), width: 5, opacity: 0.4 },
                    ),
            ),
    },
    headset: {
        // The band is an open path with a stroke 15 wide, so its gradient goes to stroke and not
        // to fill. The blurred glow lies under the bright ellipse and spreads beyond it.
        draw: ({ accent }) =>
            volume(
                5,
                path('M-74 -100C-50 -176 40 -186 72 -120C86 -90 90 -50 88 -20', {
                    stroke: round('#59656e'),
                    width: 15,
                }),
            ) +
            path('M-64 -104C-40 -162 36 -170 64 -112', { stroke: '#aebac2', width: 3, opacity: 0.8 }) +
            volume(8, rect(58, -40, 50, 82, { fill: round('#3d474f'), round: 23 })) +
            blur(7, ellipse(80, 0, 24, 32, { fill: accent, opacity: 0.6 })) +
            ellipse(80, 0, 15, 25, { fill: around(0.4, 0.35, 0.7, '#d8fbff', accent, lit(accent, -0.25)) }),
    },
    crown: {
        brim: 'M-66 -50C-40 -66 40 -66 78 -44',
        draw: ({ accent }) => {
            // Sets count balls along a curve; at() maps a share from 0 to 1 to a position. Later
            // balls overlap earlier ones, so the row is stacked from left to right.
            const balls = (
                count: number,
                size: number,
                color: string,
                at: (share: number) => [number, number],
            ): string =>
                Array.from({ length: count }, (_, i) => {
                    // Dividing by count - 1 puts the last ball exactly at the end of the curve. It
                    // needs at least two balls, as a single one would give 0 / 0 and no valid
                    // position.
                    const [x, y] = at(i / (count - 1));
                    return volume(4, ellipse(x, y, size, size, { fill: round(color) }));
                }).join('');
            // The large balls run from (-84, -116) over (9, -184) in the middle to (102, -100);
            // the term after the sine lowers the right end. The small ones must follow the blue
            // band because they lie on it. The drops sit at the lower ends of the two golden
            // strings, so their positions change together.
            return (
                volume(
                    10,
                    path('M-70 -58C-84 -120 -40 -172 12 -176C70 -172 104 -120 94 -44C50 -76 -20 -82 -70 -58z', {
                        fill: brass,
                    }),
                ) +
                badge('lotus', -8, -118, 62, '#2a6a9a') +
                balls(7, 15, accent, (t) => [-84 + t * 186, -116 - Math.sin(Math.PI * t) * 76 + t * 16]) +
                volume(
                    4,
                    path('M-74 -66C-30 -88 46 -84 94 -50L92 -32C46 -66 -30 -70 -70 -48z', { fill: round('#2a5f96') }),
                ) +
                balls(8, 9.5, '#f4ece4', (t) => [-72 + t * 164, -64 - Math.sin(Math.PI * t) * 20 + t * 22]) +
                path('M92 -30C100 20 96 70 104 120M78 -30C88 20 84 70 90 110', { stroke: GOLD, width: 5 }) +
                ellipse(104, 124, 7, 10, { fill: accent }) +
                ellipse(90, 114, 7, 10, { fill: accent })
            );
        },
    },
    headband: {
        brim: 'M-62 -46C-30 -60 40 -60 78 -40',
        // The loose ends come first, then the band, and the knot last to hide the place where they
        // meet.
        draw: ({ accent }) =>
            volume(
                6,
                path('M80 -60C104 -66 120 -50 140 -18L118 -26L112 6C104 -16 92 -30 78 -40z', { fill: round(accent) }),
            ) +
            volume(
                7,
                path('M-66 -84C-30 -104 50 -98 90 -66C94 -56 92 -44 86 -38C46 -68 -26 -74 -64 -56z', {
                    fill: round(accent),
                }),
            ) +
            volume(3, ellipse(84, -52, 10, 14, { fill: round(lit(accent, -0.1)) })),
    },
    ears: {
        // The insides and the dark tips are each one path with two parts, one for each ear, and
        // have to follow the outer shapes to be seen.
        draw: ({ accent }) =>
            [
                'M-62 -112C-74 -160 -56 -200 -38 -196C-16 -186 -6 -160 -8 -136z',
                'M40 -138C52 -180 84 -206 100 -198C112 -180 106 -140 90 -110z',
            ]
                .map((d) => volume(8, path(d, { fill: round(accent) })))
                .join('') +
            path(
                'M-52 -126C-58 -156 -50 -178 -42 -176C-30 -168 -22 -154 -22 -140zM54 -138C64 -166 82 -184 90 -180C96 -164 90 -142 82 -124z',
                { fill: '#ffdcb8' },
            ) +
            path('M-62 -176L-52 -184M102 -176L92 -186', { stroke: '#2c1a14', width: 7 }),
    },
};

/**
 * Four points per guide as pairs of x and y, from the root of the flap to its lower end. Declared
 * after WORN, which works because furCap reads it when its draw runs; calling that draw while the
 * module still loads would throw.
 */
const EARFLAP: readonly Guide[] = [
    [66, -64, 62, -30, 60, 10, 66, 48],
    [84, -68, 88, -30, 84, 14, 82, 60],
    [100, -60, 116, -30, 112, 10, 100, 48],
];
/**
 * Runs from left to right along the fur of the brim, each guide from the upper edge to the lower
 * one. The outer two bulge sideways and the inner ones fall nearly straight, which makes the fur
 * look wrapped around the head.
 */
const BRIM: readonly Guide[] = [
    [-62, -122, -84, -110, -88, -80, -76, -50],
    [-30, -132, -44, -110, -46, -86, -42, -58],
    [20, -134, 14, -110, 12, -90, 12, -62],
    [60, -122, 66, -100, 62, -80, 56, -54],
    [84, -100, 100, -84, 98, -64, 88, -44],
];
