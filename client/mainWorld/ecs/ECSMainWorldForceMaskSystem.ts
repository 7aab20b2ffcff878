import { DI } from '#app/controller/DI';
import { FORCE_COLORS } from '#app/game/ctrl/utils/ForceAreas';
import { NOBODY } from '#app/game/model/world/cityRules';
import { frameBudget } from '#platform/stage/frameBudget';
import { Shape } from '#platform/ui/Shape';
import { followForces, shownForce } from '../map/shownForce';
import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';

/** How much colour lies on the player's own land, on others' and on nobody's, which is dark. */
const FILL = { own: 0.05, others: 0.3, nobodys: 0.36 };
const NIGHT = 0x060a12;
/** From afar, too, it is a pixel of the screen wide: a thinner one would break into dots. */
const LINE = { width: 2.4, alpha: 0.2 };

/** The land of each city in the colour of the force that holds it. The player's own lies open. */
export class ECSMainWorldForceMaskSystem extends ECSMainWorldBaseSystem {
    static override readonly __cname = 'ECSMainWorldForceMaskSystem';

    private readonly shapes = new Map<number, Shape>();
    /** Cities whose land has to be drawn, or drawn anew. */
    private readonly stale = new Set<number>();
    /** For a frame that has time for the next one. */
    private isWaiting = false;

    override load(): void {
        // It colours the bare ground, and neither water nor roads nor trees.
        const [ground] = this.mainWorldEcs.mapViewUtil!.tileMapUtil.tileMap.getLayerList();
        const layer = this.createGComponent(ground!.zOrder);
        layer.layer = true;
        layer.touchable = false;
        followForces(this, this.markStale);
    }

    /** The land has its colours before the player sees it. */
    override async start(): Promise<void> {
        this.updateCreateEntity();
        for (const id of this.stale) {
            // The map keeps the lines: finding them takes as long as drawing the land.
            this.mainWorldEcs.mapViewUtil!.outlinesOf(id);
            await frameBudget.next();
            if (!this.isValid) return;
            this.drawNext();
            await frameBudget.next();
        }
    }

    private markStale(cityId?: number): void {
        for (const id of cityId ? [cityId] : this.shapes.keys()) if (this.shapes.has(id)) this.stale.add(id);
    }

    override update(): void {
        if (this.mainWorldEcs.mapView!.isShowRectChange) this.updateCreateEntity();
        if (this.stale.size && !this.isWaiting) {
            this.isWaiting = true;
            frameBudget.whenSpare(() => {
                this.isWaiting = false;
                if (this.isValid) this.drawNext();
            });
        }
    }

    private drawNext(): void {
        const [id] = this.stale;
        if (id === undefined) return;
        this.stale.delete(id);
        this.draw(id);
    }

    /** Shows the land of the cities in view, and forgets the others'. */
    updateCreateEntity(): void {
        const seen = this.mainWorldEcs.citiesInView();
        for (const [id, shape] of this.shapes) {
            if (seen.has(id)) continue;
            shape.destroy();
            this.shapes.delete(id);
        }
        for (const id of this.stale) if (!seen.has(id)) this.stale.delete(id);
        for (const id of seen) if (!this.shapes.has(id)) this.stale.add(id);
    }

    private draw(cityId: number): void {
        let shape = this.shapes.get(cityId);
        if (!shape) this.shapes.set(cityId, (shape = this.getGComponent()!.addChild(new Shape())));
        shape.clear();
        const force = shownForce(cityId);
        const isOwn = force === DI.CacheMgr.getCmdRole()!.force;
        const [color, fill] =
            force === NOBODY ? [NIGHT, FILL.nobodys] : [FORCE_COLORS[force]!, isOwn ? FILL.own : FILL.others];
        for (const land of this.mainWorldEcs.mapViewUtil!.outlinesOf(cityId))
            shape.drawPolygon(land, color, fill, LINE);
        shape.prepare();
    }

    override destroy(): void {
        this.shapes.clear();
        super.destroy();
    }
}
