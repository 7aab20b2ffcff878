import type { Drawing } from '#tools/ui/drawing';
import { group } from '../svg';
import { onGround } from '../solid/ground';
import { extentOf, flatten, type Solids } from '../solid/solid';
import { project } from '../solid/space';

/** Map pixels to a unit of the drawings. */
export const UNIT = 1.4;

/** Something that stands on the city's map, as often as the map likes. */
export type Piece = () => Solids;

export interface DrawnPiece extends Drawing {
    /** The point of the drawing that stands where the map puts the piece. */
    foot: readonly [x: number, y: number];
    /** What isn't still, with its place in the drawing. */
    moving: { kind: 'smoke' | 'beacon'; size: number; x: number; y: number }[];
}

/** Lights and smoke reach so far beyond what gives them. */
const AIR = 44;

/** Draws a piece as large as the map shows it. */
export function drawPiece(piece: Piece): DrawnPiece {
    const solids = flatten(piece());
    const extent = extentOf(solids);
    const [left, top] = [Math.floor(extent.left) - AIR, Math.floor(extent.top) - AIR];
    const [right, bottom] = [Math.ceil(extent.right) + AIR, Math.ceil(extent.bottom) + AIR];
    const still = solids.filter(({ moving }) => moving?.kind !== 'smoke');
    return {
        width: (right - left) * UNIT,
        height: (bottom - top) * UNIT,
        foot: [-left * UNIT, -top * UNIT],
        body: group(`transform="scale(${UNIT}) translate(${-left} ${-top})"`, onGround(still)),
        moving: solids.flatMap(({ moving, min }) => {
            const [x, y] = project(min);
            return moving ? { ...moving, x: (x - left) * UNIT, y: (y - top) * UNIT } : [];
        }),
    };
}
