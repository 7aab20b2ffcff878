/*
 * Hands its one building to the function building base, which places it and deals with taps, and
 * adds ways to reach its build button or select a lot from code.
 */
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { CityBuildingAction } from '../views/buildingActions';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The building centre. */
export class ECSMainCityCoreBuildingSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityCoreBuildingSystem';

    protected readonly buildings = [
        {
            key: 'buildCoreBuildingId',
            component: '组件_建筑_建筑中心',
            headKind: 'CoreBuilding',
        },
    ] as const;

    guide_getControllerCentreBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_BUILD);
    }
    /**
     * Takes the path of a tap: it counts for nothing while another is being dealt with, and closes
     * the ring shown before.
     */
    guide_clickLot(lot: number): Promise<void> {
        return this.selectEventIdLister(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot));
    }
}
