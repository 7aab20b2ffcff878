import type { Drawing } from '#tools/ui/drawing';
import { shadows } from '../solid/ground';
import { arrange, flatten, type Solid, type Solids } from '../solid/solid';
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
    const corners = all.flatMap(({ min, max }) =>
        [min[0], max[0]].flatMap((x) =>
            [min[1], max[1]].flatMap((y) => [min[2], max[2]].map((z) => project([x, y, z]))),
        ),
    );
    const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
    const [left, top] = [Math.min(...xs) - AIR - 14, Math.min(...ys) - AIR - 14];
    const [right, bottom] = [Math.max(...xs) + AIR + 14, Math.max(...ys) + AIR];
    const isGround = ({ max }: Solid): boolean => max[2] < 0;
    return {
        width: (right - left) * unit,
        height: (bottom - top) * unit,
        foot: [-left * unit, -top * unit],
        moving: whole.flatMap(({ moving, min }) => {
            const [x, y] = project(min);
            return moving ? { ...moving, x: x * unit, y: y * unit } : [];
        }),
        body: group(
            `transform="scale(${unit}) translate(${-left} ${-top})"`,
            ...all.filter(isGround).map(({ svg }) => svg),
            shadows(all),
            arrange(all.filter((solid) => !isGround(solid))),
        ),
    };
}
