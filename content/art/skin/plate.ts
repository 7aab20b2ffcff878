import type { Drawing } from '#tools/ui/drawing';
import { down, path, type Paint, type Stop } from '../svg';

/** How far each corner is cut off, clockwise from the top left. */
export type Cuts = readonly [number, number, number, number];

/** A rectangle with cut corners, the outline of most steel in this world. */
export function cutRect(x: number, y: number, width: number, height: number, [a, b, c, d]: Cuts): string {
    const [right, bottom] = [x + width, y + height];
    return `M${x + a} ${y}H${right - b}L${right} ${y + b}V${bottom - c}L${right - c} ${bottom}H${x + d}L${x} ${bottom - d}V${y + a}z`;
}

/** The colours of a plate from top to bottom. */
export interface Metal {
    face: readonly Stop[];
    /** The lit edge around the face. */
    rim: readonly Stop[];
}

export interface Plate extends Metal {
    width?: number;
    height?: number;
    cuts?: Cuts;
    /** How thick the plate stands out below its face. */
    depth?: number;
    /** Drawn on the face. */
    marks?: string;
    /** Light on the upper part of the face, 0 to 1. */
    gloss?: number;
}

/** A piece of sheet metal: outline, lit edge, face. Panels, bars and buttons are made of it. */
export function plate(options: Plate): Drawing {
    const { width = 48, height = 48, cuts = [6, 6, 6, 6], face, rim, depth = 0, marks = '', gloss = 0 } = options;
    const layer = (inset: number, fill: Paint, lift = 0): string =>
        path(cutRect(inset, inset, width - 2 * inset, height - 2 * inset - lift, shrink(cuts, inset)), { fill });
    const shine = cutRect(3.5, 3.5, width - 7, (height - depth) * 0.42, shrink(cuts, 3.5));
    const side = Math.ceil(Math.max(8, ...cuts.map((cut) => cut + 4)) / 2) * 2;
    return {
        width,
        height,
        insets: [side, side, side, side + Math.ceil(depth / 2) * 2],
        body: [
            layer(0, '#0b0d10'),
            depth > 0 ? layer(1, down(...rim)) : '',
            layer(1, down(...rim), depth),
            layer(2.5, down(...face), depth),
            gloss > 0 ? path(shine, { fill: '#ffffff', opacity: gloss }) : '',
            marks,
        ].join(''),
    };
}

/** Cuts of the same plate drawn smaller all around keep their lines parallel. */
function shrink(cuts: Cuts, inset: number): Cuts {
    const less = (cut: number): number => Math.max(0, cut - inset * 0.586);
    return [less(cuts[0]), less(cuts[1]), less(cuts[2]), less(cuts[3])];
}
