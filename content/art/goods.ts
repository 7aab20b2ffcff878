/*
 * Builds the square picture of a piece of goods: a soft shadow, and on it a carrier that bears the
 * icon. goods settles the colour and hands icon and colour to the entry of CARRIERS for the kind.
 * The carriers share the helpers raised and printed for the icon, and body, OUTLINE and ROUND for
 * their surfaces. Each carrier stacks its shapes from back to front within 120 by 120, so moving a
 * line changes what covers what.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from './color';
import { embossed, iconPath } from './icon';
import { QUALITIES } from './quality';
import { cutRect } from './skin/plate';
import { across, around, blur, down, ellipse, group, path, polygon, rect } from './svg';

/** What carries the icon of a piece of goods; `thing` is the icon itself. */
export type Kind =
    | 'thing'
    | 'crate'
    | 'card'
    | 'coin'
    | 'can'
    | 'bottle'
    | 'chip'
    | 'plan'
    | 'shard'
    | 'book'
    | 'sack'
    | 'gem';

/**
 * A given colour wins over the quality. Without one, the quality has to be a valid index, since
 * its colour is read unchecked; the exception is the kind thing, which doesn't look at it.
 */
export interface Goods {
    kind: Kind;
    /** A name of the icon set. */
    icon: string;
    /** The colour of the thing itself; by default that of its quality. */
    color?: string;
    /** An index of `QUALITIES`. */
    quality?: number;
}

/**
 * Colour of a bare thing when none is given, whatever its quality.
 */
const STEEL = '#b9c4cc';

/** A piece of goods for the slots of bags and rewards. */
export function goods({
    kind,
    icon,
    quality = 0,
    color = kind === 'thing' ? STEEL : QUALITIES[quality]!.color,
}: Goods): Drawing {
    // Ends at 113, which leaves 7 units for the blur before the picture's lower edge.
    const shadow = blur(3, ellipse(60, 106, 36, 7, { fill: '#05070a', opacity: 0.6 }));
    return { width: 120, height: 120, body: shadow + CARRIERS[kind](icon, color) };
}

/**
 * Centres an icon on x and y. Icons are drawn in a square of 512, so size 100 at x 60 means a
 * scale of about 0.195 and a left edge at 10.
 */
const raised = (icon: string, x: number, y: number, size: number, color: string): string =>
    group(
        `transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 512})"`,
        embossed(iconPath(icon), lit(color, 0.55), lit(color, -0.12)),
    );

/** An icon pressed or printed onto something. */
const printed = (icon: string, x: number, y: number, size: number, color: string): string =>
    group(
        `transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 512})"`,
        path(iconPath(icon), { fill: '#05070a', opacity: 0.35, more: 'transform="translate(6 12)"' }),
        path(iconPath(icon), { fill: color }),
    );

/**
 * Spread into a shape's options, where width means the thickness of the line.
 */
const OUTLINE = { stroke: '#0d1013', width: 2.5 };
/** Light and shadow over something round that stands upright. */
const ROUND = across('#05070a80', [0.25, '#ffffff55'], [0.55, '#05070a10'], '#05070aa0');
/**
 * Lighter above and darker below, so flat shapes look lit from the top like the embossed icons.
 */
const body = (color: string) => down(lit(color, 0.32), color, lit(color, -0.42));

/**
 * The Record type demands an entry for each kind, so a new kind doesn't compile until it has a
 * carrier. An unknown icon name makes iconPath throw, and with it the whole drawing.
 */
const CARRIERS: Record<Kind, (icon: string, color: string) => string> = {
    thing: (icon, color) => raised(icon, 60, 58, 100, color),
    // The colour shows only on the edges and the icon; the wood stays the same for every quality.
    crate: (icon, color) => {
        const wood = '#7d6142';
        // The dark line of width 9 goes first: the coloured edges, 5 wide, cover its middle and
        // leave a rim of 2 outside. The icon's matrix follows the left face, as .38 / .92 equals
        // the slope of its upper edge, 19 / 46.
        return [
            path('M14 42L60 24L106 42V90L60 110L14 90z', {
                stroke: '#0d1013',
                width: 9,
                more: 'stroke-linejoin="round"',
            }),
            polygon(
                [
                    [14, 42],
                    [60, 24],
                    [106, 42],
                    [60, 61],
                ],
                { fill: down(lit(wood, 0.5), lit(wood, 0.18)) },
            ),
            polygon(
                [
                    [14, 42],
                    [60, 61],
                    [60, 110],
                    [14, 90],
                ],
                { fill: down(lit(wood, 0.16), lit(wood, -0.22)) },
            ),
            polygon(
                [
                    [60, 61],
                    [106, 42],
                    [106, 90],
                    [60, 110],
                ],
                { fill: down(lit(wood, -0.18), lit(wood, -0.5)) },
            ),
            path('M14 42L60 61L106 42M14 90L60 110L106 90M60 61V110M14 42V90M106 42V90', {
                stroke: lit(color, 0.25),
                width: 5,
                more: 'stroke-linejoin="round" stroke-linecap="round"',
            }),
            group(
                'transform="matrix(.92 .38 0 1 14 47)"',
                path(iconPath(icon), { fill: lit(color, 0.75), more: 'transform="translate(7 1) scale(.072)"' }),
            ),
        ].join('');
    },
    // The dark rectangle, 2 to the right and 3 lower, gives the card its thickness. The gloss
    // comes before the icon, which therefore stays clear of it.
    card: (icon, color) =>
        group(
            'transform="rotate(-9 60 60)"',
            rect(28, 14, 66, 90, { fill: '#0d1013', round: 8 }),
            rect(26, 11, 66, 90, { fill: body(color), ...OUTLINE, round: 8 }),
            rect(32, 17, 54, 78, {
                fill: down(mix(color, '#12161a', 0.72), mix(color, '#12161a', 0.4)),
                stroke: lit(color, 0.5),
                width: 1.5,
                round: 5,
            }),
            path('M28 13L62 13L28 62z', { fill: '#ffffff', opacity: 0.12 }),
            raised(icon, 59, 55, 50, lit(color, 0.2)),
        ),
    // Two discs 4 and 5 units apart make the visible edge. Icon and inner ring share the centre of
    // the upper one, 58 and 59, not that of the picture.
    coin: (icon, color) =>
        [
            ellipse(62, 64, 44, 44, { fill: lit(color, -0.62), ...OUTLINE }),
            ellipse(58, 59, 44, 44, { fill: body(color), ...OUTLINE }),
            ellipse(58, 59, 36, 36, {
                fill: around(0.35, 0.3, 0.8, lit(color, 0.35), color, lit(color, -0.3)),
                stroke: lit(color, -0.45),
                width: 2,
            }),
            raised(icon, 58, 59, 50, lit(color, 0.1)),
            path('M24 44A40 40 0 0 1 54 18', {
                stroke: '#ffffff',
                width: 4,
                opacity: 0.55,
                more: 'stroke-linecap="round"',
            }),
        ].join(''),
    // ROUND lies over both metal and label, so that they bend together, but under the lid, which
    // has its own shading. The label's upper and lower edges use the same arc as the bottom of the
    // can.
    can: (icon, color) =>
        [
            path('M24 28V92A36 12 0 0 0 96 92V28z', { fill: '#b4bcc2', ...OUTLINE }),
            path('M24 38V82A36 12 0 0 0 96 82V38A36 12 0 0 1 24 38z', { fill: color }),
            path('M24 28V92A36 12 0 0 0 96 92V28z', { fill: ROUND }),
            ellipse(60, 28, 36, 12, { fill: down('#8d98a1', '#e4e9ec'), ...OUTLINE }),
            ellipse(60, 28, 28, 8.5, { stroke: '#7b868f', width: 2 }),
            path('M56 26q14 -5 18 2q-8 4 -18 -2z', { fill: '#6d7780' }),
            printed(icon, 60, 71, 42, lit(color, 0.8)),
        ].join(''),
    // Glass, contents, cap and label in that order. The label is pale for any colour, so the icon
    // on it is darkened instead of lightened. The shine comes last, over neck and shoulder.
    bottle: (icon, color) =>
        [
            path('M48 14H72V32C72 38 90 44 90 60V98Q90 106 82 106H38Q30 106 30 98V60C30 44 48 38 48 32z', {
                fill: mix(color, '#1b2228', 0.35),
                ...OUTLINE,
            }),
            path('M33 64C44 58 76 70 87 62V97Q87 103 81 103H39Q33 103 33 97z', { fill: body(lit(color, 0.12)) }),
            rect(45, 8, 30, 15, { fill: down('#9aa5ae', '#4a545d'), ...OUTLINE, round: 4 }),
            rect(35, 64, 50, 30, { fill: '#e8e2d0', round: 3 }),
            printed(icon, 60, 79, 26, mix(color, '#1b1f23', 0.35)),
            path('M37 60C38 52 50 44 53 36V26', {
                stroke: '#ffffff',
                width: 4,
                opacity: 0.55,
                more: 'stroke-linecap="round"',
            }),
        ].join(''),
    // Each strip runs through the whole chip from 10 to 110; the housing, from 20 to 100, covers
    // its middle, so ten strips look like twenty pins. The blurred copy under the icon makes it
    // glow.
    chip: (icon, color) =>
        [
            ...[0, 1, 2, 3, 4].map(
                (i) =>
                    rect(10, 30 + i * 13, 100, 6, { fill: down('#f0d28a', '#9a7430'), round: 2 }) +
                    rect(30 + i * 13, 10, 6, 100, { fill: down('#f0d28a', '#9a7430'), round: 2 }),
            ),
            path(cutRect(20, 20, 80, 80, [10, 5, 5, 5]), { fill: body(mix(color, '#1b2228', 0.6)), ...OUTLINE }),
            path(cutRect(28, 28, 64, 64, [8, 4, 4, 4]), { fill: '#10161b', stroke: lit(color, 0.2), width: 2 }),
            blur(5, printed(icon, 60, 60, 46, color)),
            printed(icon, 60, 60, 44, lit(color, 0.5)),
        ].join(''),
    // The colour only tints the blue sheet; the icon is pale in any case. The grid is a single
    // path, with one horizontal and one vertical line per step. The roll comes last to hide the
    // sheet's right edge at 94.
    plan: (icon, color) =>
        [
            group(
                'transform="rotate(-7 60 60)"',
                path('M18 24H94V94H18z', { fill: body(mix(color, '#2f5f8f', 0.55)), ...OUTLINE }),
                path([34, 48, 62, 76].map((at) => `M18 ${at}H94M${at} 24V94`).join(''), {
                    stroke: '#ffffff',
                    width: 0.8,
                    opacity: 0.3,
                }),
                printed(icon, 56, 58, 50, '#eaf4fb'),
                path('M94 20q11 0 11 9V90q0 9 -11 9q-7 0 -7 -7V27q0 -7 7 -7z', {
                    fill: down('#dfeaf2', '#7f9db5'),
                    ...OUTLINE,
                }),
            ),
        ].join(''),
    // Takes a light rim instead of OUTLINE. The two pale facets reuse corners of the outline, so a
    // changed corner must be changed in both paths.
    shard: (icon, color) =>
        [
            path('M32 12L72 18L104 48L92 74L98 100L58 108L40 92L14 84L22 50z', {
                fill: body(mix(color, '#2a2f35', 0.25)),
                stroke: lit(color, 0.55),
                width: 3,
                more: 'stroke-linejoin="round"',
            }),
            path('M32 12L72 18L58 42L22 50zM104 48L92 74L70 64L58 42z', { fill: '#ffffff', opacity: 0.12 }),
            raised(icon, 58, 60, 60, lit(color, 0.15)),
        ].join(''),
    // Icon and frame are centred on 63, not 60, because the spine takes up the left side. The icon
    // is gold whatever the colour of the cover.
    book: (icon, color) =>
        [
            path('M22 20Q22 12 30 12H90V96H32Q22 96 22 104z', { fill: body(color), ...OUTLINE }),
            path('M32 96H92V108H32Q22 108 22 102Q22 96 32 96z', { fill: down('#f0ead8', '#b8ad92'), ...OUTLINE }),
            path('M32 100H90M32 104H90', { stroke: '#8d8268', width: 1 }),
            rect(30, 14, 5, 81, { fill: lit(color, -0.45) }),
            rect(41, 20, 44, 69, { stroke: lit(color, 0.55), width: 2, round: 3 }),
            raised(icon, 63, 54, 38, '#e8c878'),
        ].join(''),
    sack: (icon, color) => {
        // Half the colour and half sackcloth, so even a strong colour still looks like fabric.
        const cloth = mix(color, '#a58a62', 0.5);
        // The belly starts at 30 and the gathered top ends at 32; the cord, from 27 to 35, is
        // drawn after both and hides the seam.
        return [
            path('M44 30C20 44 12 74 20 94C26 108 94 108 100 94C108 74 100 44 76 30z', {
                fill: around(0.35, 0.3, 0.85, lit(cloth, 0.35), cloth, lit(cloth, -0.5)),
                ...OUTLINE,
            }),
            path('M40 10C48 18 52 8 60 14C68 8 74 18 82 10L76 32H44z', { fill: body(cloth), ...OUTLINE }),
            rect(40, 27, 40, 8, { fill: down('#c99a45', '#6d4a22'), ...OUTLINE, round: 4 }),
            printed(icon, 60, 72, 44, mix(color, '#1d1510', 0.35)),
        ].join('');
    },
    // The halo has to come first, as it would otherwise veil the stone. This is the one carrier
    // that accepts an empty icon and then stays plain; the icon is slightly transparent, so the
    // facets show through.
    gem: (icon, color) =>
        [
            blur(7, path('M60 8L104 44L60 110L16 44z', { fill: color, opacity: 0.55 })),
            path('M36 16H84L106 44L60 108L14 44z', { fill: body(color), ...OUTLINE, more: 'stroke-linejoin="round"' }),
            path('M36 16L44 44L60 108L14 44z', { fill: '#ffffff', opacity: 0.18 }),
            path('M36 16L60 44L84 16zM44 44H14L36 16z', { fill: '#ffffff', opacity: 0.34 }),
            path('M14 44H106M36 16L42 44L60 108L78 44L84 16L60 44z', {
                stroke: lit(color, 0.7),
                width: 1.6,
                opacity: 0.75,
            }),
            icon ? printed(icon, 60, 62, 26, faint('#ffffff', 0.85)) : '',
        ].join(''),
};
