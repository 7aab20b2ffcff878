/*
 * Builds the backgrounds that other things lie on, once, on import. Metal with cut corners comes
 * from `plate`, which works out its own insets; flat paints, fades and bars come from `sheet`,
 * where the insets are given by hand as left, top, right, bottom. What lies within an inset keeps
 * its width when the picture is stretched, so strips and slanted corners belong there and plain
 * colour in the middle.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { across, around, down, ellipse, path, rect, type Paint } from '../svg';
import { type Cuts, type Metal, plate } from './plate';

/**
 * Used solid for strips in the bars and, through `faint`, as a see-through shade behind titles and
 * toasts.
 */
const INK = '#0b0d10';
const AMBER = '#f0a93c';
const DUSK = '#0a0c12';

/**
 * The rim is lightest at the top, so panels seem to stand out; `SUNK` turns this round.
 */
const STEEL: Metal = { face: ['#2f373f', '#262d34', '#20262c'], rim: ['#6f7c88', '#3d4751', '#2a3138'] };
/**
 * `dialog` borrows this rim, so a change here also recolours the edge of dialogs.
 */
const BRIGHT: Metal = { face: ['#4a555f', '#3c4650', '#333c45'], rim: ['#8d9ba8', '#56626d', '#3b454e'] };
/** Pressed into the ground: its lower edge catches the light. */
const SUNK: Metal = { face: ['#171b1f', '#1c2126', '#20262b'], rim: ['#0f1215', '#2b333a', '#4a555f'] };
/**
 * The rim brightens downwards as in `SUNK`, so a lit row still looks pressed in and changes only
 * its colour.
 */
const LIT: Metal = { face: ['#2a2216', '#33291a', '#40321c'], rim: ['#c98a2c', '#e6a742', '#ffd98c'] };

/**
 * The large cuts sit at the top left and bottom right. With a cut of 12 `plate` sets insets of 16,
 * which leaves 16 of its default 48 to stretch.
 */
const FRAME: Cuts = [12, 4, 12, 4];
/**
 * The light in `rank` has its outline written out by hand to follow these cuts on a plate 48 high.
 * Change both together, or the light will leave the face.
 */
const ROW: Cuts = [10, 4, 10, 4];

/** One paint all over; the parts named in `insets` keep their width. */
const sheet = (width: number, height: number, insets: Drawing['insets'], fill: Paint, more = ''): Drawing => ({
    width,
    height,
    insets,
    body: rect(0, 0, width, height, { fill }) + more,
});

/** The row of a winner: a medal's light from the left. */
const rank = (color: string): Drawing =>
    plate({
        width: 128,
        cuts: ROW,
        ...SUNK,
        marks: path('M3.5 9.5L9.5 3.5H110V44.5H7L3.5 41z', { fill: across(faint(color, 0.55), faint(color, 0)) }),
    });

/** The headline of a battle's end; it runs out to both sides. */
const banner = (color: string): Drawing => {
    // The colour is full between 0.4 and 0.6 of the width, x 128 to 192, and runs out to nothing
    // at both ends. The end stops use the same colour without opacity, so that the hue doesn't
    // shift on the way.
    const ends = (inner: string): Paint => across(faint(inner, 0), [0.4, inner], [0.6, inner], faint(inner, 0));
    // The lower line starts at 94 and is 2 high, so it ends exactly at the foot of 96.
    const lines = [0, 94].map((y) => rect(0, y, 320, 2, { fill: ends(lit(color, 0.75)) }));
    // Insets of 150 leave only x 150 to 170 to stretch. That lies inside the full colour, so a
    // wider banner keeps its fades as long as they were.
    return sheet(320, 96, [150, 8, 150, 8], ends(color), lines.join(''));
};

/** What things lie on: grounds, panels, rows, frames of windows. */
export const surfaces = {
    page: sheet(96, 160, [2, 2, 2, 2], down('#242a30', '#1b2025', '#16191d', '#1c1916')),
    bar: sheet(
        64,
        96,
        [4, 4, 4, 12],
        down('#3a434c', '#2c343b', '#20262b'),
        rect(0, 0, 64, 1.5, { fill: '#6b7783' }) +
            rect(0, 89, 64, 7, { fill: INK }) +
            rect(0, 90, 64, 2, { fill: AMBER, opacity: 0.75 }),
    ),
    'bar-bottom': sheet(
        64,
        96,
        [4, 12, 4, 4],
        down('#2c343b', '#171b1f'),
        rect(0, 0, 64, 3, { fill: INK }) + rect(0, 3, 64, 2, { fill: '#6b7783' }),
    ),
    panel: plate({ cuts: FRAME, ...STEEL }),
    'panel-light': plate({ cuts: FRAME, ...BRIGHT }),
    inset: plate({ cuts: ROW, ...SUNK }),
    'inset-lit': plate({ cuts: ROW, ...LIT }),
    'inset-dim': plate({ cuts: ROW, face: ['#15181b', '#181b1f'], rim: ['#0f1215', '#22282d'] }),
    'rank-1': rank('#f0b43c'),
    'rank-2': rank('#b9c6d2'),
    'rank-3': rank('#c9804a'),
    dialog: plate({
        width: 96,
        height: 96,
        cuts: [20, 6, 20, 6],
        face: ['#323a42', '#262c33', '#1e2328'],
        rim: BRIGHT.rim,
    }),
    'dialog-head': plate({
        width: 96,
        height: 64,
        cuts: [20, 6, 0, 0],
        face: ['#4a545e', '#38414a'],
        rim: ['#9aa8b5', '#5b6873', '#3b454e'],
        marks: rect(3, 59, 90, 2, { fill: AMBER, opacity: 0.8 }),
    }),
    title: sheet(
        96,
        40,
        [6, 4, 2, 4],
        across(faint(AMBER, 0.34), faint(AMBER, 0.08), faint(AMBER, 0)),
        rect(0, 0, 5, 40, { fill: down('#ffd27a', AMBER) }),
    ),
    'title-dark': sheet(96, 40, [2, 2, 2, 2], across(faint(INK, 0), faint(INK, 0.6), faint(INK, 0))),
    paper: plate({
        width: 64,
        height: 64,
        cuts: [3, 12, 3, 3],
        face: ['#d9cdb0', '#cbbd9c', '#b8a883'],
        rim: ['#efe6cf', '#9a8a66'],
    }),
    pill: plate({ cuts: [12, 12, 12, 12], face: ['#0f1214', '#171b1f'], rim: ['#0b0d10', '#333c44', '#56626d'] }),
    /** To be tinted, also over land of the same colour. */
    'pill-light': plate({
        cuts: [12, 12, 12, 12],
        face: ['#ffffff', '#a8a8a8'],
        rim: ['#2a2a2a', '#ffffff', '#e8e8e8'],
    }),
    tip: plate({ face: ['#20262b', '#181c20'], rim: ['#ffd27a', '#b87b26', '#7a5018'] }),
    toast: sheet(160, 48, [76, 4, 76, 4], across(faint(INK, 0), faint(INK, 0.88), faint(INK, 0.88), faint(INK, 0))),
    shade: sheet(8, 8, [2, 2, 2, 2], '#07090bb8'),
    /** Grows from the left, for words beside a picture. */
    dusk: sheet(
        256,
        8,
        undefined,
        across(faint(DUSK, 0), [0.3, faint(DUSK, 0.8)], [0.45, faint(DUSK, 0.92)], [0.6, DUSK], DUSK),
    ),
    'banner-win': banner('#7d4a12'),
    'banner-lose': banner('#38434e'),
    'bubble-left': plate({ cuts: [0, 10, 4, 10], face: ['#3a444d', '#323b43'], rim: ['#66727e', '#4a555f'] }),
    'bubble-right': plate({ cuts: [10, 0, 10, 4], face: ['#5a4826', '#4c3d21'], rim: ['#c08c3a', '#8a6427'] }),
    divider: sheet(96, 2, [2, 0, 2, 0], across('#66727e00', '#66727e', '#66727e00')),
    'fade-top': sheet(8, 48, [2, 0, 2, 0], down('#14171a', '#14171a00')),
    'fade-bottom': sheet(8, 48, [2, 0, 2, 0], down('#14171a00', '#14171a')),
    /** Light behind what a player has won. */
    glow: {
        width: 80,
        height: 80,
        body: ellipse(40, 40, 40, 40, { fill: around(0.5, 0.5, 0.5, '#ffe9b8e0', '#ffb84a70', '#ff9a2e00') }),
    },
} satisfies Record<string, Drawing>;
