/*
 * Names the supermarket's building, component and head for its base class, and gives the tutorial
 * the shop part of that head, or undefined while there is no head.
 */
import type { Com } from '#platform/ui/Com';
import { ECSMainCityFunctionBuildingSystem } from './ECSMainCityFunctionBuildingSystem';

/** The supermarket. */
export class ECSMainCitySuperShopSystem extends ECSMainCityFunctionBuildingSystem {
    static override readonly __cname = 'ECSMainCitySuperShopSystem';

    protected readonly buildings = [
        {
            key: 'policeOfficeBuildingId',
            component: '组件_建筑_超级市场',
            headKind: 'super_shop',
        },
    ] as const;

    guide_headCom(): Com | undefined {
        return this.getHead()?.shopHead;
    }
}
