/*
 * Draws backgrounds as SVG strings on a canvas 600 wide and 720 high, with y growing downwards.
 * Functions draw reusable pieces such as towers, bulbs, hills or flames; the constants put these
 * together into whole scenes or parts of them. The constants are built once, when the module
 * loads, so the helpers and colour lists they use must be declared above them. `framed` then takes
 * such shapes, blurs them and sets them into the colours of a quality and the light of a lamp.
 * Within each string, what comes later covers what came before.
 */
import { mix } from '../color';
import { QUALITIES } from '../quality';
import { random } from '../random';
import { between, define, down, ellipse, group, path, rect, type Point } from '../svg';
import { blend, halo } from './light';

/* Places behind people: a few plain shapes, out of focus, nothing important behind the head. */

export type Lamp = readonly [x: number, y: number, color: string];

/** Out of focus. */
const [FAR, FAR_FILTER] = define(
    'filter',
    'filterUnits="userSpaceOnUse" x="-30" y="-30" width="660" height="780" color-interpolation-filters="sRGB"',
    '<feGaussianBlur stdDeviation="4"/>',
);

/** The place in the colours of a quality, with the light of the lamp, dark below. */
export function framed(shapes: string, [x, y, color]: Lamp, quality: number, tint: number): string {
    // `quality` is an index into `QUALITIES` and must lie within it: the `!` checks nothing, and
    // an index outside fails on `.color`.
    const own = QUALITIES[quality]!.color;
    // The last quality is the special one: its ground is a fixed dark blue instead of a mix of its
    // own colour, and the tint below is cut to 22 percent, so a tint of 0.5 becomes 0.11 and the
    // place keeps its own colours.
    const isLegend = quality === QUALITIES.length - 1;
    // From top to bottom. The quality's colour is mixed with near-black, least of all in the
    // middle, which leaves a lighter band there.
    const ground = isLegend
        ? down('#0a0c1c', '#1a1c34', '#0c0a14')
        : down(mix(own, '#100c24', 0.72), mix(own, '#141028', 0.5), mix(own, '#0c0814', 0.8));
    // The lamp counts from the middle of the face and is turned into canvas units: [130, -170]
    // becomes 294 + 156 = 450 and 306 - 204 = 102. Its halo is blurred along with the shapes. The
    // tint has to follow both in order to colour them, and the dark gradient comes last, from
    // clear at y 420 to solid at 720, so details near the bottom vanish.
    return [
        rect(0, 0, 600, 720, { fill: ground }),
        halo(294, 234, 500, own, 0.5),
        FAR_FILTER + group(`filter="url(#${FAR})"`, shapes, halo(294 + x * 1.2, 306 + y * 1.2, 330, color, 0.9)),
        blend('color', rect(0, 0, 600, 720, { fill: own, opacity: isLegend ? tint * 0.22 : tint })),
        rect(0, 0, 600, 720, { fill: between([0, 420], [0, 720], '#0c081400', '#0c0814') }),
    ].join('');
}

/**
 * `tower` picks from these by `Math.floor(chance() * 3)`; a change in their number needs a change
 * of that 3 too.
 */
const LIT = ['#ffc878', '#ffe0a0', '#9fd8ff'];

/** A house with a few lit windows. */
export function tower(x: number, top: number, width: number, color: string, seed = 1, lamp?: string): string {
    // The windows depend on the order in which numbers are drawn. With a `lamp` given, no number
    // is drawn for the colour, so the same seed lights other windows than without it.
    const chance = random(seed * 17);
    // Four columns with half a step of margin at the left. For a width of 126 the step is 28 and a
    // window 18 wide, so they begin at 14, 42, 70 and 98 and the last ends at 116.
    const [step, size] = [width / 4.5, width / 7];
    // 52 places make 13 rows of 4; place 5 is the second column of the second row, at `top + 62`.
    // The last row ends at `top + 475`, so with a top lower than 245 it runs off the canvas. About
    // two places in five are lit.
    const windows = Array.from({ length: 52 }, (_, i) =>
        chance() < 0.4
            ? rect(x + step * 0.5 + (i % 4) * step, top + 26 + Math.floor(i / 4) * 36, size, 17, {
                  fill: lamp ?? LIT[Math.floor(chance() * 3)]!,
                  opacity: 0.5 + chance() * 0.5,
              })
            : '',
    );
    // The wall comes first, or it would hide its windows. It reaches down to 720 from whatever
    // `top` is given.
    return rect(x, top, width, 720 - top, { fill: color }) + windows.join('');
}

/** Lights far out of focus. */
export function lights(seed: number, ...colors: string[]): string {
    // Each light takes its numbers in a fixed order: size, x, y, opacity. Another call of `chance`
    // in between would rearrange the whole picture for a given seed. At least one colour is
    // needed, since the colours are dealt out by `i % colors.length`.
    const chance = random(seed);
    return Array.from({ length: 14 }, (_, i) => {
        const size = 7 + chance() * 14;
        return ellipse(chance() * 600, chance() * 420, size, size, {
            fill: colors[i % colors.length]!,
            opacity: 0.25 + chance() * 0.4,
        });
    }).join('');
}

/**
 * The glow reaches five times as far as the bulb, 100 for a size of 20. The core is the same
 * colour mixed halfway to white, so it looks brighter than its glow.
 */
export const bulb = (x: number, y: number, color = '#ffe0a0', size = 20): string =>
    halo(x, y, size * 5, color, 0.8) + ellipse(x, y, size, size, { fill: mix(color, '#ffffff', 0.5) });

/** Shelves with things side by side, by one function for each thing. */
export const shelves = (board: string, step: number, draw: (x: number, y: number, i: number) => string): string =>
    [150, 300, 450]
        .map(
            (y, row) =>
                Array.from({ length: Math.ceil(600 / step) }, (_, i) => draw(i * step, y, i + row * 3)).join('') +
                rect(0, y, 600, 16, { fill: board }),
        )
        .join('');

/**
 * Three flames of one form on the same base point, the largest and darkest first, so the smaller
 * ones stay visible as a hot core. `x` and `y` are the foot of the fire, not its middle.
 */
export const flames = (x: number, y: number, size: number): string =>
    [
        ['#ff7a2a', 1],
        ['#ffc84a', 0.66],
        ['#fffdf0', 0.34],
    ]
        .map(([color, share]) => {
            // The offsets are multiples of `s` and sum to zero, so the outline ends where it
            // began. The tip is 2.1 times `s` above the foot: a size of 110 gives a flame 231
            // high. The cast is needed because the rows hold both strings and numbers.
            const s = size * (share as number);
            return path(
                `M${x} ${y}c${-s * 0.8} ${-s * 0.1} ${-s * 0.7} ${-s * 0.9} ${-s * 0.3} ${-s * 1.5}c${s * 0.1} ${s * 0.4} ${s * 0.2} ${s * 0.5} ${s * 0.3} ${s * 0.5}c${s * 0.1} ${-s * 0.4} ${s * 0.1} ${-s * 0.7} ${s * 0.2} ${-s * 1.1}c${s * 0.6} ${s * 0.7} ${s * 0.8} ${s * 2} ${-s * 0.2} ${s * 2.1}z`,
                { fill: color as string },
            );
        })
        .join('');

/**
 * The points are the ridge, from left to right; both lower corners are added here. Begin at x 0
 * and end at 600, or the slope falls from the outer point to the corner. At least one point is
 * needed for a valid path.
 */
export const hills = (color: string, ...points: Point[]): string =>
    path(`M0 720L${points.map((point) => point.join(' ')).join('L')}L600 720z`, { fill: color });

/**
 * Joins the drawings for 0 to `count - 1`, in that order, so a higher index lies in front. Being a
 * constant, it must stand above the scenes that call it while the module loads.
 */
const each = (count: number, draw: (i: number) => string): string =>
    Array.from({ length: count }, (_, i) => draw(i)).join('');

/**
 * Mast, arms and cables in a single stroke. The cables meet the mast at y 110 and 160, the heights
 * of the two arms, and leave the canvas on both sides.
 */
export const pylon = path(
    'M60 720L110 60L160 720M40 110H190M60 160H170M0 90Q60 150 110 110Q360 260 600 150M0 130Q60 190 110 160Q360 330 600 220',
    { stroke: '#0c1c1c', width: 7 },
);

/**
 * The upper two lamps are fixed and dull; just the lowest takes `color` and a glow. Post, box and
 * lamps share the middle line `x + 29`.
 */
export const trafficLight = (x: number, color: string): string =>
    rect(x + 24, 190, 10, 500, { fill: '#141c20' }) +
    rect(x, 50, 58, 150, { fill: '#141c20', round: 12 }) +
    ellipse(x + 29, 78, 15, 15, { fill: '#7a2a20' }) +
    ellipse(x + 29, 124, 15, 15, { fill: '#7a6020' }) +
    halo(x + 29, 170, 70, color) +
    ellipse(x + 29, 170, 17, 17, { fill: color });

/** Tail lights that leave their lines in the night. */
export const trails = (color: string): string =>
    each(4, (i) =>
        path(`M0 ${430 + i * 26}Q300 ${380 + i * 30} 600 ${440 + i * 30}`, {
            stroke: color,
            width: 6,
            opacity: 0.9 - i * 0.16,
        }),
    );

/** Those outside have no ticket. */
export const insideBus =
    each(
        4,
        (i) =>
            rect(-20 + i * 162, 130, 146, 210, { fill: down('#3f7a6a', '#1c3a3a'), round: 16 }) +
            ellipse(54 + i * 162, 262, 27, 32, { fill: '#0c1a1c' }) +
            path(`M${8 + i * 162} 340q46 -70 92 0z`, { fill: '#0c1a1c' }),
    ) +
    rect(0, 44, 600, 12, { fill: '#e8c04a' }) +
    each(
        4,
        (i) =>
            path(`M${54 + i * 162} 50V100`, { stroke: '#2a2018', width: 8 }) +
            ellipse(54 + i * 162, 120, 20, 22, { stroke: '#ffe08a', width: 9 }),
    );

/**
 * `bookshelves` takes the index modulo 6, the length of this list.
 */
const SPINES = ['#a8442f', '#c08a3a', '#4f7a5a', '#3f6a8a', '#8a5a7a', '#d0b070'];
/**
 * 24 books stand on each shelf, 92 to 121 high, below the 134 that are free between two boards.
 * The index starts 3 higher on each further shelf, so heights and colours don't repeat in columns:
 * the first book is 92 high on the top shelf and 113 on the next.
 */
export const bookshelves = shelves('#3a2214', 26, (x, y, i) => {
    const height = 92 + ((i * 37) % 30);
    return rect(x + 2, y - height, 22, height, { fill: SPINES[(i * 7) % 6]! });
});

/**
 * The glows come last, 120 apart with a radius of 130, so they run into one another as a green
 * haze over the feet of the doors, which end at 460.
 */
export const stairwell =
    each(
        3,
        (i) =>
            rect(40 + i * 210, 130, 130, 330, { fill: down('#3a7a9a', '#1c4054') }) +
            ellipse(150 + i * 210, 310, 7, 7, { fill: '#ffe08a' }),
    ) +
    path('M0 60H600M0 96H330V500M560 0V500', { stroke: '#7ac0d0', width: 13, opacity: 0.7 }) +
    each(6, (i) => halo(i * 120, 470, 130, '#8fe04a', 0.9));

/**
 * The lamp's halo comes first and its bright disc over it. The things at the lower left end at y
 * 380, exactly where the board starts, so they stand on it.
 */
export const surgery =
    halo(170, 70, 300, '#e8f8ff', 0.9) +
    ellipse(170, 66, 116, 46, { fill: '#fffef4' }) +
    rect(400, 150, 200, 150, { fill: '#123a5a' }) +
    each(5, (i) => rect(414 + i * 38, 176, 26, 96, { fill: i % 2 ? '#a8e4f4' : '#d8f4ff', round: 6 })) +
    rect(0, 380, 600, 12, { fill: '#7ac0e0' }) +
    each(4, (i) => rect(10 + i * 44, 320, 30, 60, { fill: '#8ad0ec', round: 6 }));

/**
 * Unlike `bulb`, the disc keeps the plain colour, and the glow reaches 2.6 times its radius: 114
 * for a size of 44.
 */
export const moon = (x: number, y: number, size: number, color = '#ffeec0'): string =>
    halo(x, y, size * 2.6, color, 0.7) + ellipse(x, y, size, size, { fill: color });

/**
 * Seven trees at even distances, the first and last cut by the edges of the canvas.
 */
export const firs = each(7, (i) => {
    // Remainders stand in for chance, so the wood is the same at each load: tree 0 gets a top at
    // 190 and size 70, tree 1 a top at 243 and size 101.
    const [x, y, size] = [i * 100 - 10, 190 + ((i * 53) % 130), 70 + ((i * 31) % 40)];
    // Four tiers, each 130 high but only 70 below the last, so they overlap. The way back is twice
    // the way out, which keeps the tree even on both sides: for size 100 the second tier goes out
    // 72 and back 144.
    return path(
        [0, 1, 2, 3]
            .map((n) => `M${x} ${y + n * 70}l${size * (0.5 + n * 0.22)} 130h${-size * (1 + n * 0.44)}z`)
            .join(''),
        { fill: i % 2 ? '#0c2230' : '#143040' },
    );
});

/**
 * From far to near: blue range, snow, dark foreground. The snow starts at 430, 90, the highest
 * point of the first range, and has to move with it.
 */
export const peaks =
    hills('#3f74a0', [0, 300], [90, 200], [180, 310], [300, 240], [430, 90], [540, 260], [600, 210]) +
    path('M430 90L388 152L416 140L436 164L462 138L474 158z', { fill: '#f4fbff' }) +
    hills('#12283c', [0, 430], [150, 400], [330, 440], [480, 390], [600, 420]);

/** Three hundred who keep up well. */
export const followers = each(26, (i) => {
    // 26 figures, 25 apart, go a little past both edges. The sine lifts and lowers them by up to
    // 16, a wave of about nine figures, so the row doesn't look ruled.
    const [x, y] = [i * 25 - 8, 404 + Math.sin(i * 0.7) * 16];
    return (
        rect(x, y - 40, 17, 60, { fill: '#060e16', round: 8 }) +
        ellipse(x + 8, y - 42, 10, 11, { fill: '#060e16' }) +
        ellipse(x + 5, y - 43, 2.6, 2.6, { fill: '#8aff6a' }) +
        ellipse(x + 12, y - 43, 2.6, 2.6, { fill: '#8aff6a' })
    );
});

/**
 * The four windows come from one index: the remainder by 2 gives the column, the quotient the row,
 * so number 3 lies at 92, 350. The beams start near the jagged right edge of the wall and reach
 * beyond it.
 */
export const halfHouse =
    path('M-10 200H150L190 250L160 300L216 350L180 410L230 470L200 720H-10z', { fill: '#2a5674' }) +
    each(4, (i) => rect(16 + (i % 2) * 76, 240 + Math.floor(i / 2) * 110, 48, 64, { fill: '#0e2436' })) +
    path('M170 256l60 -26M176 296l70 10M206 350l56 -20M190 410l70 22', { stroke: '#8a5a40', width: 8 }) +
    path('M488 0V150', { stroke: '#0c1a26', width: 9 }) +
    ellipse(488, 206, 62, 62, { fill: between([440, 160], [540, 260], '#5a7a94', '#101c2a') });

/** All of them know her. */
export const shutter =
    each(20, (i) => rect(0, i * 36, 600, 15, { fill: i % 2 ? '#4a2f74' : '#5c3c8c' })) +
    each(7, (i) => {
        // This table and the count of 7 belong together: a higher count would take apart a missing
        // row and fail while the module loads.
        const [x, y] = [
            [50, 70],
            [200, 40],
            [380, 50],
            [540, 110],
            [30, 260],
            [560, 280],
            [470, 200],
        ][i]!;
        // The shackle goes first, and the body begins 2 above `y`, where the shackle's legs end,
        // so their ends are covered.
        return (
            path(`M${x! - 20} ${y}v-22a20 20 0 0 1 40 0v22`, { stroke: '#e8c87a', width: 10 }) +
            rect(x! - 32, y! - 2, 64, 54, { fill: '#e0a840', round: 8 }) +
            ellipse(x!, y! + 22, 8, 8, { fill: '#3a2010' })
        );
    });

/**
 * The hangers between the towers, 4 to 12, start along a sine: at about 192 for number 4 and at
 * 330 for number 8 in the middle. The others start at 270. The deck comes last and crosses in
 * front of towers and hangers.
 */
export const bridge =
    rect(0, 330, 600, 150, { fill: down('#f0906a00', '#f0906a', '#a05a7a') }) +
    path('M90 90H124V560H90zM466 60H506V560H466z', { fill: '#24143c' }) +
    path('M-60 330Q50 260 106 96Q290 460 486 66Q540 250 660 330', { stroke: '#2c1848', width: 10 }) +
    each(18, (i) =>
        rect(i * 36, i > 3 && i < 13 ? 130 + 200 * Math.sin(((i - 3) / 10) * Math.PI) : 270, 5, 480, {
            fill: '#2c1848',
        }),
    ) +
    rect(0, 420, 600, 34, { fill: '#1c1030' });

/**
 * The chips make two piles of four, left for 0 to 3 and right for 4 to 7. They lie 17 apart and
 * are 14 thick, so a narrow gap shows between them: number 5 lies at 470, 363.
 */
export const cardRoom =
    rect(0, 400, 600, 320, { fill: '#1f6a48' }) +
    [90, 300, 520]
        .map(
            (x) =>
                path(`M${x} 0V70`, { stroke: '#1a0c24', width: 6 }) +
                halo(x, 130, 150, '#ffe8a8') +
                path(`M${x - 74} 112Q${x} 26 ${x + 74} 112z`, { fill: '#3f9a5a' }) +
                ellipse(x, 114, 36, 14, { fill: '#fff8d8' }),
        )
        .join('') +
    each(8, (i) =>
        rect(i < 4 ? 10 : 470, 380 - (i % 4) * 17, 70, 14, {
            fill: ['#e0484a', '#f4f0f0', '#4a6ae0', '#f4c84a'][i % 4]!,
            round: 6,
        }),
    );

/**
 * `bar` steps through these by 3, modulo 5. As 3 and 5 share no divisor, five bottles in a row
 * have five different colours: 0, 3, 1, 4, 2.
 */
const GLASS = ['#e0864a', '#8a5ae0', '#d8545a', '#4aa07a', '#e8b05a'];
/**
 * Each bottle is 36 wide within a step of 52 and 112 high, which fits under the board above.
 * Twelve stand on a shelf.
 */
export const bar = shelves('#2a1024', 52, (x, y, i) =>
    path(
        `M${x + 8} ${y}V${y - 62}Q${x + 20} ${y - 80} ${x + 20} ${y - 112}H${x + 32}Q${x + 32} ${y - 80} ${x + 44} ${y - 62}V${y}z`,
        { fill: GLASS[(i * 3) % 5]! },
    ),
);

/**
 * Beams, then the crowd, then the ropes, so the crowd stands behind the ring. Shoulders are 60
 * wide but 43 apart, so they close into a dark mass, with heads at three heights in turn.
 */
export const ring =
    [80, 230, 380, 530]
        .map(
            (x) =>
                path(`M${x - 12} 40L${x - 90} 420H${x + 90}L${x + 12} 40z`, { fill: down('#ffe8ff90', '#ffe8ff00') }) +
                halo(x, 36, 90, '#fff4ff') +
                ellipse(x, 36, 22, 14, { fill: '#ffffff' }),
        )
        .join('') +
    each(
        15,
        (i) =>
            ellipse(i * 43, 262 + (i % 3) * 12, 24, 28, { fill: '#180c28' }) +
            rect(i * 43 - 30, 284 + (i % 3) * 12, 60, 90, { fill: '#180c28', round: 20 }),
    ) +
    [300, 350, 400].map((y, i) => rect(0, y, 600, 11, { fill: ['#ff6a6a', '#ffffff', '#6a9aff'][i]! })).join('');

/**
 * Three stacks of three boxes, their places taken by index from the small lists. The third stack
 * overlaps the second and lies in front of it. `(i + n) % 3` gives a stack three different
 * colours. The 66 blossoms are three rows of 22, the middle one shifted by half a step: number 23
 * lies at 42, 440.
 */
export const hives =
    each(3, (i) =>
        [0, 1, 2]
            .map((n) =>
                rect([10, 470, 380][i]!, [200, 150, 230][i]! + n * 62, 116, 56, {
                    fill: ['#ffe08a', '#f4f0ff', '#f0b84a'][(i + n) % 3]!,
                    round: 5,
                }),
            )
            .join(''),
    ) +
    each(66, (i) =>
        ellipse((i % 22) * 28 + (Math.floor(i / 22) % 2) * 14, 400 + Math.floor(i / 22) * 40, 7, 20, {
            fill: i % 3 ? '#b48af0' : '#e0c0ff',
        }),
    );

/** She has stopped counting. */
export const redLights =
    path('M230 360L370 360L760 720H-160z', { fill: '#2a1a1c' }) +
    each(5, (i) =>
        path(`M${297 - i * 2} ${370 + i * i * 16}h${6 + i * 4}v${14 + i * 10}h${-6 - i * 4}z`, { fill: '#ffe8c0' }),
    ) +
    [
        [60, 90, 2],
        [150, 200, 1.2],
        [205, 270, 0.7],
        [540, 90, 2],
        [450, 200, 1.2],
        [395, 270, 0.7],
    ]
        .map(
            ([x, y, size]) =>
                rect(x! - 4, y!, 8, 400, { fill: '#1a1016' }) +
                rect(x! - 17 * size!, y! - 24 * size!, 34 * size!, 70 * size!, { fill: '#1a1016', round: 6 }) +
                halo(x!, y!, 62 * size!, '#ff4a34') +
                ellipse(x!, y!, 11 * size!, 11 * size!, { fill: '#ff9a7a' }),
        )
        .join('');

/**
 * Clouds, far hills, near hills and then the mast, whose foot stands in front of the near ridge.
 */
export const mast =
    [
        [90, 90],
        [430, 60],
        [560, 190],
    ]
        .map(([x, y]) =>
            path(`M${x! - 110} ${y! + 44}q-10 -40 40 -40q20 -50 76 -30q60 -10 60 34q50 4 40 36z`, { fill: '#ffc890' }),
        )
        .join('') +
    hills('#8a5030', [0, 370], [120, 280], [230, 370], [360, 250], [480, 340], [600, 270]) +
    hills('#4a2a20', [0, 440], [200, 400], [400, 450], [600, 390]) +
    path('M140 150V440M100 190H180M110 170L170 210M140 150L90 440M140 150L190 440', { stroke: '#2c1a18', width: 6 });

/**
 * Four large fires along the bottom and two small ones high up. With a size of 120 the one at the
 * right reaches from 470 up to 218.
 */
export const fires =
    flames(70, 470, 110) +
    flames(210, 480, 74) +
    flames(430, 480, 84) +
    flames(550, 470, 120) +
    flames(20, 200, 34) +
    flames(560, 160, 40);

export const radioMast =
    path(
        'M380 0L410 560M450 0L424 560M384 70L446 130M444 70L388 130M390 200H440M392 200L436 270M440 200L396 270M398 340H434',
        { stroke: '#241428', width: 9 },
    ) +
    halo(414, 20, 130, '#ff4a34') +
    ellipse(414, 20, 15, 15, { fill: '#ffb09a' });

/**
 * The cords end at y 206, which is the top of the lanterns: 240 less their half height of 34.
 * Change these together.
 */
export const pavilion =
    path('M-20 130Q140 120 300 20Q460 120 620 130L600 172H0z', { fill: '#7a2a1c' }) +
    rect(50, 170, 26, 550, { fill: '#8a3020' }) +
    rect(524, 170, 26, 550, { fill: '#8a3020' }) +
    path('M76 210H524M76 240H524', { stroke: '#c8843a', width: 7 }) +
    [140, 460]
        .map(
            (x) =>
                path(`M${x} 172V206`, { stroke: '#4a1a14', width: 5 }) +
                halo(x, 240, 130, '#ff9a4a') +
                ellipse(x, 240, 30, 34, { fill: '#ff7a3a' }),
        )
        .join('') +
    rect(0, 440, 600, 14, { fill: '#8a4a2a' });

/** On time, and on the same track. */
export const trains =
    path('M210 380L-120 720M260 380L150 720M340 380L450 720M390 380L720 720', { stroke: '#ffb89a', width: 8 }) +
    [
        [110, 230],
        [490, 230],
    ]
        .map(
            ([x, y]) =>
                rect(x! - 84, y! - 120, 168, 240, { fill: '#3a1018', round: 30 }) +
                rect(x! - 58, y! - 96, 116, 66, { fill: '#7a3030', round: 10 }) +
                [-44, 44]
                    .map(
                        (dx) =>
                            halo(x! + dx, y! + 40, 90, '#ffe8b8') +
                            ellipse(x! + dx, y! + 40, 17, 17, { fill: '#ffffff' }),
                    )
                    .join(''),
        )
        .join('');

/**
 * The term `(i % 2) * 40` hangs each second lamp lower and has to be the same in cord, shade and
 * bulb. For the second lamp the cord ends at 100, the rim is at 136 and the bulb at 150.
 */
export const fishMarket =
    [60, 220, 400, 550]
        .map(
            (x, i) =>
                path(`M${x} 0V${60 + (i % 2) * 40}`, { stroke: '#2a0c14', width: 6 }) +
                path(`M${x - 50} ${96 + (i % 2) * 40}Q${x} ${40 + (i % 2) * 40} ${x + 50} ${96 + (i % 2) * 40}z`, {
                    fill: '#4a1018',
                }) +
                bulb(x, 110 + (i % 2) * 40, '#ffd8a0', 24),
        )
        .join('') +
    [20, 96, 500, 572]
        .map((x) => path(`M${x} 400q-36 60 0 130l-22 34h44l-22 -34q36 -70 0 -130z`, { fill: '#b8c8d8' }))
        .join('') +
    rect(0, 392, 600, 9, { fill: '#2a0c14' });

/**
 * Even on both sides of x 300: the headlights at 104 and 496 are each 196 away. Their glow comes
 * last, so it also falls on the grille.
 */
export const van =
    rect(60, 60, 480, 480, { fill: '#5a1c20', round: 40 }) +
    rect(100, 96, 400, 150, { fill: down('#3a1a24', '#1a0c14'), round: 18 }) +
    each(7, (i) => rect(170, 330 + i * 20, 260, 9, { fill: '#2a0e14' })) +
    [104, 496].map((x) => halo(x, 390, 160, '#ffe8c0') + ellipse(x, 390, 32, 32, { fill: '#fff8e8' })).join('');

/**
 * The first rectangle covers the whole canvas, so the ground laid by `framed` doesn't show; the
 * quality's colour still comes through by the tint laid on afterwards. Three curtain folds hang on
 * each side, with the middle left open.
 */
export const stage =
    rect(0, 0, 600, 720, { fill: '#9a1c1c' }) +
    halo(300, 200, 330, '#ffb070', 0.9) +
    each(6, (i) =>
        path(`M${i < 3 ? i * 44 - 12 : 476 + (i - 3) * 44} 0h34v720h-34z`, { fill: i % 2 ? '#7a1014' : '#d83a2c' }),
    ) +
    each(5, (i) => path(`M${i * 120} 0h120q-10 90 -60 90q-50 0 -60 -90z`, { fill: i % 2 ? '#c83024' : '#e0482f' })) +
    [70, 530].map((x) => bulb(x, 150, '#ffd88a', 15)).join('');

/**
 * The hill is added after the stones and hides their feet, which go down to 560; what shows is the
 * part above the ridge.
 */
export const graves =
    [30, 120, 440, 540]
        .map((x, i) => path(`M${x - 32} 560V${410 + (i % 2) * 24}q32 -50 64 0V560z`, { fill: '#2a3040' }))
        .join('') + hills('#10141e', [0, 480], [300, 460], [600, 490]);
/** He knows them all by name. */
export const ghosts = [
    [40, 250],
    [176, 80],
    [566, 330],
]
    .map(
        ([x, y]) =>
            halo(x!, y!, 110, '#4affd0') +
            path(`M${x! - 30} ${y! + 40}q-8 -90 10 -120l16 30l14 -36q34 50 26 126q-32 22 -66 0z`, { fill: '#7affdc' }),
    )
    .join('');

/**
 * The bulbs alternate between 212 and 224 to follow the sagging string roughly. The steam comes
 * last, at an opacity of 0.3, so the lights shine through it.
 */
export const stall =
    each(10, (i) => path(`M${i * 60} 40h60v80q-30 44 -60 0z`, { fill: i % 2 ? '#f0e0d0' : '#c8302c' })) +
    path('M0 190Q150 240 300 190Q450 240 600 190', { stroke: '#3a2418', width: 4 }) +
    [30, 140, 250, 350, 460, 570].map((x, i) => bulb(x, 212 + (i % 2) * 12, '#ffd88a', 15)).join('') +
    path(
        'M90 420q-50 -70 0 -130q40 -60 0 -120q70 60 34 130q-40 60 10 120zM470 420q-40 -80 10 -140q30 -50 -6 -110q66 60 36 120q-40 70 10 130z',
        { fill: '#e8dce4', opacity: 0.3 },
    );

/** Nobody is at home. */
export const cages =
    each(9, (i) => rect(i * 76, 0, 10, 440, { fill: '#4a4a44' })) +
    rect(0, 90, 600, 13, { fill: '#4a4a44' }) +
    path('M200 96L250 130V460L200 440z', { fill: '#5a5a50' }) +
    [
        [20, 470, -30],
        [90, 520, 10],
        [520, 480, 24],
        [590, 440, -14],
        [20, 200, 40],
        [590, 190, -50],
    ]
        .map(([x, y, turn]) =>
            path('M0 0C-60 -70 -60 -190 0 -260C60 -190 60 -70 0 0z', {
                fill: '#2f7a44',
                more: `transform="translate(${x} ${y}) rotate(${turn})"`,
            }),
        )
        .join('');

/**
 * The 44 stars get their places from remainders, so they are the same at each load: number 5 lies
 * at 85, 355 with a radius of 3.6. For each shooting star the tail comes first, then the glow,
 * then the head over its lower end.
 */
export const dome =
    path('M210 0H420L520 720H130z', { fill: down('#6a9af0', '#2a4a9a', '#1a2450') }) +
    each(44, (i) => ellipse((i * 137) % 600, (i * 71) % 420, 1.6 + (i % 3), 1.6 + (i % 3), { fill: '#f4f8ff' })) +
    [
        [120, 60],
        [330, 30],
        [520, 130],
        [60, 230],
        [440, 260],
    ]
        .map(
            ([x, y]) =>
                path(`M${x} ${y! + 60}L${x! + 100} ${y! - 30}L${x! + 8} ${y! + 68}z`, { fill: '#dcecff' }) +
                halo(x! + 2, y! + 62, 30, '#ffffff') +
                ellipse(x! + 3, y! + 63, 6, 6, { fill: '#ffffff' }),
        )
        .join('');

/** They have learned to step aside. */
export const townHall =
    [40, 150, 450, 560]
        .map(
            (x) =>
                rect(x - 26, 0, 52, 480, { fill: between([x - 26, 0], [x + 26, 0], '#8a8474', '#3a3630') }) +
                rect(x - 36, 60, 72, 20, { fill: '#8a8474' }),
        )
        .join('') +
    path('M250 400H350L460 720H140z', { fill: '#c83028' }) +
    [6, 92, 176, 430, 512, 592]
        .map(
            (x, i) =>
                path(`M${x - 44} 560q-6 -180 30 -230q14 -20 28 0q36 50 30 230z`, { fill: '#0c0e12' }) +
                [x - 8, x + 8].map((eye) => ellipse(eye, 340 + (i % 2) * 10, 4.4, 4.4, { fill: '#8aff6a' })).join(''),
        )
        .join('');

/** Nobody counts them. */
export const DEAD_MOON: Lamp = [130, -170, '#c8ffb0'];
/**
 * The moon stands at 450, 102, which is where `framed` puts `DEAD_MOON`, so light and disc agree;
 * move both together. Each tower gets its wall colour as its lamp as well, so the windows vanish
 * into the wall and the houses look dark.
 */
export const deadStreet = [
    moon(450, 102, 44, '#e0f0c8'),
    tower(-30, 150, 150, '#18222c', 21, '#18222c'),
    tower(130, 230, 110, '#202c34', 22, '#202c34'),
    tower(470, 190, 150, '#18222c', 23, '#18222c'),
    followers,
].join('');
