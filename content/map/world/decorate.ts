import { random } from '#content/art/random';
import { type Scenery, scenery, type SceneryPlan } from '#content/art/world/scenery';
import type { CityType } from '#app/game/model/world/cityRules';
import { type Ground, groundOf } from './ground';
import { noise } from './noise';
import type { World } from './World';

interface Item {
    id: string;
    fileName: string;
    x: number;
    y: number;
    scalex?: number;
    scaley?: number;
    pivotx: number;
    pivoty: number;
}

/** What stands around on each ground, with how often; "" leaves the place free. */
const USUAL: Record<Ground, Record<string, number>> = {
    meadow: { trees: 5, grove: 2, '': 5, rocks: 0.5, windmill: 0.16, barn: 0.3, wrecks: 0.2 },
    field: { trees: 1, '': 14, barn: 0.5, windmill: 0.3 },
    grove: { grove: 6, firs: 3, trees: 2, rocks: 0.5, '': 1.5 },
    marsh: { trees: 2, firs: 1, rocks: 0.7, '': 7, lighthouse: 0.12, wrecks: 0.2 },
    pans: { '': 18, trees: 1, outpost: 0.15 },
    heath: { firs: 4, rocks: 3, dead: 1, '': 4 },
    clay: { dead: 2, rocks: 2, crater: 0.8, '': 7, drill: 0.25, furnace: 0.2, pylon: 0.3 },
    terraces: { '': 14, drill: 0.6, furnace: 0.4 },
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

/** How much room cities need around them, in cells. */
const ROOM: Record<CityType, number> = { 1: 6.6, 2: 3.9, 3: 3, 4: 2.2, 5: 2.3, 6: 2.1, 7: 1.6, 8: 0 };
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
    private readonly pictures = new Map<string, Picture[]>();
    private readonly chance: () => number;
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
        for (let order = 0; order < 10; order++) this.items[`order_${order}`] = [];
        this.addBridges();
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
        return { ...this.items, ...Object.fromEntries(sizes) };
    }

    private add(kind: string, x: number, y: number, scale = 1): void {
        const known = this.pictures.get(kind)!;
        const { order, fileName, drawing } = known[Math.floor(this.chance() * known.length)]!;
        this.items[order]!.push({
            id: `n${++this.count}`,
            fileName,
            x: Math.round(x),
            y: Math.round(y),
            ...(scale !== 1 && { scalex: round(scale), scaley: round(scale) }),
            pivotx: round(drawing.foot[0] / drawing.width),
            pivoty: round(drawing.foot[1] / drawing.height),
        });
    }

    private addBridges(): void {
        const { grid, roads } = this.world;
        for (const { from, side } of roads.bridges) {
            const [a, b] = [grid.middle(from), grid.middle(grid.next(from, side))];
            const way = side % 2 ? 'y' : 'x';
            for (const part of ['bridge', 'rail']) this.add(`${part}_${way}`, (a.x + b.x) / 2, (a.y + b.y) / 2);
        }
    }

    /** High things take their neighbours' places too. */
    private fillLand(): void {
        const { grid, places, roads, water, plan } = this.world;
        const groundAt = groundOf(this.world);
        const taken = new Uint8Array(grid.cells);
        for (const { cell, type } of places) {
            const room = ROOM[type];
            for (let other = 0; other < grid.cells; other++)
                if (Math.abs(grid.row(other) - grid.row(cell)) < 2 * room + 1 && grid.distance(other, cell) < room)
                    taken[other] = 1;
        }
        const isFree = (cell: number): boolean => !taken[cell] && !roads.pieces.has(cell) && !water.under(cell);
        for (let cell = 0; cell < grid.cells; cell++) {
            const kind = MOUNTAINS[groundAt(cell)];
            const around = grid.neighbours(cell).flatMap((next) => [next, ...grid.neighbours(next)]);
            if (!kind || !isFree(cell) || !around.every(isFree)) continue;
            const { x, y } = grid.middle(cell);
            this.add(kind, x, y + 40, 0.95 + this.chance() * 0.35);
            for (const one of [cell, ...around]) taken[one] = 1;
        }
        const thick = noise(plan.seed + 21);
        for (let cell = 0; cell < grid.cells; cell++) {
            if (!isFree(cell)) continue;
            const { x, y } = grid.middle(cell);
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

    /** Things come in clusters: where `density` is high, fewer places stay free. */
    private pick(usual: Readonly<Record<string, number>>, density: number): string {
        const weight = (kind: string): number => usual[kind]! * (kind ? 1 : 1.1 - density * 1.6);
        const kinds = Object.keys(usual);
        let left = this.chance() * kinds.reduce((sum, kind) => sum + weight(kind), 0);
        for (const kind of kinds) {
            left -= weight(kind);
            if (left < 0) return kind;
        }
        return '';
    }

    private fillWater(): void {
        const { grid, roads, water } = this.world;
        for (let cell = 0; cell < grid.cells; cell++) {
            const under = water.under(cell);
            if (!under || roads.pieces.has(cell)) continue;
            const { x, y } = grid.middle(cell);
            const off = [(this.chance() - 0.5) * 60, (this.chance() - 0.5) * 30] as const;
            if (under !== 15) {
                if (this.chance() < 0.3) this.add('reeds', x + off[0], y + off[1]);
            } else if (this.chance() < 0.025) this.add('skerries', x + off[0], y + off[1]);
            else if (this.chance() < 0.05) this.add('glitter', x + off[0], y + off[1]);
        }
    }

    private addClouds(): void {
        const { mapWidth, mapHeight } = this.world.grid;
        const off = (): number => (this.chance() - 0.4) * 120;
        const cloud = (x: number, y: number): void => this.add('cloud', x, y, 1.8 + this.chance());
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
