import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { deserialize } from 'node:v8';
import { deflateRaw, inflateRaw } from 'node:zlib';
import type { Painted } from '../draw/paint';
import { trim } from '../draw/render';

/** Cuts a part out of a picture that was painted as a whole, on request without its own empty edges; workers do it. */
export default async function cutOut(
    file: string,
    [x, y, width, height]: readonly [number, number, number, number],
    trimmed: boolean,
): Promise<Painted> {
    const whole = deserialize(await readFile(file)) as Painted;
    const all = await promisify(inflateRaw)(whole.packed);
    const rows = Array.from({ length: height }, (_, row) => {
        const start = ((y + row) * whole.width + x) * 4;
        return all.subarray(start, start + width * 4);
    });
    const bitmap = { width, height, pixels: Buffer.concat(rows) };
    const { pixels, ...place } = trimmed
        ? trim(bitmap)
        : { ...bitmap, x: 0, y: 0, fullWidth: width, fullHeight: height };
    return { ...place, packed: await promisify(deflateRaw)(pixels, { level: 1 }) };
}
