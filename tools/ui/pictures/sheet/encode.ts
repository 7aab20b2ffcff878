import sharp from 'sharp';
import type { Bitmap } from '../draw/render';

/** Nobody sees a difference from here on. */
const QUALITY = 85;

// There are as many workers as processors.
sharp.concurrency(1);

/** A WebP file; without any loss where that is smaller. */
export async function encode({ width, height, pixels }: Bitmap, quality = QUALITY): Promise<Uint8Array> {
    const image = sharp(straight(pixels), { raw: { width, height, channels: 4 } });
    const files = await Promise.all([{ quality }, { lossless: true }].map((how) => image.webp(how).toBuffer()));
    return files.toSorted((a, b) => a.length - b.length)[0]!;
}

/** The renderer's colours are multiplied by alpha, those of a file aren't. */
function straight(pixels: Uint8Array): Uint8Array {
    const out = pixels.slice();
    for (let i = 0; i < out.length; i += 4) {
        const alpha = out[i + 3]!;
        if (alpha === 0 || alpha === 255) continue;
        for (let c = i; c < i + 3; c++) out[c] = Math.min(255, Math.round((out[c]! * 255) / alpha));
    }
    return out;
}
