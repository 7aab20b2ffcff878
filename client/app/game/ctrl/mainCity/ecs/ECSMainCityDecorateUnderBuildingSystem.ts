import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import type { MainCityEcs } from './MainCityEcs';

/** What stands between the lots and behind them: houses, streets full of life, the wall and the river's bank. */
export class ECSMainCityDecorateUnderBuildingSystem extends ECSSystem {
    static override readonly __cname = 'ECSMainCityDecorateUnderBuildingSystem';

    private readonly coms: Com[] = [];

    constructor(private readonly scene: MainCityEcs) {
        super();
    }

    override async loadAsync(): Promise<void> {
        await FW.FairyMgr.loadByPkgNameAsync('主城地图');
    }

    override async start(): Promise<void> {
        // Whoever moves in the streets passes behind the houses.
        for (const name of ['组件_主城_地图_街上', '组件_主城_地图_装饰_建筑下']) {
            await frameBudget.next();
            if (!this.isValid) return;
            const com = FW.FairyMgr.createCom(`ui://主城地图/${name}`, 'pool')!;
            com.sortingOrder = MainCitySortingOrder.MAIN_CITY_BUILDING_UNDER_ORDER;
            com.layer = true;
            for (const motion of com.transitions) motion.play(undefined, -1);
            this.coms.push(this.scene.rootCom!.addChild(com));
        }
    }

    override unload(): void {
        for (const com of this.coms.splice(0)) FW.FairyMgr.deleteObject(com);
    }
}
