/*
 * Writes bitmaps as PNG files. A bitmap is first reduced to a palette and measured against it; if
 * too much is lost, or an exact file is asked for, its full colours are filtered row by row
 * instead. Both ways undo the multiplication by alpha and end in the same function, which
 * compresses the rows and joins the chunks.
 */
import { promisify } from 'node:util';
import { deflate } from 'node:zlib';
import { type Indexed, lossOf, toPalette } from './palette';
import type { Bitmap } from '../draw/render';

/** From this mean difference on a palette can be seen. */
const VISIBLE = 3;

/**
 * The checksum's remainder for each possible byte, lowest bit first, so that chunk can take a
 * whole byte per step.
 */
const CRC = Uint32Array.from({ length: 256 }, (_, n) => {
    for (let k = 0; k < 8; k++) n = n & 1 ? 0xedb88320 ^ (n >>> 1) : n >>> 1;
    return n;
});

/** A PNG file of 256 colours where nobody sees the difference, else (or if asked to be exact) of all colours. */
export async function encodePng(bitmap: Bitmap, exact = false): Promise<Buffer> {
    if (exact) return colorFile(bitmap);
    const indexed = toPalette(bitmap);
    // A picture under 4 pixels wide or high has no square to compare, so its loss is NaN, the test
    // fails and it keeps full colours.
    return lossOf(bitmap, indexed) < VISIBLE ? paletteFile(indexed) : colorFile(bitmap);
}

function colorFile(bitmap: Bitmap): Promise<Buffer> {
    const { width, height } = bitmap;
    return file(width, height, 6, [], filterRows(straight(bitmap.pixels), width * 4, height, 4));
}

function paletteFile({ width, height, indexes, colors }: Indexed): Promise<Buffer> {
    const palette = straight(colors);
    // Picks some parts of each colour in turn: for 0, 1, 2 the value at i = 4 comes from palette[1
    // * 4 + 1], the second colour's green.
    const parts = (...picked: number[]): Uint8Array =>
        Uint8Array.from(
            { length: (palette.length / 4) * picked.length },
            (_, i) => palette[Math.floor(i / picked.length) * 4 + picked[i % picked.length]!]!,
        );
    // Filters only help where neighbouring values are near each other, and indexes aren't.
    const rows = new Uint8Array((width + 1) * height);
    // The byte left at 0 before each row says that it has no filter; at width 3 the indexes start
    // at 1, 5 and 9.
    for (let y = 0; y < height; y++) rows.set(indexes.subarray(y * width, (y + 1) * width), y * (width + 1) + 1);
    return file(width, height, 3, [chunk('PLTE', parts(0, 1, 2)), chunk('tRNS', parts(3))], rows);
}

async function file(
    width: number,
    height: number,
    colorType: number,
    extras: Buffer[],
    rows: Uint8Array,
): Promise<Buffer> {
    const header = Buffer.alloc(13);
    header.writeUInt32BE(width, 0);
    header.writeUInt32BE(height, 4);
    // Eight bits for each value, then the colour type: 6 is red, green, blue and alpha, 3 is a
    // palette.
    header.set([8, colorType, 0, 0, 0], 8);
    return Buffer.concat([
        Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
        chunk('IHDR', header),
        ...extras,
        chunk('IDAT', await promisify(deflate)(rows, { level: 9 })),
        chunk('IEND', new Uint8Array()),
    ]);
}

function chunk(type: string, data: Uint8Array): Buffer {
    const out = Buffer.alloc(12 + data.length);
    out.writeUInt32BE(data.length, 0);
    out.write(type, 4, 'latin1');
    out.set(data, 8);
    let crc = ~0;
    // The checksum covers type and data, but neither the length before them nor itself.
    for (let i = 4; i < out.length - 4; i++) crc = CRC[(crc ^ out[i]!) & 255]! ^ (crc >>> 8);
    out.writeUInt32BE(~crc >>> 0, out.length - 4);
    return out;
}

/** PNG wants colours that aren't multiplied by alpha. */
function straight(pixels: Uint8Array): Uint8Array {
    const out = pixels.slice();
    for (let i = 0; i < out.length; i += 4) {
        const alpha = out[i + 3]!;
        // Alpha 0 would divide by zero and 255 changes nothing. Otherwise 40 at alpha 100 becomes
        // 102.
        if (alpha === 0 || alpha === 255) continue;
        for (let c = i; c < i + 3; c++) out[c] = Math.min(255, Math.round((out[c]! * 255) / alpha));
    }
    return out;
}

/** Each row is stored as the filter that leaves the smallest differences. */
function filterRows(data: Uint8Array, stride: number, rows: number, step: number): Uint8Array {
    const out = new Uint8Array((stride + 1) * rows);
    const tries = Array.from({ length: 5 }, () => new Uint8Array(stride));
    for (let row = 0; row < rows; row++) {
        const sums = [0, 0, 0, 0, 0];
        for (let i = 0; i < stride; i++) {
            const at = row * stride + i;
            const value = data[at]!;
            const left = i >= step ? data[at - step]! : 0;
            const up = row > 0 ? data[at - stride]! : 0;
            const corner = row > 0 && i >= step ? data[at - stride - step]! : 0;
            // The order is PNG's numbering of filters, as the index is written to the file.
            // Guesses use unfiltered neighbours, which a reader has restored by then.
            const guesses = [0, left, up, (left + up) >> 1, paeth(left, up, corner)];
            for (let f = 0; f < 5; f++) {
                // Differences wrap around: 3 after a guess of 250 is stored as 9.
                const difference = (value - guesses[f]!) & 255;
                tries[f]![i] = difference;
                // A byte from 128 on stands for a negative difference, so 250 counts as 6.
                sums[f]! += difference < 128 ? difference : 256 - difference;
            }
        }
        const best = sums.indexOf(Math.min(...sums));
        out[row * (stride + 1)] = best;
        out.set(tries[best]!, row * (stride + 1) + 1);
    }
    return out;
}

function paeth(left: number, up: number, corner: number): number {
    // Left 10, up 20 and corner 10 give 20, so up is nearest. The order in ties is fixed by PNG,
    // or readers would restore other values.
    const guess = left + up - corner;
    const [a, b, c] = [Math.abs(guess - left), Math.abs(guess - up), Math.abs(guess - corner)];
    return a <= b && a <= c ? left : b <= c ? up : corner;
}
