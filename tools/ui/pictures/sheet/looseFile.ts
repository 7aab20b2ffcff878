import type { Drawn } from '../draw';
import { pixelsOf } from './pixelsOf';
import { encode } from './encode';

/** A large picture in a file of its own; workers make it. */
export default async function looseFile(drawn: Drawn): Promise<Uint8Array> {
    return encode(await pixelsOf(drawn));
}
