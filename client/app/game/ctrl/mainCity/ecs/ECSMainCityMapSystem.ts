/*
 * Puts the ground into the root of the scene and turns lots, buildings and lot types into points
 * for the camera. The package has to be there before load creates the ground from it. The public
 * camera methods for lots and buildings all end in cameraAtLot, which looks up the point and hands
 * the lot back to the caller.
 */
import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import type { MainCityEcs } from './MainCityEcs';

/** The ground of the city, and the way of the camera to places that others name. */
export class ECSMainCityMapSystem extends ECSSystem {
    static override readonly __cname = 'ECSMainCityMapSystem';

    com: Com | undefined;

    constructor(private readonly scene: MainCityEcs) {
        super();
    }

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    override load(): void {
        const com = FW.FairyMgr.createCom('ui://主城地图/组件_主城_地图_地表', 'pool')!;
        com.sortingOrder = MainCitySortingOrder.MAIN_CITY_MAP_BACKGROUND_ORDER;
        com.layer = true;
        this.com = this.scene.rootCom!.addChild(com);
    }

    override unload(): void {
        FW.FairyMgr.deleteObject(this.com);
        this.com = undefined;
    }

    // ---- the camera

    private cameraAt(point: Point | undefined): void {
        // Without a point the camera stays where it is.
        if (point) this.scene.cameraAtMapPos(point.x, point.y);
    }

    /** These answer the lot at which the camera looks. */
    cameraAtLot(lot: number): number {
        // The lot is returned even if it has no point, so the answer doesn't prove that the camera
        // moved.
        this.cameraAt(DI.ModelMgr.ModelBuilding.getBuildingPoint(`lot${lot}`));
        return lot;
    }
    cameraAtVan(): void {
        this.cameraAt(this.com?.tm('cityVanCamera'));
    }
    cameraAtBuilding(buildingId: number): number {
        return this.cameraAtLot(DI.ModelMgr.ModelBuilding.getBuildingLot(buildingId));
    }
    /** A lot of a type on which nothing stands, rather one that is open. */
    cameraAtEmptyLot(lotType: number): number {
        const { ModelBuilding } = DI.ModelMgr;
        const empty = lotsOf(lotType).filter((lot) => !ModelBuilding.getBuildingIdFromLot(lot));
        // With lots 3 and 5 empty and only 5 open, this picks 5; with neither open it picks 3.
        // When nothing is empty it falls back to 0.
        return this.cameraAtLot(empty.find((lot) => ModelBuilding.checkLotIsUnlock(lot)) ?? empty[0] ?? 0);
    }
    cameraAtLotType(lotType: number): number {
        return this.cameraAtLot(lotsOf(lotType)[0] ?? 0);
    }
}

/**
 * Declared below the class, which works because it is read only when a method runs. A type without
 * lots gives an empty list.
 */
const lotsOf = (lotType: number): number[] =>
    (DI.Ref.RefMgrbuildingLot.getTlRef('type', lotType) ?? []).map(({ id }) => id);
