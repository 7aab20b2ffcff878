import { ContentError } from '#tools/content/ContentError';
import type { Drawing, Pictures, PictureSource } from './drawing';

/** The innermost line of the content that isn't a brush. */
const DRAWN_AT = /(?<!tools\/)content\/(?!art\/(?:svg|color)\.)[^:]+:\d+/;

const known = new WeakMap<Pictures, Record<string, PictureSource>>();

/** What the functions of a `_pictures.ts` give, run once until it changes. A problem begins with the place and the name. */
export function picturesOf(pictures: Pictures, place: string): Record<string, PictureSource> {
    let given = known.get(pictures);
    if (given) return given;
    given = {};
    const problems: string[] = [];
    for (const name of Object.keys(pictures)) {
        try {
            given[name] = pictureOf(pictures, name, place);
        } catch (error) {
            problems.push(...(error as ContentError).problems);
        }
    }
    if (problems.length) throw new ContentError(problems);
    known.set(pictures, given);
    return given;
}

/** The same for one of them. */
export function pictureOf(pictures: Pictures, name: string, place: string): PictureSource {
    const source = pictures[name]!;
    try {
        const one = typeof source === 'function' ? source() : source;
        for (const drawing of drawingsOf(one)) checkValues(drawing);
        return one;
    } catch (error) {
        const { message, stack = '' } = error as Error;
        const [line] = DRAWN_AT.exec(stack) ?? [];
        throw new ContentError([`${place}"${name}": ${message}${line ? ` at ${line}` : ''}`]);
    }
}

function drawingsOf(source: PictureSource): Drawing[] {
    if ('frames' in source) return source.frames;
    return 'glyphs' in source ? Object.values(source.glyphs) : [source];
}

/** What can't be reckoned or read is left out of the picture without a word. */
function checkValues({ width, height, body }: Drawing): void {
    if (!(width > 0 && height > 0)) throw new Error(`is ${width} × ${height} large`);
    const [wrong] = /[\w-]+="[^"]*\b(?:NaN|undefined|Infinity)\b/.exec(body) ?? [];
    if (wrong) throw new Error(`has no number in ${wrong.length > 60 ? `…${wrong.slice(-60)}` : wrong}`);
    const [strange] = /(?:fill|stroke|color)="#(?!(?:[\da-f]{3,4}|(?:[\da-f]{2}){3,4})")[^"]*"/i.exec(body) ?? [];
    if (strange) throw new Error(`has no colour in ${strange}`);
}
