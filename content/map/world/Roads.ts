import { CAPITAL, GATES } from '#app/game/model/world/cityRules';
import { cheapestWay } from './cheapestWay';
import { CORNERS, type Grid } from './Grid';
import type { Place } from './placeCities';
import type { Water } from './Water';

/** For each side of a cell, the bits of its two corners in `Water.under`. */
const SIDE_CORNERS = [
    ['top', 'left'],
    ['bottom', 'left'],
    ['bottom', 'right'],
    ['top', 'right'],
].map((corners) =>
    corners.reduce((bits, corner) => bits | (1 << CORNERS.indexOf(corner as (typeof CORNERS)[number])), 0),
);

const opposite = (side: number): number => (side + 2) % 4;

/** What steps cost, in plain cells. */
const TURN = 0.7;
const OLD_ROAD = 0.55;
const BRIDGE = 5;

/** That lead to one city, and to one that came later. */
const MOST_ROADS = 4;
const NEW_ROADS = 3;

export interface Bridge {
    /** The two cells whose common side it crosses. */
    from: number;
    side: number;
}

/** The roads between cities whose land touches. They follow the sides of the ground's squares, and share what is already there. */
export class Roads {
    /** By "from_to", the cells from one city to the other. */
    readonly ways = new Map<string, readonly number[]>();
    /** By cell, the sides through which roads leave it: a bit each. */
    readonly pieces = new Map<number, number>();
    readonly bridges: Bridge[] = [];

    constructor(
        private readonly grid: Grid,
        private readonly water: Water,
        private readonly owners: ArrayLike<number>,
        private readonly places: ReadonlyMap<number, Place>,
        touching: ReadonlyMap<number, readonly number[]>,
    ) {
        for (const gate of Object.values(GATES)) this.build(places.get(CAPITAL)!, places.get(gate)!);
        for (const [a, b] of this.links(touching, places)) this.build(a, b);
    }

    /** The shortest links between neighbours, so many that nobody has more than a few, and nobody is left out. */
    private links(
        touching: ReadonlyMap<number, readonly number[]>,
        byId: ReadonlyMap<number, Place>,
    ): [Place, Place][] {
        const gates = Object.values(GATES).map((id) => byId.get(id)!);
        const far = (a: Place, b: Place): number => this.grid.distance(a.cell, b.cell);
        const nearest = (place: Place): Place =>
            gates.reduce((best, gate) => (far(gate, place) < far(best, place) ? gate : best));
        const links = [...touching].flatMap(([id, others]) =>
            others
                .filter((other) => other > id)
                .map((other): [Place, Place] => {
                    const [a, b] = [byId.get(id)!, byId.get(other)!];
                    // Whoever lives beside the capital reaches it through the nearest gate.
                    return b.id === CAPITAL ? [nearest(a), a] : [a, b];
                }),
        );
        const counts = new Map<Place, number>();
        const groups = new Map<Place, Place>();
        const groupOf = (place: Place): Place => {
            const next = groups.get(place);
            return next ? groupOf(next) : place;
        };
        const isWanted = ([a, b]: [Place, Place]): boolean => {
            const isNew = groupOf(a) !== groupOf(b);
            const most = Math.max(counts.get(a) ?? 0, counts.get(b) ?? 0);
            if (!isNew && most >= MOST_ROADS) return false;
            if (isNew) groups.set(groupOf(a), groupOf(b));
            for (const one of [a, b]) counts.set(one, (counts.get(one) ?? 0) + 1);
            return true;
        };
        return links.toSorted(([a, b], [c, d]) => far(a, b) - far(c, d)).filter(isWanted);
    }

    areJoined = (a: number, b: number): boolean => this.ways.has(`${a}_${b}`) || this.ways.has(`${b}_${a}`);

    /** A new city gets roads to its nearest neighbours. The capital is reached through its gates, which have theirs. */
    join(id: number, neighbours: readonly number[]): void {
        const place = this.places.get(id)!;
        const far = (other: Place): number => this.grid.distance(other.cell, place.cell);
        const near = neighbours.filter((other) => other !== CAPITAL).map((other) => this.places.get(other)!);
        for (const other of near.toSorted((a, b) => far(a) - far(b)).slice(0, NEW_ROADS)) this.build(place, other);
    }

    private build(a: Place, b: Place): void {
        const { grid, owners, water } = this;
        const lands = [a, b].map(({ cell }) => owners[cell]!);
        const taken = new Set([...this.places.values()].map(({ cell }) => cell));
        const around = (cell: number): number[] =>
            grid
                .neighbours(cell)
                .filter((next) => lands.includes(owners[next]!) && (!taken.has(next) || next === b.cell));
        const way = cheapestWay(a.cell, b.cell, around, (cell, before, beforeThat) => {
            const side = this.sideTo(before, cell);
            const isWet = this.isWet(before, side);
            if (isWet && !this.isStraightBank(before, side)) return Infinity;
            if (water.under(cell) === 15) return Infinity;
            const turns = before !== beforeThat && this.sideTo(beforeThat, before) !== side ? TURN : 0;
            const isOld = (this.pieces.get(before) ?? 0) & (1 << side);
            return (isOld ? OLD_ROAD : 1) + turns + (isWet && !isOld ? BRIDGE : 0);
        });
        if (!way.length) return;
        this.ways.set(`${a.id}_${b.id}`, way);
        for (const [i, cell] of way.slice(0, -1).entries()) this.pave(cell, this.sideTo(cell, way[i + 1]!));
    }

    private sideTo(cell: number, next: number): number {
        return [0, 1, 2, 3].find((side) => this.grid.next(cell, side) === next)!;
    }

    /** Whether a river runs along that side. */
    private isWet(cell: number, side: number): boolean {
        return (this.water.under(cell) & SIDE_CORNERS[side]!) === SIDE_CORNERS[side];
    }

    /** Bridges stand where both banks are straight. */
    isStraightBank(cell: number, side: number): boolean {
        const across = this.grid.next(cell, side);
        return (
            this.water.under(cell) === SIDE_CORNERS[side] && this.water.under(across) === SIDE_CORNERS[opposite(side)]
        );
    }

    private pave(cell: number, side: number): void {
        const next = this.grid.next(cell, side);
        const before = this.pieces.get(cell) ?? 0;
        if (before & (1 << side)) return;
        this.pieces.set(cell, before | (1 << side));
        this.pieces.set(next, (this.pieces.get(next) ?? 0) | (1 << opposite(side)));
        if (this.isWet(cell, side)) this.bridges.push({ from: cell, side });
    }
}
