import { random } from '#content/art/random';
import { noise } from './noise';
import { farOut, homelandOf } from './placeCities';
import type { World } from './World';

/** What the ground is like, each with several pictures. */
export const GROUNDS = ['field', 'meadow', 'marsh', 'heath', 'clay', 'ash', 'rubble', 'sand'] as const;
export type Ground = (typeof GROUNDS)[number];
export const VARIANTS = 4;

/** What grows, or doesn't, in each homeland: the usual ground, and the other one. */
const HOME = { 1: ['field', 'meadow'], 2: ['marsh', 'heath'], 3: ['clay', 'ash'] } as const;
/** Around the capital lies what is left of its suburbs, up to so far out. */
const SUBURBS = 0.2;

/** The number of the picture that each cell has. */
export function groundOf(world: World): (cell: number) => number {
    const { grid, plan, water } = world;
    const patches = noise(plan.seed + 8);
    const chance = random(plan.seed + 9);
    const numbers = Uint8Array.from({ length: grid.cells }, (_, cell) => {
        const { x, y } = grid.middle(cell);
        const spot = [(2 * x) / grid.mapWidth - 1, (2 * y) / grid.mapHeight - 1] as const;
        const here = patches(x / 1400, y / 700);
        const kindOf = (): Ground => {
            if (farOut(spot) + 0.08 * here < SUBURBS) return 'rubble';
            if (water.under(cell) && here > 0.1) return 'sand';
            const homeland = homelandOf([spot[0] + 0.03 * here, spot[1] + 0.05 * here]);
            return HOME[homeland][here > 0.12 ? 1 : 0];
        };
        return GROUNDS.indexOf(kindOf()) * VARIANTS + Math.floor(chance() * VARIANTS) + 1;
    });
    return (cell) => numbers[cell]!;
}
