/*
 * Draws the SVG of a drawing into raw pixels and cuts clear edges off such pixels. Bitmaps hold
 * four bytes a pixel, row after row without gaps, so the pixel at x, y starts at (y * width + x) *
 * 4. `trim` finds the box that holds everything visible and keeps its position and the full size,
 * from which the picture can be put back in its place.
 */
import { renderAsync } from '@resvg/resvg-js';
import type { Drawing } from '../../drawing';

/** Pixels as the renderer gives them: red, green, blue and alpha, the colours already multiplied by alpha. */
export interface Bitmap {
    width: number;
    height: number;
    pixels: Uint8Array;
}

/** A bitmap without its empty edges, and where it lay. */
export interface Trimmed extends Bitmap {
    x: number;
    y: number;
    fullWidth: number;
    fullHeight: number;
}

/**
 * Sides are rounded up to whole pixels: 41 at a scale of 1.5 gives 62, not 61.5. Without
 * `preserveAspectRatio="none"` the drawing would keep its proportions and leave a thin gap there.
 */
export function svgOf({ width, height, body }: Drawing, scale: number): string {
    const size = `width="${Math.ceil(width * scale)}" height="${Math.ceil(height * scale)}"`;
    return `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ${size} viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${body}</svg>`;
}

/** It ends the whole process when something see-through or blurred lies farther outside than twice the picture's size. */
export async function render(drawing: Drawing, scale: number): Promise<Bitmap> {
    // Without the system's fonts a drawing can't come out differently from one machine to the
    // next.
    const image = await renderAsync(svgOf(drawing, scale), { font: { loadSystemFonts: false } });
    return { width: image.width, height: image.height, pixels: image.pixels };
}

export function trim({ width, height, pixels }: Bitmap): Trimmed {
    const alpha = (x: number, y: number): number => pixels[(y * width + x) * 4 + 3]!;
    const emptyRow = (y: number): boolean => {
        for (let x = 0; x < width; x++) if (alpha(x, y)) return false;
        return true;
    };
    let [top, bottom, left, right] = [0, height, 0, width];
    // One row and, below, one column always stay, so a wholly clear picture shrinks to a single
    // pixel instead of to nothing: 40 by 40 ends as 1 by 1 at 39, 39.
    while (top < bottom - 1 && emptyRow(top)) top++;
    while (bottom > top + 1 && emptyRow(bottom - 1)) bottom--;
    // Looks at the remaining rows alone, so it must follow the loops that settle `top` and
    // `bottom`; the rows cut off are clear anyway.
    const emptyColumn = (x: number): boolean => {
        for (let y = top; y < bottom; y++) if (alpha(x, y)) return false;
        return true;
    };
    while (left < right - 1 && emptyColumn(left)) left++;
    while (right > left + 1 && emptyColumn(right - 1)) right--;
    return {
        ...cut({ width, height, pixels }, left, top, right - left, bottom - top),
        x: left,
        y: top,
        fullWidth: width,
        fullHeight: height,
    };
}

/**
 * Copies row by row into a buffer of its own; the box must lie within `from`.
 */
function cut(from: Bitmap, x: number, y: number, width: number, height: number): Bitmap {
    const pixels = new Uint8Array(width * height * 4);
    for (let row = 0; row < height; row++) {
        const start = ((y + row) * from.width + x) * 4;
        pixels.set(from.pixels.subarray(start, start + width * 4), row * width * 4);
    }
    return { width, height, pixels };
}
