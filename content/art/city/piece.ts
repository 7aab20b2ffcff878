import type { Drawing } from '#tools/ui/drawing';
import { group } from '../svg';
import { shadows } from '../solid/ground';
import { arrange, flatten, type Solid, type Solids } from '../solid/solid';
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
    const corners = solids.flatMap(({ min, max }) =>
        [min[0], max[0]].flatMap((x) =>
            [min[1], max[1]].flatMap((y) => [min[2], max[2]].map((z) => project([x, y, z]))),
        ),
    );
    const [left, top] = [0, 1].map((axis) => Math.floor(Math.min(...corners.map((at) => at[axis]!))) - AIR) as [
        number,
        number,
    ];
    const [right, bottom] = [0, 1].map((axis) => Math.ceil(Math.max(...corners.map((at) => at[axis]!))) + AIR) as [
        number,
        number,
    ];
    const still = solids.filter(({ moving }) => moving?.kind !== 'smoke');
    const isGround = ({ max }: Solid): boolean => max[2] < 0;
    return {
        width: (right - left) * UNIT,
        height: (bottom - top) * UNIT,
        foot: [-left * UNIT, -top * UNIT],
        body: group(
            `transform="scale(${UNIT}) translate(${-left} ${-top})"`,
            ...still.filter(isGround).map(({ svg }) => svg),
            shadows(still),
            arrange(still.filter((solid) => !isGround(solid))),
        ),
        moving: solids.flatMap(({ moving, min }) => {
            const [x, y] = project(min);
            return moving ? { ...moving, x: (x - left) * UNIT, y: (y - top) * UNIT } : [];
        }),
    };
}
