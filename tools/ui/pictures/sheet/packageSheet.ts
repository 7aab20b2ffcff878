/*
 * Lays out the drawings of images, clips and fonts on a shared sheet and describes each picture by
 * its frames there. It works in two passes: planning adds every drawing and keeps functions, and
 * these are called after packing to build the items. The items keep the order of the sources.
 */
import type { PackedClip, PackedFont, PackedImage } from '#platform/ui/packed';
import type { ClipDrawing, FontDrawing, PictureSource } from '../../drawing';
import type { Drawn } from '../draw';
import { type Atlas, Sheet } from './Sheet';

type Unnamed<T> = Omit<T, 'id'>;
export type PictureItem = Unnamed<PackedImage> | Unnamed<PackedClip> | Unnamed<PackedFont>;

export interface PackedPictures {
    atlases: Atlas[];
    pictures: PictureItem[];
}

/** Packs the pictures of a package into as few atlases as hold them; workers do it. */
export default async function packageSheet(
    file: string,
    sources: [name: string, source: PictureSource<Drawn>][],
    scale: number,
): Promise<PackedPictures> {
    const sheet = new Sheet(file, scale);
    // All sources must be planned before pack runs, since a frame has no place until then.
    const wanted = sources.map(([name, source]) => plan(name, source, sheet));
    const atlases = await sheet.pack();
    return { atlases, pictures: wanted.map((item) => item()) };
}

/** Puts a source's drawings on the sheet; the returned function reads their frames once the sheet is packed. */
function plan(name: string, source: PictureSource<Drawn>, sheet: Sheet): () => PictureItem {
    // The kind is told by the property a source has; one with neither frames nor glyphs is a
    // single image.
    if ('frames' in source) return planClip(name, source, sheet);
    if ('glyphs' in source) return planFont(name, source, sheet);
    const frame = sheet.add(name, source);
    return () => ({ type: 'image', name, ...frame(), ...(source.insets && { insets: source.insets }) });
}

function planClip(name: string, { frames, ms }: ClipDrawing<Drawn>, sheet: Sheet): () => PictureItem {
    // All frames go in under the clip's name, and their order here is the order of the result.
    const parts = frames.map((frame) => sheet.add(name, frame));
    return () => ({ type: 'movieclip', name, ms, frames: parts.map((frame) => frame()) });
}

function planFont(name: string, { size, glyphs }: FontDrawing<Drawn>, sheet: Sheet): () => PictureItem {
    // Only a missing advance falls back to the glyph's width; an advance of 0 is kept.
    const parts = Object.entries(glyphs).map(([char, glyph]) => ({
        char,
        frame: sheet.add(name, glyph),
        advance: glyph.advance ?? glyph.width,
    }));
    return () => ({
        type: 'font',
        name,
        size,
        glyphs: Object.fromEntries(parts.map(({ char, frame, advance }) => [char, { ...frame(), advance }])),
    });
}
