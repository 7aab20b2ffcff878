import { promisify } from 'node:util';
import { deflateRaw } from 'node:zlib';
import type { Drawing } from '../../drawing';
import { render, trim, type Trimmed } from './render';

/** A drawn picture as it is kept: its pixels packed, since most of them are clear or like their neighbours. */
export interface Painted extends Omit<Trimmed, 'pixels'> {
    packed: Uint8Array;
}

/** Draws a picture, on request without its empty edges; workers do it. */
export default async function paint(drawing: Drawing, scale: number, trimmed: boolean): Promise<Painted> {
    const bitmap = await render(drawing, scale);
    const { width, height } = bitmap;
    const { pixels, ...place } = trimmed
        ? trim(bitmap)
        : { ...bitmap, x: 0, y: 0, fullWidth: width, fullHeight: height };
    return { ...place, packed: await promisify(deflateRaw)(pixels, { level: 1 }) };
}
