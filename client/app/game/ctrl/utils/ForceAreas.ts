import type { MapViewUtil } from '#mainWorld/map/MapViewUtil';
import { Com } from '#platform/ui/Com';
import { Shape } from '#platform/ui/Shape';
import { turns } from '#platform/stage/turns';

/** The colours of the forces on maps. */
export const FORCE_COLORS: Readonly<Record<number, number>> = { 1: 0x60a83c, 2: 0x30649f, 3: 0xb64444, 4: 0x000000 };

const FORCES = [1, 2, 3];
const ALPHA = 0.5;
/** Cities that are drawn at a time. */
const PIECE = 20;

/** On a small map of the world, the land of each force in its colour. */
export class ForceAreas {
    private readonly layer: Com;
    /** By city, the force in whose colour its land is drawn. */
    private readonly drawn = new Map<number, number>();
    private readonly shapes = new Map<number, Shape>();

    constructor(
        map: Com,
        private readonly view: MapViewUtil,
        private readonly forceOf: (cityId: number) => number,
    ) {
        const { mapWidth, mapHeight } = view.tileMapUtil;
        this.layer = map.addChild(new Com()).setScale(map.width / mapWidth, map.height / mapHeight);
        this.layer.touchable = false;
        // What moves over it leaves the many lands as they are.
        this.layer.layer = true;
    }

    /** Draws the cities that have another force now: some hundred the first time, so that it takes some frames. */
    async draw(): Promise<void> {
        const changed = [...this.view.tileMapUtil.tmCityPoint.keys()].filter(
            (cityId) => this.forceOf(cityId) !== this.drawn.get(cityId),
        );
        for (let i = 0; i < changed.length; i += PIECE) {
            await turns.next();
            if (this.layer.destroyed) return;
            for (const cityId of changed.slice(i, i + PIECE)) this.drawCity(cityId);
        }
    }

    private drawCity(cityId: number): void {
        const force = this.forceOf(cityId);
        this.drawn.set(cityId, force);
        let shape = this.shapes.get(cityId);
        shape?.clear();
        if (!FORCES.includes(force)) return;
        if (!shape) this.shapes.set(cityId, (shape = this.layer.addChild(new Shape())));
        for (const line of this.view.outlinesOf(cityId)) shape.drawPolygon(line, FORCE_COLORS[force]!, ALPHA);
    }
}
