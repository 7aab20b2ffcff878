/*
 * Draws a head seen from the front as one string of SVG markup, from the traits in a look. face()
 * sets the order: ears, filled outline, shadows and marks clipped to that outline, beard, then
 * eyes, nose and mouth with what lies on them. Later parts cover earlier ones, so the order is
 * part of the picture. The parts agree through fixed coordinates around the middle of the eyes and
 * through the outline and shade that face() passes on. A dead look gets its own eyes and mouth,
 * and decay in place of blush.
 */
import { lit, mix } from '../color';
import { around, blur, clip, down, ellipse, group, path, rect } from '../svg';
import type { Features, PersonLook, Tell } from './look';

/** The middle of the eyes is the origin of all drawings of a head; it is 230 high. */
export function headOutline({ woman, features = {} }: Pick<PersonLook, 'woman' | 'features'>): string {
    const { jaw = 1, cheeks = 1, chin = 0 } = features;
    // In order: height of the crown, half widths at temples, cheeks and jaw, depth of the chin. y
    // grows downward, so the crown is negative.
    const [top, wide, cheek, low, deep] = woman ? [-118, 63, 58, 42, 93] : [-120, 65, 66, 57, 102];
    // Gives one side from temple to chin: start point, curve to the jaw corner, curve to the tip.
    // The chin offset fades upward so that the jaw bends smoothly: with chin = 10 a man's tip goes
    // from 102 to 112, the control point above it from 81 to 88, the jaw corner from 62 to 65.
    const half = (side: number): string[] => [
        `${side * wide} -24`,
        `${side * (wide + 2)} 14 ${side * cheek * cheeks} 42 ${side * low * jaw} ${62 + chin * 0.3}`,
        `${side * low * 0.74 * jaw} ${81 + chin * 0.7} ${side * low * 0.4 * jaw} ${deep + chin} 0 ${deep + chin}`,
    ];
    // The right side has to run upward from the chin, so its curves are written out below with
    // their points in reverse order. A change to the numbers in half() must be made there too, or
    // the face becomes lopsided.
    const [start, side, under] = half(-1);
    return [
        `M${start}C${side}C${under}`,
        `C${low * 0.4 * jaw} ${deep + chin} ${low * 0.74 * jaw} ${81 + chin * 0.7} ${low * jaw} ${62 + chin * 0.3}`,
        `C${cheek * cheeks} 42 ${wide + 2} 14 ${wide} -24`,
        `C${wide + 2} -90 42 ${top} 0 ${top}C-42 ${top} ${-wide - 2} -90 ${-wide} -24z`,
    ].join('');
}

/**
 * Builds the head from back to front. The outline and the large shadows stay in place while a turn
 * of 1 shifts the ears by 5 and the features by 9 units, which makes the head seem to turn. Both
 * tells functions get the whole list and draw what they know, so a tell missing from both tables
 * vanishes without an error. The beard isn't clipped, since it may hang below the chin.
 */
export function face(look: PersonLook): string {
    const { skin, features = {} } = look;
    const { turn = 0, tells = [] } = features;
    const shade = mix(skin, '#4a2436', 0.5);
    const outline = headOutline(look);
    /** Whatever stands out of the face moves along when the head turns. */
    const turned = (...parts: string[]): string => group(`transform="translate(${turn * 9} 0)"`, ...parts);
    return [
        group(`transform="translate(${turn * 5} 0)"`, ear(-1, skin, shade), ear(1, lit(skin, -0.25), shade)),
        path(outline, { fill: around(0.36, 0.42, 0.75, lit(skin, 0.22), skin, mix(skin, shade, 0.55)) }),
        clip(outline, planes(look, shade), look.dead ? decay(look) : blush(look), marksUnder(look)),
        clip(outline, stubble(look), turned(tellsUnder(tells, look, shade))),
        beard(look),
        turned(
            look.dead ? deadEye(look, -1) + deadEye(look, 1) : eye(look, -1) + eye(look, 1),
            nose(look, shade),
            look.dead ? deadMouth() : mouth(look, shade),
            marksOver(look),
            tellsOver(tells, look),
        ),
    ].join('');
}

function ear(side: number, color: string, shade: string): string {
    return group(
        `transform="scale(${side} 1)"`,
        path('M62 -16C74 -30 84 -14 79 6C76 20 70 32 62 28z', { fill: color }) +
            path('M66 -8C74 -16 77 -4 73 6C71 13 68 18 66 17', { stroke: shade, width: 2.4, opacity: 0.6 }),
    );
}

/** The large shadows of a head that is lit from the left. */
function planes({ woman, old }: PersonLook, shade: string): string {
    // The shapes run past the face, the first one out to x = 76, and rely on the clip in face() to
    // cut them off. That way a blur softens just the edges that lie on the face. The three shadows
    // are weaker for a woman, the two highlights are not.
    return [
        blur(
            3,
            path('M76 -110V112H2C30 94 42 74 40 56C39 44 28 36 34 22C42 8 50 -6 48 -26C47 -46 40 -58 44 -76z', {
                fill: shade,
                opacity: woman ? 0.3 : 0.42,
            }),
        ),
        blur(5, path('M-74 34C-58 42 -54 62 -34 80L-14 110H-80z', { fill: shade, opacity: woman ? 0.16 : 0.36 })),
        blur(
            4,
            path(
                `M-52 -20C-38 -30 -20 -28 -9 -14L-8 8C-20 -8 -42 -8 -52 2zM52 -20C38 -30 20 -28 9 -14L8 8C20 -8 42 -8 52 2z`,
                { fill: shade, opacity: woman ? 0.22 : 0.34 },
            ),
        ),
        blur(5, path('M-50 -64C-20 -78 14 -78 34 -62C14 -54 -22 -52 -50 -64z', { fill: '#fff3e0', opacity: 0.28 })),
        blur(3.5, path('M-46 22C-36 16 -24 20 -20 28C-28 36 -42 34 -46 22z', { fill: '#fff3e0', opacity: 0.3 })),
        old
            ? path(
                  'M-40 -66C-16 -72 16 -72 38 -66M-34 -54C-14 -59 14 -59 32 -54M-20 36C-28 44 -30 52 -28 60M20 36C28 44 30 52 28 60M-56 10l-8 5M56 10l8 5',
                  { stroke: shade, width: 1.8, opacity: 0.55 },
              )
            : '',
    ].join('');
}

function blush({ woman }: PersonLook): string {
    return woman
        ? blur(
              6,
              ellipse(-38, 34, 13, 8, { fill: '#e0604f', opacity: 0.28 }),
              ellipse(38, 34, 11, 8, { fill: '#e0604f', opacity: 0.2 }),
          )
        : '';
}

/** Hollows, veins and old blood. */
function decay({ skin }: PersonLook): string {
    const veins =
        'M-60 -50q14 12 10 30q12 8 8 22M-52 -20q-8 10 -2 22M50 -66q-4 18 6 28q-10 10 -4 24M46 30q8 10 0 24q6 8 2 18M-40 52q-6 14 4 24';
    // The dark pools around the eyes have to be there before deadEye() sets its glow on top of
    // them.
    return [
        blur(
            6,
            ellipse(-30, 6, 27, 20, { fill: '#2a0f16', opacity: 0.8 }),
            ellipse(30, 6, 27, 20, { fill: '#2a0f16', opacity: 0.8 }),
        ),
        blur(
            4,
            path('M-62 36C-44 44 -34 60 -36 84L-70 80zM62 36C46 44 36 60 38 84L70 80z', {
                fill: '#20181c',
                opacity: 0.65,
            }),
        ),
        path(veins, { stroke: mix(skin, '#4a1a3a', 0.7), width: 2, opacity: 0.6 }),
        path('M18 -84L44 -70L52 -46L34 -54L22 -48L14 -66z', { fill: '#6a1a16', opacity: 0.85 }) +
            path('M24 -74L42 -64L44 -54L30 -60z', { fill: '#d8cfb4', opacity: 0.7 }),
    ].join('');
}

function deadEye({ eyes }: PersonLook, side: number): string {
    // Mirrors by multiplying offsets with side, where eye() scales a group. For side 1 the brow
    // runs from x = 30 - 24 = 6 at y = -14 to x = 54 at y = -22; for side -1 from -6 to -54. Both
    // inner ends hang low.
    const x = side * 30;
    return (
        ellipse(x, 5, 17, 9, { fill: '#1a0a0c' }) +
        blur(5, ellipse(x, 5, 14, 9, { fill: eyes, opacity: 0.8 })) +
        ellipse(x, 4, 7, 6.5, { fill: around(0.5, 0.5, 0.5, '#ffffff', lit(eyes, 0.5), eyes) }) +
        path(
            `M${x - side * 24} ${-14}C${x - side * 8} ${-12} ${x + side * 10} ${-20} ${x + side * 24} ${-22}L${x + side * 22} -14C${x + side * 8} -10 ${x - side * 8} -2 ${x - side * 22} -4z`,
            { fill: '#2a1a1c', opacity: 0.8 },
        )
    );
}

function deadMouth(): string {
    // The remainder by 3 varies the lengths without chance: upper teeth measure 7, 9, 11, lower
    // ones 8, 10, 6, and so on. An upper tooth is 1 + 4.5 + 1.5 = 7 wide, equal to its step, a
    // lower one 6, so neighbors touch and a new width needs a new step.
    const teeth = Array.from({ length: 7 }, (_, i) =>
        path(
            `M${-24 + i * 7} 58l1 ${7 + (i % 3) * 2}h4.5l1.5 ${-7 - (i % 3) * 2}zM${-21 + i * 6} 82l1 ${-6 - ((i + 1) % 3) * 2}h4l1 ${6 + ((i + 1) % 3) * 2}z`,
            { fill: down('#e8dfc0', '#a8946a') },
        ),
    ).join('');
    return (
        path('M-29 60C-18 52 18 52 29 58C32 74 18 90 2 90C-16 90 -32 76 -29 60z', { fill: '#240a0c' }) +
        teeth +
        path('M-22 84q2 18 -2 26M6 90q4 14 1 24M20 82q2 10 0 18', {
            stroke: '#7a1a16',
            width: 4.5,
            opacity: 0.85,
            more: 'stroke-linecap="round"',
        })
    );
}

/**
 * Draws in the frame of the right eye, where negative x points to the nose, and mirrors the whole
 * for the left one. Tilt turns the eye but not the brow; lift and frown move the brow alone. A
 * blink replaces white, iris and lid by closedLid(), while the fold above and the line below stay.
 */
function eye(look: PersonLook, side: number): string {
    const { woman, eyes, hair, old, blinks, features = {} } = look;
    const { width: wide = 1, open = 1, apart = 0, tilt = 0 } = features.eyes ?? {};
    const { weight = 1, lift = 0, frown = 0 } = features.brows ?? {};
    const turn = features.turn ?? 0;
    // The iris grows with the square root of the width, so that a wide eye shows more white. With
    // wide = 1.44 a woman's half width goes from 18 to 25.9, her iris from 8.6 to 10.3. A narrowed
    // eye cuts the iris off instead of shrinking it.
    const [width, height, iris] = woman
        ? [18 * wide, 10.5 * open, 8.6 * Math.sqrt(wide)]
        : [16.5 * wide, 7.6 * open, 7.2 * Math.sqrt(wide)];
    // Serves as the white of the eye and as the clip for the iris. The lid below repeats its first
    // curve, so the two must change together.
    const shape = `M${-width} 2C${-width * 0.6} ${-height * 0.9} ${width * 0.3} ${-height * 1.25} ${width} ${woman ? -3.5 : -1}C${width * 0.7} ${height * 0.7} ${-width * 0.4} ${height * 0.95} ${-width} 2z`;
    const wing = woman ? 6 : 2;
    const lid = `M${-width} 2C${-width * 0.6} ${-height * 0.9} ${width * 0.3} ${-height * 1.25} ${width} ${woman ? -3 : 0}L${width + wing} ${-wing - 1}C${width * 0.3} ${-height * 1.25 - 5} ${-width * 0.6} ${-height - 2.5} ${-width} 2z`;
    // Added to the lower edge of the brow, so a heavy brow grows toward the eye and its upper edge
    // stays. At weight 0.5 the inner end of a woman's brow lands at -17 - 3 = -20, right on the
    // upper edge; a smaller weight makes the edges cross.
    const thick = 6 * (weight - 1);
    const brow = woman
        ? `M-20 -20C-8 -29 10 -30 23 -21C10 ${-25 + thick} -8 ${-24 + thick} -20 ${-17 + thick}z`
        : `M-21 -15C-8 -24 10 -26 24 -17C21 -14 20 -13 19 ${-12 + thick}C8 ${-18 + thick} -8 ${-17 + thick} -20 ${-8 + thick}z`;
    const hairColor = mix(hair, '#1a1210', old ? 0.1 : 0.45);
    // The side from which a head turns away looks narrower. Both irises look the same way, so only the outline is mirrored.
    const far = 1 - 0.12 * Math.max(0, side * turn);
    // Because of the mirroring, a positive tilt lifts the outer corner of both eyes. The iris has
    // to undo it: with turn = 1 it moves by -2 in the left eye, which the outer scale flips to the
    // right, as in the other eye, and its own scale(side) keeps the highlight on the left. The
    // brow turns about a point near its inner end, so the outer end swings.
    return group(
        `transform="translate(${side * (30 + apart)} 4)"`,
        group(
            `transform="scale(${side * far} 1)"`,
            group(
                `transform="rotate(${-tilt})"`,
                blinks
                    ? closedLid(look, width, height)
                    : path(shape, { fill: down('#b9b4b4', '#f4efe8') }) +
                          clip(
                              shape,
                              group(`transform="translate(${turn * 2 * side} 0) scale(${side} 1)"`, irisOf(iris, eyes)),
                          ) +
                          path(lid, { fill: '#20120f' }),
                path(
                    `M${-width * 0.7} ${-height - 2}C${-width * 0.2} ${-height * 1.75} ${width * 0.6} ${-height * 1.8} ${width} ${-height - 1}`,
                    { stroke: '#5a2f26', width: 1.5, opacity: 0.6 },
                ),
                path(`M${-width * 0.6} ${height * 0.62}C0 ${height * 0.95} ${width * 0.5} ${height * 0.7} ${width} 0`, {
                    stroke: '#5a2f26',
                    width: 1.3,
                    opacity: 0.55,
                }),
            ),
            group(`transform="translate(0 ${-lift}) rotate(${frown} -20 -14)"`, path(brow, { fill: hairColor })),
        ),
    );
}

/** It reaches down to the lashes, and shows how round the eye is. */
function closedLid({ woman, skin, marks }: PersonLook, width: number, height: number): string {
    // The paint of the mask lies below the eyes, so a lid in plain skin would leave a hole in it.
    // The share 0.82 equals the opacity of the red in marksUnder(); change both together.
    const color = marks?.includes('mask') ? mix(skin, '#c3271f', 0.82) : skin;
    const low = height * 1.05;
    const lashes = `C${width * 0.55} ${low} ${-width * 0.45} ${low + 1} ${-width} 2`;
    return (
        path(`M${-width} 2C${-width * 0.6} ${-height * 1.1} ${width * 0.3} ${-height * 1.45} ${width} -2${lashes}z`, {
            fill: down(mix(color, '#4a2436', 0.42), lit(color, 0.04), mix(color, '#4a2436', 0.24)),
        }) +
        path(`M${width + (woman ? 5 : 1)} ${woman ? -3 : -1}L${width} -1${lashes}`, {
            stroke: '#20120f',
            width: woman ? 3.4 : 2.6,
            more: 'stroke-linecap="round" stroke-linejoin="round"',
        })
    );
}

/**
 * Must be drawn inside a clip: the last rectangle, the shadow of the upper lid, is 40 wide and
 * would show as a bar outside the eye. Its size is fixed, while pupil and highlight scale with the
 * radius.
 */
function irisOf(radius: number, color: string): string {
    return [
        ellipse(-1, -0.5, radius, radius * 1.08, { fill: around(0.5, 0.75, 0.7, lit(color, 0.55), color, '#14100f') }),
        ellipse(-1, -0.5, radius * 0.42, radius * 0.46, { fill: '#0c0a0a' }),
        ellipse(-1 - radius * 0.38, -radius * 0.5, radius * 0.3, radius * 0.3, { fill: '#ffffff' }),
        rect(-20, -14, 40, 9, { fill: down('#14100fb0', '#14100f00') }),
    ].join('');
}

function nose({ woman, skin, features = {} }: PersonLook, shade: string): string {
    const { width: wide = 1, length = 1, bent = 0 } = features.nose ?? {};
    const width = (woman ? 8.5 : 12) * wide;
    const broken = bent ? path(`M-1 8q${bent * 5} 6 0 12`, { stroke: shade, width: 3, opacity: 0.5 }) : '';
    // Scaling starts at eye level, the origin, so a longer nose keeps its root and the tip moves
    // down. The mouth doesn't give way: with length = 1.4 the line under the nose reaches 41.5 *
    // 1.4 = 58.1, where the middle of a default upper lip begins.
    return group(
        `transform="scale(1 ${length}) skewX(${bent * 4})"`,
        broken,
        blur(
            1.6,
            path(`M3 0C8 16 ${width} 28 ${width + 1} 37C8 43 2 42 0 41C4 30 3 14 3 0z`, { fill: shade, opacity: 0.48 }),
        ),
        blur(
            1,
            path('M-3 0C-5 14 -5 24 -4 32C-2 34 0 34 1 32C1 22 0 10 -1 0z', {
                fill: '#fff6e8',
                opacity: woman ? 0.4 : 0.5,
            }),
        ),
        path(`M${-width} 37C${-width * 0.7} 42 -4 42 0 41.5C4 42 ${width * 0.7} 42 ${width} 37`, {
            stroke: mix(skin, '#4a1c1c', 0.72),
            width: 2,
            opacity: 0.75,
        }),
    );
}

function mouth({ woman, skin, features = {} }: PersonLook, shade: string): string {
    const { smile = 0, width = 1, lips = 1, smirk = 0, teeth } = features.mouth ?? {};
    const lip = woman ? '#b8443f' : mix(skin, '#8a3a34', 0.42);
    const half = (woman ? 16 : 21) * width;
    /** How high the corners lie. */
    const [left, right] = [62 - 6 * smile, 62 - 6 * smile - 7 * smirk];
    // For a man with smile = 0.5 and smirk = 1 the left corner lies at 62 - 3 = 59, the right one
    // at 52, middle at 65 and low at 72. Corners rise while the middle sinks; a negative smile
    // turns that around.
    const middle = 64 + 2 * smile;
    const low = (woman ? 73 : 71) + 4 * (lips - 1) + 2 * smile + (teeth ? 4 : 0);
    // The teeth end at 0.8 of the half width and stay 2 units above low, against 0.86 for the
    // lower lip, so a rim of lip remains around them.
    const bite = `M${-half * 0.8} ${left + 1}C${-half * 0.4} ${middle} ${half * 0.4} ${middle} ${half * 0.8} ${right + 1}C${half * 0.4} ${low - 2} ${-half * 0.4} ${low - 2} ${-half * 0.8} ${left + 1}z`;
    // Both lips come first, then teeth or a seam over the line where they meet. A smirk drops the
    // left crease, because it moves the right corner alone.
    return [
        path(
            `M${-half} ${left}C${-half * 0.5} ${58 - lips - smile} -4 ${57 - lips} 0 ${59 - lips}C4 ${57 - lips} ${half * 0.5} ${58 - lips - smile} ${half} ${right}C${half * 0.4} ${middle} ${-half * 0.4} ${middle} ${-half} ${left}z`,
            { fill: mix(lip, '#3a1414', 0.25) },
        ),
        path(
            `M${-half * 0.86} ${left + 1}C${-half * 0.4} ${middle} ${half * 0.4} ${middle} ${half * 0.86} ${right + 1}C${half * 0.4} ${low} ${-half * 0.4} ${low} ${-half * 0.86} ${left + 1}z`,
            { fill: down(lip, lit(lip, 0.16)) },
        ),
        teeth
            ? path(bite, { fill: down('#fbf6ea', '#d8cfc0'), stroke: '#3a1414', width: 1.4 })
            : path(
                  `M${-half - 1} ${left}C${-half * 0.5} ${middle + 0.5} ${half * 0.5} ${middle + 0.5} ${half + 1} ${right - 0.5}`,
                  {
                      stroke: '#3a1414',
                      width: 2,
                      more: 'stroke-linecap="round"',
                  },
              ),
        smile > 0.3 || smirk
            ? path(`${smirk ? '' : `M${-half - 6} ${left - 8}q-5 7 0 14`}M${half + 6} ${right - 8}q5 7 0 14`, {
                  stroke: shade,
                  width: 2,
                  opacity: 0.5,
                  more: 'stroke-linecap="round"',
              })
            : '',
        blur(1.6, ellipse(-4, low - 4.5, half * 0.36, 1.6, { fill: '#fff3ea', opacity: woman && !teeth ? 0.6 : 0.2 })),
        blur(2.4, ellipse(2, low + 6, half * 0.7, 3.4, { fill: shade, opacity: 0.4 })),
    ].join('');
}

/** Where a beard grows. */
function jawOf({ jaw = 1, chin = 0 }: Features = {}): string {
    // Takes jaw and chin from the same features as the head but reaches lower: by default to 112,
    // where a man's chin ends at 102. The top at x = -66 and 66 doesn't follow the jaw.
    const [side, deep] = [54 * jaw, 112 + chin];
    return `M-66 0C-66 20 -60 40 -50 44C-36 46 -30 48 -22 48C-10 47 10 47 22 48C30 48 36 46 50 44C60 40 66 20 66 0C70 40 ${side + 10} 62 ${side} 78C${side - 12} ${deep - 14} 22 ${deep} 0 ${deep}C-22 ${deep} ${12 - side} ${deep - 14} ${-side} 78C${-side - 10} 62 -70 40 -66 0z`;
}

/**
 * The blurred patch spreads past the jaw, so face() draws it inside the clip. For any one kind,
 * either this or beard() is empty.
 */
const stubble = ({ beard: kind, hair, features }: PersonLook): string =>
    kind === 'stubble' ? blur(7, path(jawOf(features), { fill: mix(hair, '#1a1210', 0.2), opacity: 0.34 })) : '';

/**
 * A kind that matches none of the tests, such as long, falls through to the full beard.
 */
function beard({ beard: kind, hair, features }: PersonLook): string {
    if (!kind || kind === 'stubble') return '';
    const color = mix(hair, '#1a1210', 0.2);
    const moustache = 'M0 47C-8 43 -20 47 -27 58C-18 56 -8 58 0 56C8 58 18 56 27 58C20 47 8 43 0 47z';
    const chin = 'M-17 72C-8 69 8 69 17 72C18 90 12 112 0 114C-12 112 -18 90 -17 72z';
    const hairy = (d: string): string => path(d, { fill: down(lit(color, 0.06), lit(color, -0.25)) });
    if (kind === 'moustache') return hairy(moustache);
    if (kind === 'goatee') return hairy(moustache) + hairy(chin);
    // The sine puts the roots on an arc, at y = 72 at both ends and 88 in the middle. (6 - i)
    // leans the strands inward: the first ends 9.6 to the right, the last 9.6 to the left, the
    // middle one hangs straight.
    const strands = Array.from(
        { length: 13 },
        (_, i) => `M${-48 + i * 8} ${72 + 16 * Math.sin((i / 12) * Math.PI)}q${(6 - i) * 0.8} 12 ${(6 - i) * 1.6} 20`,
    ).join('');
    // The second shape is the gap for the mouth. It runs the same way round as the jaw, so the
    // default fill rule would fill it; evenodd leaves it open. replace() with a string changes the
    // first match and depends on how path() writes the start of its tag: if that changes, the gap
    // closes without an error.
    return (
        hairy(`${jawOf(features)}M-20 62C-8 56 8 56 20 62C10 72 -10 72 -20 62z`).replace(
            '<path ',
            '<path fill-rule="evenodd" ',
        ) +
        path(strands, { stroke: lit(color, 0.25), width: 1.6, opacity: 0.5 }) +
        hairy(moustache)
    );
}

function marksUnder({ marks = [] }: PersonLook): string {
    // Tests the marks in a fixed order, so neither their order in the list nor a repeated entry
    // matters. Eyes, nose and mouth are painted over all of this.
    return [
        marks.includes('paint')
            ? path('M-70 16L-12 24L-12 33L-70 30zM70 16L12 24L12 33L70 30z', { fill: '#20282c', opacity: 0.78 })
            : '',
        // Painted for the stage: red up to the temples, a white flame on the forehead.
        marks.includes('mask')
            ? path(
                  'M-70 -60C-44 -44 -16 -22 -6 -2C-10 22 -34 34 -60 26zM70 -60C44 -44 16 -22 6 -2C10 22 34 34 60 26z',
                  {
                      fill: '#c3271f',
                      opacity: 0.82,
                  },
              ) +
              path('M0 -112C14 -84 16 -56 8 -30L0 34L-8 -30C-16 -56 -14 -84 0 -112z', {
                  fill: '#f6efe4',
                  opacity: 0.92,
              }) +
              path('M0 -94C6 -80 6 -66 0 -50C-6 -66 -6 -80 0 -94z', { fill: '#c3271f' })
            : '',
        marks.includes('dirt')
            ? blur(3, path('M22 -60l26 8l-8 16l-20 -6zM-56 40l20 4l-4 18l-14 -4z', { fill: '#2f2219', opacity: 0.42 }))
            : '',
    ].join('');
}

function marksOver({ marks = [], skin }: PersonLook): string {
    // The scar has a gap from y = -12 to 18, where the left eye is. The thin light line beside it
    // makes it look raised.
    const scar =
        path('M-46 -34L-39 -12M-37 18L-39 38', {
            stroke: mix(skin, '#7a2a24', 0.5),
            width: 2.8,
            opacity: 0.75,
            more: 'stroke-linecap="round"',
        }) + path('M-44.5 -33L-37.5 -12M-35.5 18L-37.5 37', { stroke: lit(skin, 0.5), width: 1 });
    // Covers the eye at x = 30, so it has to come after it.
    const patch =
        path('M8 -14C20 -22 44 -22 54 -10C54 10 42 24 28 22C14 20 8 4 8 -14z', { fill: down('#3a3230', '#14100f') }) +
        path('M8 -12L-68 -52M54 -8L70 -16', { stroke: '#14100f', width: 4 });
    const plaster = group(
        'transform="translate(0 12) rotate(-8)"',
        rect(-20, -5, 40, 11, { fill: '#d8bd94', round: 4 }) + rect(-7, -5, 14, 11, { fill: '#c4a377' }),
    );
    return (
        (marks.includes('scar') ? scar : '') +
        (marks.includes('patch') ? patch : '') +
        (marks.includes('plaster') ? plaster : '')
    );
}

function tellsUnder(tells: readonly Tell[], { skin }: PersonLook, shade: string): string {
    // i * 7 % 15 scatters the heights without chance: 0, 7, 14, 6, 13 and so on. As 7 and 15 share
    // no divisor, the fourteen freckles get fourteen different heights between 24 and 38.
    const freckles = [-44, -36, -29, -20, 20, 28, 37, 45, -40, -25, 24, 41, -33, 33].map((x, i) =>
        ellipse(x, 24 + ((i * 7) % 15), 1.9, 1.7, { fill: mix(skin, '#8a3f1e', 0.6), opacity: 0.75 }),
    );
    const drawn: Partial<Record<Tell, string>> = {
        freckles: freckles.join(''),
        bags: path('M-46 17q15 11 31 2M46 17q-15 11 -31 2', { stroke: shade, width: 3.2, opacity: 0.6 }),
        hollow: blur(
            4,
            path('M-62 30C-42 38 -36 56 -40 78L-66 70zM62 30C42 38 36 56 40 78L66 70z', { fill: shade, opacity: 0.75 }),
        ),
        burn: path('M-70 -40C-48 -46 -40 -20 -50 -4C-44 14 -56 30 -44 48C-50 66 -62 62 -72 56z', {
            fill: mix(skin, '#a8372a', 0.5),
            opacity: 0.8,
        }),
        stripes: path('M-62 20l26 5M-62 30l22 5M62 20l-26 5M62 30l-22 5', {
            stroke: '#20282c',
            width: 4.5,
            opacity: 0.7,
        }),
    };
    // Follows the list, not the table: later tells cover earlier ones, and a repeated one is
    // painted twice and comes out denser.
    return tells.map((tell) => drawn[tell] ?? '').join('');
}

function tellsOver(tells: readonly Tell[], { accent }: PersonLook): string {
    // These aren't clipped: the earring at x = -72 lies outside the outline and would be cut away
    // in tellsUnder(). The toothpick starts on the lips, so it has to follow the mouth.
    const drawn: Partial<Record<Tell, string>> = {
        mole: ellipse(24, 51, 2.6, 2.6, { fill: '#3a1c16' }),
        tear: path('M-34 17q-6 9 0 13q6 -4 0 -13z', { fill: '#20282c' }),
        toothpick: path('M12 65L46 74', { stroke: '#d8b27a', width: 3, more: 'stroke-linecap="round"' }),
        earring: ellipse(-72, 36, 5, 5, { stroke: lit(accent, 0.2), width: 2.6 }),
        dimple: path('M0 86v8', { stroke: '#4a2020', width: 2.4, opacity: 0.55 }),
    };
    return tells.map((tell) => drawn[tell] ?? '').join('');
}
