/*
 * Places pictures on a finished `World` and returns them by layer, together with the size of each
 * picture. The whole work happens in the constructor of `Decorator`: bridges, traces on roads and
 * banks, land, water, then clouds; `file` only gathers the result. All passes draw from one seeded
 * `chance`, so the same plan gives the same picture, and one draw more or less anywhere changes
 * whatever is drawn after it. On land, the larger things go first and mark their cells in `taken`,
 * and the small ones fill what is left.
 */
import { random } from '#content/art/random';
import { scenery, type SceneryPlan } from '#content/art/world/scenery';
import type { Scenery } from '#content/art/world/standing';
import type { CityType } from '#app/game/model/world/cityRules';
import { cellAt, type MapPoint } from '#app/game/model/world/tileRules';
import { type Ground, groundOf } from './ground';
import { noise } from './noise';
import type { World } from './World';

interface Item {
    id: string;
    fileName: string;
    x: number;
    y: number;
    /**
     * Both scales are left out at size 1 unmirrored. A negative `scalex` mirrors the picture.
     */
    scalex?: number;
    scaley?: number;
    /**
     * The point of the picture that stands on `x` and `y`, as a share of its size: a foot 30 from
     * the left in a picture 120 wide gives 0.25.
     */
    pivotx: number;
    pivoty: number;
}

/** What stands around on each ground, with how often; "" leaves the place free. */
const USUAL: Record<Ground, Record<string, number>> = {
    meadow: { trees: 4, grove: 5, firs: 1.5, '': 4, rocks: 0.5, windmill: 0.16, barn: 0.3, wrecks: 0.2 },
    field: { trees: 4, grove: 2.5, '': 8, barn: 0.5, windmill: 0.3 },
    grove: { grove: 6, firs: 3, trees: 2, rocks: 0.5, '': 1.5 },
    marsh: { trees: 2, firs: 1.5, pond: 1.6, rocks: 0.7, '': 6, lighthouse: 0.12, wrecks: 0.2 },
    pans: { trees: 1.5, firs: 0.5, pond: 1, rocks: 0.5, '': 9, outpost: 0.15 },
    heath: { firs: 4, rocks: 3, dead: 1, '': 4 },
    clay: { dead: 2, rocks: 2, crater: 0.8, '': 7, drill: 0.25, furnace: 0.2, pylon: 0.3 },
    terraces: { dead: 1, rocks: 1.5, '': 10, drill: 0.6, furnace: 0.4 },
    ash: { dead: 3, rocks: 3, crater: 2, '': 4, furnace: 0.3 },
    rubble: {
        ruin_row: 3,
        ruin_tower: 3,
        ruin_hall: 2,
        wrecks: 2,
        crater: 1,
        dead: 1.5,
        rocks: 0.6,
        '': 3,
        outpost: 0.3,
    },
    sand: { '': 6, rocks: 1, wrecks: 0.4, dead: 0.5 },
};
/** Ranges of mountains stand where nobody lives, apart from each other. */
const MOUNTAINS: Partial<Record<Ground, string>> = { heath: 'mountain', ash: 'volcano' };
/**
 * Grounds that aren't listed get no hills.
 */
const HILLS: Partial<Record<Ground, string>> = {
    meadow: 'hills',
    field: 'hills',
    grove: 'hills',
    marsh: 'moor',
    pans: 'moor',
    heath: 'moor',
};
/** What people make of the land around them: fields, salt pans or pits. */
const WORKED: Partial<Record<Ground, string>> = {
    meadow: 'field',
    field: 'field',
    grove: 'field',
    marsh: 'pan',
    pans: 'pan',
    clay: 'pit',
    terraces: 'pit',
};

/** How much room cities need around them, in cells. */
const ROOM: Record<CityType, number> = { 1: 6.6, 2: 2.6, 3: 2.4, 4: 1.8, 5: 1.9, 6: 1.7, 7: 1.3, 8: 0 };
/** How many fields lie around a city, and in cells how far out the first ones do. */
const FIELDS: Partial<Record<CityType, readonly [count: number, from: number]>> = {
    2: [3, 3.6],
    4: [3, 2.3],
    6: [3, 2.3],
    7: [2, 1.75],
};
/**
 * How wide the ring of fields is, in cells: for type 4 they lie from 2.3 to 4.1 out.
 */
const RING = 1.8;
/**
 * Tries for each field of a city's count: 3 fields give at most 90 tries, after which the city
 * goes without the rest.
 */
const ATTEMPTS = 30;
/** What lies flat keeps so far from its like and from cities, hills from cities; large ones need more. Heights count twice. */
const APART = { fields: 560, hillFields: 500, city: 400, hills: 330, large: 700 };
/**
 * Pixels from one try to the next, across and down. `addHills` shifts each by up to 150 and 65, so
 * that no grid shows.
 */
const HILL_STEP = [330, 150] as const;
/** The shares of straight roads on which cars were left, and of straight banks with the stumps of a bridge. */
const [JAMS, STUMPS] = [0.1, 0.12];
/** Clouds hide where the map ends. From one to the next along the map's upper edge, and along its sides. */
const CLOUD_STEP = [340, 150] as const;

interface Picture {
    order: string;
    fileName: string;
    drawing: Scenery;
}

/** "world_decorate.json": what decorates a country, by the order of its layer, and the size of each picture. */
export function decorate(world: World): Record<string, Item[] | { width: number; height: number }> {
    return new Decorator(world).file();
}

class Decorator {
    private readonly items: Record<string, Item[]> = {};
    /**
     * By kind, its variants: a name loses a number at its end, so that `hills_2` would count as
     * `hills`. `add` chooses among them.
     */
    private readonly pictures = new Map<string, Picture[]>();
    private readonly chance: () => number;
    /**
     * Middles of the fields so far. New fields and hills measure their distance from these, so
     * fields have to come before hills.
     */
    private readonly fields: MapPoint[] = [];
    private count = 0;

    constructor(private readonly world: World) {
        this.chance = random(world.plan.seed + 20);
        for (const [order, plans] of Object.entries(scenery))
            for (const [name, { draw }] of Object.entries(plans as Record<string, SceneryPlan>)) {
                const picture = { order: `order_${order}`, fileName: `${name}.png`, drawing: draw('summer') };
                const kind = name.replace(/_\d+$/, '');
                const known = this.pictures.get(kind);
                if (known) known.push(picture);
                else this.pictures.set(kind, [picture]);
            }
        // All ten layers exist from the start: `add` pushes without asking, and a layer with
        // nothing on it is still written, as an empty list.
        for (let order = 0; order < 10; order++) this.items[`order_${order}`] = [];
        this.addBridges();
        this.addTraces();
        this.fillLand();
        this.fillWater();
        this.addClouds();
    }

    file(): ReturnType<typeof decorate> {
        const sizes = [...this.pictures.values()]
            .flat()
            .map(({ fileName, drawing: { width, height } }) => [
                fileName,
                { width: round(width), height: round(height) },
            ]);
        // Layers and sizes share one object; `order_3` and a name ending in `.png` can't collide.
        return { ...this.items, ...Object.fromEntries(sizes) };
    }

    /**
     * Draws once for the variant, even if there is just one. Callers' own draws for position and
     * scale come before it, since arguments are evaluated first. A kind without a picture throws.
     */
    private add(kind: string, x: number, y: number, scale = 1, isMirrored = false): void {
        const known = this.pictures.get(kind)!;
        const { order, fileName, drawing } = known[Math.floor(this.chance() * known.length)]!;
        this.items[order]!.push({
            id: `n${++this.count}`,
            fileName,
            x: Math.round(x),
            y: Math.round(y),
            ...((scale !== 1 || isMirrored) && { scalex: round(isMirrored ? -scale : scale), scaley: round(scale) }),
            pivotx: round(drawing.foot[0] / drawing.width),
            pivoty: round(drawing.foot[1] / drawing.height),
        });
    }

    private addBridges(): void {
        const { grid, roads } = this.world;
        for (const { from, side } of roads.bridges) {
            const [a, b] = [grid.middle(from), grid.middle(grid.next(from, side))];
            // Odd sides take the pictures ending in `y`, even ones those in `x`; `addTraces` does
            // the same for stumps.
            const way = side % 2 ? 'y' : 'x';
            for (const part of ['bridge', 'rail']) this.add(`${part}_${way}`, (a.x + b.x) / 2, (a.y + b.y) / 2);
        }
    }

    /** What was left on the roads, and where one could cross the rivers before. */
    private addTraces(): void {
        const { grid, places, roads, water } = this.world;
        const isFar = (cell: number): boolean =>
            places.every((place) => grid.distance(place.cell, cell) > ROOM[place.type] + 0.5);
        for (const [cell, leaving] of roads.pieces) {
            // In bits, 5 is 0 and 2, and 10 is 1 and 3. Only these two count as straight, and the
            // second uses the mirrored picture.
            const isStraight = leaving === 5 || leaving === 10;
            // The draw happens only for dry, straight pieces and before the distance is checked,
            // so changing this order changes everything placed later.
            if (!isStraight || water.under(cell) || this.chance() >= JAMS || !isFar(cell)) continue;
            const { x, y } = grid.middle(cell);
            this.add('jam', x, y, 1, leaving === 10);
        }
        for (let cell = 0; cell < grid.cells; cell++)
            for (const side of [2, 3]) {
                const across = grid.next(cell, side);
                if (across < 0 || roads.pieces.has(cell) || roads.pieces.has(across)) continue;
                if (!roads.isStraightBank(cell, side) || this.chance() >= STUMPS) continue;
                const [a, b] = [grid.middle(cell), grid.middle(across)];
                this.add(`stumps_${side % 2 ? 'y' : 'x'}`, (a.x + b.x) / 2, (a.y + b.y) / 2);
            }
    }

    /** High things and wide ones take their neighbours' places too. */
    private fillLand(): void {
        const { grid, places, plan } = this.world;
        const groundAt = groundOf(this.world);
        const taken = new Uint8Array(grid.cells);
        const isFree = (cell: number): boolean => !taken[cell] && this.isDry(cell);
        this.addFields(groundAt, taken);
        for (const { cell, type } of places) {
            const room = ROOM[type];
            for (let other = 0; other < grid.cells; other++)
                if (Math.abs(grid.row(other) - grid.row(cell)) < 2 * room + 1 && grid.distance(other, cell) < room)
                    taken[other] = 1;
        }
        for (let cell = 0; cell < grid.cells; cell++) {
            const kind = MOUNTAINS[groundAt(cell)];
            // Two steps out in every direction. Cells come up repeatedly, which does no harm as
            // they are only tested and marked. As all are marked afterwards, the surroundings of
            // two mountains can't overlap.
            const around = grid.neighbours(cell).flatMap((next) => [next, ...grid.neighbours(next)]);
            if (!kind || !isFree(cell) || !around.every(isFree)) continue;
            const { x, y } = grid.middle(cell);
            this.add(kind, x, y + 40, 0.95 + this.chance() * 0.35);
            for (const one of [cell, ...around]) taken[one] = 1;
        }
        this.addHills(groundAt, taken);
        const thick = noise(plan.seed + 21);
        for (let cell = 0; cell < grid.cells; cell++) {
            if (!isFree(cell)) continue;
            const { x, y } = grid.middle(cell);
            // An empty kind leaves the cell free, and then nothing more is drawn for it.
            const kind = this.pick(USUAL[groundAt(cell)], thick(x / 600, y / 300));
            if (kind)
                this.add(
                    kind,
                    x + (this.chance() - 0.5) * 70,
                    y + (this.chance() - 0.5) * 35,
                    0.9 + this.chance() * 0.25,
                );
        }
    }

    /**
     * An arrow function, so that it keeps `this` when handed to `every`.
     */
    private readonly isDry = (cell: number): boolean =>
        !this.world.roads.pieces.has(cell) && !this.world.water.under(cell);

    /** Whether a point keeps so far from all cities, and farther from large ones. */
    private isApart(x: number, y: number, far: number): boolean {
        const { places } = this.world;
        return places.every(({ id, type }) => {
            const at = this.world.pointOf(id);
            // For example, 300 across and 100 down count as the root of 300² + 200², about 361:
            // enough for hills (330), too near for fields (400). Types 1 and 2 ask for 700
            // whatever `far` says.
            return Math.hypot(at.x - x, 2 * (at.y - y)) >= (type <= 2 ? APART.large : far);
        });
    }

    private isBesideFields(x: number, y: number, far: number): boolean {
        // True if the point keeps at least `far` from every field so far, and so also when there
        // are none. 300 across and 100 down make 500, which is enough for a hill but not for
        // another field (560).
        return this.fields.every((field) => Math.abs(field.x - x) + 2 * Math.abs(field.y - y) >= far);
    }

    private addFields(groundAt: (cell: number) => Ground, taken: Uint8Array): void {
        const { grid, places, water } = this.world;
        const isOpen = ({ x, y }: MapPoint, cell: number): boolean =>
            [cell, ...grid.neighbours(cell)].every((one) => !water.under(one)) &&
            this.isBesideFields(x, y, APART.fields) &&
            this.isApart(x, y, APART.city);
        for (const { id, type, homeland } of places) {
            // Types without fields get a count of 0. `left` may then be -1, but the loop's bound
            // of 0 keeps it from running.
            const [count, from] = FIELDS[type] ?? [0, 0];
            const middle = this.world.pointOf(id);
            // Salt and ore take more land than they feed people.
            let left = homeland === 1 ? count : count - 1;
            for (let i = 0; i < count * ATTEMPTS && left; i++) {
                const [angle, far] = [this.chance() * 2 * Math.PI, (from + this.chance() * RING) * grid.tileheight];
                // A ring on the map is twice as wide as it is high: 100 out means about 141 across
                // but 71 down.
                const at = {
                    x: middle.x + Math.cos(angle) * far * Math.SQRT2,
                    y: middle.y + (Math.sin(angle) * far) / Math.SQRT2,
                };
                const { gx, gy } = cellAt(grid, at.x, at.y);
                const cell = gy * grid.width + gx;
                // A column outside the map would give a cell in another row, so `gx` is tested
                // first. A row outside finds no ground and therefore no kind.
                const kind = gx >= 0 && gx < grid.width && WORKED[groundAt(cell)];
                if (!kind || !isOpen(at, cell)) continue;
                this.add(kind, at.x, at.y, 0.95 + this.chance() * 0.2, this.chance() < 0.5);
                this.fields.push(at);
                for (const one of [cell, ...grid.neighbours(cell)]) taken[one] = 1;
                left--;
            }
        }
    }

    private addHills(groundAt: (cell: number) => Ground, taken: Uint8Array): void {
        const { grid } = this.world;
        for (let row = HILL_STEP[1]; row < grid.mapHeight; row += HILL_STEP[1])
            for (let column = HILL_STEP[0]; column < grid.mapWidth; column += HILL_STEP[0]) {
                const [x, y] = [column + (this.chance() - 0.5) * 300, row + (this.chance() - 0.5) * 130];
                const { gx, gy } = cellAt(grid, x, y);
                const cell = gy * grid.width + gx;
                const kind = HILLS[groundAt(cell)];
                const around = [cell, ...grid.neighbours(cell)];
                // Only the hill's own cell must not be taken; those around it need only be dry,
                // and are marked all the same.
                if (!kind || taken[cell] || !around.every(this.isDry)) continue;
                if (!this.isApart(x, y, APART.hills) || !this.isBesideFields(x, y, APART.hillFields)) continue;
                this.add(kind, x, y, 0.9 + this.chance() * 0.5);
                for (const one of around) taken[one] = 1;
            }
    }

    /** Things come in clusters: where `density` is high, fewer places stay free. */
    private pick(usual: Readonly<Record<string, number>>, density: number): string {
        // Only the weight of the free place depends on density: times 1.5 at 0, times 0.3 at 0.2,
        // and times 0.06 from 0.24 on. On a field its 8 becomes 12 against 7.3 for all else, or
        // 2.4 where things cluster.
        const weight = (kind: string): number => usual[kind]! * (kind ? 1 : Math.max(0.06, 1.5 - density * 6));
        const kinds = Object.keys(usual);
        // A point on the line of all weights laid end to end; the kind whose stretch holds it
        // wins.
        let left = this.chance() * kinds.reduce((sum, kind) => sum + weight(kind), 0);
        for (const kind of kinds) {
            left -= weight(kind);
            if (left < 0) return kind;
        }
        // Reached only if rounding leaves a remainder after the last kind.
        return '';
    }

    private fillWater(): void {
        const { grid, roads, water } = this.world;
        for (let cell = 0; cell < grid.cells; cell++) {
            const under = water.under(cell);
            if (!under || roads.pieces.has(cell)) continue;
            const { x, y } = grid.middle(cell);
            // Drawn for each cell of water without a road, whether or not something is put there.
            const off = [(this.chance() - 0.5) * 60, (this.chance() - 0.5) * 30] as const;
            // 15 means that all four corners are wet; anything less is shore. The braces keep the
            // `else` with this test rather than with the draw for reeds.
            if (under !== 15) {
                if (this.chance() < 0.3) this.add('reeds', x + off[0], y + off[1]);
            } else if (this.chance() < 0.025) this.add('skerries', x + off[0], y + off[1]);
            else if (this.chance() < 0.05) this.add('glitter', x + off[0], y + off[1]);
        }
    }

    private addClouds(): void {
        const { mapWidth, mapHeight } = this.world.grid;
        // From -48 to 72, so clouds lean towards the inside; at the lower and right edges it is
        // subtracted for the same effect.
        const off = (): number => (this.chance() - 0.4) * 120;
        const cloud = (x: number, y: number): void => this.add('cloud', x, y, 1.8 + this.chance());
        // One step beyond the map, so that the row doesn't end short of the corner.
        for (let x = 0; x < mapWidth + CLOUD_STEP[0]; x += CLOUD_STEP[0]) {
            cloud(x + off(), off());
            cloud(x + off(), mapHeight - off());
        }
        for (let y = 0; y < mapHeight + CLOUD_STEP[1]; y += CLOUD_STEP[1]) {
            cloud(off(), y + off());
            cloud(mapWidth - off(), y + off());
        }
    }
}

const round = (value: number): number => Math.round(value * 1000) / 1000;
