import type { Drawing } from '#tools/ui/drawing';
import { onGround } from '../solid/ground';
import { extentOf, flatten, type Solids } from '../solid/solid';
import { project } from '../solid/space';
import { group } from '../svg';

/** Pixels of the map to a unit of the drawings: as large as the houses of cities. */
export const UNIT = 0.62;
/** The same for what has to fit the cells, whose sides are 100 units long. */
export const CELL = 1.26;

export interface Scenery extends Drawing {
    /** The point of the drawing that stands where the map puts it. */
    foot: readonly [x: number, y: number];
    /** What isn't still, with its distance from there. */
    moving?: { kind: 'smoke' | 'beacon'; size: number; x: number; y: number }[];
}

const AIR = 12;

/** Solids around the origin, with their shadows. */
export function standing(solids: Solids, unit = UNIT): Scenery {
    const whole = flatten(solids);
    const all = whole.filter(({ moving }) => moving?.kind !== 'smoke');
    const extent = extentOf(all);
    const [left, top] = [extent.left - AIR - 14, extent.top - AIR - 14];
    const [right, bottom] = [extent.right + AIR + 14, extent.bottom + AIR];
    return {
        width: (right - left) * unit,
        height: (bottom - top) * unit,
        foot: [-left * unit, -top * unit],
        moving: whole.flatMap(({ moving, min }) => {
            const [x, y] = project(min);
            return moving ? { ...moving, x: x * unit, y: y * unit } : [];
        }),
        body: group(`transform="scale(${unit}) translate(${-left} ${-top})"`, onGround(all)),
    };
}
