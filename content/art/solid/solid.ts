import { project, type Vec } from './space';

/** Something that stands in a picture: what it looks like and the room it takes, by which the pictures are ordered. */
export interface Solid {
    min: Vec;
    max: Vec;
    svg: string;
    /** What drifts or blinks where there is time; its middle lies at `min`. Pictures show one moment of it. */
    moving?: { kind: 'smoke' | 'beacon'; size: number };
}

/** Solids in lists of any depth, as the functions for whole things give them. */
export type Solids = Solid | readonly Solids[];

export const flatten = (solids: Solids): Solid[] => ('svg' in solids ? [solids] : solids.flatMap(flatten));

export const cornersOf = ({ min, max }: Solid): Vec[] =>
    [min[0], max[0]].flatMap((x) => [min[1], max[1]].flatMap((y) => [min[2], max[2]].map((z): Vec => [x, y, z])));

/** How far solids reach in a picture. */
export function extentOf(solids: readonly Solid[]): { left: number; top: number; right: number; bottom: number } {
    const corners = solids.flatMap(cornersOf).map((corner) => project(corner));
    const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
    return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

/** Draws solids from the farthest to the nearest. They may touch but must not cut into each other. */
export function arrange(solids: readonly Solid[]): string {
    const drawn = new Set<Solid>();
    const out: string[] = [];
    const draw = (solid: Solid): void => {
        if (drawn.has(solid)) return;
        drawn.add(solid);
        for (const other of solids)
            if (other !== solid && isBehind(other, solid) && !isBehind(solid, other)) draw(other);
        out.push(solid.svg);
    };
    solids.forEach(draw);
    return out.join('');
}

function isBehind(a: Solid, b: Solid): boolean {
    return [0, 1, 2].some((axis) => a.max[axis]! <= b.min[axis]! + 0.01);
}
