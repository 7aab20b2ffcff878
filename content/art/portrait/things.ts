/*
 * Builds SVG markup for props as plain strings. Nearly all are assembled once, while the module
 * loads, so the paints, the small helpers and a prop reused by another must be declared above
 * their first use; a few are functions because their place or size comes from the caller. Y grows
 * downward, so negative values lie above the origin. Pieces are joined in painting order, where a
 * later one covers an earlier one: shafts, hoses and wings tend to come first so that heads and
 * bodies hide their ends. Reordering such a list changes the picture though no number changes.
 */
import { lit, mix } from '../color';
import { carved } from '../lettering';
import {
    across,
    around,
    between,
    blur,
    down,
    ellipse,
    group,
    num,
    path,
    polygon,
    rect,
    type Paint,
    type Point,
} from '../svg';
import { badge } from './clothes';
import { grown, type Guide } from './hair';
import { volume } from './light';
import { flames } from './place';

/* What people hold, drawn upright around the grip of their hand: some simple shapes each, made round, and one white streak. */

export const STEEL = across('#eef3f6', '#9fb0bd', '#56636f', '#2a323c');
/**
 * Listed from pale to dark like the other shared paints. It is also the default fill of pole, so a
 * new tint here recolours the shafts of the pennant, sledge, cleaver and shovel besides the props
 * that name it.
 */
export const WOOD = across('#d09a60', '#8a5a34', '#3f2618');
/**
 * Serves both as a fill and as a stroke: the watch case is filled with it, while the bars of the
 * bird cage and the ring at the horse's mouth are outlines drawn in it.
 */
export const BRASS = across('#fff0b8', '#e0a840', '#8a5a20');
const DARK = across('#59636e', '#2c333c', '#14181e');

/**
 * Has no fill of its own, just a stroke, and d may hold several separate lines, as the cleaver's
 * does. Round caps add half the width at both ends: 'M-12 -222v18' at width 4 paints 22 units, not
 * 18. It goes late in a prop's list, or the shapes after it would cover the shine.
 */
const streak = (d: string, width = 4, opacity = 0.75): string =>
    path(d, { stroke: '#ffffff', width, opacity, more: 'stroke-linecap="round"' });
/**
 * Takes two y positions, not a height, and top must be the smaller one, since bottom - top becomes
 * the height and SVG rejects a negative one. The shaft is centred on x = 0 with half the width as
 * corner radius, which makes the ends half circles: pole(-60, 50, 18) starts at x -9, is 110 tall
 * and has radius 9.
 */
const pole = (top: number, bottom: number, width = 14, fill: Paint = WOOD): string =>
    volume(4, rect(-width / 2, top, width, bottom - top, { fill, round: width / 2 }));
/**
 * SVG applies the right-hand transform first, so the content turns around its own origin and is
 * then moved to x, y. Draw the content around 0 0, otherwise it swings away in an arc. A positive
 * turn is clockwise, in degrees.
 */
const at = (x: number, y: number, turn: number, ...content: string[]): string =>
    group(`transform="translate(${num(x)} ${num(y)}) rotate(${num(turn)})"`, ...content);
/**
 * x and y are the top left corner, not the centre. The last two numbers are easily swapped: the
 * corner radius comes before the depth handed to volume, so a caller who wants another depth has
 * to state the radius too, as in WOOD, 5, 7.
 */
const box = (x: number, y: number, width: number, height: number, fill: Paint, round = 6, depth = 6): string =>
    volume(depth, rect(x, y, width, height, { fill, round }));

/** A lamp for dark cellars, in its cage. */
export const cageLamp = [
    pole(-60, 50, 18, across('#ffb04a', '#d8702a', '#6a2c10')),
    volume(4, path('M-17 -62H17L13 -42H-13z', { fill: DARK })),
    blur(9, ellipse(0, -104, 34, 48, { fill: '#ffd36a', opacity: 0.95 })),
    ellipse(0, -104, 25, 43, { fill: around(0.5, 0.6, 0.6, '#ffffff', '#fff2b8', '#ffc850') }),
    path('M-27 -66C-30 -120 -20 -152 0 -154C20 -152 30 -120 27 -66M0 -154V-64M-28 -92H28M-28 -120H28', {
        stroke: '#4a3220',
        width: 5,
    }),
].join('');

/**
 * The screen sits inside the case with a margin of 6 at the sides and 9 above and below: the case
 * runs from y -140 to -16, the screen from -131 to -25. The map index i runs from -2 to 2 as a
 * value, which puts the five stars at x -20, -10, 0, 10 and 20, centred without an offset.
 */
export const phone = [
    box(-32, -140, 64, 124, DARK, 11),
    rect(-26, -131, 52, 106, { fill: down('#fffaf0', '#f0e2d0'), round: 5 }),
    ellipse(0, -94, 20, 20, { fill: '#4fb85f' }),
    path('M-9 -94L-2 -87L10 -101', { stroke: '#ffffff', width: 5, more: 'stroke-linecap="round"' }),
    [-2, -1, 0, 1, 2].map((i) => badge('round-star', i * 10, -54, 11, '#f0a020')).join(''),
].join('');

/** On the rider's back; the bag is warmer than he is. */
export const hotBox = [
    box(-74, -66, 148, 150, across('#ffcf5a', '#f0a82a', '#a8641a'), 12, 10),
    box(-80, -82, 160, 40, across('#ff7a5a', '#d8402c', '#7a1c18'), 10, 7),
    badge('hot-meal', 0, 24, 92, '#7a3a18'),
].join('');

/**
 * The shaft ends at y -190, behind the disc that reaches down to -156, so its top never shows. The
 * steel disc of radius 60 under the yellow one of 52 leaves a rim 8 wide; both and the badge share
 * the centre 0 -216 and have to move together.
 */
export const busStop = [
    pole(-190, 200, 13, STEEL),
    box(-46, -146, 92, 30, across('#4f9a6a', '#1f5a3c'), 5),
    path('M-34 -136H34M-34 -126H14', { stroke: '#e8fff0', width: 4 }),
    volume(8, ellipse(0, -216, 60, 60, { fill: STEEL })),
    ellipse(0, -216, 52, 52, { fill: around(0.3, 0.25, 0.9, '#ffe890', '#f5b828', '#b87818') }),
    badge('bus', 0, -216, 74, '#3a2614'),
].join('');

/** Overdue for years. */
export const books = ['#3f7f86', '#c08a3a', '#5a7a4a', '#7a4a6a', '#a8442f']
    .map((color, i) =>
        at(
            26 + ((i * 7) % 5) * 2 - 4,
            -52 - i * 27,
            (i % 2 ? 2 : -2) + (i === 4 ? 3 : 0),
            box(-68, -13, 136, 26, across(lit(color, 0.25), color, lit(color, -0.5)), 4, 5),
            rect(-60, -8, 126, 15, { fill: across('#fff8e8', '#e8d8c0', '#a08c78') }),
            path('M-60 -3H66M-60 2H66', { stroke: '#b09a80', width: 1.2 }),
            rect(-70, -13, 12, 26, { fill: lit(color, 0.1), round: 4 }),
        ),
    )
    .join('');

/** Green drops that hang in the air like fog. */
export const sprayLance = [
    pole(-180, 120, 11, STEEL),
    volume(4, path('M-12 -176L12 -176L8 -206H-8z', { fill: BRASS })),
    blur(
        7,
        path('M-6 -210C-40 -240 -52 -300 -20 -316C10 -330 70 -320 74 -286C70 -250 20 -236 6 -210z', {
            fill: '#a8f04a',
            opacity: 0.9,
        }),
    ),
    [
        [-20, -258, 10],
        [4, -236, 8],
        [-4, -290, 13],
        [34, -268, 12],
        [56, -296, 8],
        [22, -302, 7],
        [2, -218, 6],
    ]
        .map(([x, y, size]) =>
            volume(3, ellipse(x!, y!, size!, size!, { fill: around(0.3, 0.3, 0.8, '#f4ffd0', '#b8f05a', '#5a9a2a') })),
        )
        .join(''),
].join('');

/**
 * The hose comes first and starts behind the body, which ends at x 38; just the part that bulges
 * to about x 60 stays visible. The cap on top runs from y -128 to -100 and so overlaps the body,
 * which begins at -104, by 4 units, leaving no gap at the neck.
 */
export const tank = [
    path('M20 -100C70 -130 64 -20 50 90', { stroke: '#3a4a3a', width: 10 }),
    volume(10, rect(-38, -104, 76, 210, { fill: across('#d8ff7a', '#8fc43a', '#3a6a1c'), round: 36 })),
    rect(-38, -30, 76, 32, { fill: across('#fff08a', '#f0c030', '#9a6a1c') }),
    badge('biohazard', 0, 40, 50, '#2a4a18'),
    box(-14, -128, 28, 28, STEEL, 6, 4),
].join('');

/** It came out in one piece. */
export const pliers = [
    volume(
        6,
        path('M-14 60C-26 0 -26 -40 -6 -84C8 -110 14 -140 4 -176M14 60C26 0 26 -40 6 -84C-8 -110 -14 -140 -4 -176', {
            stroke: STEEL,
            width: 15,
            more: 'stroke-linecap="round"',
        }),
    ),
    volume(4, ellipse(0, -92, 14, 14, { fill: STEEL })),
    ellipse(0, -92, 5, 5, { fill: '#2a323c' }),
    volume(
        6,
        path(
            'M-19 -216C-22 -240 -6 -244 0 -236C6 -244 24 -240 20 -214C18 -196 16 -170 9 -170C3 -170 4 -192 0 -192C-4 -192 -3 -170 -9 -170C-16 -170 -17 -196 -19 -216z',
            { fill: across('#ffffff', '#fff4dc', '#c8b49a') },
        ),
    ),
    streak('M-12 -222v18'),
].join('');

/**
 * Two strokes on one line make the links: the dark one is 10 wide, the light one 6, which leaves a
 * dark edge of 2 on both sides. Their dash patterns must stay equal or the edges drift off the
 * links. Despite its name, length is the y where the chain ends, and it starts at 10: 64 gives 54
 * units, three full links with their gaps and a fourth cut at 9.
 */
const chainLinks = (length: number): string =>
    path(`M0 10V${length}`, { stroke: '#2a323c', width: 10, more: 'stroke-dasharray="10 5"' }) +
    path(`M0 10V${length}`, { stroke: '#c8d4dc', width: 6, more: 'stroke-dasharray="10 5"' });

/** Teeth for those who don't look where they go. */
export const wolfTrap = [
    chainLinks(64),
    volume(
        5,
        path('M-70 112C-62 58 62 58 70 112M-70 112C-62 172 62 172 70 112', { stroke: STEEL, width: 10 }) +
            path(
                [-48, -29, -10, 10, 29, 48]
                    .map(
                        (x) =>
                            `M${x - 8} ${76 + (x * x) / 120}l8 -26l8 26zM${x - 8} ${148 - (x * x) / 120}l8 -26l8 26z`,
                    )
                    .join(''),
                { fill: STEEL },
            ),
    ),
    volume(3, ellipse(0, 108, 13, 8, { fill: BRASS })),
].join('');

/**
 * The barrel reaches down to y -20, but the wooden stock, painted after it, covers everything from
 * about -80 on. The join is therefore hidden, and the stock can't be made narrower than the
 * barrel's 16 without showing it.
 */
export const rifle = [
    volume(5, rect(-8, -210, 16, 190, { fill: STEEL, round: 5 })),
    volume(6, path('M-13 -80L13 -86L15 60C20 110 24 140 20 170H-24C-22 120 -16 80 -15 40z', { fill: WOOD })),
    rect(-3, -218, 8, 16, { fill: '#2a323c', round: 2 }),
].join('');

/**
 * Since a finished prop is just a string, the scope is appended to the plain rifle and lies over
 * its stock; any change to the rifle shows here too. The lens is centred at x -13, the middle of
 * the scope's box from -22 to -4, and sits on its upper edge at y -70.
 */
export const scopedRifle =
    rifle +
    box(-22, -70, 18, 96, DARK, 8, 4) +
    ellipse(-13, -70, 11, 5, { fill: '#9fe0ff' }) +
    streak('M-16 -50v50', 3, 0.4);

/** High above all heads: nobody was ever lost. */
export const pennant = [
    pole(-250, 190, 12),
    volume(
        7,
        path('M6 -250C40 -262 70 -236 122 -246L104 -210L124 -172C74 -166 40 -190 6 -176z', {
            fill: across('#ffb04a', '#f07a28', '#a8441c'),
        }),
    ),
    badge('footsteps', 50, -212, 56, '#fff4e0'),
].join('');
/**
 * Lies across instead of standing up, so it is shaded from top to bottom, and the radius of 28 is
 * half its height to round the two ends. The straps are centred at x -80 and 80 and stick out 2
 * units above and below the roll, which makes them look wound around it.
 */
export const rolledMat =
    volume(10, rect(-130, -28, 260, 56, { fill: down('#ffb070', '#d8702c', '#7a3014'), round: 28 })) +
    [-80, 80].map((x) => rect(x - 6, -30, 12, 60, { fill: '#3a2218' })).join('');

/** Half a city has met it. */
export const sledge = [
    pole(-180, 190, 17),
    box(-70, -236, 140, 94, across('#f0f4f6', '#a8b4be', '#5a6670', '#2c343c'), 14, 10),
    box(-20, -240, 40, 102, across('#ff6a4a', '#d8382a', '#7a1818'), 5, 5),
    path('M-52 -214l22 14M-58 -190l14 20M40 -222l16 26', { stroke: '#3a444c', width: 4, opacity: 0.6 }),
    streak('M-66 -226H-34', 5),
].join('');

/** So far from the middle of the ring, a key hangs by its bow. */
const key = (turn: number, color: Paint, size = 1): string =>
    at(
        0,
        70,
        turn,
        group(
            `transform="scale(${size})"`,
            volume(
                4,
                ellipse(0, 66, 15, 16, { stroke: color, width: 9 }) +
                    path('M-5 82H5V158H-5zM5 128H23V139H5zM5 146H19V157H5z', { fill: color }),
            ),
        ),
    );
/**
 * Keys are painted from the outermost turn inward, so the middle one, last in the list, lies on
 * top. They turn around 0 70, and a bow's centre is 66 further down: at turn 0 it stands at y 136
 * with radius 16, so its upper edge meets the ring's lowest point at 66 + 54 = 120. The list mixes
 * numbers and paints, hence the casts. Scaling by big happens around the origin, so the place of
 * the grip stays put.
 */
export const keyRing = (big = 1): string =>
    group(
        `transform="scale(${big})"`,
        volume(4, ellipse(0, 66, 54, 54, { stroke: STEEL, width: 9 })),
        [
            [66, BRASS],
            [-66, STEEL],
            [33, across('#ffb080', '#c0683a', '#5a2a18')],
            [-33, BRASS],
            [0, STEEL],
        ]
            .map(([turn, color]) => key(turn as number, color as Paint))
            .join(''),
    );

/**
 * The two curves are relative and rise 46 and 34 units, 80 together, so a wisp begun at -14 -96
 * ends at -12 -176. The gradient is given in absolute points over the same 80 units; if the curves
 * get taller, the y - 80 has to follow.
 */
const steam = (x: number, y: number): string =>
    path(`M${x} ${y}c-16 -18 14 -26 0 -46c-10 -16 6 -24 2 -34`, {
        stroke: between([x, y], [x, y - 80], '#fff4ec', '#b8b0cc'),
        width: 6,
        more: 'stroke-linecap="round"',
    });

/** The coffee is older than the night. */
export const mug = [
    path('M-34 -54C-64 -60 -68 -8 -32 -12', { stroke: '#dfe6ec', width: 12 }),
    box(-38, -76, 84, 96, across('#ffffff', '#e8eef2', '#8a98a8'), 8, 8),
    ellipse(4, -76, 42, 9, { fill: '#5a3420', stroke: '#2a5a9a', width: 4 }),
    badge('star-formation', 4, -30, 40, '#2a5a9a'),
    steam(-14, -96) + steam(18, -100),
].join('');
/**
 * All stripes are one path of slanted blocks, exactly as wide as the post so that none juts out. A
 * block is 36 tall on either side and drops 24 from left to right; with a step of 76 this leaves
 * 40 of the pale post between them. The first begins at y -390 and the eighth ends at 202, inside
 * the post's -400 to 220.
 */
export const barrier =
    volume(6, rect(-14, -400, 28, 620, { fill: '#f6efe8' })) +
    path(
        Array.from(
            { length: 8 },
            (_, i) => `M-14 ${-390 + i * 76}L14 ${-366 + i * 76}V${-330 + i * 76}L-14 ${-354 + i * 76}z`,
        ).join(''),
        { fill: '#d83a2c' },
    );

/** He has one more somewhere. */
export const cards = [
    ['hearts', '#d8342a'],
    ['spades', '#1c1a22'],
    ['diamonds', '#d8342a'],
    ['clubs', '#1c1a22'],
    ['spades', '#1c1a22'],
]
    .map(([suit, color], i) =>
        at(
            0,
            10,
            -46 + i * 21,
            box(-34, -140, 68, 102, '#fffaf0', 7, 4),
            badge(suit!, 0, -88, 38, color!),
            badge(suit!, -22, -126, 14, color!),
        ),
    )
    .join('');

/** Served at the end of the last round. */
export const burningBottle = [
    flames(0, -116, 60),
    volume(
        7,
        path('M-9 -112H9V-70C10 -46 28 -42 28 -12V52Q28 60 20 60H-20Q-28 60 -28 52V-12C-28 -42 -10 -46 -9 -70z', {
            fill: across('#8ad06a', '#3a8a3c', '#12401c'),
        }) + rect(-28, 0, 56, 42, { fill: across('#ffe8a8', '#d8a040', '#7a4a18') }),
    ),
    path('M-12 -128C-4 -134 8 -132 12 -126L10 -96H-10z', { fill: '#fff4e0' }),
    streak('M-17 -26V-8', 5, 0.7),
].join('');

/**
 * Five rows of six: the remainder of i gives the column, the whole quotient the row, and odd rows
 * shift by 8 to nest like a comb. For i = 8 that is column 2 in row 1: x = -42 + 34 + 8 = 0 and y
 * = -148 + 20 = -128. The Point return type keeps each pair a tuple, so its numbers can be
 * unpacked without the checks that plain arrays need.
 */
const CELLS = Array.from({ length: 30 }, (_, i): Point => [
    -42 + (i % 6) * 17 + (Math.floor(i / 6) % 2) * 8,
    -148 + Math.floor(i / 6) * 20,
]);
/**
 * The top bar is wider than the frame, 140 against 124, and overlaps it by 4 so that no gap opens.
 * The wax leaves 10 units of wood at the sides and 14 below. The drip comes last because it runs
 * from the wax's lower edge at y -44 over the wood and out beneath it to -6.
 */
export const honeycomb = [
    box(-70, -176, 140, 20, WOOD, 5),
    box(-62, -160, 124, 130, WOOD, 5, 7),
    rect(-52, -156, 104, 112, { fill: around(0.3, 0.3, 0.9, '#ffe07a', '#f0a828', '#a8641a') }),
    CELLS.map(([x, y]) => ellipse(x, y, 7, 7, { fill: '#c87a1c', stroke: '#ffe89a', width: 1.6 })).join(''),
    volume(3, path('M-20 -44C-16 -20 -18 -6 -14 -6C-8 -6 -10 -24 -4 -44z', { fill: '#f0a828' })),
].join('');
/**
 * x and y are the middle of the body. With turn 0 the head, at x -14, points left; larger turns go
 * clockwise. The wings are painted first so the body covers their roots. The stripe at x 8 is
 * shorter than the other two because the oval is narrower there, about 7.8 to either side, and a
 * longer one would stick out.
 */
export const bee = (x: number, y: number, turn = 0): string =>
    at(
        x,
        y,
        turn,
        ellipse(-5, -11, 7, 10, { fill: '#e8f4ff' }) + ellipse(6, -11, 7, 10, { fill: '#d0e0f4' }),
        ellipse(0, 0, 14, 9.5, { fill: around(0.35, 0.3, 0.8, '#ffe060', '#f0b020') }),
        path('M-5 -9V9M2 -9V9M8 -7V7', { stroke: '#2a1a14', width: 4 }),
        ellipse(-14, 0, 4, 5, { fill: '#2a1a14' }),
    );

/** The ambulance needs no other key. */
export const steeringWheel = [
    volume(7, ellipse(88, 0, 88, 88, { stroke: DARK, width: 21 })),
    volume(5, path('M8 -6H64L80 14L78 84H98L100 14L112 -6H168V12L118 24H58L8 12z', { fill: DARK })),
    volume(5, ellipse(88, 4, 27, 27, { fill: '#d8382a' })),
    path('M88 -12V20M72 4H104', { stroke: '#ffffff', width: 9 }),
].join('');
/**
 * The arms cross at 0 -84, and the rivet is painted there afterwards to hide the crossing. They
 * aren't mirror images above it: both tips lean to the right, ending at x 12 and x 2, which holds
 * the jaws 10 apart. The finger rings have a stroke and no fill, so what lies behind shows through
 * them.
 */
export const clamp = [
    volume(
        5,
        path('M-7 10C-16 -30 -16 -60 0 -84L12 -150M7 10C16 -30 16 -60 0 -84L2 -150', {
            stroke: STEEL,
            width: 9,
            more: 'stroke-linecap="round"',
        }),
    ),
    volume(3, ellipse(0, -84, 8, 8, { fill: STEEL })),
    volume(
        3,
        ellipse(-13, 34, 15, 18, { stroke: STEEL, width: 7 }) + ellipse(15, 34, 15, 18, { stroke: STEEL, width: 7 }),
    ),
].join('');

/** She tells the bullet. */
export const windGauge = [
    pole(-200, 150, 11, STEEL),
    path('M-62 -196L60 -214M0 -204L10 -236', { stroke: '#8a98a4', width: 7 }),
    [
        [-66, -194],
        [64, -214],
        [10, -244],
    ]
        .map(
            ([x, y]) =>
                volume(6, ellipse(x!, y!, 25, 24, { fill: around(0.3, 0.3, 0.9, '#ffb898', '#c85a38', '#5a2014') })) +
                ellipse(x! + 5, y! + 2, 13, 15, { fill: '#4a1a14' }),
        )
        .join(''),
    volume(
        5,
        path('M4 -140C34 -156 56 -124 92 -140L84 -122L94 -104C62 -98 40 -118 4 -108z', {
            fill: across('#fff08a', '#f0c030', '#a87a1c'),
        }),
    ),
].join('');

/**
 * The white cutting edge repeats the first curve of the head, from -92 -228 to -88 -112, number
 * for number. Reshape both paths together, or red will show outside the edge. Both sit in one
 * volume call so they are treated as a single piece of metal.
 */
export const fireAxe = [
    pole(-190, 210, 16, across('#d8a060', '#a8683a', '#4a2a18')),
    volume(
        8,
        path(
            'M10 -196L-30 -190C-58 -208 -78 -222 -92 -228C-104 -196 -104 -146 -88 -112C-72 -128 -54 -142 -30 -150L10 -146L58 -170z',
            { fill: across('#ff8a6a', '#d83a2a', '#7a1a18') },
        ) + path('M-92 -228C-104 -196 -104 -146 -88 -112L-76 -122C-88 -150 -88 -192 -78 -220z', { fill: '#fff4ec' }),
    ),
    streak('M-60 -190C-66 -176 -66 -164 -60 -152', 4, 0.5),
].join('');

/**
 * The handle ends at y -60, 10 units inside the head, which hides the joint. Round caps lengthen
 * the slots by 4 at both ends, so one from -35 to 37 paints from -39 to 41 and still fits the
 * head's half width of 42. The top slot is shorter because the head curves in there.
 */
export const microphone = [
    pole(-60, 90, 22, DARK),
    volume(8, rect(-42, -176, 84, 126, { fill: across('#ffffff', '#c8ccd8', '#6a7080', '#3a3e4c'), round: 38 })),
    path('M-26 -152H28M-33 -134H35M-35 -116H37M-35 -98H37', {
        stroke: '#2c2832',
        width: 8,
        more: 'stroke-linecap="round"',
    }),
    rect(-42, -88, 84, 14, { fill: across('#ff8a6a', '#f04a34', '#a82a24') }),
].join('');

/** The strongest piece on his side of the river. */
export const chariot = (): string =>
    [
        volume(8, ellipse(0, -88, 60, 60, { fill: around(0.3, 0.25, 0.9, '#ffe0a8', '#e0a860', '#8a5a30') })),
        ellipse(0, -88, 47, 47, { stroke: '#b83424', width: 4 }),
        group('transform="translate(0 -88)"', path(carved('車', 68), { fill: '#b83424' })),
    ].join('');
/**
 * The bird is painted after the bars and so appears in front of them. The floor goes last: it
 * spans y 84 to 100 and covers the lower ends of the bars at 90. The hanger reaches 2 units below
 * the crown at -122, so the two stay joined.
 */
export const birdCage = [
    path('M0 -170V-120', { stroke: '#c8942e', width: 5 }),
    volume(
        4,
        path(
            'M-56 90V-40C-56 -100 -30 -122 0 -122C30 -122 56 -100 56 -40V90M-28 90V-50C-28 -90 -16 -118 0 -122C16 -118 28 -90 28 -50V90M0 -122V90M-56 -20H56',
            { stroke: BRASS, width: 5 },
        ),
    ),
    volume(
        4,
        path('M-34 44C-40 16 -10 2 6 14C14 0 34 6 32 22L44 28L32 34C28 56 2 66 -14 56L-46 62z', {
            fill: around(0.3, 0.25, 0.9, '#fff08a', '#f5c430', '#b07a18'),
        }),
    ),
    ellipse(20, 20, 3.4, 3.4, { fill: '#2a1a10' }),
    box(-64, 84, 128, 16, BRASS, 6),
].join('');

/** It has never been late. */
export const pocketWatch = [
    volume(4, ellipse(0, -158, 13, 15, { stroke: BRASS, width: 7 })),
    box(-9, -150, 18, 20, BRASS, 4, 3),
    volume(9, ellipse(0, -74, 66, 66, { fill: BRASS })),
    ellipse(0, -74, 53, 53, { fill: around(0.35, 0.3, 0.9, '#ffffff', '#fff4dc', '#d8c0a0') }),
    Array.from({ length: 12 }, (_, i) =>
        at(0, -74, i * 30, rect(-2, -49, i % 3 ? 3 : 5, i % 3 ? 8 : 13, { fill: '#3a2418' })),
    ).join(''),
    path('M0 -74V-108M0 -74L26 -60', { stroke: '#1c1216', width: 6, more: 'stroke-linecap="round"' }),
    ellipse(0, -74, 5, 5, { fill: '#c8302a' }),
].join('');
/**
 * The arm turns around 0 -150, near its right end, since its box runs from x -120 to 12. Turning
 * it 12 degrees clockwise lifts the left end by about 120 * sin 12° = 25 units, and the chevron
 * turns along because it is in the same group. Each lamp is shaded from its own colour mixed with
 * white, so a new lamp needs just a y and one colour.
 */
export const railwaySignal = [
    pole(-180, 340, 20, across('#f0f0f4', '#a0a4b0', '#4a4c58')),
    at(
        0,
        -150,
        12,
        box(-120, -24, 132, 46, across('#ff7a5a', '#e03a2a', '#8a1c18'), 4),
        path('M-104 -24L-86 -1L-104 22H-84L-66 -1L-84 -24z', { fill: '#fff4ec' }),
    ),
    [
        [-76, '#ff4a34'],
        [-30, '#2a6a3c'],
    ]
        .map(
            ([y, color]) =>
                volume(5, ellipse(0, y as number, 24, 24, { fill: '#23262c' })) +
                ellipse(0, y as number, 16, 16, {
                    fill: around(0.4, 0.35, 0.8, mix(color as string, '#ffffff', 0.6), color as string),
                }),
        )
        .join(''),
].join('');

/** It has never needed a second cut. */
export const cleaver = [
    pole(-54, 46, 24),
    volume(
        8,
        path('M-62 -238C-30 -250 40 -244 62 -230L54 -54C30 -50 0 -50 -14 -58L-58 -72C-66 -120 -68 -190 -62 -238z', {
            fill: between([-50, -240], [50, -60], '#ffffff', '#c0ccd4', '#6a7884', '#3a444e'),
        }) + path('M-62 -238C-68 -190 -66 -120 -58 -72L-42 -68C-50 -120 -52 -190 -46 -241z', { fill: '#ffffff' }),
    ),
    ellipse(38, -212, 11, 11, { fill: '#23181c' }),
    path('M-34 -140L-20 -126L-32 -108', { stroke: '#4a5660', width: 4 }),
    streak('M-4 -222L0 -90M12 -226L18 -110', 5, 0.4),
].join('');

/** Signed for, and never given back. */
export const vanDoor = [
    box(-92, -240, 184, 540, across('#c8d0d8', '#8a949e', '#4a525c', '#2a3038'), 20, 11),
    rect(-70, -218, 140, 108, { fill: '#1a2028', round: 10 }),
    path('M-46 -218V-110M-16 -218V-110M16 -218V-110M46 -218V-110', { stroke: STEEL, width: 12 }),
    path('M-78 -88H78V270H-78z', { stroke: '#2a323a', width: 3, opacity: 0.6 }),
    badge('cash', 20, 74, 74, '#e8c04a'),
    path('M-40 140l34 12M-30 160l40 10M30 -60l24 18', { stroke: '#f0f4f6', width: 4, opacity: 0.6 }),
    [-80, 80].map((x) => [-226, -96, 60, 220].map((y) => ellipse(x, y, 5, 5, { fill: '#dfe6ea' })).join('')).join(''),
].join('');

/** The fastest car in town; runs on grass. */
export const horse = [
    volume(
        14,
        path('M-26 -150C30 -170 78 -120 96 -40C112 60 116 200 130 400H-40C-30 260 -18 140 -34 20z', {
            fill: between([-60, 0], [120, 60], '#b8744a', '#8a4a2a', '#4a2418'),
        }),
    ),
    volume(
        8,
        path(
            'M8 -212C50 -190 96 -110 108 0C114 100 116 200 120 300L82 300C90 160 84 20 60 -60C44 -110 24 -150 8 -190z',
            { fill: across('#3a2c34', '#1c1620', '#0c0a10') },
        ),
    ),
    volume(
        11,
        path(
            'M-22 -196L-6 -252L14 -196C50 -176 58 -120 38 -70C14 -14 -50 -6 -76 20C-92 72 -136 92 -170 70C-196 48 -190 14 -166 -16C-134 -60 -110 -130 -70 -170C-56 -184 -40 -192 -22 -196z',
            {
                fill: between([-150, -60], [40, 20], '#e0a070', '#a85f38', '#6a3420'),
            },
        ),
    ),
    path('M-60 -170C-90 -130 -120 -70 -138 -26L-126 -30C-100 -70 -76 -120 -52 -166z', { fill: '#fff0dc' }),
    path('M-92 -118L-14 -104M6 -168C-20 -100 -50 -40 -72 18M-184 8C-150 22 -110 20 -74 14C-50 -10 -10 -24 24 -22', {
        stroke: '#3a1c14',
        width: 11,
    }),
    ellipse(-56, -84, 15, 17, { fill: '#120a10' }),
    ellipse(-62, -91, 5, 5, { fill: '#ffffff' }),
    volume(3, ellipse(-72, 16, 14, 14, { stroke: BRASS, width: 8 })),
    ellipse(-168, 42, 7, 10, { fill: '#2a1010' }),
].join('');
/**
 * Leaves the first point downward and arrives at the second from above, because the control points
 * lie 60 below the one and 60 above the other. The tail then runs 14 to the right and down to y
 * 400, a fixed height and not a length, so the second point should lie above that. From 0 0 to 40
 * 200, the controls are -20 60 and 30 140 and the line ends at 54 400.
 */
export const reins = ([x, y]: Point, [toX, toY]: Point): string =>
    path(`M${x} ${y}C${x - 20} ${y + 60} ${toX - 10} ${toY - 60} ${toX} ${toY}L${toX + 14} 400`, {
        stroke: '#8a5c3a',
        width: 8,
    });

/** It was only for show, until the last night. */
export const spear = [
    pole(-220, 220, 13, across('#ff8a6a', '#c8342a', '#5a1418')),
    volume(5, path('M0 -330C18 -290 20 -260 10 -228H-10C-20 -260 -18 -290 0 -330z', { fill: STEEL })),
    volume(
        5,
        grown(
            {
                guides: [
                    [-8, -226, -40, -216, -44, -180, -34, -130],
                    [0, -228, 0, -200, 0, -170, 0, -118],
                    [8, -226, 40, -216, 44, -180, 34, -130],
                ] as Guide[],
                count: 30,
                width: 9,
                jitter: 8,
            },
            '#e04a34',
        ),
    ),
    box(-12, -234, 24, 14, BRASS, 4, 3),
].join('');
/** Four flags that fan out from his back: a general's. */
export const flags = [
    [-42, '#e8b840'],
    [-64, '#3a9a5a'],
    [42, '#e8b840'],
    [64, '#3a7ac0'],
]
    .map(([turn, color]) =>
        at(
            10,
            170,
            turn as number,
            rect(-3, -262, 6, 262, { fill: BRASS }),
            volume(
                6,
                polygon(
                    [
                        [-46, -262],
                        [46, -262],
                        [0, -168],
                    ],
                    { fill: color as string },
                ),
            ),
            polygon(
                [
                    [-32, -253],
                    [32, -253],
                    [0, -188],
                ],
                { stroke: '#ffe9a0', width: 4 },
            ),
        ),
    )
    .join('');
/**
 * Each curve is stroked twice: a solid brown 15 wide, then pale dashes 12 wide, which leaves 1.5
 * of brown along both sides and brown bars in the gaps. The dashes must keep flat ends; round caps
 * would add 6 at each end and close the gaps of 10.
 */
export const feathers = ['M-10 -170C-60 -250 -150 -270 -214 -214', 'M40 -170C90 -262 180 -262 226 -190']
    .map(
        (d) =>
            path(d, { stroke: '#5a3018', width: 15, more: 'stroke-linecap="round"' }) +
            path(d, { stroke: '#f0d09a', width: 12, more: 'stroke-dasharray="8 10"' }),
    )
    .join('');

/** He takes them home with it. */
export const lantern = [
    path('M-30 66C-30 10 30 10 30 66', { stroke: '#8a6a3a', width: 8 }),
    volume(5, path('M-46 76L-26 50H26L46 76z', { fill: across('#c89a5a', '#7a5230', '#3a2418') })),
    blur(14, rect(-46, 70, 92, 100, { fill: '#ffc040', opacity: 0.85, round: 20 })),
    rect(-36, 76, 72, 84, { fill: around(0.5, 0.55, 0.65, '#fffbe8', '#ffd86a', '#e08a20') }),
    flames(0, 146, 21),
    path('M-36 76V160M36 76V160M0 76V160M-36 116H36', { stroke: '#4a3020', width: 7 }),
    box(-46, 156, 92, 18, across('#c89a5a', '#7a5230', '#3a2418'), 5),
].join('');
/**
 * The blade is painted over the shaft, whose top at y -140 lies above the blade's lower edge,
 * about -126 in the middle, so they overlap by some 14 units. The blade's gradient is tied to
 * points within its own outline and needs moving with it.
 */
export const shovel = [
    pole(-140, 300, 16),
    volume(
        9,
        path('M0 -276C34 -250 48 -200 44 -132C16 -124 -16 -124 -44 -132C-48 -200 -34 -250 0 -276z', {
            fill: between([-40, -250], [40, -140], '#ffffff', '#aebcc8', '#5a6874', '#3a444e'),
        }),
    ),
    path('M4 -240V-140', { stroke: '#4a5660', width: 7 }),
    streak('M-26 -160C-28 -200 -20 -226 -8 -246', 5, 0.7),
].join('');

/** Everybody gets the same: a full one. */
export const ladle = [
    pole(-170, 100, 17, STEEL),
    volume(8, path('M-72 -196C-70 -146 -36 -130 0 -130C36 -130 70 -146 72 -196z', { fill: STEEL })),
    ellipse(0, -196, 72, 16, { fill: across('#ffffff', '#b8c4cc', '#5a6670') }),
    ellipse(0, -194, 61, 11, { fill: across('#ffd08a', '#e09a40', '#a8642a') }),
    path('M-46 -197C-16 -190 16 -190 46 -197', { stroke: '#fff0c8', width: 4 }),
    steam(-30, -220) + steam(4, -226) + steam(36, -220),
].join('');
/**
 * Each basket takes its height from one y: the box spans y - 34 to y + 38, 72 units, and steps of
 * 76 leave 4 between baskets. The lowest ends at 104, the same 4 above the tray, and the lid's rim
 * at -124 keeps that distance from the top one. Ten slats, 10 wide and 18 apart, let 8 units of
 * the dark band show between them.
 */
export const steamers = [
    box(-96, 108, 192, 14, STEEL, 4),
    path('M-82 120V330M82 120V330', { stroke: STEEL, width: 13 }),
    [66, -10, -86]
        .map(
            (y) =>
                box(-92, y - 34, 184, 72, across('#f0c888', '#b8804a', '#5a3420'), 12, 8) +
                rect(-88, y - 16, 176, 32, { fill: '#7a4a28' }) +
                path(Array.from({ length: 10 }, (_, i) => `M${-80 + i * 18} ${y - 15}V${y + 15}`).join(''), {
                    stroke: '#e0b070',
                    width: 10,
                }),
        )
        .join(''),
    volume(7, path('M-98 -124C-60 -158 60 -158 98 -124z', { fill: across('#f0c888', '#b8804a', '#5a3420') })),
    volume(4, ellipse(0, -158, 17, 13, { fill: WOOD })),
].join('');

/** May be borrowed, if he likes you. */
export const tiger = [
    volume(
        13,
        path('M-90 90C-120 180 -110 300 -104 420H130C140 300 130 180 96 84z', {
            fill: between([-100, 100], [130, 200], '#ffb45a', '#e8842c', '#a84a1c'),
        }),
    ),
    path(
        'M-104 200C-70 196 -50 210 -34 226M-106 260C-70 258 -52 270 -38 284M124 190C90 190 70 204 56 220M130 250C96 250 76 262 62 278',
        { stroke: '#3a1c18', width: 13, opacity: 0.85, more: 'stroke-linecap="round"' },
    ),
    volume(7, path('M-88 -62C-112 -110 -76 -128 -46 -96zM88 -62C112 -110 76 -128 46 -96z', { fill: '#f09a3c' })),
    path('M-82 -74C-94 -104 -74 -108 -56 -92zM82 -74C94 -104 74 -108 56 -92z', { fill: '#ffdcc0' }),
    volume(
        12,
        grown(
            {
                guides: [
                    [-70, 10, -100, 20, -120, 40, -128, 66],
                    [-66, 50, -90, 66, -100, 86, -98, 108],
                    [-50, 80, -60, 96, -64, 108, -56, 124],
                ] as Guide[],
                count: 14,
                width: 17,
                jitter: 8,
            },
            '#fff0dc',
        ) +
            grown(
                {
                    guides: [
                        [70, 10, 100, 20, 120, 40, 128, 66],
                        [66, 50, 90, 66, 100, 86, 98, 108],
                        [50, 80, 60, 96, 64, 108, 56, 124],
                    ] as Guide[],
                    count: 14,
                    width: 17,
                    jitter: 8,
                },
                '#f0dcc4',
            ) +
            path('M-94 0C-100 -66 -50 -106 0 -106C50 -106 100 -66 94 0C92 60 50 104 0 104C-50 104 -92 60 -94 0z', {
                fill: around(0.32, 0.25, 0.85, '#ffd08a', '#f5943a', '#b8541f'),
            }),
    ),
    path('M-50 34C-62 70 -30 100 0 96C30 100 62 70 50 34C30 16 -30 16 -50 34z', {
        fill: around(0.4, 0.3, 0.8, '#ffffff', '#fff0e0', '#d8b8a0'),
    }),
    path(
        'M-12 -104C-8 -84 -8 -74 0 -62C8 -74 8 -84 12 -104zM-44 -94C-36 -74 -28 -66 -18 -60C-22 -76 -24 -86 -26 -100zM44 -94C36 -74 28 -66 18 -60C22 -76 24 -86 26 -100zM-94 -14C-80 -12 -70 -6 -62 4C-74 4 -84 6 -94 10zM94 -14C80 -12 70 -6 62 4C74 4 84 6 94 10zM-90 30C-76 26 -66 30 -58 38C-70 42 -78 46 -84 52zM90 30C76 26 66 30 58 38C70 42 78 46 84 52z',
        { fill: '#3a1c18', opacity: 0.88 },
    ),
    [-40, 40]
        .map(
            (x) =>
                path(`M${x - 20} -8C${x - 10} -26 ${x + 12} -26 ${x + 20} -10C${x + 12} 6 ${x - 12} 6 ${x - 20} -8z`, {
                    fill: '#2a1214',
                }) +
                ellipse(x, -10, 11.5, 11, { fill: around(0.5, 0.7, 0.6, '#f8ff9a', '#a8c83a', '#4a6a1c') }) +
                ellipse(x, -10, 4.6, 6.5, { fill: '#0c0808' }) +
                ellipse(x - 4, -14, 3.4, 3.4, { fill: '#ffffff' }),
        )
        .join(''),
    path('M-17 30C-8 24 8 24 17 30C14 44 4 48 0 50C-4 48 -14 44 -17 30z', {
        fill: around(0.4, 0.3, 0.8, '#ffb0a0', '#e0605a', '#8a2c34'),
    }),
    path('M0 50V62M0 62C-10 76 -26 74 -32 64M0 62C10 76 26 74 32 64', {
        stroke: '#4a2420',
        width: 5,
        more: 'stroke-linecap="round"',
    }),
].join('');

/** It still finds them up there. */
export const telescope = [
    volume(6, rect(-21, -60, 42, 140, { fill: BRASS, round: 6 })),
    volume(7, rect(-29, -170, 58, 120, { fill: BRASS, round: 6 })),
    volume(8, rect(-38, -300, 76, 146, { fill: across('#5a7ac8', '#2a4488', '#141c48'), round: 6 })),
    box(-42, -172, 84, 16, BRASS, 5, 4),
    box(-43, -312, 86, 20, BRASS, 6, 5),
    ellipse(0, -313, 36, 10, { fill: around(0.35, 0.4, 0.7, '#ffffff', '#a8e0ff', '#3a6ac0') }),
    badge('star-formation', 0, -228, 60, '#ffe08a'),
    streak('M-26 -288V-190', 5, 0.35),
].join('');

/** Everybody stands on it, sooner or later. */
export const schedule = [
    volume(
        7,
        path('M-52 -212H58C54 -120 58 0 54 90C50 150 60 190 30 214C-6 206 0 150 -34 140C-46 60 -40 -100 -52 -212z', {
            fill: across('#fffdf4', '#f4e8d0', '#b8a488'),
        }),
    ),
    volume(4, rect(-62, -224, 130, 22, { fill: BRASS, round: 11 })),
    Array.from(
        { length: 6 },
        (_, i) =>
            path(`M-24 ${-174 + i * 27}H${36 - (i % 3) * 10}`, { stroke: '#6a5a50', width: 5 }) +
            path(`M-42 ${-176 + i * 27}l5 6l9 -13`, { stroke: '#d8302a', width: 4.4 }),
    ).join(''),
].join('');
/**
 * Stands with the nib upward, its tip at y -128. The brass band is 17 wide on a barrel of 16, so
 * it juts out half a unit on each side, and the nib's base at -68 overlaps the barrel's top at -70
 * to close the joint.
 */
export const pen = [
    volume(4, rect(-8, -70, 16, 130, { fill: across('#5a6070', '#23262e', '#0c0e12'), round: 6 })),
    rect(-8.5, -30, 17, 9, { fill: BRASS }),
    volume(4, path('M-9 -68H9C10 -90 4 -110 0 -128C-4 -110 -10 -90 -9 -68z', { fill: BRASS })),
    path('M0 -124V-90', { stroke: '#4a3010', width: 2.4 }),
].join('');
