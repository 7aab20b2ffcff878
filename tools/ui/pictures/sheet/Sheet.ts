import type { PackedAtlas, PackedFrame } from '#platform/ui/packed';
import type { Drawn } from '../draw';
import type { Bitmap, Trimmed } from '../draw/render';
import { pixelsOf } from './pixelsOf';
import { encode } from './encode';
import { placeAll } from './shelves';

export const LARGEST_SIDE = 2048;
/** Around each picture its outermost pixels are repeated, so that a scaled neighbour never shines in. */
const EDGE = 2;

/** A page of a sheet. */
export interface Atlas {
    item: Omit<PackedAtlas, 'id'>;
    picture: Uint8Array;
}

/** Collects drawings and packs them, equal ones once. */
export class Sheet {
    private readonly drawings = new Map<string, Drawn>();
    private readonly frames = new Map<string, PackedFrame>();

    constructor(
        private readonly file: string,
        private readonly scale: number,
    ) {}

    add(drawing: Drawn): () => PackedFrame {
        this.drawings.set(drawing.pixels, drawing);
        return () => this.frames.get(drawing.pixels)!;
    }

    async pack(): Promise<Atlas[]> {
        const keys = [...this.drawings.keys()];
        const images = await Promise.all([...this.drawings.values()].map(pixelsOf));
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
        return Promise.all(
            bitmaps.map(async (bitmap, i) => ({
                item: { type: 'atlas', name: names[i]!, file: names[i]!, scale: this.scale },
                picture: await encode(bitmap),
            })),
        );
    }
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
