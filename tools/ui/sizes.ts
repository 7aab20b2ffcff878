import { readMarkup } from '#platform/ui/text/markup';
import { breakLines, LINE, sizeOf } from '#platform/ui/text/measure';
import type { Size } from './Layout';
import type { Library } from './Library';
import type { Attributes, Box } from './Tree';

export const TEXT_SIZE = 24;

/** The size that an element has from what it shows; of a text, also when its lines may be no longer than `room`. */
export function contentSize(library: Library, { type }: Box, attributes: Attributes, room?: number): Size | undefined {
    const { of, src, size = TEXT_SIZE } = attributes;
    if (type === 'text') return textSize(library, attributes, room);
    if (type === 'input') return { width: 0, height: Math.round(size * LINE) };
    if (type === 'use') {
        const { w, h } = library.component(of);
        return { width: w, height: h };
    }
    return src && !src.startsWith('file:') ? library.sizeOf(src) : undefined;
}

function textSize(
    library: Library,
    { text = '', size = TEXT_SIZE, rich, maxW, font, lineGap }: Attributes,
    room?: number,
): Size {
    const widths = font && library.widthsOf(font);
    const widthOf = widths && ((letter: string): number => widths[letter] ?? 0);
    const letters = rich ? readMarkup(text).text : text;
    return sizeOf(breakLines(letters, (room ?? maxW ?? Infinity) / size, widthOf), size, lineGap);
}

/** Which of its sizes may change while the game runs: 1 the width, 2 the height. */
export function variableSizes(library: Library, { type, attributes }: Box): number {
    const { rich, wrap, maxW, text, of } = attributes;
    if (type === 'text') return rich || wrap || maxW || text?.includes('\n') ? 3 : 1;
    return type === 'use' ? library.component(of).grows : 0;
}
