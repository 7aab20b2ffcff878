/*
 * Builds a country once, in its constructor, and then answers questions about it by city id or by
 * cell. The land is shared out first and cities are put on it; names, neighbours, roads and secret
 * paths follow from that. Cities that the plan adds later come last, each claiming cells in the
 * finished country. `owners`, `byId`, `names` and `touching` are shared by these steps and must
 * agree, so a change of land or of an id has to reach them all.
 */
import { CityType } from '#app/game/model/world/cityRules';
import { areTouching, type MapPoint } from '#app/game/model/world/tileRules';
import { Areas } from './Areas';
import { Grid } from './Grid';
import { nameCities } from './nameCities';
import { idsOf, type Later, type Plan } from './Plan';
import { type Force, farOut, homelandOf, type Place, placeCities } from './placeCities';
import { Roads } from './Roads';
import { roomNear } from './roomNear';
import { secretPaths } from './secretPaths';
import { Water } from './Water';

/** A whole country from a plan: the land, who lives where, and how they reach each other. The same plan gives the same country. */
export class World {
    readonly grid: Grid;
    readonly water: Water;
    readonly places: readonly Place[];
    /** Those of the beginning. Who chooses cities by a rule chooses from these: then it stays the same ones. */
    readonly original: readonly Place[];
    /**
     * Filled by `nameCities` for the first cities and by `add` for later ones, which also looks
     * here for names already in use.
     */
    readonly names: Map<number, string>;
    readonly roads: Roads;
    /** By city, those whose land touches its own. */
    readonly touching: Map<number, number[]>;
    readonly secretPaths: readonly (readonly [from: number, to: number])[];
    /** By cell, the id of the city to which it belongs; 0: nobody's land. */
    readonly owners: Uint16Array;
    /**
     * Its order becomes that of `places`: the first cities by id, then the later ones as the plan
     * lists them.
     */
    private readonly byId: Map<number, Place>;

    constructor(readonly plan: Plan) {
        this.grid = new Grid(plan.width, plan.height);
        this.water = new Water(this.grid, plan);
        const kinds = Object.values(CityType).filter((type) => type !== CityType.gate);
        const count = kinds.flatMap((type) => idsOf(plan, type)).length;
        const areas = new Areas(this.grid, this.water, plan.seed, plan.settled, count);
        const places = placeCities(plan, this.grid, areas);
        // An area's index is also the index of its city in `places`; an area without a city
        // becomes 0.
        this.owners = Uint16Array.from(areas.owners, (area) => places[area]?.id ?? 0);
        // This rewrites `owners` and may swap two ids, so it has to run after the owners are
        // filled and before anything is kept by id.
        this.original = this.withEnclave(places).toSorted((a, b) => a.id - b.id);
        this.byId = new Map(this.original.map((place) => [place.id, place]));
        this.names = nameCities(this.original, plan.seed);
        this.touching = this.findNeighbours();
        this.roads = new Roads(this.grid, this.water, this.owners, this.byId, this.touching);
        this.secretPaths = secretPaths(this.original, plan.secretPaths);
        // By now the first cities have their ids, names and roads. `places` is read only
        // afterwards, so that it holds the later ones too.
        for (const city of plan.later) this.add(city);
        this.places = [...this.byId.values()];
    }

    city(id: number): Place {
        return this.byId.get(id)!;
    }
    pointOf(id: number): MapPoint {
        return this.grid.middle(this.city(id).cell);
    }
    nameOf(id: number): string {
        return this.names.get(id)!;
    }
    /** Five towns along the border of two homelands, from the capital outwards. */
    borderTowns(a: Force, b: Force): Place[] {
        // The sum finds the other side: for homelands 1 and 3, a town in 1 looks for a neighbour
        // in 1 + 3 - 1 = 3, and a town in 3 for one in 1.
        const near = ({ id, homeland }: Place): boolean =>
            (homeland === a || homeland === b) &&
            this.touching.get(id)!.some((other) => this.city(other).homeland === a + b - homeland);
        return this.original
            .filter((place) => place.type === CityType.town && near(place))
            .toSorted((one, other) => farOut(one.spot) - farOut(other.spot))
            .slice(0, 5);
    }

    /** By city, the cells of its land, column by column. */
    lands(): Map<number, { gx: number; gy: number }[]> {
        const { width, height } = this.grid;
        const lands = new Map<number, { gx: number; gy: number }[]>();
        for (let gx = 0; gx < width; gx++)
            for (let gy = 0; gy < height; gy++) {
                const id = this.owners[gy * width + gx]!;
                if (!id) continue;
                const land = lands.get(id);
                if (land) land.push({ gx, gy });
                else lands.set(id, [{ gx, gy }]);
            }
        return lands;
    }

    private add({ id, type, name, at }: Later): void {
        if (this.byId.has(id)) throw new Error(`two cities have the id ${id}`);
        if ([...this.names.values()].includes(name)) throw new Error(`two cities are called ${name}`);
        const land = roomNear(at, this);
        const cell = land[0]!;
        for (const one of land) this.owners[one] = id;
        const spot = this.grid.spotOf(cell);
        this.byId.set(id, { id, type, cell, spot, homeland: homelandOf(spot) });
        this.names.set(id, name);
        // Neighbours are looked for only once the cells have changed hands. Just the new city's
        // list is taken from the result; pairs of older cities keep the entries they had.
        const near = this.findNeighbours().get(id)!;
        this.touching.set(id, near);
        for (const other of near) this.touching.get(other)!.push(id);
        this.roads.join(id, near);
    }

    private findNeighbours(): Map<number, number[]> {
        const { width, height } = this.grid;
        const lands = this.lands();
        const ownerAt = (gx: number, gy: number): number =>
            gx < 0 || gy < 0 || gx >= width || gy >= height ? 0 : this.owners[gy * width + gx]!;
        // First a rough choice: whose cells lie next to whose. Nobody's land has no set here,
        // hence the `?.` below.
        const near = new Map<number, Set<number>>([...lands.keys()].map((id) => [id, new Set()]));
        for (let cell = 0; cell < this.grid.cells; cell++)
            for (const next of this.grid.neighbours(cell)) near.get(this.owners[cell]!)?.add(this.owners[next]!);
        const touching = new Map([...lands.keys()].toSorted((a, b) => a - b).map((id): [number, number[]] => [id, []]));
        const touches = (id: number, other: number): boolean =>
            areTouching(lands.get(id)!, (gx, gy) => ownerAt(gx, gy) === other);
        // The sets also hold 0 and the city itself. `other > id` drops both and takes each pair
        // once, so each side is entered exactly once.
        for (const [id, others] of touching)
            for (const other of near.get(id)!)
                if (other > id && (touches(id, other) || touches(other, id))) {
                    others.push(other);
                    touching.get(other)!.push(id);
                }
        for (const others of touching.values()) others.sort((a, b) => a - b);
        return touching;
    }

    /** The nearest town that doesn't touch the other one's land gets a cell in the middle of it, and the id that the plan wants there. */
    private withEnclave(places: Place[]): Place[] {
        const { enclave } = this.plan;
        if (!enclave) return places;
        const host = places.find(({ id }) => id === enclave.within)!;
        const cells = (id: number): number[] => [...this.owners.keys()].filter((cell) => this.owners[cell] === id);
        const around = new Set(
            cells(host.id).flatMap((cell) => this.grid.neighbours(cell).map((next) => this.owners[next])),
        );
        // `around` holds the owners of all cells next to the host's land. There is no start value
        // for `reduce`, so it throws if no city of the host's type lies clear of it.
        const guest = places
            .filter(({ id, type }) => type === host.type && id !== host.id && !around.has(id))
            .reduce((best, one) =>
                this.grid.distance(one.cell, host.cell) < this.grid.distance(best.cell, host.cell) ? one : best,
            );
        const former = guest.id;
        // The two ids trade places, so none is lost or doubled: if the plan wants 40 and the guest
        // is 57, then 57 becomes 40 and 40 becomes 57, in `owners` and in the places alike.
        const rename = new Map([
            [former, enclave.city],
            [enclave.city, former],
        ]);
        for (const [cell, id] of this.owners.entries()) this.owners[cell] = rename.get(id) ?? id;
        // Only after the renaming, or this cell would be renamed with the rest.
        this.owners[enclave.row * this.grid.width + enclave.column] = enclave.city;
        return places.map((place) => ({ ...place, id: rename.get(place.id) ?? place.id }));
    }
}
