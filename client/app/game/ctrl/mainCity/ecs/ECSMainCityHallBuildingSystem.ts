/*
 * Names the one building that this system stands for and leaves loading, selection and the ring to
 * its base class; the tutorial gets the decompose button from that ring, or null.
 */
import type { Obj } from '#platform/ui/Obj';
import { CityBuildingAction } from '../views/buildingActions';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The city hall. */
export class ECSMainCityHallBuildingSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityHallBuildingSystem';

    protected readonly buildings = [
        { key: 'cityHallBuildingId', component: '组件_建筑_市政厅', headKind: 'hallBuilding' },
    ] as const;

    guide_getControllerDecomposeBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_DECOMPOSE);
    }
}
