/*
 * Reads a painted picture back from its file and unpacks the pixels.
 */
import { readFile } from 'node:fs/promises';
import { deserialize } from 'node:v8';
import { inflateRawSync } from 'node:zlib';
import type { Drawn } from '../draw';
import type { Painted } from '../draw/paint';
import type { Trimmed } from '../draw/render';

export async function pixelsOf({ pixels }: Drawn): Promise<Trimmed> {
    const { packed, ...place } = deserialize(await readFile(pixels)) as Painted;
    // With room for all four-byte pixels, inflating needs one chunk; zlib accepts none below 64.
    return { ...place, pixels: inflateRawSync(packed, { chunkSize: Math.max(64, place.width * place.height * 4) }) };
}
