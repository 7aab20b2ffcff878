/*
 * Builds the list of emoji: faces put together from eyes, a mouth and extras, followed by things
 * made from an icon and a colour. The parts of faces are SVG strings made once while the module
 * loads, and a face merely names the ones it wants. The list holds functions, so a whole picture
 * is put together only when its entry is called. The place in that list identifies an emoji, which
 * makes the order of both tables matter.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from './color';
import { goods } from './goods';
import { resized } from './resized';
import { around, down, ellipse, group, path, rect } from './svg';

/* Faces and things to say something with, in a square of 72. */

const SIZE = 72;
/**
 * The tables below are filled while the module loads and their helpers read `INK` and `SIZE`, so
 * both constants have to stand above them.
 */
const INK = '#1b1410';
const line = (d: string, width = 3.2, stroke = INK): string =>
    path(d, { stroke, width, more: 'stroke-linecap="round" stroke-linejoin="round"' });

/** Drawn at the left eye, and mirrored for the right one. */
const both = (eye: string): string => eye + group(`transform="translate(${SIZE} 0) scale(-1 1)"`, eye);
/**
 * The white glint sits up and to the left of the pupil. Mirrored by `both`, an eye at 25 lands at
 * 47 (72 - 25) and its glint moves to the right side.
 */
const dot = (x = 25, y = 33): string =>
    ellipse(x, y, 3.7, 4.8, { fill: INK }) + ellipse(x - 1.2, y - 1.8, 1.3, 1.5, { fill: '#ffffff' });
/**
 * Eyes that look somewhere are drawn twice instead of mirrored: with `lookX` 4 the pupils stand at
 * 29 and 51, both looking right, while a mirrored one would stand at 43 and squint inwards.
 */
const ball = (x: number, y: number, lookX = 0, lookY = 0, size = 7.5): string =>
    ellipse(x, y, size, size, { fill: '#fbf6ea', stroke: INK, width: 2 }) +
    ellipse(x + lookX, y + lookY, 2.6, 2.8, { fill: INK });
/**
 * The path is drawn around 0 0, so `x` and `y` say where its origin lands, whatever the size.
 */
const heart = (x: number, y: number, size: number, fill = '#d8352f'): string =>
    path('M0 6C-9 0-7-7-3-7C-1-7 0-5 0-4C0-5 1-7 3-7C7-7 9 0 0 6z', {
        fill,
        more: `transform="translate(${x} ${y}) scale(${size})"`,
    });

/**
 * Eyes centre near x 25 and 47, on either side of the middle at 36. Symmetric ones go through
 * `both`, so their path describes the left eye alone; `wink`, `tiny` and those with a direction
 * place each eye themselves.
 */
const EYES = {
    open: both(dot()),
    happy: both(line('M19 35Q25 27 31 35')),
    shut: both(line('M19 32Q25 38 31 32')),
    wink: dot() + line('M41 34Q47 28 53 34'),
    wide: ball(25, 32) + ball(47, 32),
    up: ball(25, 32, 2, -3.5) + ball(47, 32, 2, -3.5),
    aside: ball(25, 32, 4) + ball(47, 32, 4),
    tiny: ball(25, 32, 0, 0, 9) + ball(47, 32, 0, 0, 6),
    love: heart(24, 32, 1.35) + heart(48, 32, 1.35),
    cross: both(line('M20 28L30 37M30 28L20 37')),
    squint: both(line('M20 27L30 32L20 37')),
    angry: both(dot(26, 35) + line('M18 25L31 30', 3.6)),
    worried: both(dot(25, 35) + line('M18 28Q24 22 30 24', 2.8)),
    tired: both(dot(25, 34) + line('M18 31H32', 4.2) + line('M20 41Q25 43 30 41', 1.8, '#7a4a20')),
    dizzy: both(line('M25 33a2 2 0 1 1 3 2a5 5 0 1 1 3-5', 2.4)),
    cool:
        rect(15, 26, 19, 12, { fill: INK, round: 4 }) +
        rect(38, 26, 19, 12, { fill: INK, round: 4 }) +
        line('M12 27H60') +
        line('M19 29L24 29M42 29L47 29', 1.8, '#8fb0c4'),
    goggles:
        rect(10, 25, 52, 5, { fill: '#3a2d20' }) +
        both(
            ellipse(25, 32, 10, 10, { fill: '#20262b' }) +
                ellipse(25, 32, 7, 7, { fill: around(0.4, 0.35, 0.7, '#b8ff9a', '#3f9a3c') }),
        ),
} as const;

/**
 * `more` is laid over the opening, as the tongue in `laugh` or the teeth in `bite`, and is not
 * clipped by it, so it has to fit inside by its own numbers.
 */
const open = (d: string, more = ''): string => path(d, { fill: '#5a1712', stroke: INK, width: 2.4 }) + more;

/**
 * The round mouths end their arc 0.1 beside its start, because SVG leaves out an arc whose two
 * ends are the same point; `z` closes the tiny gap. `none` is for faces whose extra takes the
 * place of the mouth, such as `zip` and `mask`.
 */
const MOUTHS = {
    smile: line('M25 46Q36 57 47 46'),
    grin: path('M22 44H50Q48 58 36 58T22 44z', { fill: '#fbf6ea', stroke: INK, width: 2.6 }) + line('M24 50H48', 1.6),
    laugh: open('M21 42H51Q49 61 36 61T21 42z', ellipse(36, 57, 8, 4, { fill: '#d8594c' })),
    flat: line('M27 50H45'),
    sad: line('M25 53Q36 43 47 53'),
    cry: open('M24 56Q36 40 48 56Q36 52 24 56z'),
    oh: open('M36 44a5.5 6.5 0 1 0 .1 0z'),
    scream: open('M36 42a8 10 0 1 0 .1 0z'),
    wavy: line('M24 50Q28 45 32 50T40 50T48 50'),
    smirk: line('M28 50Q40 53 47 45'),
    tongue: open('M24 45H48Q47 54 36 54T24 45z') + ellipse(38, 56, 6, 6.5, { fill: '#d8594c', stroke: INK, width: 2 }),
    kiss: line('M35 45Q42 47 36 50Q42 52 35 55', 2.8),
    teeth:
        rect(24, 45, 24, 10, { fill: '#fbf6ea', stroke: INK, width: 2.6, round: 4 }) +
        line('M30 45V55M36 45V55M42 45V55M24 50H48', 1.5),
    bite:
        open('M22 44Q36 48 50 44Q50 60 36 60T22 44z') +
        path('M26 46L29 52L32 46.6zM40 46.6L43 52L46 46zM30 58L33 53L36 59z', { fill: '#f0e8c8' }),
    drool: line('M26 48Q36 54 46 48') + path('M44 50Q49 57 45 60Q41 58 44 50z', { fill: '#8fd0e8' }),
    none: '',
} as const;

/**
 * The drop is moved first and scaled around its own origin, so a larger one stays at the same
 * place. The two of `joy` are set at 11 and 61, mirror images in a width of 72.
 */
const tear = (x: number, y: number, size = 1): string =>
    path('M0-7Q6 2 0 5Q-6 2 0-7z', {
        fill: down('#d8f2ff', '#5aa7d6'),
        more: `transform="translate(${x} ${y}) scale(${size})"`,
    });

/**
 * These lie over the eyes and the mouth, so what covers skin, such as `mask` or `bandage`, needs a
 * fill of its own. Only those that are alike on both sides can use `both`.
 */
const EXTRAS = {
    tear: tear(20, 46),
    tears: both(path('M20 38Q17 50 18 62L25 64Q24 50 28 38z', { fill: down('#bfe6fa', '#5aa7d6'), opacity: 0.9 })),
    joy: tear(11, 40, 1.3) + tear(61, 40, 1.3),
    sweat: tear(57, 20, 1.4),
    blush: both(ellipse(16, 44, 6, 3.6, { fill: '#e0533c', opacity: 0.5 })),
    sleep: line('M50 8H60L50 18H60', 3.4, '#e8f2fa') + line('M62 2H68L62 8H68', 2.4, '#e8f2fa'),
    steam: both(path('M4 50Q10 44 14 50Q10 56 4 50z', { fill: '#e8eef2', opacity: 0.85 })),
    bandage:
        path('M6 24L60 8L66 17L8 34z', { fill: '#efe6d2', stroke: INK, width: 1.6 }) +
        path('M30 18h9v9h-9z', { fill: '#c8372c', more: 'transform="rotate(-16 34 22)"' }),
    helmet:
        path('M4 29Q6 2 36 2T68 29Q36 20 4 29z', { fill: down('#8a9a5c', '#4c5a32'), stroke: INK, width: 2.4 }) +
        line('M14 26Q18 10 34 8', 2, '#b9c98a'),
    cap:
        path('M10 20Q14 2 36 2T62 20Q36 12 10 20z', { fill: down('#ffffff', '#c9d2d8'), stroke: INK, width: 2.2 }) +
        path('M33 4h6v4h4v5h-4v4h-6v-4h-4v-5h4z', { fill: '#d8352f', more: 'transform="translate(0 -1) scale(1 .9)"' }),
    mask:
        path('M14 42Q36 36 58 42Q58 62 36 66T14 42z', { fill: down('#e4edf2', '#9fb4c0'), stroke: INK, width: 2.2 }) +
        line('M20 49Q36 45 52 49M22 56Q36 53 50 56', 1.5, '#7d929e'),
    cigarette:
        path('M42 49L62 44L63 48L43 53z', { fill: '#f4efe4', stroke: INK, width: 1.5 }) +
        line('M64 40Q60 34 65 29T63 18', 2.2, '#c9d2d8') +
        ellipse(63, 46, 2.4, 2.4, { fill: '#ff8a3c' }),
    stitches: line('M44 14L56 24M46 20L50 15M50 23L54 18', 2.2, '#3c4a24'),
    scarf: path('M8 56Q36 70 64 56L66 66Q36 80 6 66z', { fill: down('#d8473a', '#8a2018'), stroke: INK, width: 2 }),
    hand:
        path('M30 58Q28 66 34 70H52Q60 66 56 58Q52 52 48 58L38 57Q30 54 30 58z', {
            fill: down('#ffd98a', '#c98a3c'),
            stroke: INK,
            width: 2,
        }) + line('M38 61H50M38 65H49', 1.5),
    salute: path('M50 14L70 4L72 10L56 22Q50 22 50 14z', { fill: down('#ffd98a', '#c98a3c'), stroke: INK, width: 2 }),
    zip: line('M24 50H48', 4, '#c9d2d8') + line('M26 47V53M30 47V53M34 47V53M38 47V53M42 47V53M46 47V53', 1.6),
} as const;

/**
 * One base colour is enough for a skin: `head` derives the light, the shade and the outline from
 * it.
 */
const [LIVING, DEAD, COLD, RED] = ['#f2b84a', '#8cab5a', '#7fb4d2', '#e0644a'];

/**
 * Exactly one pair of eyes and one mouth, then as many extras as wanted, none included. The keys
 * come from the tables, so a misspelled part fails to compile.
 */
type Face = [eyes: keyof typeof EYES, mouth: keyof typeof MOUTHS, ...extras: (keyof typeof EXTRAS)[]];

/**
 * The order of the layers counts: shadow, skin and outline first, then the features, and the
 * extras last in the order given, so `salute` lies over `helmet`. The shadow sits 3 lower than the
 * face and ends at 71, just inside the square of 72.
 */
const head = (skin: string, [eyes, mouth, ...extras]: Face): Drawing => ({
    width: SIZE,
    height: SIZE,
    body: [
        ellipse(36, 39, 32, 32, { fill: '#05070a', opacity: 0.55 }),
        ellipse(36, 36, 32, 32, { fill: around(0.38, 0.3, 0.75, lit(skin, 0.5), skin, lit(skin, -0.28)) }),
        ellipse(36, 36, 32, 32, { stroke: lit(skin, -0.6), width: 2.2 }),
        EYES[eyes],
        MOUTHS[mouth],
        ...extras.map((extra) => EXTRAS[extra]),
    ].join(''),
});

/* In the order of their ids: new ones go to the end. */

const faces: [skin: string, faces: Face[]][] = [
    [
        LIVING,
        [
            ['open', 'smile'],
            ['happy', 'laugh'],
            ['happy', 'laugh', 'joy'],
            ['squint', 'grin'],
            ['wink', 'smirk'],
            ['happy', 'smile', 'blush'],
            ['love', 'smile'],
            ['wink', 'kiss'],
            ['wink', 'tongue'],
            ['cool', 'smirk'],
            ['open', 'flat'],
            ['aside', 'flat'],
            ['up', 'flat'],
            ['tired', 'wavy'],
            ['shut', 'oh', 'sleep'],
            ['worried', 'sad'],
            ['worried', 'sad', 'tear'],
            ['shut', 'cry', 'tears'],
            ['wide', 'oh'],
            ['wide', 'scream'],
            ['worried', 'smile', 'sweat'],
            ['tiny', 'tongue'],
            ['cross', 'oh'],
            ['dizzy', 'wavy'],
            ['open', 'drool'],
            ['open', 'none', 'zip'],
            ['up', 'smirk', 'hand'],
            ['open', 'none', 'mask'],
            ['tired', 'flat', 'bandage'],
            ['open', 'smile', 'helmet'],
            ['angry', 'teeth', 'helmet'],
            ['open', 'flat', 'helmet', 'salute'],
            ['happy', 'smile', 'cap'],
            ['tired', 'flat', 'cigarette'],
            ['goggles', 'smirk'],
        ],
    ],
    [
        RED,
        [
            ['angry', 'sad'],
            ['angry', 'teeth', 'steam'],
        ],
    ],
    [COLD, [['squint', 'teeth', 'scarf']]],
    [
        DEAD,
        [
            ['tiny', 'bite', 'stitches'],
            ['tired', 'drool', 'stitches'],
            ['cross', 'tongue'],
            ['happy', 'grin', 'stitches'],
            ['love', 'bite'],
            ['shut', 'oh', 'sleep'],
        ],
    ],
];

/**
 * The order counts here as it does for the faces: an entry put in between moves all later ones.
 */
const things: [icon: string, color: string][] = [
    ['thumb-up', '#f2b84a'],
    ['thumb-down', '#f2b84a'],
    ['hand-ok', '#f2b84a'],
    ['fist', '#f2b84a'],
    ['shaking-hands', '#e8a860'],
    ['prayer', '#e8a860'],
    ['high-five', '#f2b84a'],
    ['hearts', '#e0453a'],
    ['shattered-heart', '#c8505a'],
    ['rose', '#e0453a'],
    ['flame', '#ff8a3c'],
    ['campfire', '#ff9a4c'],
    ['candle-light', '#ffd27a'],
    ['old-lantern', '#ffc45a'],
    ['light-bulb', '#ffe08a'],
    ['flashlight', '#b9c4cc'],
    ['moon', '#ffe6a0'],
    ['sun', '#ffc23c'],
    ['snowflake-1', '#9fd8f2'],
    ['raining', '#7fb4d2'],
    ['canned-fish', '#8fb4c4'],
    ['noodles', '#e8a860'],
    ['bread', '#d9a058'],
    ['coffee-cup', '#c9a07a'],
    ['beer-stein', '#f0b43c'],
    ['skull-crossed-bones', '#e8e0cc'],
    ['shambling-zombie', '#8cab5a'],
    ['barricade', '#c9903c'],
    ['wood-axe', '#b9c4cc'],
    ['bullets', '#e0b050'],
    ['unlit-bomb', '#8d97a0'],
    ['tank', '#8fa06a'],
    ['first-aid-kit', '#e0574a'],
    ['pocket-radio', '#c9a06a'],
    ['alarm-clock', '#e0644a'],
    ['key', '#f0c040'],
    ['cut-diamond', '#6fd3e8'],
    ['trophy-cup', '#f0b43c'],
    ['cat', '#e8a860'],
    ['clover', '#6fae4a'],
];

/**
 * The 44 faces take the places 0 to 43, so `thumb-up` is 44. A face added to any group, even as
 * its last, moves everything behind it by one; only an addition at the end of `things` leaves
 * every place as it was.
 */
export const emoji: readonly (() => Drawing)[] = [
    ...faces.flatMap(([skin, all]) => all.map((face) => () => head(skin, face))),
    ...things.map(
        ([icon, color]) =>
            () =>
                resized(goods({ kind: 'thing', icon, color }), SIZE),
    ),
];
