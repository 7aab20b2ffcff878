import type { Vec } from './space';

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
