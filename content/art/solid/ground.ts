/*
 * Turns solids into one SVG string with shadows, and builds the slab under a building. The strings
 * are joined in paint order, later ones covering earlier ones, so moving a layer changes what
 * hides what. Shadows come from the corners of a solid and not from its picture. The marks on a
 * slab restart their random numbers at each drawing, so the same seed gives the same marks.
 */
import { lit } from '../color';
import { random } from '../random';
import { blur, group, num, path, type Point, polygon, rect } from '../svg';
import { seams } from './decals';
import { box, type Decal } from './shapes';
import { arrange, cornersOf, type Solid } from './solid';
import { project } from './space';

/** How far the shadow of something one unit tall reaches. */
const SHADOW = [0.55, -0.22] as const;

/** The shadows that solids throw on the ground. */
export function shadows(solids: readonly Solid[]): string {
    // Both limits are strict, and the width is measured along x. An upright mast has a width of 0
    // and drops out here.
    const shapes = solids
        .filter(({ max, min }) => max[2] - min[2] > 3 && max[0] - min[0] > 1.5)
        .map((solid) => {
            // A corner slides over the ground in proportion to its height: one at [10, 10, 20]
            // lands on [21, 5.6, 0]. Corners at height 0 stay put, which ties the shadow to the
            // foot.
            const corners = cornersOf(solid).map(([x, y, z]) => project([x + z * SHADOW[0], y + z * SHADOW[1], 0]));
            return polygon(hull(corners), { fill: '#070b10' });
        });
    // One opacity for the whole group keeps overlapping shadows from adding up to darker patches.
    return shapes.length ? group('opacity=".42"', blur(1.2, ...shapes)) : '';
}

/** Solids with their shadows, which fall on whatever lies flat on the ground. */
export function onGround(solids: readonly Solid[]): string {
    const isGround = ({ max }: Solid): boolean => max[2] < 0;
    return [
        ...solids.filter(isGround).map(({ svg }) => svg),
        shadows(solids),
        arrange(solids.filter((solid) => !isGround(solid))),
    ].join('');
}

/**
 * Finds the convex outline in two sweeps over the sorted points, one from left to right and one
 * back, each giving one side.
 */
function hull(points: readonly Point[]): Point[] {
    const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1]);
    const half = (from: readonly Point[]): Point[] => {
        const out: Point[] = [];
        for (const point of from) {
            // A last point without a positive turn lies inside the outline or on a straight edge,
            // so it goes.
            while (out.length > 1 && turn(out.at(-2)!, out.at(-1)!, point) <= 0) out.pop();
            out.push(point);
        }
        // The end of one sweep is the start of the other; dropping it keeps the point from
        // appearing twice.
        return out.slice(0, -1);
    };
    return [...half(sorted), ...half(sorted.toReversed())];
}

const turn = (a: Point, b: Point, c: Point): number => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);

export type Ground = 'concrete' | 'dirt' | 'asphalt' | 'grass';

const GROUNDS: Record<Ground, { color: string; marks: Decal[] }> = {
    concrete: {
        color: '#5f666c',
        marks: [seams({ rows: 5, columns: 5, strength: 0.3 }), cracks(3), stains(4, '#2a2f33')],
    },
    dirt: { color: '#6e5d47', marks: [stains(8, '#4a3b2a'), stains(5, '#8f7b5c')] },
    asphalt: { color: '#464c52', marks: [stains(6, '#30353a'), cracks(8)] },
    grass: { color: '#56603f', marks: [stains(9, '#3f4a2e'), stains(6, '#6d6a45')] },
};

/** The slab that a building stands on, from `from` to `to` on both axes. */
export function slab(from: number, to: number, ground: Ground, edge: Decal[] = []): Solid {
    const { color, marks } = GROUNDS[ground];
    const size = to - from;
    const kerb: Decal = (width, height) =>
        rect(1.5, 1.5, width - 3, height - 3, { stroke: lit(color, 0.3), width: 3, opacity: 0.55 });
    return box({
        at: [from, from, -7],
        size: [size, size, 7],
        color: lit(color, -0.2),
        roof: color,
        top: [...marks, kerb],
        left: edge,
        right: edge,
    });
}

function cracks(seed: number): Decal {
    return (width, height) => {
        const chance = random(seed);
        const crack = (): string => {
            const [angle, x, y] = [chance() * 6.3, (0.15 + chance() * 0.7) * width, (0.15 + chance() * 0.7) * height];
            const steps = [0, 1, 2, 3].map(() => {
                // Each step strays from the same base angle, not from the step before, so a crack
                // wanders but keeps its direction.
                const turn = angle + chance() * 1.6 - 0.8;
                return `l${num(Math.cos(turn) * 7)} ${num(Math.sin(turn) * 7)}`;
            });
            return `M${num(x)} ${num(y)}${steps.join('')}`;
        };
        return path(Array.from({ length: 5 }, crack).join(''), { stroke: '#12171b', width: 0.7, opacity: 0.35 });
    };
}

function stains(seed: number, color: string): Decal {
    return (width, height) => {
        const chance = random(seed);
        return Array.from({ length: 9 }, () => {
            const size = 8 + chance() * 26;
            return rect(chance() * (width - size), chance() * (height - size), size, size * (0.4 + chance() * 0.6), {
                fill: color,
                opacity: 0.14 + chance() * 0.14,
                round: size / 3,
            });
        }).join('');
    };
}
