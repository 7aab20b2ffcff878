import { num, type Point } from '../svg';

/** x runs to the lower right of the picture, y to the lower left, z up. */
export type Vec = readonly [x: number, y: number, z: number];

const RISE = 1.2247;

/** Where a point of the world lies in the picture: all drawings of places and figures are seen from the same height. */
export function project([x, y, z]: Vec): Point {
    return [x - y, (x + y) / 2 - z * RISE];
}

/** A flat surface: `u` runs to its right and `v` down, as seen from outside. */
export interface Plane {
    origin: Vec;
    u: Vec;
    v: Vec;
}

/** The transform that lays flat drawings onto the surface; undefined when it faces away. */
export function ontoPlane({ origin, u, v }: Plane): string | undefined {
    const [x, y] = project(origin);
    const [a, b] = project(u);
    const [c, d] = project(v);
    if (a * d - b * c <= 0.001) return undefined;
    return `matrix(${[a, b, c, d].map((value) => Math.round(value * 1e4) / 1e4).join(' ')} ${num(x)} ${num(y)})`;
}
