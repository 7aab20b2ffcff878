import { readFile } from 'node:fs/promises';
import { promisify } from 'node:util';
import { deserialize } from 'node:v8';
import { deflateRaw, inflateRaw } from 'node:zlib';
import type { Painted } from '../draw/paint';

/** Cuts a part out of a picture that was painted with its edges; workers do it. */
export default async function cutOut(
    file: string,
    x: number,
    y: number,
    width: number,
    height: number,
): Promise<Painted> {
    const whole = deserialize(await readFile(file)) as Painted;
    const pixels = await promisify(inflateRaw)(whole.packed);
    const rows = Array.from({ length: height }, (_, row) => {
        const start = ((y + row) * whole.width + x) * 4;
        return pixels.subarray(start, start + width * 4);
    });
    const packed = await promisify(deflateRaw)(Buffer.concat(rows), { level: 1 });
    return { packed, width, height, x: 0, y: 0, fullWidth: width, fullHeight: height };
}
