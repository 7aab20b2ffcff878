import type { MapViewUtil } from '#mainWorld/map/MapViewUtil';
import { frameBudget } from '#platform/stage/frameBudget';
import { Com } from '#platform/ui/Com';
import { Shape } from '#platform/ui/Shape';

/** The colours of the forces on maps. */
export const FORCE_COLORS: Readonly<Record<number, number>> = { 1: 0x60a83c, 2: 0x30649f, 3: 0xb64444, 4: 0x000000 };

const FORCES = [1, 2, 3];
const ALPHA = 0.5;
/** Cities that are drawn together. */
const TOGETHER = 10;

interface Part {
    cities: readonly number[];
    shape: Shape;
    /** The forces in whose colours they are drawn. */
    forces: string;
}

/** On a small map of the world, the land of each force in its colour. */
export class ForceAreas {
    private readonly layer: Com;
    private readonly parts: Part[] = [];

    constructor(
        map: Com,
        private readonly view: MapViewUtil,
        private readonly forceOf: (cityId: number) => number,
    ) {
        const { mapWidth, mapHeight, tmCityPoint } = view.tileMapUtil;
        this.layer = map.addChild(new Com()).setScale(map.width / mapWidth, map.height / mapHeight);
        this.layer.touchable = false;
        // What moves over it leaves the many lands as they are.
        this.layer.layer = true;
        const cities = [...tmCityPoint.keys()];
        while (cities.length) {
            const shape = this.layer.addChild(new Shape());
            this.parts.push({ cities: cities.splice(0, TOGETHER), shape, forces: '' });
        }
    }

    /** Draws the parts in which somebody has taken a city; at first, all of them in turns. */
    async draw(): Promise<void> {
        for (const part of this.parts) {
            const forces = part.cities.map(this.forceOf);
            if (forces.join() === part.forces) continue;
            part.forces = forces.join();
            await frameBudget.next();
            // The map keeps the lines: finding them takes as long as drawing the land.
            for (const cityId of part.cities) this.view.outlinesOf(cityId);
            await frameBudget.next();
            if (this.layer.destroyed) return;
            part.shape.clear();
            for (const [i, cityId] of part.cities.entries()) this.drawCity(part.shape, cityId, forces[i]!);
            part.shape.prepare();
        }
    }

    private drawCity(shape: Shape, cityId: number, force: number): void {
        if (!FORCES.includes(force)) return;
        for (const line of this.view.outlinesOf(cityId)) shape.drawPolygon(line, FORCE_COLORS[force]!, ALPHA);
    }
}
