import { random } from '#content/art/random';
import { noise } from './noise';
import { farOut, type Force, homelandOf } from './placeCities';
import type { World } from './World';

/** What the ground is like, each with a picture for every slope. */
export const GROUNDS = [
    'meadow',
    'field',
    'grove',
    'marsh',
    'pans',
    'heath',
    'clay',
    'terraces',
    'ash',
    'rubble',
    'sand',
] as const;
export type Ground = (typeof GROUNDS)[number];
export const VARIANTS = 4;

/** In each homeland: the usual ground, what people have made of it, and where nobody wants to live. */
const HOME: Record<Force, readonly [usual: Ground, worked: Ground, wild: Ground]> = {
    1: ['meadow', 'field', 'grove'],
    2: ['marsh', 'pans', 'heath'],
    3: ['clay', 'terraces', 'ash'],
};
/** Around the capital lies what is left of its suburbs, up to so far out. */
const SUBURBS = 0.19;
/** People work the land up to so many cells from where they live. */
const WORKED = 2.8;

/** What each cell of a country is like. */
export function groundOf(world: World): (cell: number) => Ground {
    const { grid, plan, water, owners, roads } = world;
    const patches = noise(plan.seed + 8);
    const grounds = Array.from({ length: grid.cells }, (_, cell): Ground => {
        const { x, y } = grid.middle(cell);
        const [right, below] = [(2 * x) / grid.mapWidth - 1, (2 * y) / grid.mapHeight - 1];
        const here = patches(x / 1500, y / 750);
        if (farOut([right, below]) + 0.1 * here < SUBURBS) return 'rubble';
        if (water.under(cell) && patches(x / 700 + 50, y / 350) > 0.05) return 'sand';
        const [usual, worked, wild] = HOME[homelandOf([right + 0.03 * here, below + 0.05 * here])];
        if (here > 0.2) return wild;
        const owner = owners[cell] && world.city(owners[cell]!);
        const isNear = owner && grid.distance(owner.cell, cell) < WORKED + 4 * patches(x / 500, y / 250 + 30);
        return isNear && !water.under(cell) && !roads.pieces.has(cell) ? worked : usual;
    });
    return (cell) => grounds[cell]!;
}

/** Pixels of the map from hill to hill, and by which the light falls from the left. */
const [HILLS, LIGHT] = [1150, 150];
/** From the lit to the shaded sides of the land. */
const SLOPES = [0.13, 0, -0.13, -Infinity];

/** The number of the picture of each cell: each kind of ground has one for every slope. */
export function groundPictures(world: World): (cell: number) => number {
    const { grid, plan } = world;
    const groundAt = groundOf(world);
    const heights = noise(plan.seed + 9, 2);
    const chance = random(plan.seed + 9);
    const height = (x: number, y: number): number => heights(x / HILLS, (2 * y) / HILLS);
    const slopes = Uint8Array.from({ length: grid.cells }, (_, cell) => {
        const { x, y } = grid.middle(cell);
        const slope = height(x + LIGHT, y + 20) - height(x - LIGHT, y - 20) + (chance() - 0.5) * 0.05;
        return SLOPES.findIndex((least) => slope > least);
    });
    return (cell) => GROUNDS.indexOf(groundAt(cell)) * VARIANTS + slopes[cell]! + 1;
}
