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
    const painted = make<typeof paint>(
        'tools/ui/pictures/draw/paint.ts',
        partOf ? { width: partOf.width, height: partOf.height, body } : { width, height, body },
        scale,
        !insets && !isFile && !partOf,
    );
    const whole = await painted.catch((error: Error) => {
        if (!(error instanceof Ended)) throw error;
        if (error.message.includes('never ends')) throw new Error('is never finished');
        throw new Error('ends the renderer, as see-through and blurred parts far outside of a picture do');
    });
    if (!partOf) return { ...rest, pixels: whole };
    const place = [partOf.x, partOf.y, width, height].map((value) => Math.round(value * scale));
    const [x, y, partWidth, partHeight] = place as [number, number, number, number];
    const part = await make<typeof cutOut>('tools/ui/pictures/part/cutOut.ts', whole, x, y, partWidth, partHeight);
    return { ...rest, pixels: part };
}
