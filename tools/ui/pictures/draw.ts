import { make } from '#tools/content/made';
import { Ended } from '#tools/content/Workers';
import type { Drawing } from '../drawing';
import type paint from './draw/paint';
import type cutOut from './part/cutOut';

/** A drawing that has been drawn: with the file of its pixels in place of what is in it. */
export interface Drawn extends Omit<Drawing, 'body' | 'partOf'> {
    pixels: string;
}

/** Draws what hasn't been drawn before; in sheets without its empty edges, unless it has parts that stretch. */
export async function draw({ body, partOf, ...rest }: Drawing, scale: number, isFile = false): Promise<Drawn> {
    const { width, height, insets } = rest;
    const trimmed = !insets && !isFile;
    const painted = make<typeof paint>(
        'tools/ui/pictures/draw/paint.ts',
        { width: partOf?.width ?? width, height: partOf?.height ?? height, body },
        scale,
        trimmed && !partOf,
    );
    const pixels = await painted.catch((error: Error) => {
        if (!(error instanceof Ended)) throw error;
        if (error.message.includes('never ends')) throw new Error('is never finished');
        throw new Error('ends the renderer, as see-through and blurred parts far outside of a picture do');
    });
    if (!partOf) return { ...rest, pixels };
    const [x, y, wide, high] = [partOf.x, partOf.y, width, height].map((value) => Math.round(value * scale));
    const place = [x!, y!, wide!, high!] as const;
    return { ...rest, pixels: await make<typeof cutOut>('tools/ui/pictures/part/cutOut.ts', pixels, place, trimmed) };
}
