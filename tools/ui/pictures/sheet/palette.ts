import type { Bitmap } from '../draw/render';

/** A picture of at most 256 colours. */
export interface Indexed {
    width: number;
    height: number;
    indexes: Uint8Array;
    /** Red, green, blue and alpha of each colour, multiplied by alpha like the bitmap's; the first is clear. */
    colors: Uint8Array;
}

/** Colours that share the upper bits of all their parts are one cell, and cells are sorted into the palette. */
const cellOf = (red: number, green: number, blue: number, alpha: number): number =>
    ((red >> 3) << 15) | ((green >> 3) << 10) | ((blue >> 3) << 5) | (alpha >> 3);
const CELLS = 1 << 20;

/** The nearest colour is looked up once for each of these smaller cells. */
const fineCellOf = (red: number, green: number, blue: number, alpha: number): number =>
    ((red >> 2) << 18) | ((green >> 2) << 12) | ((blue >> 2) << 6) | (alpha >> 2);
const FINE_CELLS = 1 << 24;

interface Cell {
    /** Mean red, green, blue and alpha. */
    color: readonly number[];
    count: number;
}

/** Finds 256 colours for a picture and spreads what is lost over neighbouring pixels, so that gradients stay smooth. */
export function toPalette(bitmap: Bitmap): Indexed {
    const cells = collect(bitmap.pixels);
    const colors = Uint8Array.from([0, 0, 0, 0, ...split(cells, 255)]);
    return { width: bitmap.width, height: bitmap.height, indexes: spread(bitmap, colors), colors };
}

/** For each cell how many pixels it has, and the sums of their parts; all 0 between two pictures. */
const sums = new Float64Array(CELLS * 5);

function collect(pixels: Uint8Array): Cell[] {
    const used: number[] = [];
    for (let i = 0; i < pixels.length; i += 4) {
        if (pixels[i + 3] === 0) continue;
        const cell = cellOf(pixels[i]!, pixels[i + 1]!, pixels[i + 2]!, pixels[i + 3]!) * 5;
        if (sums[cell] === 0) used.push(cell);
        sums[cell]!++;
        for (let part = 0; part < 4; part++) sums[cell + 1 + part]! += pixels[i + part]!;
    }
    return used.map((cell) => {
        const count = sums[cell]!;
        const color = [
            sums[cell + 1]! / count,
            sums[cell + 2]! / count,
            sums[cell + 3]! / count,
            sums[cell + 4]! / count,
        ];
        sums.fill(0, cell, cell + 5);
        return { count, color };
    });
}

interface Group {
    cells: Cell[];
    /** The part of the colour that differs most, and by how much in all. */
    part: number;
    loss: number;
}

/** Splits the group that loses most by having one colour, again and again. */
function split(cells: Cell[], wanted: number): number[] {
    const groups = [measured(cells)];
    while (groups.length < wanted) {
        const worst = groups.reduce((a, b) => (b.loss > a.loss ? b : a));
        if (worst.loss < 1) break;
        const mean = meanOf(worst.cells)[worst.part]!;
        groups.splice(
            groups.indexOf(worst),
            1,
            measured(worst.cells.filter(({ color }) => color[worst.part]! <= mean)),
            measured(worst.cells.filter(({ color }) => color[worst.part]! > mean)),
        );
    }
    return groups.flatMap((group) => meanOf(group.cells).map(Math.round));
}

function measured(cells: Cell[]): Group {
    const mean = meanOf(cells);
    const losses = [0, 0, 0, 0];
    for (const { color, count } of cells)
        for (let part = 0; part < 4; part++) losses[part]! += (color[part]! - mean[part]!) ** 2 * weight(count);
    const loss = Math.max(...losses);
    return { cells, part: losses.indexOf(loss), loss };
}

/** Large even areas must not take all colours away from small things. */
const weight = (count: number): number => count ** 0.75;

function meanOf(cells: Cell[]): number[] {
    const total = cells.reduce((sum, { count }) => sum + weight(count), 0);
    return [0, 1, 2, 3].map(
        (part) => cells.reduce((sum, { color, count }) => sum + color[part]! * weight(count), 0) / total,
    );
}

function closest(colors: Uint8Array, red: number, green: number, blue: number, alpha: number): number {
    let best = 0;
    let least = Infinity;
    for (let i = 0; i < colors.length; i += 4) {
        // Most colours are too far away by their green alone.
        let distance = (colors[i + 1]! - green) ** 2;
        if (distance >= least) continue;
        distance += (colors[i]! - red) ** 2 + (colors[i + 2]! - blue) ** 2 + (colors[i + 3]! - alpha) ** 2;
        if (distance >= least) continue;
        least = distance;
        best = i / 4;
    }
    return best;
}

/** One more than the index of the colour that is nearest to a fine cell; all 0 between two pictures. */
const known = new Int16Array(FINE_CELLS);

/** Floyd and Steinberg's way, with a part of the error dropped to keep even areas quiet. */
function spread({ width, height, pixels }: Bitmap, colors: Uint8Array): Uint8Array {
    const KEPT = 0.75;
    const asked: number[] = [];
    const indexes = new Uint8Array(width * height);
    let [row, next] = [new Float32Array((width + 2) * 4), new Float32Array((width + 2) * 4)];
    const wanted = [0, 0, 0, 0];
    for (let y = 0; y < height; y++) {
        for (let x = 0; x < width; x++) {
            const at = (y * width + x) * 4;
            if (pixels[at + 3] === 0) continue;
            for (let part = 0; part < 4; part++)
                wanted[part] = Math.min(255, Math.max(0, pixels[at + part]! + row[(x + 1) * 4 + part]!));
            const cell = fineCellOf(wanted[0]!, wanted[1]!, wanted[2]!, wanted[3]!);
            if (known[cell] === 0) {
                asked.push(cell);
                known[cell] = closest(colors, wanted[0]!, wanted[1]!, wanted[2]!, wanted[3]!) + 1;
            }
            const index = known[cell]! - 1;
            indexes[y * width + x] = index;
            for (let part = 0; part < 4; part++) {
                const error = (wanted[part]! - colors[index * 4 + part]!) * KEPT;
                row[(x + 2) * 4 + part]! += (error * 7) / 16;
                next[x * 4 + part]! += (error * 3) / 16;
                next[(x + 1) * 4 + part]! += (error * 5) / 16;
                next[(x + 2) * 4 + part]! += error / 16;
            }
        }
        [row, next] = [next, row.fill(0)];
    }
    for (const cell of asked) known[cell] = 0;
    return indexes;
}

/** How far the palette's colours are from the picture's, as the eye mixes neighbouring pixels: the mean over small squares. */
export function lossOf({ width, height, pixels }: Bitmap, { indexes, colors }: Indexed): number {
    const SIDE = 4;
    let [sum, squares] = [0, 0];
    for (let top = 0; top + SIDE <= height; top += SIDE) {
        for (let left = 0; left + SIDE <= width; left += SIDE) {
            for (let part = 0; part < 4; part++) {
                let off = 0;
                for (let y = top; y < top + SIDE; y++) {
                    for (let at = y * width + left; at < y * width + left + SIDE; at++)
                        off += pixels[at * 4 + part]! - colors[indexes[at]! * 4 + part]!;
                }
                sum += (off / SIDE ** 2) ** 2;
            }
            squares++;
        }
    }
    return Math.sqrt(sum / squares);
}
