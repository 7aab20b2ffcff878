/*
 * Puts drawings on one sheet and turns the frames it hands back into fractions of the scale. Each
 * add gives a function that is called only after pack, when the places are known.
 */
import type { FramePart } from '#platform/ui/Frame';
import type { Drawn } from '../draw';
import { LARGEST_SIDE, Sheet } from './Sheet';

/** Packs many pictures into one file outside of all packages, and tells where each lies, in design pixels; workers do it. */
export default async function looseSheet(
    sources: [name: string, drawing: Drawn][],
    scale: number,
): Promise<{ picture: Uint8Array; frames: Record<string, FramePart> }> {
    const sheet = new Sheet('atlas', scale);
    const parts = sources.map(([name, drawing]) => [name, sheet.add(name, drawing)] as const);
    const [atlas, ...more] = await sheet.pack();
    if (more.length) throw new Error(`its pictures don't fit on one page of ${LARGEST_SIDE} pixels`);
    // Dividing by the scale leads from file pixels to design pixels: at scale 2 a length of 64
    // becomes 32.
    const small = (lengths: readonly number[]): number[] => lengths.map((length) => length / scale);
    const frames = parts.map(([name, frame]) => {
        const { rect, offset, sourceSize } = frame();
        return [
            name,
            { rect: small(rect), scale, ...(offset && { offset: small(offset), sourceSize: small(sourceSize!) }) },
        ];
    });
    // Of two sources with the same name only the later frame stays.
    return { picture: atlas!.picture, frames: Object.fromEntries(frames) };
}
