import type { Drawing } from '../drawing';
import { drawn } from './draw';
import encodePng from './encode/png';

/** A large picture in a file of its own; workers make it. */
export default async function looseFile(drawing: Drawing, scale: number): Promise<Uint8Array> {
    return encodePng(await drawn(drawing, scale, true), drawing.fine);
}
