import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { ForceAreas } from '#app/game/ctrl/utils/ForceAreas';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { type Address, laidOut, type LaidOut } from '#framework/layer/laidOut';
import type { Com } from '#platform/ui/Com';
import { Loader } from '#platform/ui/Loader';
import type { Point } from '#platform/ui/Obj';
import { Shape } from '#platform/ui/Shape';
import { followForces, shownForce } from '../map/shownForce';
import { MainWorldEcs } from '../MainWorldEcs';

const VIEW_LINE = 3;

/** The whole world as a small map: whose land is whose, the cities that matter, and what the player sees of it. */
export abstract class LayerMinMapBase<Params = void, Layout = any> extends GameLayer<Params, Layout> {
    static override readonly __cname: string = 'LayerMinMapBase';

    static override of<A extends Address>(layout: A): LaidOut<abstract new <P = void>() => LayerMinMapBase<P, A>> {
        return laidOut(this, layout);
    }

    protected readonly mainWorldEcs = MainWorldEcs.instance;
    /** As large as the map is drawn. */
    protected map!: Com;
    protected minWidthScale = 1;
    protected minHeightScale = 1;
    private areas!: ForceAreas;
    private readonly icons = new Map<number, Loader>();
    private view: Shape | undefined;
    private isStale = false;

    override getHasBackground(): boolean {
        return false;
    }

    /** To be called before anything is drawn. */
    protected initMap(map: Com): void {
        const { mapWidth, mapHeight } = this.mainWorldEcs.mapViewUtil!.tileMapUtil;
        this.map = map;
        this.minWidthScale = map.width / mapWidth;
        this.minHeightScale = map.height / mapHeight;
        this.areas = new ForceAreas(map, this.mainWorldEcs.mapViewUtil!, shownForce);
        void this.areas.draw();
        this.initCityRoad();
        followForces(this, this.redraw);
    }

    /** Hook: the roads between the cities, on maps that show them. */
    initCityRoad(): void {}

    /** Where a city lies on the small map. */
    protected pointOf(cityId: number): Point {
        const { x, y } = this.mainWorldEcs.mapViewUtil!.getCityPointById(cityId)!;
        return { x: x * this.minWidthScale, y: y * this.minHeightScale };
    }

    // ---- who holds what

    private redraw(cityId?: number): void {
        this.isStale = true;
        for (const id of cityId ? [cityId] : this.icons.keys()) {
            if (this.icons.has(id)) this.updateCityLeidaIcon(DI.Ref.RefMgrcity.getRef('id', id)!);
        }
    }

    /** However many cities have fallen, the map is drawn anew once. */
    override update(): void {
        if (!this.isStale) return;
        this.isStale = false;
        void this.areas.draw();
    }

    // ---- cities

    abstract updateCityLeidaIcon(city: RefRows['city']): void;

    protected updateCityIcon(iconPath: string, cityId: number, width: number, height = width): void {
        let icon = this.icons.get(cityId);
        if (!icon) {
            const { x, y } = this.pointOf(cityId);
            icon = this.map.addChild(new Loader());
            icon.fit = 'inside';
            icon.touchable = false;
            icon.setSize(width, height).setPivot(0.5, 0.5, true).setPosition(x, y);
            this.icons.set(cityId, icon);
        }
        icon.url = iconPath;
    }

    // ---- the camera

    /** The part of the world on which the player looks. */
    drawShowViewRect(): void {
        const screen = this.mainWorldEcs.mapViewUtil?.getScreenRect();
        if (!screen) return;
        this.view ??= this.map.addChild(new Shape()).drawRect(VIEW_LINE, 0xf2e6c8, 0xffffff, 0.08);
        this.view.touchable = false;
        this.view
            .setPosition(screen.x * this.minWidthScale, screen.y * this.minHeightScale)
            .setSize(screen.width * this.minWidthScale, screen.height * this.minHeightScale);
    }
}
