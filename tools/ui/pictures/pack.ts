import type { FramePart } from '#platform/ui/Frame';
import type { PackedAtlas, PackedClip, PackedFont, PackedFrame, PackedImage } from '#platform/ui/packed';
import { cached } from '#tools/content/cached';
import type { ClipDrawing, Drawing, FontDrawing, PictureSource } from '../drawing';
import { encodePng } from './png';
import { render, trim, type Bitmap, type Trimmed } from './render';
import { placeAll } from './shelves';

/** Picture pixels to a design pixel; a phone's screen has 1.4 to 1.9. */
export const SCALE = 1.5;
const LARGEST_SIDE = 2048;
/** Around each picture its outermost pixels are repeated, so that a scaled neighbour never shines in. */
const EDGE = 2;
/** All that decides how a drawing becomes a picture. */
const MAKER = 'tools/ui/pictures';

type Unnamed<T> = Omit<T, 'id'>;
export type PictureItem = Unnamed<PackedImage> | Unnamed<PackedClip> | Unnamed<PackedFont>;

export interface PackedPictures {
    atlases: { item: Unnamed<PackedAtlas>; png: Uint8Array }[];
    pictures: PictureItem[];
}

/**
 * Draws the pictures of a package and packs them into as few atlases as hold them.
 * The atlases are items named like `file` and a number, which are also the resource paths to write them to.
 */
export async function packPictures(
    file: string,
    sources: [name: string, source: PictureSource][],
): Promise<PackedPictures> {
    return cached(MAKER, ['atlas', SCALE, file, sources], async () => {
        const sheet = new Sheet(file);
        const wanted = sources.map(([name, source]) => plan(name, source, sheet));
        const atlases = await sheet.pack();
        return { atlases, pictures: wanted.map((item) => item()) };
    });
}

/** Many pictures in one file outside of all packages, and where each lies in it, in design pixels. */
export async function packAtlas(
    sources: [name: string, drawing: Drawing][],
    scale = SCALE,
): Promise<{ png: Uint8Array; frames: Record<string, FramePart> }> {
    return cached(MAKER, ['loose atlas', scale, sources], async () => {
        const sheet = new Sheet('atlas', scale);
        const parts = sources.map(([name, drawing]) => [name, sheet.add(drawing)] as const);
        const [atlas, ...more] = await sheet.pack();
        if (more.length) throw new Error(`its pictures don't fit on one page of ${LARGEST_SIDE} pixels`);
        const small = (lengths: readonly number[]): number[] => lengths.map((length) => length / scale);
        const frames = parts.map(([name, frame]) => {
            const { rect, offset, sourceSize } = frame();
            return [
                name,
                { rect: small(rect), scale, ...(offset && { offset: small(offset), sourceSize: small(sourceSize!) }) },
            ];
        });
        return { png: atlas!.png, frames: Object.fromEntries(frames) };
    });
}

/** A large picture in a file of its own. */
export async function packLoosePicture(drawing: Drawing, scale = 1): Promise<Uint8Array> {
    return cached(MAKER, ['loose', scale, drawing], async () => encodePng(await render(drawing, scale), drawing.fine));
}

/** Puts a source's drawings on the sheet; the returned function reads their frames once the sheet is packed. */
function plan(name: string, source: PictureSource, sheet: Sheet): () => PictureItem {
    if ('frames' in source) return planClip(name, source, sheet);
    if ('glyphs' in source) return planFont(name, source, sheet);
    const frame = sheet.add(source);
    return () => ({ type: 'image', name, ...frame(), ...(source.insets && { insets: source.insets }) });
}

function planClip(name: string, { frames, ms }: ClipDrawing, sheet: Sheet): () => PictureItem {
    const parts = frames.map((frame) => sheet.add(frame));
    return () => ({ type: 'movieclip', name, ms, frames: parts.map((frame) => frame()) });
}

function planFont(name: string, { size, glyphs }: FontDrawing, sheet: Sheet): () => PictureItem {
    const parts = Object.entries(glyphs).map(([char, glyph]) => ({
        char,
        frame: sheet.add(glyph),
        advance: glyph.advance ?? glyph.width,
    }));
    return () => ({
        type: 'font',
        name,
        size,
        glyphs: Object.fromEntries(parts.map(({ char, frame, advance }) => [char, { ...frame(), advance }])),
    });
}

/** Collects drawings, draws equal ones once, and packs them all. */
class Sheet {
    private readonly drawings = new Map<string, Drawing>();
    private readonly frames = new Map<string, PackedFrame>();

    constructor(
        private readonly file: string,
        private readonly scale = SCALE,
    ) {}

    add(drawing: Drawing): () => PackedFrame {
        const key = JSON.stringify([drawing.width, drawing.height, drawing.body, !!drawing.insets]);
        this.drawings.set(key, drawing);
        return () => this.frames.get(key)!;
    }

    async pack(): Promise<PackedPictures['atlases']> {
        const keys = [...this.drawings.keys()];
        const images = await Promise.all(
            [...this.drawings.values()].map((drawing) => drawTrimmed(drawing, this.scale)),
        );
        const { spots, pages } = placeAll(
            images.map(({ width, height }) => ({ width: width + 2 * EDGE, height: height + 2 * EDGE })),
            LARGEST_SIDE,
        );
        const names = pages.map((_, i) => `${this.file}_${i}`);
        const bitmaps = pages.map(({ width, height }): Bitmap => ({
            width,
            height,
            pixels: new Uint8Array(width * height * 4),
        }));
        for (const [i, image] of images.entries()) {
            const { page, x, y } = spots[i]!;
            copyWithEdge(image, bitmaps[page]!, x + EDGE, y + EDGE);
            this.frames.set(keys[i]!, frameOf(image, names[page]!, x + EDGE, y + EDGE));
        }
        // A palette spreads dots over a gradient, and a stretched part would blow them up.
        const exact = [...this.drawings.values()].some(({ insets, fine }) => insets || fine);
        return Promise.all(
            bitmaps.map(async (bitmap, i) => ({
                item: { type: 'atlas', name: names[i]!, file: names[i]!, scale: this.scale },
                png: await encodePng(bitmap, exact),
            })),
        );
    }
}

async function drawTrimmed(drawing: Drawing, scale: number): Promise<Trimmed> {
    const bitmap = await render(drawing, scale);
    return drawing.insets
        ? { ...bitmap, x: 0, y: 0, fullWidth: bitmap.width, fullHeight: bitmap.height }
        : trim(bitmap);
}

function frameOf(
    { width, height, x, y, fullWidth, fullHeight }: Trimmed,
    atlas: string,
    left: number,
    top: number,
): PackedFrame {
    const whole = width === fullWidth && height === fullHeight;
    return {
        atlas,
        rect: [left, top, width, height],
        ...(!whole && { offset: [x, y], sourceSize: [fullWidth, fullHeight] }),
    };
}

function copyWithEdge(from: Bitmap, to: Bitmap, x: number, y: number): void {
    const inside = (value: number, size: number): number => Math.min(size - 1, Math.max(0, value));
    const source = new Uint32Array(from.pixels.buffer, from.pixels.byteOffset, from.width * from.height);
    const target = new Uint32Array(to.pixels.buffer, to.pixels.byteOffset, to.width * to.height);
    for (let row = -EDGE; row < from.height + EDGE; row++) {
        const start = inside(row, from.height) * from.width;
        const line = (y + row) * to.width + x;
        target.set(source.subarray(start, start + from.width), line);
        target.fill(source[start]!, line - EDGE, line);
        target.fill(source[start + from.width - 1]!, line + from.width, line + from.width + EDGE);
    }
}
