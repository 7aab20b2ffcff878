/*
 * Draws the frames of goods and heroes and the small marks pinned to them. `perQuality` walks
 * through `QUALITIES` and calls `slot` or `card` with an entry's two colours and its index as
 * rank. The order of that list therefore decides how rich the corners become, while the entry's
 * key only goes into the picture's name.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { QUALITIES } from '../quality';
import { around, down, ellipse, group, path } from '../svg';
import { cutRect, plate } from './plate';

const DARK = '#14181c';

/** Marks in all four corners that get richer with the quality. */
function corners(width: number, height: number, color: string, rank: number): string {
    // Ranks 0 and 1 stay plain, 2 and 3 get a thin line, 4 a thick one, and from 5 on a filled
    // triangle is added.
    if (rank < 2) return '';
    const mark =
        path('M3 22V10L10 3H22', { stroke: lit(color, 0.55), width: rank > 3 ? 4 : 2.5 }) +
        (rank > 4 ? path('M8 8L15 8L8 15z', { fill: lit(color, 0.75) }) : '');
    // The mark is drawn for the top left and mirrored into the other corners. Scaling acts before
    // the shift: at width 92, x 3 becomes -3 and then 89.
    return [
        '',
        `translate(${width} 0) scale(-1 1)`,
        `translate(0 ${height}) scale(1 -1)`,
        `translate(${width} ${height}) scale(-1)`,
    ]
        .map((transform) => group(`transform="${transform}"`, mark))
        .join('');
}

/** The slot of a thing, lit in the colour of its quality. */
function slot(color: string, ground: string, rank: number): Drawing {
    // `q-empty` and `select` have the same size, so they fit over or in place of a slot.
    const size = 92;
    const light = around(0.5, 0.62, 0.6, faint(lit(ground, 0.35), 0.75), faint(ground, 0));
    // `plate` puts its face at an inset of 2.5, and the light starts there too, so the rim stays
    // uncovered. The corner marks come last and lie over the light.
    return plate({
        width: size,
        height: size,
        cuts: [8, 8, 8, 8],
        face: [mix(ground, DARK, 0.62), mix(ground, DARK, 0.45), mix(ground, DARK, 0.2)],
        rim: [lit(color, 0.45), color, lit(color, -0.3)],
        marks:
            path(cutRect(2.5, 2.5, size - 5, size - 5, [7, 7, 7, 7]), { fill: light }) +
            corners(size, size, color, rank),
    });
}

/** The tall card of a hero, with a dark foot for his name. */
function card(color: string, ground: string, rank: number): Drawing {
    const [width, height] = [96, 128];
    const inside = cutRect(3, 3, width - 6, height - 6, [13, 5, 13, 5]);
    // The insets come after the spread to replace those of `plate`, which would be 20 for a cut of
    // 16. The dark foot begins at y 80 of 128, so 48 below keeps it at its height when the card is
    // stretched.
    return {
        ...plate({
            width,
            height,
            cuts: [16, 6, 16, 6],
            face: [mix(ground, DARK, 0.72), mix(ground, DARK, 0.3), mix(ground, DARK, 0.5)],
            rim: [lit(color, 0.6), color, lit(color, -0.2)],
            marks:
                path(inside, { fill: around(0.5, 0.42, 0.62, faint(lit(ground, 0.4), 0.8), faint(ground, 0)) }) +
                path(cutRect(3, 80, width - 6, height - 83, [0, 0, 13, 5]), {
                    fill: down('#0b0d1000', '#0b0d10c0', '#0b0d10d8'),
                }) +
                corners(width, height, color, rank),
        }),
        insets: [24, 24, 24, 48],
    };
}

/**
 * The right end slants from 64 at the top to 52 at the bottom. The right inset of 20 holds this
 * slant, so a longer tag keeps its angle.
 */
const tag = (fill: string | ReturnType<typeof down>): Drawing => ({
    width: 64,
    height: 28,
    insets: [6, 4, 20, 4],
    body: path('M0 0H64L52 28H0z', { fill }),
});

/**
 * `Object.fromEntries` forgets the exact names, and the cast gives them back to the type of
 * `slots`.
 */
const perQuality = <Name extends string>(name: Name, draw: (color: string, ground: string, rank: number) => Drawing) =>
    Object.fromEntries(
        QUALITIES.map(({ key, color, ground }, i) => [`${name}-${key}`, draw(color, ground, i)]),
    ) as Record<`${Name}-${(typeof QUALITIES)[number]['key']}`, Drawing>;

/** Frames of goods and heroes, and what is pinned to them. */
export const slots = {
    ...perQuality('q', slot),
    ...perQuality('card', card),
    'q-empty': plate({
        width: 92,
        height: 92,
        cuts: [8, 8, 8, 8],
        face: ['#111417', '#191d21'],
        rim: ['#0b0d10', '#2b333a', '#3f4952'],
    }),
    select: {
        width: 92,
        height: 92,
        insets: [20, 20, 20, 20],
        body:
            path(cutRect(2, 2, 88, 88, [8, 8, 8, 8]), { stroke: '#ffd27a', width: 4 }) +
            path(cutRect(5, 5, 82, 82, [7, 7, 7, 7]), { stroke: '#f0a93c66', width: 3 }),
    },
    badge: {
        width: 28,
        height: 28,
        insets: [13, 13, 13, 13],
        body:
            ellipse(14, 14, 14, 14, { fill: '#3a0d08' }) +
            ellipse(14, 13.5, 12, 12, { fill: down('#ff8a6b', '#e0402c', '#a82416') }),
    },
    'tag-red': tag(down('#e05a44', '#96281a')),
    'tag-gold': tag(down('#ffc25c', '#b87425')),
    'tag-dark': tag('#0b0d10d0'),
} satisfies Record<string, Drawing>;
