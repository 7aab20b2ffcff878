import { inflateRawSync } from 'node:zlib';
import { make, made } from '#tools/content/made';
import { Ended } from '#tools/content/Workers';
import type { Drawing } from '../drawing';
import type paint from './draw/paint';
import type { Trimmed } from './draw/render';

const PAINT = 'tools/ui/pictures/draw/paint.ts';

/** What of a drawing decides its pixels. Parts that stretch keep their empty edges, and so does a file. */
function inputOf({ width, height, body, insets }: Drawing, scale: number, isFile: boolean): Parameters<typeof paint> {
    return [{ width, height, body }, scale, !insets && !isFile];
}

/** Sees to it that a drawing is drawn: once, until it changes. */
export async function draw(drawing: Drawing, scale: number, isFile = false): Promise<void> {
    await make<typeof paint>(PAINT, ...inputOf(drawing, scale, isFile)).catch((error: Error) => {
        if (!(error instanceof Ended)) throw error;
        throw new Error('ends the renderer, as see-through and blurred parts far outside of a picture do');
    });
}

/** The pixels of a drawing. */
export async function drawn(drawing: Drawing, scale: number, isFile = false): Promise<Trimmed> {
    const { packed, ...place } = await made<typeof paint>(PAINT, ...inputOf(drawing, scale, isFile));
    const size = place.width * place.height * 4;
    return { ...place, pixels: inflateRawSync(packed, { chunkSize: Math.max(size, 64) }) };
}
