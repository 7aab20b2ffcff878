import type { Drawing } from '#tools/ui/drawing';
import { between, path, type Point, polygon } from '../svg';
import { CELL_HEIGHT, CELL_WIDTH, FLAT, ontoCell } from './cell';

/** The ends of each side of a cell, in the order in which borders are walked: upper left, lower left, lower right, upper right. */
const ENDS: readonly (readonly [Point, Point])[] = [
    [
        [0, 0],
        [0, FLAT],
    ],
    [
        [0, FLAT],
        [FLAT, FLAT],
    ],
    [
        [FLAT, FLAT],
        [FLAT, 0],
    ],
    [
        [FLAT, 0],
        [0, 0],
    ],
];
/** How far the light of a border reaches into the land. */
const GLOW = 52;
const LINE = 5;

/** The border of a land along one side of a cell; white, for the game to tint. Both lands have theirs, side by side. */
export function borderPicture(side: number): Drawing {
    const [from, to] = ENDS[side]!;
    const inwards = ([x, y]: Point, far: number): Point => {
        const [right, down] = [(from[1] - to[1]) / FLAT, (to[0] - from[0]) / FLAT];
        return [x - right * far, y - down * far];
    };
    const [a, b] = [inwards(from, 0), inwards(to, 0)];
    const [lineA, lineB] = [inwards(from, LINE / 2 + 0.6), inwards(to, LINE / 2 + 0.6)];
    return {
        width: CELL_WIDTH,
        height: CELL_HEIGHT,
        body: ontoCell(
            [0, 0],
            polygon([a, b, inwards(to, GLOW), inwards(from, GLOW)], {
                fill: between(a, inwards(from, GLOW), '#ffffff8c', [0.4, '#ffffff38'], '#ffffff00'),
            }),
            path(`M${lineA.join(' ')}L${lineB.join(' ')}`, { stroke: '#ffffff', width: LINE }),
        ),
    };
}
