/*
 * Builds the markup for weapons, the marks their strikes leave and a shield once, when the module
 * loads, so a weapon looks the same whoever holds it. A few helpers make rods, shaded fills and
 * glows, and the tables join these with hand-drawn paths in painting order. The helpers are
 * constants that the tables call at once, so they must stay above them. In the drawings x grows
 * ahead of the hand, negative x lies behind the grip, and y grows downwards. The table keys also
 * supply the types of weapon names, which in turn limit what the table of marks may contain.
 */
import { faint, lit } from '../color';
import { around, down, ellipse, path, rect } from '../svg';

/* What heroes fight with: mostly what they had at hand in the trade of before. Drawn pointing ahead, with the right hand as origin. */

const METAL = '#7b8791';
/**
 * The stock of the gun and the handle of the sledge both take this colour, so a change here shows
 * in both. The sledge names it although it is the default of shaft, because the thickness comes
 * after the colour in the parameters.
 */
const WOOD = '#8a6238';
/**
 * A finished fill, not a colour, so it goes straight into a shape's fill and must not be handed to
 * solid or lit, which work on plain colours; METAL is the one to use there. The blades of the axe,
 * cleaver, spear and sabre and the jaws of the pliers share it, so changing either stop alters
 * them all together.
 */
const steel = down('#eef2f5', '#8d99a3');

/**
 * Lays a rod along the x axis, centred on y 0, so that it passes through the hand. For the hook
 * pole, -12 to 28 gives a bar 40 long that starts 12 behind the grip, with its top at y -1.1 and a
 * height of 2.2. Corners of half the thickness make the ends fully round. The second number must
 * be the larger one, since SVG has no negative widths. Heads are drawn after the rod and overlap
 * its end: the sledge's rod stops at 24 while its head begins at 20, so no gap opens between them.
 */
const shaft = (from: number, to: number, color = WOOD, thick = 2.2): string =>
    rect(from, -thick / 2, to - from, thick, { fill: down(lit(color, 0.3), lit(color, -0.35)), round: thick / 2 });
/**
 * Shades one plain colour from a lighter tone through the colour itself to a darker one, which
 * makes a flat shape look rounded. It takes a colour and returns a fill, so its result can't be
 * passed in again or given to shaft. Parts that should match, such as the two handles of the
 * pliers, call it with the same colour.
 */
const solid = (color: string) => down(lit(color, 0.35), color, lit(color, -0.4));
/**
 * A round glow with the given point as its middle and the size as its radius: on the hook pole,
 * 29, -10 and 5 cover x 24 to 34 and y -15 to -5. White at the heart passes into the colour and
 * then into the same colour at zero opacity, so the rim melts away without a hard edge or a change
 * of hue. The weapons add it as their last part, because anything painted after it would cover the
 * light.
 */
const shine = (x: number, y: number, size: number, color: string): string =>
    ellipse(x, y, size, size, { fill: around(0.5, 0.5, 0.5, '#ffffff', faint(color, 0.75), faint(color, 0)) });

/** Held with the right hand, or with both. */
export const SINGLE = {
    hookPole:
        shaft(-12, 28, '#e0a02e') +
        path('M27 0q7 -1 7 -6q0 -5 -5 -5', { stroke: METAL, width: 2.4 }) +
        shine(29, -10, 5, '#6ad0ff'),
    sprayer:
        shaft(-7, 20, '#5d666e', 2.6) +
        rect(-6, 1, 5, 6, { fill: solid('#3a4046'), round: 1.4 }) +
        path('M19 -2.6h6l2 -1.6v8.4l-2 -1.6h-6z', { fill: solid('#8fc43a') }) +
        path('M-7 0Q-14 6 -18 0', { stroke: '#2a2f33', width: 1.8 }),
    pliers:
        path('M-11 -4Q0 -5 9 1L11 5L7 4Q-2 -1 -11 -1z', { fill: solid('#c23b2c') }) +
        path('M-11 4Q0 5 9 -1L11 -5L7 -4Q-2 1 -11 1z', { fill: solid('#c23b2c') }) +
        path('M8 -1.6Q15 -9 23 -2.4L16 -1.4zM8 1.6Q15 9 23 2.4L16 1.4z', { fill: steel }) +
        ellipse(9, 0, 2.6, 2.6, { fill: METAL }),
    key:
        shaft(-4, 24, '#e0b24a', 3) +
        ellipse(-9, 0, 6.4, 6.4, { stroke: '#e0b24a', width: 3.2 }) +
        path('M16 1h8v9h-3v-3h-2v3h-3z', { fill: solid('#e0b24a') }),
    signal:
        shaft(-12, 24, '#d5d9dc') +
        ellipse(30, 0, 8.6, 8.6, { fill: solid('#c9352a') }) +
        rect(23, -1.6, 14, 3.2, { fill: '#f6efe4' }) +
        shine(30, -9.6, 5, '#7dff9a'),
    gun:
        rect(-10, -3, 12, 6.4, { fill: solid(WOOD), round: 2 }) +
        rect(0, -4, 15, 7, { fill: solid('#4a525a'), round: 1 }) +
        rect(14, -2.2, 16, 3, { fill: solid(METAL) }) +
        rect(28, -3, 4, 4.6, { fill: '#23282d' }) +
        rect(3, 3, 7, 9, { fill: solid('#5d6a3a'), round: 1 }) +
        path('M-4 -3q6 -6 14 -1', { stroke: '#3a2a1c', width: 1.2 }),
    bat:
        path('M-6 -1.4L16 -3.4Q27 -3.6 27 0Q27 3.6 16 3.4L-6 1.4z', { fill: solid('#b98a52') }) +
        path('M17 -6v12M21 -6.4v12.8M25 -5v10', { stroke: '#c9cfd4', width: 0.9 }) +
        rect(-7, -2, 8, 4, { fill: '#c23b2c', round: 1 }),
    bow:
        path('M9 -19Q17 -9 14 0Q17 9 9 19', { stroke: '#6d4a2c', width: 3.2, more: 'stroke-linecap="round"' }) +
        path('M9 -19L-2 0L9 19', { stroke: '#e8e2d0', width: 0.8 }) +
        path('M-4 -.8H22l5 .8l-5 .8H-4z', { fill: '#e8e2d0' }) +
        path('M-5 -2.6l4 2.6l-4 2.6z', { fill: '#c23b2c' }),
    sniper:
        path('M-13 -2L0 -3.4L2 3L-12 5z', { fill: solid('#4d5f50') }) +
        rect(0, -3, 15, 5, { fill: solid('#3a444c'), round: 1 }) +
        rect(14, -1.6, 25, 2, { fill: solid(METAL) }) +
        rect(37, -2.4, 5, 3.6, { fill: '#23282d', round: 1 }) +
        rect(1, -8, 12, 3.6, { fill: solid('#23282d'), round: 1.6 }) +
        ellipse(13, -6.2, 1.8, 2, { fill: '#7fd0ff' }),
    fireAxe:
        shaft(-12, 25, '#b5392c', 2.6) +
        path('M19 -2L21 -11Q30 -9 32 -3Q30 0 26 2H19z', { fill: steel }) +
        path('M20 2L18 8L24 2z', { fill: METAL }),
    cleaver:
        rect(-8, -1.8, 9, 3.6, { fill: '#2c2018', round: 1.6 }) +
        path('M1 -6.4L31 -8Q36 -4 33 2.4L1 3z', { fill: steel }) +
        path('M3 2.2L33 1.6', { stroke: '#ffffff', width: 1.2 }) +
        ellipse(28, -4.4, 1.5, 1.5, { fill: '#3a444c' }),
    baton: shaft(-4, 22, '#2c3238', 3) + shine(22, 0, 4, '#7fd0ff'),
    stopSign:
        shaft(-12, 24, '#aeb6bc') +
        rect(20, -11, 17, 22, { fill: solid('#2f6fb0'), round: 3 }) +
        rect(23.4, -7, 10, 8, { fill: '#f2f5f7', round: 1.4 }) +
        rect(23.4, 3.4, 10, 2, { fill: '#f2f5f7' }),
    flag:
        shaft(-10, 30, '#c9cfd4', 1.6) +
        path('M30 -1L13 -1L18 -17L31 -11z', { fill: solid('#e8792e') }) +
        path('M20 -10h7', { stroke: '#ffffff', width: 1.6 }),
    cards: [-34, -12, 10, 32]
        .map(
            (angle, i) =>
                `<g transform="rotate(${angle})">${rect(3, -4, 13, 8.4, { fill: '#f8f4ea', stroke: '#8a2a24', width: 0.6, round: 1.2 })}${ellipse(10, 0, 1.8, 1.8, { fill: i % 2 ? '#c23b2c' : '#23201e' })}</g>`,
        )
        .join(''),
    microphone:
        shaft(-13, 20, '#8d99a3', 1.8) +
        ellipse(24, 0, 5, 4.4, { fill: solid('#3a444c') }) +
        path('M21 -3v6M24 -4.2v8.4M27 -3v6', { stroke: '#aeb6bc', width: 0.8 }) +
        shine(31, 0, 4, '#4fd8ff'),
    bottle:
        path('M-4 -2.2H4L8 -4H17Q19 0 17 4H8L4 2.2H-4z', { fill: solid('#4f8a5a') }) +
        rect(9, -3, 6, 6, { fill: '#f0e6c8' }) +
        path('M-4 -2Q-10 -3 -9 -9Q-7 -6 -5 -7Q-6 -12 -1 -15Q-1 -9 2 -7Q4 -3 -1 -1z', {
            fill: down('#fff3b0', '#ffa02e', '#e0431e'),
        }),
    scythe:
        shaft(-16, 27, '#3a3036', 2.4) +
        path('M25 -1Q26 -18 6 -22Q20 -12 19 1z', { fill: down('#ffd0c0', '#e0432c', '#5a1414') }) +
        shine(15, -16, 6, '#ff4a2e'),
    books:
        path('M0 0Q6 -4 10 0', { stroke: '#6d4a30', width: 1.6 }) +
        [0, 1, 2]
            .map((i) =>
                rect(9, -7 + i * 5, 16, 4.6, { fill: solid(['#8a3a2e', '#3f6f5a', '#3f5f8a'][i]!), round: 0.8 }),
            )
            .join('') +
        path('M14 -8v16M20 -8v16', { stroke: '#d8c08a', width: 1 }),
    sledge:
        shaft(-13, 24, WOOD, 2.8) +
        rect(20, -9, 9, 18, { fill: solid('#59636b'), round: 1.6 }) +
        rect(20, -3, 9, 2, { fill: '#e8b02e' }),
    smoker:
        rect(2, -5, 13, 10, { fill: solid('#b9bfc4'), round: 3 }) +
        path('M14 -4L22 -7L23 -3L15 3z', { fill: solid('#8d99a3') }) +
        rect(-3, -3, 5, 8, { fill: solid('#8a4a2c'), round: 1 }) +
        [
            [26, -8, 4],
            [31, -13, 5.4],
            [38, -17, 6.4],
        ]
            .map(([x, y, r]) => ellipse(x!, y!, r!, r!, { fill: faint('#f2efe4', 0.55) }))
            .join('') +
        [
            [24, 3],
            [30, -2],
            [35, 5],
            [20, -13],
        ]
            .map(
                ([x, y]) =>
                    ellipse(x!, y!, 1.5, 1.1, { fill: '#f0b02e' }) + ellipse(x! + 0.6, y!, 0.5, 1, { fill: '#23201e' }),
            )
            .join(''),
    fan:
        path('M0 0L15 -16A22 22 0 0 1 15 16z', { fill: down('#f6efe0', '#e8d8b4') }) +
        path('M0 0L15 -16M0 0L19 -10M0 0L21.4 -3.4M0 0L21.4 3.4M0 0L19 10M0 0L15 16', {
            stroke: '#7a3a24',
            width: 0.9,
        }) +
        ellipse(14, 0, 4, 4, { stroke: '#b5392c', width: 1.4 }) +
        path('M12 -2h4M14 -3v6', { stroke: '#b5392c', width: 1 }),
    spear:
        shaft(-18, 30, '#b5392c', 2) +
        path('M29 -2.4Q37 -4.6 43 0Q37 4.6 29 2.4z', { fill: steel }) +
        path('M28 1Q23 6 24 12M29 1Q27 7 29 12M30 1Q31 6 34 10', { stroke: '#ff4a34', width: 2.2 }),
    sabre:
        path('M2 -1.4Q18 -3 32 -10Q30 -1 16 2.4Q8 3.4 2 2z', { fill: steel }) +
        path('M-3 -5Q4 -5 3 5Q-2 6 -4 3', { stroke: '#e8c04a', width: 1.8 }) +
        rect(-5, -1.5, 7, 3, { fill: '#2c2018', round: 1.2 }),
    whip:
        rect(-6, -1.6, 9, 3.2, { fill: '#4a2f1c', round: 1.4 }) +
        path('M3 0Q14 -16 24 -7Q33 2 41 -9', { stroke: '#6d4426', width: 1.7, more: 'stroke-linecap="round"' }),
    telescope:
        rect(-10, -3.4, 14, 6.8, { fill: solid('#c9973a'), round: 1.4 }) +
        rect(3, -4.4, 14, 8.8, { fill: solid('#27315a'), round: 1.4 }) +
        rect(16, -5.6, 8, 11.2, { fill: solid('#c9973a'), round: 1.6 }) +
        shine(26, 0, 7, '#7fd0ff'),
    club:
        path('M-8 -1.6L14 -3.6Q18 -9 23 -5Q28 -5 27 0Q28 5 23 5Q18 9 14 3.6L-8 1.6z', { fill: solid('#d8d2b8') }) +
        path('M18 -6l3 -6l2 6M24 3l7 3l-6 1', { fill: '#c9c2a4' }),
};

/** One in each hand. */
export const PAIR = {
    paddles:
        rect(-2, -2, 7, 4, { fill: solid('#e8792e'), round: 1.4 }) +
        rect(4, -5, 4.4, 10, { fill: solid('#d5d9dc'), round: 1.4 }) +
        shine(10, 0, 4.4, '#6ad0ff'),
    pistols:
        rect(-1, -3.6, 14, 3.6, { fill: solid('#aeb6bc'), round: 0.8 }) +
        path('M-1 0H5L3 7H-2z', { fill: solid('#3a2c30') }),
    gloves:
        ellipse(2.4, 0, 6.4, 5.8, { fill: around(0.36, 0.3, 0.8, '#ff9a86', '#d9382c', '#6a1512') }) +
        rect(-5, -3.4, 3.6, 6.8, { fill: '#f6efe4', round: 1 }),
    fists:
        rect(-6, -7, 17, 14, { fill: solid('#e0a02e'), round: 4 }) +
        path('M-4 -2.4h14M-4 2.4h14', { stroke: '#4a3414', width: 1.4 }) +
        rect(9, -6, 5, 12, { fill: solid('#59636b'), round: 2 }) +
        shine(-3, -5, 3, '#ffd27a'),
};

/**
 * Follows the keys of the table, so a new drawing extends the type by itself, and a renamed one
 * makes the compiler reject an old name in TRACES. This depends on SINGLE having no annotation:
 * typed as a record of strings, its keys would widen to any string and the check would be lost.
 */
export type SingleWeapon = keyof typeof SINGLE;
/**
 * Joined with the single weapons, these names are the keys allowed in TRACES. Entries there are
 * optional, so looking up the bat or the gloves gives undefined. A value is either a short word,
 * as for the gun and the bow, or finished markup, and the string type doesn't tell the two apart.
 * Marks in markup lie ahead of the hand: the microphone's arcs for 12, 20 and 28 start at x 28, 32
 * and 36 and grow taller as they go.
 */
export type PairOfWeapons = keyof typeof PAIR;

/** What some leave in the air when they strike, in place of the sweep of a blade: the fire of a shot, an arrow, or a drawing. */
export const TRACES: { [Name in SingleWeapon | PairOfWeapons]?: string } = {
    gun: 'flash',
    sniper: 'flash',
    pistols: 'flash',
    bow: 'bolt',
    sprayer: [
        [32, 0, 7],
        [41, -2, 10],
        [52, -1, 13],
    ]
        .map(([x, y, r]) =>
            ellipse(x!, y!, r! * 1.2, r!, { fill: around(0.5, 0.5, 0.5, '#d8ff8acc', '#8fc43a77', '#8fc43a00') }),
        )
        .join(''),
    microphone: [12, 20, 28]
        .map((r) =>
            path(`M${22 + r * 0.5} ${-r * 0.7}Q${24 + r} 0 ${22 + r * 0.5} ${r * 0.7}`, {
                stroke: '#4fd8ff',
                width: 2.4,
                opacity: 0.9,
            }),
        )
        .join(''),
    cards: [
        [24, -8, 20],
        [36, 2, -14],
        [48, -6, 40],
    ]
        .map(
            ([x, y, angle]) =>
                `<g transform="translate(${x} ${y}) rotate(${angle})">${rect(-5, -3.4, 10, 6.8, { fill: '#ffffff', stroke: '#c23b2c', width: 0.7, round: 1 })}</g>`,
        )
        .join(''),
    bottle: path('M14 -8Q30 -26 48 -10Q58 6 44 14Q26 18 14 -8z', {
        fill: around(0.6, 0.5, 0.6, '#fff3b0', '#ff8a2acc', '#e0431e00'),
    }),
    telescope:
        rect(40, -70, 9, 74, { fill: down('#7fd0ff00', '#cfeeff', '#ffffff') }) +
        ellipse(44.5, 4, 17, 7, { fill: around(0.5, 0.5, 0.5, '#ffffff', '#7fd0ffcc', '#7fd0ff00') }),
    smoker: [
        [26, -6],
        [34, 2],
        [42, -8],
        [50, 0],
        [38, -14],
        [46, 7],
    ]
        .map(
            ([x, y]) =>
                ellipse(x!, y!, 2.2, 1.6, { fill: '#ffc23a' }) + ellipse(x! + 1, y!, 0.8, 1.5, { fill: '#23201e' }),
        )
        .join(''),
};

/** Carried on the left arm. */
export const SHIELD =
    rect(-7, -19, 15, 34, { fill: down('#8a959d', '#59636b', '#363e45'), stroke: '#23282d', width: 1, round: 3 }) +
    rect(-4.4, -13, 10, 5, { fill: '#bfe6ff', round: 1 }) +
    rect(-7, -3, 15, 4, { fill: '#3f88cf' });
