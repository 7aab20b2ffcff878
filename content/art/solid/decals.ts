/*
 * Makes the flat details painted on walls: windows, doors, seams, stripes, rust and signs. Each
 * maker takes its options and gives back a function, which gets the wall's width and height later
 * and returns SVG text. Coordinates start at the wall's top left with y running down, so one decal
 * fits walls of different sizes. Where chance plays a part, the generator is made anew from a seed
 * inside that function, so that drawing a wall again gives the same picture.
 */
import { faint, lit } from '../color';
import { iconPath } from '../icon';
import { random } from '../random';
import { blur, clip, down, group, line, path, rect } from '../svg';
import type { Decal } from './shapes';

const GLASS = '#1a2631';
const LAMPS = ['#ffd88a', '#ffc15c', '#ffb347', '#ffe6b0'];

export interface Windows {
    rows: number;
    columns: number;
    /** How many of them are lit, 0 to 1. */
    lit?: number;
    /**
     * Another number gives other lit and boarded windows in the same grid.
     */
    seed?: number;
    /** Free space above, at the sides and below. */
    margin?: readonly [top: number, side: number, bottom: number];
    /** Share of its cell that a window takes. */
    size?: readonly [width: number, height: number];
    frame?: string;
}

/** Rows of windows, some with light behind them, some boarded up. */
export function windows({
    rows,
    columns,
    lit: share = 0.5,
    seed = 1,
    margin = [5, 4, 5],
    size = [0.56, 0.6],
    frame = '#2a3036',
}: Windows): Decal {
    return (width, height) => {
        // Rows and columns go into the seed too, so grids of different shape differ even with the
        // same `seed`: 1 with 2 rows and 3 columns gives 31 + 14 + 3 = 48.
        const chance = random(seed * 31 + rows * 7 + columns);
        const [top, side, bottom] = margin;
        // The margins come off first, then the rest is shared out. A wall 40 wide with sides of 4
        // and 4 columns has cells of 8; at a size of 0.56 a window is 4.48 wide with 1.76 free on
        // both sides.
        const [cellWidth, cellHeight] = [(width - 2 * side) / columns, (height - top - bottom) / rows];
        const [w, h] = [cellWidth * size[0], cellHeight * size[1]];
        let out = '';
        for (let i = 0; i < rows * columns; i++) {
            const x = side + (i % columns) * cellWidth + (cellWidth - w) / 2;
            const y = top + Math.floor(i / columns) * cellHeight + (cellHeight - h) / 2;
            // The colour takes a second number from `chance` only if the window is lit. Adding or
            // moving a call changes all windows after it.
            out += pane(x, y, w, h, chance() < share ? LAMPS[Math.floor(chance() * LAMPS.length)] : undefined, frame);
            // About 7 in 100 windows are boarded up, lit or not.
            if (chance() > 0.93) out += boards(x, y, w, h);
        }
        return out;
    };
}

function pane(x: number, y: number, width: number, height: number, lamp: string | undefined, frame: string): string {
    // Drawn from back to front. The glow reaches 1.6 beyond the glass and the frame covers 0.8 of
    // that, so 0.8 of light shows around it. Only panes wider than 7 get a bar in the middle.
    return [
        lamp ? rect(x - 1.6, y - 1.6, width + 3.2, height + 3.2, { fill: faint(lamp, 0.28), round: 2 }) : '',
        rect(x - 0.8, y - 0.8, width + 1.6, height + 1.6, { fill: frame }),
        rect(x, y, width, height, {
            fill: lamp ? down(lit(lamp, 0.3), lamp, lit(lamp, -0.3)) : down(GLASS, '#3c5263'),
        }),
        width > 7 ? rect(x + width / 2 - 0.4, y, 0.8, height, { fill: frame }) : '',
        rect(x - 1.2, y + height + 0.8, width + 2.4, 1, { fill: faint('#ffffff', 0.25) }),
    ].join('');
}

function boards(x: number, y: number, width: number, height: number): string {
    // `tilt` lowers the left end and raises the right, so 0.8 makes a difference of 1.6. The two
    // boards get opposite signs and lean against each other.
    const board = (at: number, tilt: number): string =>
        path(
            line([
                [x - 2, y + at + tilt],
                [x + width + 2, y + at - tilt],
            ]),
            { stroke: '#7a5c3c', width: Math.max(1.6, height * 0.16) },
        );
    return board(height * 0.3, 0.8) + board(height * 0.68, -0.7);
}

export interface Opening {
    /** Where its middle is, as a share of the wall's width. */
    at?: number;
    /**
     * Width and height are in the wall's own units, not shares like `at`.
     */
    width: number;
    height: number;
    /**
     * Paints the leaf of a door and the slats of a shutter, but the light in a shop window.
     */
    color?: string;
}

/** A door with light over it. */
export function door({ at = 0.5, width, height, color = '#5a4030' }: Opening): Decal {
    return (wallWidth, wallHeight) => {
        // `at` names the middle, so half the width comes off: on a wall 26 wide and 56 high, a
        // door of 9 by 14 starts at x 8.5 and y 42 and stands on the ground.
        const x = wallWidth * at - width / 2;
        const y = wallHeight - height;
        return [
            rect(x - 1.5, y - 1.5, width + 3, height + 1.5, { fill: '#20262b' }),
            rect(x, y, width, height, { fill: down(lit(color, 0.12), lit(color, -0.25)) }),
            rect(x + width * 0.18, y + height * 0.14, width * 0.64, height * 0.28, { fill: '#ffcf80' }),
            rect(x - 1, y - 3.4, width + 2, 1.6, { fill: '#ffe2a6' }),
        ].join('');
    };
}

/** A roller door; `open` shows the lit inside below it. */
export function shutter({ at = 0.5, width, height, color = '#6d7780', open = 0 }: Opening & { open?: number }): Decal {
    return (wallWidth, wallHeight) => {
        const x = wallWidth * at - width / 2;
        const y = wallHeight - height;
        // `open` goes from 0 to 1. A height of 20 opened by 0.25 leaves 15 closed, with 5 slats,
        // the last ending right at the lower edge.
        const closed = height * (1 - open);
        const slats = Array.from({ length: Math.floor(closed / 3) }, (_, i) =>
            rect(x, y + i * 3 + 2.2, width, 0.8, { fill: '#000000', opacity: 0.3 }),
        );
        // The lit inside is painted over the full height and the closed part over its top, so
        // light shows only below the door.
        return [
            rect(x - 1.5, y - 2, width + 3, height + 2, { fill: '#20262b' }),
            rect(x, y, width, height, { fill: down('#ffcb74', '#b9722a') }),
            rect(x, y, width, closed, { fill: down(lit(color, 0.1), lit(color, -0.2)) }),
            ...slats,
        ].join('');
    };
}

/** A shop window with goods as dark shapes before the light. */
export function shopFront({ at = 0.5, width, height, color = '#ffc76b' }: Opening): Decal {
    return (wallWidth, wallHeight) => {
        const x = wallWidth * at - width / 2;
        const y = wallHeight - height - 2;
        // The seed is the area, so two fronts of the same size show the same goods.
        const chance = random(Math.round(width * height));
        // One thing for each full 5 units: a width of 23 gives 4, and the last ends at 19.6,
        // inside the window.
        const goods = Array.from({ length: Math.floor(width / 5) }, (_, i) => {
            const tall = height * (0.16 + chance() * 0.3);
            return rect(x + 1 + i * 5, y + height - tall, 3.6, tall, { fill: '#3b2a1a', opacity: 0.7 });
        });
        return [
            rect(x - 2.5, y - 2.5, width + 5, height + 5, { fill: faint(color, 0.25), round: 2 }),
            rect(x - 1, y - 1, width + 2, height + 2, { fill: '#20262b' }),
            rect(x, y, width, height, { fill: down(lit(color, 0.45), color, lit(color, -0.25)) }),
            ...goods,
            rect(x + width / 2 - 0.5, y, 1, height, { fill: '#20262b' }),
        ].join('');
    };
}

/** Sheets, planks or panels: lines across (`rows`) and upright (`columns`). */
export function seams({
    rows = 0,
    columns = 0,
    strength = 0.22,
}: {
    rows?: number;
    columns?: number;
    strength?: number;
}): Decal {
    return (width, height) => {
        // Lines are drawn only between parts: 4 rows on a height of 56 give lines at 14, 28 and
        // 42. The lower bound of 0 keeps the length valid when no rows are asked for.
        const across = Array.from(
            { length: Math.max(0, rows - 1) },
            (_, i) => `M0 ${((i + 1) * height) / rows}H${width}`,
        );
        const upright = Array.from(
            { length: Math.max(0, columns - 1) },
            (_, i) => `M${((i + 1) * width) / columns} 0V${height}`,
        );
        const d = [...across, ...upright].join('');
        // The light line, moved a little down and right at half the strength, makes the dark one
        // look like a groove.
        return (
            path(d, { stroke: '#0a1018', width: 0.9, opacity: strength }) +
            path(d, { stroke: '#ffffff', width: 0.6, opacity: strength * 0.5, more: 'transform="translate(.7 .7)"' })
        );
    };
}

/** A band of another colour. */
export function band(from: number, to: number, color: string): Decal {
    return (width, height) =>
        rect(0, height * from, width, height * (to - from), { fill: down(lit(color, 0.08), lit(color, -0.12)) });
}

/** Black and yellow warning stripes. */
export function hazard(from: number, to: number): Decal {
    return (width, height) => {
        const [top, size] = [height * from, height * (to - from)];
        // `to` must be greater than `from`, because a band without height would ask for endless
        // stripes. Stripes repeat every two heights, starting one height to the left: a width of
        // 24 and a size of 4 give 4 stripes, at -4, 4, 12 and 20.
        const stripes = Array.from({ length: Math.ceil(width / (2 * size)) + 1 }, (_, i) => {
            const x = i * 2 * size - size;
            return path(`M${x} ${top + size}l${size} ${-size}h${size}l${-size} ${size}z`, { fill: '#1b1d1f' });
        });
        // The slanted stripes stick out at both ends, and the clip cuts them to the band.
        return clip(`M0 ${top}H${width}V${top + size}H0z`, rect(0, top, width, size, { fill: '#d9a02e' }), ...stripes);
    };
}

/** Rust and rain under edges. */
export function grime(seed: number, amount = 6, color = '#3b2416'): Decal {
    return (width, height) => {
        const chance = random(seed);
        return Array.from({ length: amount }, () => {
            // Streaks reach down 0.2 to 0.7 of the wall.
            const length = height * (0.2 + chance() * 0.5);
            return rect(chance() * (width - 4), 0.8, 1 + chance() * 3.5, length, {
                fill: down(faint(color, 0.42), faint(color, 0)),
            });
        }).join('');
    };
}

/** A sign made of light tubes: the outline of a named icon. */
export function neon(
    name: string,
    color: string,
    size: number,
    at: readonly [x: number, y: number] = [0.5, 0.5],
): Decal {
    return (width, height) => {
        const transform = `translate(${width * at[0] - size / 2} ${height * at[1] - size / 2}) scale(${size / 512})`;
        const shape = (fill: string): string => group(`transform="${transform}"`, path(iconPath(name), { fill }));
        // The blurred copy must lie below, so that the lighter tube stays sharp in its glow.
        return blur(size / 9, shape(color)) + shape(lit(color, 0.55));
    };
}

/** A board with a painted icon. */
export function board(
    name: string,
    face: string,
    ink: string,
    share: readonly [number, number, number, number] = [0, 0, 1, 1],
): Decal {
    return (width, height) => {
        const [x, y, w, h] = [share[0] * width, share[1] * height, share[2] * width, share[3] * height];
        // The shorter side sets the icon's size: a board of 40 by 20 gets one of 17.2, with 11.4
        // free at the sides and 1.4 above and below.
        const size = Math.min(w, h) * 0.86;
        return [
            rect(x, y, w, h, { fill: '#1b1f23' }),
            rect(x + 1, y + 1, w - 2, h - 2, { fill: down(lit(face, 0.2), lit(face, -0.1)) }),
            group(
                `transform="translate(${x + (w - size) / 2} ${y + (h - size) / 2}) scale(${size / 512})"`,
                path(iconPath(name), { fill: ink }),
            ),
        ].join('');
    };
}

/** A door and a lit window: somebody lives here. */
export const home: Decal = (width, height) =>
    door({ at: 0.2, width: 7, height: 12 })(width, height) +
    windows({ rows: 1, columns: 2, lit: 0.9, margin: [4, width * 0.36, 6], size: [0.62, 1] })(width, height);
