/*
 * Lays drawn pictures out on pages, copies their pixels there and encodes each page. `add` takes
 * the pictures first, then `pack` runs, and after that the functions that `add` returned give the
 * frames. Pictures are told apart by the file of their pixels, so equal ones share a frame. Names,
 * images and spots are matched by index, in the order in which pictures first came.
 */
import { createHash } from 'node:crypto';
import type { PackedAtlas, PackedFrame } from '#platform/ui/packed';
import type { Drawn } from '../draw';
import type { Bitmap, Trimmed } from '../draw/render';
import { pixelsOf } from './pixelsOf';
import { encode } from './encode';
import { placeAll, placeApart } from './shelves';

/**
 * The limit in pixels for the sides of a page, the repeated edges included.
 */
export const LARGEST_SIDE = 2048;
/** Around each picture its outermost pixels are repeated, so that a scaled neighbour never shines in. */
const EDGE = 2;

/** A page of a sheet. */
export interface Atlas {
    item: Omit<PackedAtlas, 'id'>;
    picture: Uint8Array;
}

/**
 * Collects drawings and packs them, equal ones once. What needs more than one page is divided by names: whoever has the
 * pages already fetches one when a picture has changed.
 */
export class Sheet {
    /**
     * By the file of the pixels. Setting a key again keeps its position in the map, which `names`
     * relies on.
     */
    private readonly drawings = new Map<string, Drawn>();
    /** Under which name each came first. */
    private readonly names: string[] = [];
    /**
     * Filled by `pack`; before that, what `add` returned finds nothing here.
     */
    private readonly frames = new Map<string, PackedFrame>();

    constructor(
        private readonly file: string,
        private readonly scale: number,
    ) {}

    add(name: string, drawing: Drawn): () => PackedFrame {
        // A name is noted for a new key alone, so `names[i]` belongs to the i-th drawing; noting
        // one for a repeated picture would shift the groups of all that follow.
        if (!this.drawings.has(drawing.pixels)) this.names.push(name);
        this.drawings.set(drawing.pixels, drawing);
        return () => this.frames.get(drawing.pixels)!;
    }

    async pack(): Promise<Atlas[]> {
        const keys = [...this.drawings.keys()];
        const images = await Promise.all([...this.drawings.values()].map(pixelsOf));
        // The edge goes on both sides: a picture of 30 by 12 takes up 34 by 16.
        const sizes = images.map(({ width, height }) => ({ width: width + 2 * EDGE, height: height + 2 * EDGE }));
        const together = placeAll(sizes, LARGEST_SIDE);
        const count = together.pages.length;
        // The first placing shows whether one page is enough and, if not, gives the number of
        // groups. While that number stays the same, a name stays in its group, whatever happens to
        // other pictures.
        const { spots, pages } =
            count > 1
                ? placeApart(
                      sizes,
                      this.names.map((name) => groupOf(name, count)),
                      LARGEST_SIDE,
                  )
                : together;
        const names = pages.map((_, i) => `${this.file}_${i}`);
        const bitmaps = pages.map(({ width, height }): Bitmap => ({
            width,
            height,
            pixels: new Uint8Array(width * height * 4),
        }));
        for (const [i, image] of images.entries()) {
            const { page, x, y } = spots[i]!;
            // A spot includes the edge, so the picture itself begins `EDGE` further in; the frame
            // points there and leaves the edge out.
            copyWithEdge(image, bitmaps[page]!, x + EDGE, y + EDGE);
            this.frames.set(keys[i]!, frameOf(image, names[page]!, x + EDGE, y + EDGE));
        }
        return Promise.all(
            bitmaps.map(async (bitmap, i) => ({
                item: { type: 'atlas', name: names[i]!, file: names[i]!, scale: this.scale },
                picture: await encode(bitmap),
            })),
        );
    }
}

/** One of so many groups: always the same for a name, whatever else there is. */
const groupOf = (name: string, count: number): number =>
    createHash('sha1').update(name).digest().readUInt32LE() % count;

function frameOf(
    { width, height, x, y, fullWidth, fullHeight }: Trimmed,
    atlas: string,
    left: number,
    top: number,
): PackedFrame {
    // An untrimmed picture needs no offset or source size, so the frame goes without them.
    const whole = width === fullWidth && height === fullHeight;
    return {
        atlas,
        rect: [left, top, width, height],
        ...(!whole && { offset: [x, y], sourceSize: [fullWidth, fullHeight] }),
    };
}

function copyWithEdge(from: Bitmap, to: Bitmap, x: number, y: number): void {
    // Holds a row within the picture: with 12 rows, -2 and -1 become 0, and 12 and 13 become 11.
    const inside = (value: number, size: number): number => Math.min(size - 1, Math.max(0, value));
    // Views four bytes as one number, so that a pixel is copied or repeated whole. Such a view
    // needs a byte offset divisible by 4 and throws otherwise.
    const source = new Uint32Array(from.pixels.buffer, from.pixels.byteOffset, from.width * from.height);
    const target = new Uint32Array(to.pixels.buffer, to.pixels.byteOffset, to.width * to.height);
    for (let row = -EDGE; row < from.height + EDGE; row++) {
        const start = inside(row, from.height) * from.width;
        const line = (y + row) * to.width + x;
        target.set(source.subarray(start, start + from.width), line);
        // The rows above and below the picture are filled at their ends too, which gives the
        // corners the colour of the nearest corner pixel.
        target.fill(source[start]!, line - EDGE, line);
        target.fill(source[start + from.width - 1]!, line + from.width, line + from.width + EDGE);
    }
}
