/*
 * Lists four buildings by their keys, all with the same component and the same kind of head, and
 * leaves their handling to the base class. The guide methods look up one button of the ring by its
 * action and may return null, so a caller has to allow for that.
 */
import type { Obj } from '#platform/ui/Obj';
import { CityBuildingAction } from '../views/buildingActions';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The four barracks. */
export class ECSMainCityArmyProductionSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCityArmyProductionSystem';

    /**
     * `as const` keeps keys and component names as literal types instead of widening them to
     * string.
     */
    protected readonly buildings = [
        { key: 'infantryBuildingId', component: '组件_建筑_兵营', headKind: 'soldierTech' },
        { key: 'stableBuildingId', component: '组件_建筑_兵营', headKind: 'soldierTech' },
        { key: 'archersBuildingId', component: '组件_建筑_兵营', headKind: 'soldierTech' },
        { key: 'magicianBuildingId', component: '组件_建筑_兵营', headKind: 'soldierTech' },
    ] as const;

    guide_getControllerXunlianBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_TRAIN);
    }
    guide_getControllerSpeedBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_UP_SPEED);
    }
    guide_getControllerSoldierTechBtn(): Obj | null {
        return this.getRingButton(CityBuildingAction.CITY_BUILDING_SOLDIER_TECH);
    }
}
