/*
 * Shows the small world map among the main bars, with city icons, the camera's rectangle and a
 * badge. The base class keeps the scales and one icon for each city id; this layer chooses cities
 * and pictures. The map must be initialised first, since icons, rectangle and tutorial points are
 * all reckoned from its scales. The proxy at the end hands the tutorial's questions on to the
 * layer.
 */
import { DI } from '#app/controller/DI';
import { CityType } from '#app/game/model/world/cityRules';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { LayerOrder } from '#framework/layer/LayerOrder';
import { fitToClearPlace, sizeOfBars } from '#framework/layer/stagePlaces';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Point } from '#platform/ui/Obj';
import { shownForce } from '../map/shownForce';
import { LayerMinMapBase } from './LayerMinMapBase';
import { MainWorldMinMapSearchCity } from './PanelMainWorldMinMapSearchCity';

/**
 * Width and height alike, as the base takes the width for a height that isn't given.
 */
const ICON = 11;
const BADGES = [RedDotType.RDCityVisible, RedDotType.RDMonsterInvasion];

/** Towns, strongholds and depots are too many to be told apart from so far. */
export const isOnMinMap = (cityType: number): boolean => cityType < CityType.town && cityType !== CityType.depot;

/** The small map in a corner of the world. A tap opens the large one. */
export class LayerMainUIMinMap extends LayerMinMapBase.of('ui://世界小地图/组件_世界_小地图') {
    static override readonly __cname = 'LayerMainUIMinMap';

    /**
     * Undefined until the first check, so it differs from both true and false and the badge page
     * is set once in any case.
     */
    private visibleRd: boolean | undefined;

    /** It is drawn as large as the bars around it. */
    protected override fitContainer(): void {
        fitToClearPlace(this.container, sizeOfBars());
    }

    override init(): void {
        const { com } = this;
        this.initMap(com.tm('map'));
        com.tm('btn_scale').setClick(() => {
            void DI.CtrlMgr.getCtrlMainWorld((world) => world.openMinMap());
        }, this);
        com.tm('btn_search').setClick(() => this.proxy.addPanel(MainWorldMinMapSearchCity), this);
        DI.DIEvent.setMapMoveEvent(this, this.drawShowViewRect);
    }

    override async enterAsync(): Promise<void> {
        // Until this turn comes there are no icons. A city that changes hands meanwhile is skipped
        // by the base's redraw, but gets its current force when the icons are made.
        await frameBudget.next();
        this.refreshUI();
    }

    override refreshUI(): void {
        // Can be repeated: a city that has its icon keeps it and only gets the picture anew.
        for (const city of DI.Ref.RefMgrcity.getRefAll()) if (isOnMinMap(city.cityType)) this.updateCityLeidaIcon(city);
        this.drawShowViewRect();
    }

    override updateCityLeidaIcon({ id, cityType }: RefRows['city']): void {
        const [icons] = DI.Ref.RefMgrcityType.getRef('type', cityType)!.leidaIcon1;
        // Forces count from 1, the pictures from 0: force 2 takes icons[1]. A city type without
        // pictures gets no icon.
        if (icons?.length) this.updateCityIcon(icons[shownForce(id) - 1]!, id, ICON);
    }

    /** Something waits in a city, or a beast has come. */
    override update(): void {
        // Comes before the early returns below, or land that changed hands would not be redrawn in
        // the guide world.
        super.update();
        // While the left bar has no ui yet, the map stays visible.
        this.com.visible = !DI.CtrlMgr.CtrlMainUI.mainUILeft.ui?.isWide;
        const { ModelMainWorldCity, ModelRedDot } = DI.ModelMgr;
        if (ModelMainWorldCity.getIsGuideWorld()) return;
        const isLit = BADGES.some((badge) => ModelRedDot.getRD(badge)?.isActive);
        // The page is switched only when the answer changes, not at each update.
        if (isLit === this.visibleRd) return;
        this.visibleRd = isLit;
        this.com.tm('btn_scale').setSelectedPage('红点', isLit ? '有' : '无');
    }

    // ---- for the tutorial: places in its overlay

    private inOverlay({ x, y }: Point): Point {
        // Goes by way of global coordinates, as the map and the overlay each have their own.
        const point = this.map.localToGlobal(x, y);
        return DI.guideRoot.globalToLocal(point.x, point.y);
    }
    guide_getMinMapTipPoint(): Point {
        return this.inOverlay({ x: this.map.width / 2, y: this.map.height / 2 });
    }
    guide_getMainCityPoint(force: number): Point {
        return this.inOverlay(this.pointOf(DI.ModelMgr.ModelMainWorldCity.getMainCityId(force)));
    }
}

/** The map is part of the world, like the bars around it. */
export class MainUIMinMap extends GameLayerProxy {
    static override readonly __cname = 'MainUIMinMap';
    getUIClass() {
        return LayerMainUIMinMap;
    }
    override getSortOrder(): number {
        return LayerOrder.MainUI;
    }
    override getIsRedsident(): boolean {
        return true;
    }

    guide_getMinMapTipPoint(): Point | undefined {
        // Undefined while the layer has no ui, so the caller must be ready for no point.
        return this.ui?.guide_getMinMapTipPoint();
    }
    guide_getMainCityPoint(force: number): Point | undefined {
        return this.ui?.guide_getMainCityPoint(force);
    }
}
