import { readFileSync } from 'node:fs';
// @ts-expect-error: comes without types
import subsetFont from 'subset-font';

/** A font with only these letters of the one in a file, which is known by its version; workers make it. */
export default async function cutFont(file: string, _version: string, letters: string): Promise<Uint8Array> {
    return subsetFont(readFileSync(file), letters, { targetFormat: 'woff2', keepFeatures: [] });
}
