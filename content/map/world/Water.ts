import { CORNERS, type Grid } from './Grid';
import { cheapestWay } from './cheapestWay';
import { noise } from './noise';
import type { Plan, Spot } from './Plan';

/** From the middle to the coast, in halves of the country. */
const COAST = 0.93;
/** By so much the coast comes and goes. */
const BAYS = 0.045;

/** The sea, lakes and rivers. They lie on the corners of cells, so that shores run through the cells around them. */
export class Water {
    private readonly wet: Uint8Array;
    private readonly cells: Uint8Array;

    constructor(
        private readonly grid: Grid,
        { seed, lakes, rivers }: Plan,
    ) {
        this.wet = new Uint8Array(grid.corners);
        const shape = noise(seed + 1);
        const size = Math.min(grid.width * 2, grid.height) / 10;
        for (let corner = 0; corner < grid.corners; corner++) {
            const [x, y] = this.spotOf(corner);
            const out = (x ** 6 + y ** 6) ** (1 / 6);
            const isNear = Math.abs(out - COAST) < BAYS;
            if (out + (isNear ? BAYS * shape(x * size, (y * size) / 2) : 0) > COAST) this.wet[corner] = 1;
        }
        for (const [x, y, radius] of lakes) this.addLake(this.cornerNear([x, y]), radius, shape);
        const bends = noise(seed + 2, 2);
        for (const [from, to] of rivers) {
            const cost = (corner: number): number => {
                const { x, y } = grid.cornerAt(corner);
                return this.wet[corner] ? 0.1 : 0.25 + 26 * Math.max(0, bends(x / 760, y / 380) + 0.25) ** 2;
            };
            const way = cheapestWay(this.cornerNear(from), this.cornerNear(to), (at) => grid.cornersAround(at), cost);
            for (const corner of way) this.wet[corner] = 1;
        }
        this.cells = Uint8Array.from({ length: grid.cells }, (_, cell) =>
            CORNERS.reduce((bits, _corner, i) => bits | (this.wet[grid.corner(cell, i)]! << i), 0),
        );
    }

    /** Which corners of a cell lie in water: a bit each, in the order of `CORNERS`. */
    under(cell: number): number {
        return this.cells[cell]!;
    }

    private spotOf(corner: number): Spot {
        const { x, y } = this.grid.cornerAt(corner);
        return [(2 * x) / this.grid.mapWidth - 1, (2 * y) / this.grid.mapHeight - 1];
    }

    private cornerNear([x, y]: Spot): number {
        const { mapWidth, mapHeight } = this.grid;
        return this.grid.cornerNear(((x + 1) / 2) * mapWidth, ((y + 1) / 2) * mapHeight);
    }

    private addLake(middle: number, radius: number, shape: (x: number, y: number) => number): void {
        const { grid } = this;
        const at = grid.cornerAt(middle);
        for (let corner = 0; corner < grid.corners; corner++) {
            const { x, y } = grid.cornerAt(corner);
            const across = (x - at.x) / grid.tilewidth;
            const down = (y - at.y) / grid.tileheight;
            const distance = Math.hypot(across, down) * Math.SQRT2;
            if (distance > 2 * radius) continue;
            if (distance < radius * (1 + 0.45 * shape(x / 900, y / 450))) this.wet[corner] = 1;
        }
    }
}
