import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
// @ts-expect-error: comes without types
import opentype from 'opentype.js';
import type { Drawing, FontDrawing } from '#tools/ui/drawing';
import { lit } from './color';
import { down, group, path, type Paint } from './svg';

interface Font {
    getPath(text: string, x: number, y: number, size: number): { toPathData(digits: number): string };
    getAdvanceWidth(text: string, size: number): number;
}

let heavy: Font | undefined;

/** The heaviest weight of the game's own font. */
function font(): Font {
    const file = createRequire(import.meta.url).resolve(
        '@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf',
    );
    return (heavy ??= opentype.parse(new Uint8Array(readFileSync(file)).buffer) as Font);
}

export interface Lettering {
    size: number;
    /** The colour of the letters. */
    color?: string;
    /** Share by which each letter leans to the right. */
    lean?: number;
}

/** Words as a picture: cast in metal, with a dark line around them. */
export function lettering(text: string, { size, color = '#f0a93c', lean = 0 }: Lettering): Drawing {
    const edge = size * 0.12;
    const width = Math.ceil(font().getAdvanceWidth(text, size) + 2 * edge + lean * size);
    const height = Math.ceil(size * 1.2);
    const d = font()
        .getPath(text, edge, size * 0.96, size)
        .toPathData(1);
    const drawn = (fill: Paint, stroke?: string, thick?: number, drop = 0): string =>
        path(d, { fill, stroke, width: thick, more: `stroke-linejoin="round" transform="translate(0 ${drop})"` });
    return {
        width,
        height,
        body: group(
            `transform="matrix(1 0 ${-lean} 1 ${lean * size} 0)"`,
            drawn('#120c06', '#120c06', edge * 1.5, size * 0.05),
            drawn(lit(color, -0.55), lit(color, -0.55), edge * 0.55, size * 0.025),
            drawn(
                down(lit(color, 0.85), lit(color, 0.45), [0.5, color], [0.52, lit(color, -0.28)], [1, lit(color, 0.2)]),
            ),
        ),
    };
}

/** The outline of characters, as wide as high, around a point. */
export const carved = (text: string, size: number): string =>
    font()
        .getPath(text, (-size * text.length) / 2, size * 0.37, size)
        .toPathData(1);

/** A name on a map: plain letters that can be read on any ground. */
export function inscription(text: string, size: number): Drawing {
    const edge = size * 0.14;
    const d = font()
        .getPath(text, edge, size * 0.96, size)
        .toPathData(1);
    return {
        width: Math.ceil(font().getAdvanceWidth(text, size) + 2 * edge),
        height: Math.ceil(size * 1.22),
        body:
            path(d, { fill: '#0c0f12', stroke: '#0c0f12', width: edge * 1.5, more: 'stroke-linejoin="round"' }) +
            path(d, { fill: down('#fffaf0', '#e6dcc6') }),
    };
}

/** Numbers as a picture font, for amounts that should catch the eye. */
export function numerals(characters: string, look: Lettering): FontDrawing {
    const glyphs = Array.from(characters).map((char) => [
        char,
        { ...lettering(char, look), advance: font().getAdvanceWidth(char, look.size) + look.size * 0.04 },
    ]);
    return { size: look.size, glyphs: Object.fromEntries(glyphs) };
}
