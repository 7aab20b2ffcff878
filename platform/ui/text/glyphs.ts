import type { Texture } from 'pixi.js';
import { sheets } from '../../stage/Sheets';
import { letterWidth } from './measure';

export const FONT = 'Game';
/** How far letters reach over and under the line they stand on, in text sizes. */
const ASCENT = 0.96;
const DESCENT = 0.26;
const OUTLINE = 0.07;

/** A letter as drawn for one text size; `x` and `y` tell from where it is written to its picture's corner, in design pixels. */
export interface Glyph {
    texture: Texture;
    x: number;
    y: number;
    width: number;
    height: number;
}

/** By text size, outline and zoom, then by letter; blanks have none. */
const glyphs = new Map<string, Map<string, Glyph | undefined>>();
sheets.onEmptied(() => glyphs.clear());

/** Loads the font file; texts drawn before it was there draw themselves again. */
export async function loadFont(url: string): Promise<void> {
    const font = new FontFace(FONT, `url(${JSON.stringify(url)})`);
    document.fonts.add(await font.load());
    sheets.empty();
}

/** All letters of a text size, sharp at that zoom; each is drawn when it is first asked for. */
export function glyphsOf(size: number, outline: boolean, zoom: number): (letter: string) => Glyph | undefined {
    const key = `${size} ${outline} ${zoom}`;
    const known = glyphs.get(key) ?? new Map<string, Glyph | undefined>();
    glyphs.set(key, known);
    return (letter) => {
        if (!known.has(letter)) {
            const isBlank = !letter.trim() || !letterWidth(letter);
            known.set(letter, isBlank ? undefined : draw(letter, size, outline, zoom));
        }
        return known.get(letter);
    };
}

/** At the pixel size of the screen, so that no letter is ever scaled. */
function draw(letter: string, size: number, outline: boolean, zoom: number): Glyph {
    const scale = sheets.scale * zoom;
    const pixels = size * scale;
    const line = outline ? Math.max(1, pixels * OUTLINE) : 0;
    const edge = Math.ceil(line) + 1;
    const advance = letterWidth(letter) * pixels;
    const above = Math.ceil(ASCENT * pixels) + edge;
    const width = Math.ceil(advance) + 2 * edge;
    const height = above + Math.ceil(DESCENT * pixels) + edge;
    const texture = sheets.draw(width, height, (context) => {
        context.font = `${pixels}px ${FONT}`;
        context.textAlign = 'center';
        // Letters that only the device's own fonts have may be wider than their place.
        const place = [edge + advance / 2, above, advance + 1] as const;
        if (line) {
            context.lineJoin = 'round';
            context.lineWidth = line * 2;
            context.strokeStyle = '#101214';
            context.strokeText(letter, ...place);
        }
        context.fillStyle = '#fff';
        context.fillText(letter, ...place);
    });
    return { texture, x: -edge / scale, y: -above / scale, width: width / scale, height: height / scale };
}
