/*
 * Puts nine lots on the city map, each an entity with a view for the building, one for its head
 * and one for the gold to collect. Cache events don't draw: they mark the lots as stale, and the
 * next `update` brings them up to date together. Growth is noted apart from that, as the state
 * before it, until `showGrowth` plays it and empties the notes. A tap goes through `select`, which
 * decides by the state of the lot.
 */
import { FW } from '#framework/FW';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { Grown } from '#app/game/model/mainCity/buildingRules';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import { CityBuildingAction } from '../views/buildingActions';
import { ViewBuildingInfo } from '../views/ViewBuildingInfo';
import { ViewLotBuilding } from '../views/ViewLotBuilding';
import { ViewMainHead } from '../views/ViewMainHead';
import { ViewMainHeadOperation } from '../views/ViewMainHeadOperation';
import { ECSMainCityBuildingBaseSystem } from './ECSMainCityBuildingBaseSystem';
import { ECSMainCityEntity } from './ECSMainCityEntity';

/** The lots from 1 on that the player builds on as he likes. */
const LOTS = 9;
/** Milliseconds after which neighbours of a grown building show what they earn more. */
const NEXT_DOOR = 400;

/** The lots whose buildings earn gold. A tap opens a locked one, builds on an empty one, and selects a building. */
export class ECSMainCityBaseMassSystem extends ECSMainCityBuildingBaseSystem {
    static override readonly __cname = 'ECSMainCityBaseMassSystem';

    protected override selectEffectIndex = 2;
    private viewCom!: Com;
    /** What the heads of the lots show. */
    private readonly _tmLotBuilding = new Map<number, number>();
    /**
     * Set by the cache events and cleared by `updateLot`.
     */
    private isStale = false;
    /** What some were like before they grew, out of the player's sight. */
    private readonly before = new Map<number, Grown>();

    override async loadAsync(): Promise<void> {
        await this.fetch('主城地图', '功能建筑', '建筑系统', '新建筑弹窗');
    }

    /**
     * The events are connected before the first lot exists. A change that arrives while lots are
     * still being made is therefore kept in the flag and not lost.
     */
    protected override async init(): Promise<void> {
        const { rootCom } = this.scene;
        const { MAIN_CITY_MAP_LOT_ORDER, MAIN_CITY_MAP_LOT_PRODUCE_ORDER } = MainCitySortingOrder;
        const lots = this.createCom('ui://主城地图/组件_主城_地图_地块', rootCom!, MAIN_CITY_MAP_LOT_ORDER);
        this.com = lots;
        this.viewCom = this.addLayer(MAIN_CITY_MAP_LOT_PRODUCE_ORDER);
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.onBuilding);
        DI.CacheMgr.setEventAdd('CmdBuilding', this, this.markStale);
        for (let lot = 1; lot <= LOTS; lot++) {
            // The lots are made piece by piece, so that nine of them don't burden a single frame.
            // The system may be gone after any of these waits.
            await frameBudget.next();
            if (!this.isValid) return;
            this.createBuildEntity(lot, lots);
        }
    }

    /**
     * Gives the lot its three views. `update` and `updateLot` fetch them without a check, so none
     * of them may be left out here.
     */
    protected override createBuildEntity(lot: number, lots: Com) {
        const com = lots.tm(`lot${lot}`);
        const entity = new ECSMainCityEntity(lot, com);
        const view = this.addWithView(entity);
        view.addViewWorldItem(ViewLotBuilding, 0, 0, lot).load(com);
        const head = entity.getEntityHeadVec2();
        view.addViewWorldItem(ViewMainHead, head.x, head.y, lot).load(this.viewCom, 'lot');
        const bubble = entity.pointOf('produceBuilding.bankHead');
        view.addViewWorldItem(ViewMainHeadOperation, bubble.x, bubble.y, lot).load(this.scene.headsCom!, 'collect');
        this.lock(view, lot, com, lots);
        // Records what the heads were made for; `updateLot` touches them again when the building
        // on the lot differs from this.
        this._tmLotBuilding.set(lot, DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot));
        return view;
    }

    /** One message may change many buildings: they are drawn once, with the next frame. */
    private markStale(): void {
        this.isStale = true;
    }

    /**
     * `old` holds the former values of changed fields, so a missing one is taken from the building
     * itself. From level 10 to 12 at star 3, `old` has level 10, and 13 < 15 counts as growth. If
     * it then reaches 13 before being shown, the first note of level 10 stays, and the gain covers
     * the whole way.
     */
    private onBuilding(building: CmdBuilding, _: Partial<CmdBuilding>, old: Partial<CmdBuilding>): void {
        this.markStale();
        const { resId } = building;
        const { level = building.level, star = building.star } = old;
        if (level + star < building.level + building.star && !this.before.has(resId)) {
            this.before.set(resId, { level, star });
        }
    }

    /** The player sees his city again. What has grown meanwhile shows it, and then the neighbours who earn more by it. */
    async showGrowth(): Promise<void> {
        if (!this.before.size) return;
        const { ModelBuilding } = DI.ModelMgr;
        // Gains and ids are taken before the notes are cleared, since both come from the same map.
        // Clearing before the wait leaves growth that arrives during it for the next call.
        const gains = ModelBuilding.subBuildingProduce.getGains(this.before);
        const grown = new Set(this.before.keys());
        this.before.clear();
        // Runs twice over the lots: first for the buildings that grew themselves, with their own
        // effect, then for those that merely earn more by it. A building without a gain is passed
        // over in both.
        const show = (isGrown: boolean): void => {
            for (const [lot, view] of this._tmViewMainCityObj) {
                const buildingId = ModelBuilding.getBuildingIdFromLot(lot);
                const gain = gains.get(buildingId);
                if (!gain || grown.has(buildingId) !== isGrown) continue;
                if (isGrown) view.getViewWorldItem(ViewLotBuilding)!.showGrowth();
                view.getViewWorldItem(ViewMainHead)!.showGain(gain);
            }
        };
        show(true);
        await FW.Task.delay(NEXT_DOOR);
        // The scene may have been left during the wait.
        if (this.isValid) show(false);
    }

    override update(ms: number): void {
        // Comes before the views are updated, so that they go on with the building that now stands
        // on their lot.
        if (this.isStale) this.updateLot();
        for (const view of this._tmViewMainCityObj.values()) {
            view.getViewWorldItem(ViewMainHeadOperation)!.update(ms);
            view.getViewWorldItem(ViewMainHead)!.update(ms);
        }
    }

    /**
     * Every building view is updated, because level or star can change while the id stays the
     * same. The two heads follow just when another building stands on the lot.
     */
    updateLot(): void {
        this.isStale = false;
        for (const [lot, view] of this._tmViewMainCityObj) {
            const buildingId = DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot);
            view.getViewWorldItem(ViewLotBuilding)!.updateResId(buildingId);
            if (buildingId === this._tmLotBuilding.get(lot)) continue;
            this._tmLotBuilding.set(lot, buildingId);
            view.getViewWorldItem(ViewMainHead)!.updateLotHead(buildingId);
            view.getViewWorldItem(ViewMainHeadOperation)!.updateLotHead(buildingId);
        }
    }

    /**
     * The camera moves at once, without waiting for an unlocking. The lock is tested first, then
     * whether a building stands there; what is left is an unlocked, empty lot, whose own view
     * handles the tap.
     */
    protected override async select(lot: number): Promise<void> {
        const { ModelBuilding } = DI.ModelMgr;
        const buildingId = ModelBuilding.getBuildingIdFromLot(lot);
        this.cameraAt(lot);
        if (!ModelBuilding.checkLotIsUnlock(lot)) await ModelBuilding.unlockLot(lot);
        else if (buildingId) this.showSelection(lot, buildingId);
        else this._tmViewMainCityObj.get(lot)!.getViewWorldItem(ViewLotBuilding)!.onClickLotBuilding();
    }

    /**
     * Hangs the info on the view of the selected lot, at the entity's point for it.
     * `removeViewMainController` takes it off again.
     */
    protected override showSelectInfo(lot: number): void {
        const view = this._tmViewMainCityObj.get(lot)!;
        const { x, y } = this.getEntity(lot)!.getEntityInfoVec2();
        const buildingId = DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot);
        void view.addViewWorldItem(ViewBuildingInfo, x, y, buildingId).load(this._buildingInfo, view);
    }

    override removeViewMainController(): void {
        // Done before the base class clears up, while the field still names the selected view.
        // With nothing selected it does nothing.
        this._viewMainCityObj?.removeViewWorldItem(ViewBuildingInfo);
        super.removeViewMainController();
    }

    override comOnLot(lot: number): Com | undefined {
        return this.getEntity(lot)?.com;
    }
    protected override entityOn(lot: number): ECSMainCityEntity | undefined {
        return this.getEntity(lot);
    }
    /** The component also has the lot of the research institute. */
    override guide_getBuildingCom(lot: number): Com | undefined {
        // Goes through the component, because `getEntity` knows just the lots 1 to 9 made in
        // `init`.
        return this.com?.tm(`lot${lot}`);
    }
    /** The gold above a building. */
    guide_getHeadCom(lot: number): Com | undefined {
        // Gives undefined for a lot that has no view, for instance one not yet made.
        return this._tmViewMainCityObj.get(lot)?.getViewWorldItem(ViewMainHeadOperation)?.guide_getHeadOperationCom();
    }
    guide_getControllerChangeBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_CHANGE);
    }
}
