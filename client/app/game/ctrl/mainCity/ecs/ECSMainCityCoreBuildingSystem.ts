import { DI } from '#app/controller/DI';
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

    guide_clickLot(lot: number): Promise<void> {
        return this.selectEventIdLister(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(lot));
    }
}
