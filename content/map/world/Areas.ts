import { random } from '#content/art/random';
import type { Grid } from './Grid';
import { type Noise, noise } from './noise';
import type { Settled, Spot } from './Plan';
import type { Water } from './Water';

/** How far the land of a city reaches, in cells; what lies beyond all of them is wilderness. */
const REACH = 5.4;
const ROUNDS = 16;
const TRIES = 8;
/** By so many cells borders wind. */
const BEND = 1.7;
const WILD = -1;

/** Steps along the two ways of the ground, in cells. */
type Ground = readonly [u: number, v: number];

/** Shares the land among cities: patches of about the same size, with borders that wind. */
export class Areas {
    /** The cell on which each city stands; those that were settled come first. */
    readonly middles: readonly number[];
    /** By cell, the place of its city in `middles`; -1: nobody's. */
    readonly owners: Int32Array;
    private readonly land: readonly number[];
    private places: Ground[];
    private readonly windU: Noise;
    private readonly windV: Noise;

    constructor(
        private readonly grid: Grid,
        private readonly water: Water,
        private readonly seed: number,
        private readonly settled: readonly Settled[],
        count: number,
    ) {
        this.land = Array.from({ length: grid.cells }, (_, cell) => cell).filter((cell) => water.under(cell) !== 15);
        this.owners = new Int32Array(grid.cells);
        this.windU = noise(seed + 5);
        this.windV = noise(seed + 6);
        const fixed = settled.map(({ at }) => grid.ground(this.landNear(at)));
        this.places = this.scatter(fixed, count);
        for (let round = 0; round < ROUNDS; round++) {
            this.share(0);
            this.moveApart();
        }
        this.share(BEND);
        this.middles = this.settle();
        this.dropIslands();
    }

    cellsOf(city: number): number[] {
        return this.land.filter((cell) => this.owners[cell] === city);
    }

    private landNear([x, y]: Spot): number {
        const { mapWidth, mapHeight } = this.grid;
        return this.nearestDry(this.land, ((x + 1) / 2) * mapWidth, ((y + 1) / 2) * mapHeight);
    }

    private nearestDry(cells: readonly number[], x: number, y: number): number {
        let [nearest, least] = [cells[0]!, Infinity];
        for (const cell of cells) {
            const at = this.grid.middle(cell);
            const distance = (at.x - x) ** 2 + 4 * (at.y - y) ** 2;
            if (distance < least && !this.water.under(cell)) [nearest, least] = [cell, distance];
        }
        return nearest;
    }

    /** Adds places by chance, each as far from the others as a few tries find. */
    private scatter(fixed: readonly Ground[], count: number): Ground[] {
        const chance = random(this.seed);
        const places = [...fixed];
        while (places.length < count) {
            const tries = Array.from({ length: TRIES }, () => {
                const [u, v] = this.grid.ground(this.land[Math.floor(chance() * this.land.length)]!);
                const room = Math.min(...places.map(([toU, toV]) => Math.hypot(toU - u, toV - v)));
                return { place: [u, v] as const, room };
            });
            places.push(tries.reduce((best, one) => (one.room > best.room ? one : best)).place);
        }
        return places;
    }

    /** Gives each cell to the nearest city; `bend` lets borders wind, by up to so many cells. */
    private share(bend: number): void {
        const { grid, owners, places } = this;
        const keepers = this.settled.flatMap(({ keeps }, i) => (keeps ? { i, keeps, place: places[i]! } : []));
        const others = places.flatMap((_place, i) => (this.settled[i]?.keeps ? [] : i));
        const near = new Nearest(places, others);
        const wind = (by: Noise, u: number, v: number): number => (bend ? bend * by(u / 3, v / 3) : 0);
        owners.fill(WILD);
        for (const cell of this.land) {
            const [u, v] = grid.ground(cell);
            const keeper = keepers.find(
                ({ keeps: [along, across], place }) =>
                    u - place[0] >= along[0] &&
                    u - place[0] <= along[1] &&
                    v - place[1] >= across[0] &&
                    v - place[1] <= across[1],
            );
            owners[cell] = keeper?.i ?? near.find(u + wind(this.windU, u, v), v + wind(this.windV, u, v), REACH);
        }
    }

    /** Each city goes to the middle of its land, away from those that are too near. */
    private moveApart(): void {
        const { grid, owners, places, settled } = this;
        const sums = places.map(() => ({ u: 0, v: 0, count: 0 }));
        for (const cell of this.land) {
            const sum = sums[owners[cell]!];
            if (!sum) continue;
            const [u, v] = grid.ground(cell);
            sum.u += u;
            sum.v += v;
            sum.count++;
        }
        this.places = sums.map(({ u, v, count }, i) =>
            i < settled.length || !count ? places[i]! : [u / count, v / count],
        );
    }

    private settle(): number[] {
        const lands = this.places.map((): number[] => []);
        for (const cell of this.land) lands[this.owners[cell]!]?.push(cell);
        return lands.map((cells, i) => {
            const [u, v] = this.places[i]!;
            const x = (u - v + 1) * (this.grid.tilewidth / 2);
            const y = (u + v + 1) * (this.grid.tileheight / 2);
            return this.nearestDry(cells, x, y);
        });
    }

    /** What is cut off from its city goes to a neighbour, or to nobody. */
    private dropIslands(): void {
        const { grid, owners } = this;
        const reached = new Uint8Array(grid.cells);
        const spread = (from: number[]): void => {
            for (let cell = from.pop(); cell !== undefined; cell = from.pop()) {
                for (const next of grid.neighbours(cell)) {
                    if (reached[next] || owners[next] !== owners[cell]) continue;
                    reached[next] = 1;
                    from.push(next);
                }
            }
        };
        for (const middle of this.middles) {
            reached[middle] = 1;
            spread([middle]);
        }
        for (const cell of this.land) {
            if (reached[cell] || owners[cell] === WILD) continue;
            const host = grid.neighbours(cell).find((next) => reached[next]);
            owners[cell] = host === undefined ? WILD : owners[host]!;
            reached[cell] = host === undefined ? 0 : 1;
        }
    }
}

/** Finds the nearest of many places without looking at all of them. */
class Nearest {
    private static readonly SIZE = 8;
    /** Keeps the numbers of buckets above zero. */
    private static readonly ROW = 1024;
    private readonly buckets = new Map<number, number[]>();

    constructor(
        private readonly places: readonly Ground[],
        members: readonly number[],
    ) {
        for (const i of members) {
            const [u, v] = places[i]!;
            const key = this.keyOf(u) + this.keyOf(v) * Nearest.ROW;
            const bucket = this.buckets.get(key);
            if (bucket) bucket.push(i);
            else this.buckets.set(key, [i]);
        }
    }

    private keyOf(way: number): number {
        return Math.floor(way / Nearest.SIZE) + Nearest.ROW / 2;
    }

    /** -1 when none is within reach, which is at most a bucket's size. */
    find(u: number, v: number, reach: number): number {
        let [nearest, least] = [-1, reach ** 2];
        const [column, row] = [this.keyOf(u), this.keyOf(v)];
        for (let i = column - 1; i <= column + 1; i++)
            for (let j = row - 1; j <= row + 1; j++) {
                const bucket = this.buckets.get(i + j * Nearest.ROW);
                if (!bucket) continue;
                for (const place of bucket) {
                    const [atU, atV] = this.places[place]!;
                    const distance = (atU - u) ** 2 + (atV - v) ** 2;
                    if (distance < least) {
                        nearest = place;
                        least = distance;
                    }
                }
            }
        return nearest;
    }
}
