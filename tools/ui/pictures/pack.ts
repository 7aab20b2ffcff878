import type { FramePart } from '#platform/ui/Frame';
import { at, together } from '#tools/content/ContentError';
import { made } from '#tools/content/made';
import type { Drawing, PictureSource } from '../drawing';
import { draw } from './draw';
import type looseFile from './looseFile';
import type looseSheet from './looseSheet';
import type packageSheet from './packageSheet';
import type { PackedPictures } from './packageSheet';
import { SCALE } from './Sheet';

/**
 * Draws the pictures of a package and packs them into as few atlases as hold them.
 * The atlases are items named like `file` and a number, which are also the resource paths to write them to.
 * What can't be drawn is a problem that begins with its name.
 */
export async function packPictures(
    file: string,
    sources: [name: string, source: PictureSource][],
): Promise<PackedPictures> {
    await drawAll(sources, SCALE);
    return made<typeof packageSheet>('tools/ui/pictures/packageSheet.ts', file, sources);
}

/** Many pictures in one file outside of all packages, and where each lies in it, in design pixels. */
export async function packAtlas(
    sources: [name: string, drawing: Drawing][],
    scale = SCALE,
): Promise<{ png: Uint8Array; frames: Record<string, FramePart> }> {
    await drawAll(sources, scale);
    return made<typeof looseSheet>('tools/ui/pictures/looseSheet.ts', sources, scale);
}

/** A large picture in a file of its own. */
export async function packLoosePicture(drawing: Drawing, scale = 1): Promise<Uint8Array> {
    await draw(drawing, scale, true);
    return made<typeof looseFile>('tools/ui/pictures/looseFile.ts', drawing, scale);
}

async function drawAll(sources: [name: string, source: PictureSource][], scale: number): Promise<void> {
    await together(
        sources.flatMap(([name, source]) =>
            drawingsOf(source).map((drawing) => at(`"${name}": `, draw(drawing, scale))),
        ),
    );
}

function drawingsOf(source: PictureSource): Drawing[] {
    if ('frames' in source) return source.frames;
    return 'glyphs' in source ? Object.values(source.glyphs) : [source];
}
