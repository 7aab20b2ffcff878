import type { MapViewUtil } from '#mainWorld/map/MapViewUtil';
import type { Com } from '#platform/ui/Com';
import { Shape } from '#platform/ui/Shape';

/** The colours of the forces on maps. */
export const FORCE_COLORS: Readonly<Record<number, number>> = { 1: 0x60a83c, 2: 0x30649f, 3: 0xb64444, 4: 0x000000 };

const FORCES = [1, 2, 3];
const ALPHA = 0.5;

/** On a small map of the world, the land of each force in its colour. */
export class ForceAreas {
    private readonly shapes = new Map<number, Shape>();

    constructor(
        map: Com,
        private readonly view: MapViewUtil,
        private readonly forceOf: (cityId: number) => number,
    ) {
        const { mapWidth, mapHeight } = view.tileMapUtil;
        for (const force of FORCES) {
            const shape = map.addChild(new Shape()).setScale(map.width / mapWidth, map.height / mapHeight);
            shape.touchable = false;
            this.shapes.set(force, shape);
        }
    }

    draw(): void {
        for (const shape of this.shapes.values()) shape.clear();
        for (const cityId of this.view.tmCityForce.keys()) {
            const force = this.forceOf(cityId);
            const shape = this.shapes.get(force);
            if (!shape) continue;
            for (const line of this.view.outlinesOf(cityId)) shape.drawPolygon(line, FORCE_COLORS[force]!, ALPHA);
        }
    }
}
