import type { Spot } from './Plan';
import type { World } from './World';

/** Cells: how far from the wished spot a city may stand, how far its land reaches, and what every city keeps around it. */
const OFF = 6;
const REACH = 5.4;
const YARD = 2.3;

/**
 * Land for one more city: its place first, then what lies nearer to it than to those who had it. Roads stay with their owners,
 * and nobody is cut off from a part of his land.
 */
export function roomNear([x, y]: Spot, world: World): number[] {
    const { grid, water } = world;
    const wished = { x: ((x + 1) / 2) * grid.mapWidth, y: ((y + 1) / 2) * grid.mapHeight };
    const off = (cell: number): number => {
        const at = grid.middle(cell);
        return Math.hypot((at.x - wished.x) / grid.tilewidth, (at.y - wished.y) / grid.tileheight) * Math.SQRT2;
    };
    const cells = Array.from({ length: grid.cells }, (_, cell) => cell);
    const lands = cells.filter((cell) => !water.under(cell) && off(cell) < OFF).map((cell) => landAround(cell, world));
    return lands.reduce((best, land) => (land.length > best.length ? land : best));
}

function landAround(middle: number, world: World): number[] {
    const { grid, water, owners, roads, plan } = world;
    const closed = new Set(plan.settled.map(({ id }) => id));
    const isFree = (cell: number): boolean => {
        const owner = owners[cell]!;
        if (closed.has(owner) || water.under(cell) === 15 || roads.pieces.has(cell)) return false;
        const far = grid.distance(cell, middle);
        if (!owner) return far < REACH;
        const home = grid.distance(cell, world.city(owner).cell);
        return home > YARD && far < home;
    };
    for (;;) {
        const land = spread(world, middle, isFree);
        const taken = new Set(land);
        const rest = (id: number) => (cell: number) => owners[cell] === id && !taken.has(cell);
        const cut = [...new Set(land.map((cell) => owners[cell]!))].find((id) => {
            if (!id) return false;
            const home = world.city(id).cell;
            const before = spread(world, home, (cell) => owners[cell] === id);
            return spread(world, home, rest(id)).length < before.filter((cell) => !taken.has(cell)).length;
        });
        if (cut === undefined) return land;
        closed.add(cut);
    }
}

/** All cells that can be reached from one, itself first. */
function spread({ grid }: World, from: number, isOpen: (cell: number) => boolean): number[] {
    const reached = new Set(isOpen(from) ? [from] : []);
    for (const cell of reached) for (const next of grid.neighbours(cell)) if (isOpen(next)) reached.add(next);
    return [...reached];
}
