import type { ClipDrawing, Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { gatling } from '../solid/defence';
import { around, ellipse, path } from '../svg';
import { drawPiece, type DrawnPiece } from './piece';

const TURNS = 6;

/** The gun at rest, and one sixth of a turn of its barrels. */
export const gunAtRest: DrawnPiece = drawPiece(() => gatling([0, 0]));
export const gunTurning: ClipDrawing = {
    ms: 40,
    frames: Array.from({ length: TURNS }, (_, i) => drawPiece(() => gatling([0, 0], i / TURNS))),
};

/** Fire at the muzzle, towards the lower left. */
const fire = (size: number): Drawing => ({
    width: 110,
    height: 80,
    body:
        ellipse(66, 32, 34 * size, 26 * size, {
            fill: around(0.5, 0.5, 0.5, '#fff6d8', [0.3, '#ffc45a'], [0.6, faint('#ff8a2b', 0.5)], '#ff8a2b00'),
        }) + path(`M70 26L${66 - 60 * size} ${32 + 34 * size}L62 40z`, { fill: '#ffe9b0' }),
});
export const muzzle: ClipDrawing = { ms: 45, frames: [fire(1), fire(0.5), fire(0.8), fire(0.4)] };

/** Where a bullet flies: thin, long and gone at once. */
export const tracer: Drawing = {
    width: 150,
    height: 90,
    body: path('M146 4L6 84', { stroke: '#ffe9b0', width: 2.4, opacity: 0.9, more: 'stroke-dasharray="26 34"' }),
};
