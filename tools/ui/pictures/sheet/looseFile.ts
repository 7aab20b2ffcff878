import type { Drawn } from '../draw';
import { pixelsOf } from './pixelsOf';
import { encode } from './encode';

/** A large picture in a file of its own, or so many of its rows; workers make it. */
export default async function looseFile(drawn: Drawn): Promise<Uint8Array> {
    const { width, height, pixels } = await pixelsOf(drawn);
    const [from, to] = drawn.rows ?? [0, drawn.height];
    const at = (row: number): number => Math.round((row / drawn.height) * height);
    const rows = pixels.subarray(at(from) * width * 4, at(to) * width * 4);
    return encode({ width, height: at(to) - at(from), pixels: rows }, drawn.quality);
}
