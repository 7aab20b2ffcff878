import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { Obj, Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { ViewExtendObj } from '#app/game/ctrl/viewExtend/ViewExtendObj';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import { ViewBuildingSelectEffect } from '../views/ViewBuildingSelectEffect';
import { ViewLockCityBuilding } from '../views/ViewLockCityBuilding';
import { ViewMainController } from '../views/ViewMainController';
import { ViewMainHead } from '../views/ViewMainHead';
import { ECSMainCityBaseSystem } from './ECSMainCityBaseSystem';
import { ECSMainCityEntity } from './ECSMainCityEntity';
import type { CityBuildingAction } from '../views/buildingActions';

/** Buildings that the player taps: a locked one opens, any other shows a ring of what can be done with it. */
export abstract class ECSMainCityBuildingBaseSystem extends ECSMainCityBaseSystem {
    static override readonly __cname: string = 'ECSMainCityBuildingBaseSystem';

    protected _selectEntityId: number | undefined;
    /** The bag of the entity that shows its ring. */
    protected _viewMainCityObj: ViewExtendObj | undefined;
    protected _selectEffect!: Com;
    protected _objController!: Com;
    protected _buildingInfo!: Com;
    /** A tap is being dealt with; the next one counts for nothing. */
    protected selecting = false;
    protected selectEffectIndex = 1;

    get objController(): Com {
        return this._objController;
    }

    override load(): void {
        const order = MainCitySortingOrder;
        this._selectEffect = this.addLayer(order.MAIN_CITY_BUILDING_CONTROLLER, 'building_select_effect');
        this._objController = this.addLayer(order.MAIN_CITY_BUILDING_CONTROLLER, 'city_controller');
        this._buildingInfo = this.addLayer(order.MAIN_CITY_BUILDING_INFO, 'building_info');
        DI.DIEvent.setSelectEntityIdEvent(this, this.selectEventIdLister);
        DI.DIEvent.setTouchStartEvent(this, this.touchStartLister);
    }

    override start(): Promise<void> {
        return this.init();
    }

    override unload(): void {
        this.removeViewMainController();
    }

    /** Hook: the buildings are placed here, each in its turn. */
    protected async init(): Promise<void> {}

    /** Makes the entity of a building that stands on the map, with its name plate, and its lock as long as it needs one. */
    protected createBuildEntity(buildingId: number, com: Com): ViewExtendObj {
        const parent = this.scene.buildingMainCom!;
        const entity = new ECSMainCityEntity(buildingId, com);
        const view = this.addWithView(entity);
        const head = entity.getEntityHeadVec2();
        view.addViewWorldItem(ViewMainHead, head.x, head.y, buildingId).load(parent, 'building');
        this.lock(view, DI.ModelMgr.ModelBuilding.getBuildingLot(buildingId), com, parent);
        return view;
    }

    protected lock(view: ViewExtendObj, lot: number, com: Com, parent: Com): void {
        if (DI.ModelMgr.ModelBuilding.checkLotIsUnlock(lot)) return;
        void view.addViewWorldItem(ViewLockCityBuilding, com.x, com.y, lot).load(parent, view, com);
    }

    override update(ms: number): void {
        for (const view of this._tmViewMainCityObj.values()) view.getViewWorldItem(ViewMainHead)!.update(ms);
    }

    // ---- taps

    /** Something on the map was tapped, perhaps nothing of this system. */
    async selectEventIdLister(entityId: number): Promise<void> {
        if (this.selecting) return;
        this.removeViewMainController();
        if (!this.getEntity(entityId)) return;
        this.selecting = true;
        try {
            await this.select(entityId);
        } finally {
            this.selecting = false;
        }
    }

    protected async select(buildingId: number): Promise<void> {
        const { ModelBuilding } = DI.ModelMgr;
        const lot = ModelBuilding.getBuildingLot(buildingId);
        this.cameraAt(buildingId);
        if (ModelBuilding.checkLotIsUnlock(lot)) this.showSelection(buildingId, buildingId);
        else await ModelBuilding.unlockLot(lot);
    }

    protected cameraAt(entityId: number): void {
        const { x, y } = this.getEntity(entityId)!.getComVec2();
        this.scene.cameraAtMapPos(x, y);
    }

    /** Shows what can be done with a building, and makes room for it. */
    protected showSelection(entityId: number, buildingId: number): void {
        const entity = this.getEntity(entityId)!;
        const view = this._tmViewMainCityObj.get(entityId)!;
        this._selectEntityId = entityId;
        this._viewMainCityObj = view;
        const { x, y } = entity.getComVec2();
        void view.addViewWorldItem(ViewBuildingSelectEffect, x, y, this.selectEffectIndex).load(this._selectEffect);
        const ring = entity.getEntityControllerVec2();
        const controller = view.addViewWorldItem(ViewMainController, ring.x, ring.y, buildingId);
        controller.system = this;
        controller.load(this._objController);
        this.showSelectInfo(entityId);
        this.scene.makeRoom(true);
    }

    /** Hook: more is shown of a selected entity. */
    protected showSelectInfo(_entityId: number): void {}

    touchStartLister(): void {
        this.removeViewMainController();
    }

    override removeViewMainController(): void {
        const view = this._viewMainCityObj;
        this._viewMainCityObj = this._selectEntityId = undefined;
        if (!view) return;
        view.removeViewWorldItem(ViewMainController);
        view.removeViewWorldItem(ViewBuildingSelectEffect);
        this.scene.makeRoom(false);
    }

    // ---- for whoever points at something here

    protected entityOn(lot = 0): ECSMainCityEntity | undefined {
        return this.getEntity(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot));
    }
    /** What stands on a lot, if that is one of this system's. */
    comOnLot(lot: number): Com | undefined {
        return this.getEntity(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot))?.com;
    }
    getComVec2(lot?: number): Point | undefined {
        return this.entityOn(lot)?.getComVec2();
    }
    guide_getBuildingCom(lot?: number): Com | undefined {
        return this.entityOn(lot)?.com;
    }
    guide_checkIsHadController(): boolean {
        return this._selectEntityId !== undefined && !!this._viewMainCityObj;
    }
    /** A button of the ring that is shown. */
    protected getRingButton(action: CityBuildingAction): Obj | null {
        return this._viewMainCityObj?.getViewWorldItem(ViewMainController)?.getButton(action) ?? null;
    }

    /** Fetches packages; most are on their way already. */
    protected async fetch(...packages: string[]): Promise<void> {
        await Promise.all(packages.map((name) => FW.FairyMgr.loadByPkgNameAsync(name)));
    }
}
