import { ContentError } from '#tools/content/ContentError';
import type { Pictures, PictureSource } from './drawing';

const known = new WeakMap<Pictures, Record<string, PictureSource>>();

/** What the functions of a `_pictures.ts` give, run once until it changes. A problem begins with the place and the name. */
export function picturesOf(pictures: Pictures, place: string): Record<string, PictureSource> {
    let given = known.get(pictures);
    if (given) return given;
    given = {};
    const problems: string[] = [];
    for (const [name, source] of Object.entries(pictures)) {
        try {
            given[name] = typeof source === 'function' ? source() : source;
        } catch (error) {
            problems.push(`${place}"${name}": ${(error as Error).message}`);
        }
    }
    if (problems.length) throw new ContentError(problems);
    known.set(pictures, given);
    return given;
}
