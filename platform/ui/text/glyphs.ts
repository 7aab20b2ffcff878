import { DOMAdapter, type Texture } from 'pixi.js';
import { sheets } from '../../stage/Sheets';
import { frameBudget } from '../../stage/frameBudget';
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
/** However slow the device is, one letter is drawn in so many milliseconds. */
const SLOWEST = 4;
/** Letters may be drawn up to this share of the time that a frame has: then the renderer begins its own work. */
const SHARE = 0.6;
/** How many more this frame draws in any case. */
const owed = { frame: 0, letters: 0 };
sheets.onEmptied(() => {
    glyphs.clear();
    // What could be read must not vanish.
    frameBudget.hurry();
});

/** Loads a font file. */
export async function addFont(url: string): Promise<void> {
    const font = new FontFace(FONT, `url(${JSON.stringify(url)})`);
    document.fonts.add(await font.load());
}

/** The same; texts drawn before it was there draw themselves again. */
export async function loadFont(url: string): Promise<void> {
    await addFont(url);
    sheets.empty();
}

/** Letters whose font comes when one of them is met. */
let rare: { isRare: (letter: string) => boolean; bring: () => Promise<void>; isComing?: true } | undefined;

/** From now on these letters aren't drawn before `bring` has ended, which is called when the first of them is met. */
export function bringWhenMet(isRare: (letter: string) => boolean, bring: () => Promise<void>): void {
    rare = { isRare, bring };
}

function isOnItsWay(letter: string): boolean {
    if (!rare?.isRare(letter)) return false;
    if (!rare.isComing) void rare.bring().then(() => (rare = undefined));
    rare.isComing = true;
    return true;
}

/**
 * All letters of a text size, sharp at that zoom. Each is drawn when it is first asked for, or later if the frame has no time
 * or the font isn't there.
 */
export function glyphsOf(
    size: number,
    outline: boolean,
    zoom: number,
): (letter: string) => Glyph | 'later' | undefined {
    const key = `${size} ${outline} ${zoom}`;
    const known = glyphs.get(key) ?? new Map<string, Glyph | undefined>();
    glyphs.set(key, known);
    return (letter) => {
        if (!known.has(letter)) {
            if (isOnItsWay(letter)) return 'later';
            if (owed.frame < frameBudget.frame)
                Object.assign(owed, { frame: frameBudget.frame, letters: frameBudget.lasted / SLOWEST });
            if (owed.letters-- < 0 && frameBudget.isLate(SHARE)) return 'later';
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
    const context = emptyCanvas(width, height);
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
    const texture = sheets.add(context.getImageData(0, 0, width, height));
    return { texture, x: -edge / scale, y: -above / scale, width: width / scale, height: height / scale };
}

let context: CanvasRenderingContext2D | undefined;

/** Letters are drawn here, one after another. */
function emptyCanvas(width: number, height: number): CanvasRenderingContext2D {
    // Reading it back is slow from the graphics card.
    context ??= DOMAdapter.get()
        .createCanvas(1, 1)
        .getContext('2d', { willReadFrequently: true })! as CanvasRenderingContext2D;
    const { canvas } = context;
    if (canvas.width < width) canvas.width = width;
    if (canvas.height < height) canvas.height = height;
    context.clearRect(0, 0, canvas.width, canvas.height);
    return context;
}
