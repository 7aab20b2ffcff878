import type { PictureSource } from './drawing';
import type { Size } from './Layout';
import type { ItemKind } from './Library';

/** All that layouts ask about a picture. */
export interface Outline {
    kind: Exclude<ItemKind, 'component'>;
    size: Size;
    /** Of a picture font: the widths of its characters, in shares of the text size. */
    widths?: Record<string, number>;
}

export function outlineOf(source: PictureSource): Outline {
    if ('glyphs' in source) {
        const widths = Object.entries(source.glyphs).map(([letter, { width, advance = width }]) => [
            letter,
            advance / source.size,
        ]);
        return { kind: 'font', size: { width: 0, height: 0 }, widths: Object.fromEntries(widths) };
    }
    const { width, height } = 'frames' in source ? source.frames[0]! : source;
    return { kind: 'frames' in source ? 'movieclip' : 'image', size: { width, height } };
}

export const outlinesOf = (pictures: Record<string, PictureSource>): Record<string, Outline> =>
    Object.fromEntries(Object.entries(pictures).map(([name, source]) => [name, outlineOf(source)]));
