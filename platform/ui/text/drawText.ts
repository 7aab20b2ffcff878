/*
 * Turns a laid out paragraph into quads. The walk supplies each letter's place, and the letter
 * becomes either a picture, inline or from a picture font, or a glyph from the shared cache. What
 * isn't ready is left out, and the text is signed up to be drawn again as a whole.
 */
import type { Quads } from '../../stage/Quads';
import { grayOf } from '../../stage/gray';
import { sheets } from '../../stage/Sheets';
import { UIPackage } from '../UIPackage';
import { glyphsOf } from './glyphs';
import { PICTURE } from './measure';
import type { Text } from './Text';

const LINK_COLOR = 0x6fd3e8;
/** How far under the middle of their line letters stand, in text sizes. */
const BASELINE = 0.38;

/** Puts the letters and inline pictures of a text where they belong. */
export function drawText(text: Text, quads: Quads): void {
    const { paragraph, drawnGray } = text;
    const { drawnSize: size, font } = paragraph;
    const ownColor = Number(text.color);
    const zoom = text.parent?.zoom ?? 1;
    const glyphOf = glyphsOf(size, text.outline, zoom);
    // The same scale at which glyphs are drawn. At 1.5, a length of 10.2 snaps to round(15.3) /
    // 1.5 = 10.
    const pixels = sheets.scale * zoom;
    // Whole pixels of the screen keep the letters sharp.
    const snap = (length: number): number => Math.round(length * pixels) / pixels;

    paragraph.walk(text.width, text.top, (letter, run, x, middle, width) => {
        const color = run.color ?? (run.href === undefined ? ownColor : LINK_COLOR);
        // The picture letter may also occur in plain text; without a `src` it is treated like any
        // other letter.
        const isInline = letter === PICTURE && run.src !== undefined;
        const frame = isInline ? UIPackage.frame(run.src!) : font?.glyphs.get(letter)?.frame;
        if (frame) {
            const { texture, sourceWidth, sourceHeight } = frame;
            if (!texture) {
                // Text is a FrameUser whose `frameArrived` refreshes it. The return skips just
                // this letter.
                frame.tell(text);
                return;
            }
            // An inline picture fits its longer side into the letter's width: 40 by 20 in a width
            // of 20 gets scale 0.5.
            const scale = isInline ? width / Math.max(sourceWidth, sourceHeight) : size / font!.size;
            const left = x + (width - sourceWidth * scale) / 2;
            const top = middle - (sourceHeight * scale) / 2;
            quads.addPicture(drawnGray ? grayOf(texture) : texture, left, top, scale, isInline ? undefined : color);
            return;
        }
        const glyph = isInline ? undefined : glyphOf(letter);
        if (glyph === 'later') text.drawLater();
        if (!glyph || glyph === 'later') return;
        // The glyph's offset is a whole number of screen pixels, so adding it after snapping keeps
        // the corner on the grid.
        const left = snap(x) + glyph.x;
        const top = snap(middle + size * BASELINE) + glyph.y;
        quads.add(glyph.texture, left, top, glyph.width, glyph.height, drawnGray ? grayColor(color) : color);
    });
}

/**
 * The weights add up to 1, so the result fits a byte, which is copied into all three channels:
 * 0x6fd3e8 gives 183, or 0xb7b7b7.
 */
function grayColor(color: number): number {
    const light = Math.round((color >> 16) * 0.3 + ((color >> 8) & 255) * 0.59 + (color & 255) * 0.11);
    return light * 0x010101;
}
