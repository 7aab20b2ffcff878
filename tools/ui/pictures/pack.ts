import { at, together } from '#tools/content/ContentError';
import { make } from '#tools/content/made';
import type { Drawing, PictureSource } from '../drawing';
import { draw, type Drawn } from './draw';
import type looseFile from './sheet/looseFile';
import type looseSheet from './sheet/looseSheet';
import type packageSheet from './sheet/packageSheet';

/** Picture pixels to a design pixel; a phone's screen has 1.4 to 1.9. */
export const SCALE = 1.5;

/**
 * Draws the pictures of a package and packs them into as few atlases as hold them.
 * The atlases are items named like `file` and a number, which are also the resource paths to write them to.
 * What can't be drawn is a problem that begins with its name. Gives the file of the packed pictures.
 */
export async function packPictures(file: string, sources: [name: string, source: PictureSource][]): Promise<string> {
    const drawn = await drawAll(sources, (source) => drawSource(source));
    return make<typeof packageSheet>('tools/ui/pictures/sheet/packageSheet.ts', file, drawn, SCALE);
}

/** The same for many pictures in one file outside of all packages. */
export async function packAtlas(sources: [name: string, drawing: Drawing][], scale = SCALE): Promise<string> {
    const drawn = await drawAll(sources, (drawing) => draw(drawing, scale));
    return make<typeof looseSheet>('tools/ui/pictures/sheet/looseSheet.ts', drawn, scale);
}

/** The same for a large picture in a file of its own. */
export async function packLoosePicture(drawing: Drawing, scale = 1): Promise<string> {
    return make<typeof looseFile>('tools/ui/pictures/sheet/looseFile.ts', await draw(drawing, scale, true));
}

function drawAll<Source, Result>(
    sources: readonly [name: string, source: Source][],
    drawOne: (source: Source) => Promise<Result>,
): Promise<[name: string, result: Result][]> {
    return together(
        sources.map(async ([name, source]): Promise<[string, Result]> => [
            name,
            await at(`"${name}": `, drawOne(source)),
        ]),
    );
}

async function drawSource(source: PictureSource): Promise<PictureSource<Drawn>> {
    if ('frames' in source)
        return { ...source, frames: await Promise.all(source.frames.map((frame) => draw(frame, SCALE))) };
    if (!('glyphs' in source)) return draw(source, SCALE);
    const glyphs = Object.entries(source.glyphs).map(async ([char, glyph]) => [
        char,
        { ...(await draw(glyph, SCALE)), ...(glyph.advance !== undefined && { advance: glyph.advance }) },
    ]);
    return { ...source, glyphs: Object.fromEntries(await Promise.all(glyphs)) };
}
