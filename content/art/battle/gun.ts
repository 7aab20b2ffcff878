/*
 * Paints the gun and what belongs to it as SVG strings, built once when the module loads. Body and
 * barrels are separate drawings on one coordinate grid, with the same width and the same top edge,
 * so the barrels can run through their frames while the body stays still. Within a drawing the
 * order of the strings is the depth: what is joined later covers what came before. The flash at
 * the muzzle gets its ragged shape from seeded chance, so its seeds decide its frames.
 */
import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { random } from '../random';
import { across, around, blur, down, ellipse, group, path, polygon, rect, type Point } from '../svg';

/* The gun of the defence line, as whoever fires it sees it. It points upwards and turns around `pivot`. */

const STEEL = '#6c7984';
const OLIVE = '#6d7654';
const BRASS = '#e0a63c';
const DARK = '#15191d';

export const size = { width: 240, height: 330 };
/**
 * The x must stay at half of size.width: the shields mirror around the middle of the canvas, the
 * rest of the body around this point. If only one of the two changed, the gun would come apart
 * sideways.
 */
export const pivot: Point = [120, 236];
/** Where the bullets leave it. */
export const muzzlePoint: Point = [120, 18];

const round = (color: string) =>
    across(lit(color, -0.55), [0.3, lit(color, 0.35)], [0.55, color], [1, lit(color, -0.6)]);
/**
 * The dark ellipse lies 0.7 lower and is a little flatter, so a light rim of about 0.9 stays free
 * at the top and the head looks raised.
 */
const bolt = (x: number, y: number): string =>
    ellipse(x, y, 2.6, 2.6, { fill: lit(STEEL, 0.45) }) + ellipse(x, y + 0.7, 2.6, 2.4, { fill: '#00000050' });

/** Six barrels around an axis, narrower where they are farther away; `turn` from 0 to 1 goes on to the next one. */
function barrels(turn: number): string {
    const [x] = pivot;
    const [from, to] = [156, 24];
    // The barrels stand 60 degrees apart, and a full turn of 1 brings each to the place of its
    // neighbour. Sorting by near puts the farthest first, so that the nearer ones are painted over
    // them.
    const all = Array.from({ length: 6 }, (_, i) => {
        const angle = ((i + turn) / 6) * 2 * Math.PI;
        return { side: Math.cos(angle), near: Math.sin(angle) };
    }).toSorted((a, b) => a.near - b.near);
    const drawn = all.map(({ side, near }) => {
        // The circle shrinks from radius 20 at the breech to 13 at the muzzle. A barrel at the far
        // right, with side 1, runs from x 140 up to x 133.
        const [low, high] = [x + side * 20, x + side * 13];
        // As near goes from -1 to 1, the shade goes from -0.18 to 0.42, which sets the rear
        // barrels back.
        const color = lit(STEEL, 0.12 + near * 0.3);
        return polygon(
            [
                [low - 6.4, from],
                [high - 4.6, to],
                [high + 4.6, to],
                [low + 6.4, from],
            ],
            { fill: round(color), stroke: DARK, width: 1.4 },
        );
    });
    // The clamps are painted after the barrels and do not depend on turn, so they stand still
    // while the barrels move behind them. Their half widths of 27, 24 and 21 follow the taper and
    // leave about 3.5 on either side. The top one, from y 20 to 31, also hides the cut ends of the
    // barrels at 24.
    const clamp = (y: number, wide: number): string =>
        rect(x - wide, y, 2 * wide, 11, { fill: round('#434d56'), round: 4, stroke: DARK, width: 1.4 }) +
        rect(x - wide + 3, y + 2, 2 * wide - 6, 2, { fill: '#ffffff40' });
    return drawn.join('') + clamp(112, 27) + clamp(66, 24) + clamp(20, 21);
}

const belt = (): string => {
    const links = Array.from({ length: 11 }, (_, i) => {
        // Dividing by 10 with eleven links makes t reach both 0 and 1.
        const t = i / 10;
        // The curve rises a little, then drops ever more steeply: (158, 196) at the start, (181,
        // 201.5) halfway, (204, 238) at the end. The tilt goes from -30 to 36 degrees over the
        // same way, around the centre of each link.
        const [x, y] = [158 + 46 * t, 196 + 62 * t * t - 20 * t];
        return group(
            `transform="rotate(${-30 + 66 * t} ${x} ${y})"`,
            rect(x - 12, y - 3.6, 24, 7.2, { fill: down(lit(BRASS, 0.5), BRASS, lit(BRASS, -0.5)), round: 2.4 }),
            rect(x + 7, y - 2.6, 7, 5.2, { fill: '#b5552f', round: 2 }),
        );
    });
    return links.join('');
};

/** A plate of armour beside the barrels. */
const shield = (isLeft: boolean): string => {
    // Mirrors a left-hand x for the right plate: 6 becomes 234.
    const x = (at: number): number => (isLeft ? at : size.width - at);
    const outline: Point[] = [
        [x(6), 176],
        [x(20), 118],
        [x(76), 106],
        [x(86), 190],
        [x(60), 214],
        [x(18), 212],
    ];
    // The helper x mirrors absolute positions only. The warning stripes use relative moves, so
    // their signs have to flip with isLeft, or they would lean out of their band on the right. The
    // last stripe starts at 65 and its upper corner reaches 76, just where the band ends.
    return [
        polygon(outline, {
            fill: down(lit(OLIVE, 0.3), OLIVE, lit(OLIVE, -0.45)),
            stroke: DARK,
            width: 3,
            more: 'stroke-linejoin="round"',
        }),
        polygon(
            [
                [x(14), 172],
                [x(26), 126],
                [x(70), 117],
                [x(71), 122],
                [x(31), 131],
                [x(20), 174],
            ],
            { fill: '#ffffff2c' },
        ),
        path(`M${x(30)} 204L${x(72)} 204L${x(76)} 196L${x(26)} 196z`, { fill: '#d8a52f' }),
        ...[0, 1, 2, 3].map((i) =>
            path(`M${x(32 + i * 11)} 204l${isLeft ? 6 : -6} -8h${isLeft ? 5 : -5}l${isLeft ? -6 : 6} 8z`, {
                fill: '#22262a',
            }),
        ),
        bolt(x(24), 180),
        bolt(x(32), 134),
        bolt(x(68), 126),
        bolt(x(74), 182),
    ].join('');
};

const body = (): string => {
    const [x] = pivot;
    // The belt comes first, so that the ammunition box hides its lower end and the right shield
    // and the receiver its upper one. The receiver starts at y 146 and the barrels end at 156, an
    // overlap of ten that leaves no gap between the two drawings.
    return [
        belt(),
        rect(182, 226, 52, 62, { fill: across('#8a6a40', '#6a4f30', '#4a3722'), round: 6, stroke: DARK, width: 3 }),
        rect(188, 232, 40, 6, { fill: '#ffffff30', round: 3 }),
        ...[248, 262, 276].map((y) => rect(186, y, 44, 2, { fill: '#00000060' })),
        shield(true),
        shield(false),
        rect(x - 36, 146, 72, 104, {
            fill: across(lit(OLIVE, -0.45), lit(OLIVE, 0.28), OLIVE, lit(OLIVE, -0.5)),
            round: 10,
            stroke: DARK,
            width: 3,
        }),
        rect(x - 28, 154, 56, 34, { fill: round('#4c5660'), round: 6, stroke: '#0e1114', width: 2 }),
        ...[0, 1, 2, 3, 4].map((i) => rect(x - 22 + i * 10, 160, 4, 22, { fill: '#0f1316', round: 2 })),
        rect(x - 28, 196, 56, 4, { fill: '#00000050' }),
        ellipse(x, 222, 15, 15, {
            fill: around(0.4, 0.35, 0.7, '#aab6c0', '#5b6670', '#2a3138'),
            stroke: DARK,
            width: 2,
        }),
        ellipse(x, 222, 5, 5, { fill: '#ff5a3a' }),
        ellipse(x - 1.5, 220.5, 1.8, 1.8, { fill: '#ffffffc0' }),
        bolt(x - 28, 154 + 88),
        bolt(x + 28, 154 + 88),
        // What the gunner holds.
        ...[-1, 1].map((side) =>
            [
                path(`M${x + side * 20} 244Q${x + side * 30} 262 ${x + side * 52} 268`, {
                    stroke: '#343c44',
                    width: 11,
                    more: 'stroke-linecap="round"',
                }),
                path(`M${x + side * 52} 268L${x + side * 58} 312`, {
                    stroke: '#14171a',
                    width: 17,
                    more: 'stroke-linecap="round"',
                }),
                path(`M${x + side * 50} 272L${x + side * 55} 306`, {
                    stroke: '#4a525a',
                    width: 3,
                    more: 'stroke-linecap="round"',
                }),
            ].join(''),
        ),
    ].join('');
};

/** Its barrels lie apart: they turn. */
export const gun: Drawing = { ...size, body: body() };
/**
 * Turn 1 would give the same picture as turn 0, so the frames stop at two thirds and the loop
 * closes without a jump or a doubled frame.
 */
export const gunBarrels: ClipDrawing = {
    ms: 30,
    frames: [0, 1 / 3, 2 / 3].map((turn) => ({ width: size.width, height: 170, body: barrels(turn) })),
};

/** What carries it, and turns with it. */
export const turntable: Drawing = {
    width: 160,
    height: 160,
    body: [
        ellipse(80, 80, 78, 78, { fill: '#00000060' }),
        ellipse(80, 80, 72, 72, { fill: across('#20262b', '#59646d', '#20262b'), stroke: '#0c0e10', width: 3 }),
        ellipse(80, 80, 56, 56, { fill: around(0.5, 0.4, 0.6, '#3c454d', '#14181b') }),
        ...Array.from({ length: 12 }, (_, i) => bolt(80 + 64 * Math.cos(i * 0.5236), 80 + 64 * Math.sin(i * 0.5236))),
        // Two arms hold the gun.
        ...[46, 100].map((x) => rect(x, 6, 14, 112, { fill: round('#4c5660'), round: 4, stroke: DARK, width: 2 })),
    ].join(''),
};

/** The bank of sandbags on which it stands. */
export const mount: Drawing = {
    width: 330,
    height: 120,
    body: [
        ellipse(165, 74, 160, 42, { fill: around(0.5, 0.5, 0.5, '#000000b0', [0.7, '#00000070'], '#00000000') }),
        ...[0, 1].flatMap((row) =>
            Array.from({ length: 7 - row }, (_, i) => {
                // The lower row has seven bags from x 20, the upper one six from x 40, so that
                // they sit across the joints. Bags are 44 wide but 42 apart, and the rows overlap
                // by 4, which keeps the night from showing between them.
                const [x, y] = [20 + row * 20 + i * 42, 84 - row * 22];
                return (
                    rect(x, y - 12, 44, 26, {
                        fill: down('#a8926a', '#7d6a48', '#4d4029'),
                        round: 11,
                        stroke: '#241d12',
                        width: 2,
                    }) + rect(x + 7, y - 8, 26, 3, { fill: '#ffffff28', round: 2 })
                );
            }),
        ),
    ].join(''),
};

/** Fire before the muzzle, a little different each time. */
function fire(seed: number): Drawing {
    const chance = random(seed);
    const [middle, low] = [90, 176];
    // Both sides bulge to one and a half times the width at half height and carry only 0.4 of the
    // lean there, so the flame bends towards its tip. With lean 0, long 150 and wide 17 it stands
    // on x 73 to 107 and ends at (90, 26).
    const flame = (lean: number, long: number, wide: number, color: string): string =>
        path(
            `M${middle - wide} ${low}Q${middle - wide * 1.5 + lean * 0.4} ${low - long * 0.5} ${middle + lean} ${low - long}Q${middle + wide * 1.5 + lean * 0.4} ${low - long * 0.5} ${middle + wide} ${low}z`,
            { fill: color },
        );
    // The lean is scaled by 0.8 to 1.3. Even the widest, 64 times 1.3, puts the tip at about x
    // 173, still within the 180 of the canvas.
    const tongues = [-62, -30, 34, 64].map((lean) =>
        flame(lean * (0.8 + chance() * 0.5), 64 + chance() * 40, 9, '#ffb347'),
    );
    return {
        width: 180,
        height: 200,
        body: [
            ellipse(middle, low - 24, 88, 84, {
                fill: around(0.5, 0.6, 0.5, faint('#ffb04a', 0.75), [0.5, faint('#ff7a1e', 0.3)], faint('#ff7a1e', 0)),
            }),
            blur(2.4, ...tongues, flame(chance() * 14 - 7, 150, 17, '#ff9a2c')),
            blur(1, flame(chance() * 8 - 4, 112, 11, '#ffe39a')),
            ellipse(middle, low - 14, 17, 24, { fill: '#ffffff' }),
        ].join(''),
    };
}
export const gunFire: ClipDrawing = { ms: 26, frames: [fire(3), fire(8), fire(14)] };

/** What falls out of the gun with each shot. */
export const shell: Drawing = {
    width: 26,
    height: 10,
    body:
        rect(0.5, 1, 21, 8, { fill: down(lit(BRASS, 0.65), BRASS, lit(BRASS, -0.55)), round: 2 }) +
        rect(21, 0.5, 4.5, 9, { fill: lit(BRASS, -0.25), round: 1 }),
};
