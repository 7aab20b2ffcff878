/*
 * Places the houses first and the street life later, both on the city's root component. Each wait
 * is followed by a check that the system is still valid, because it may end in the meantime.
 * Whatever is placed goes through add, which notes it in coms, and unload gives back what is noted
 * there.
 */
import { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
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
        await frameBudget.next();
        if (!this.isValid) return;
        const houses = FW.FairyMgr.createCom('ui://主城地图/组件_主城_地图_装饰_建筑下', 'pool')!;
        this.add(houses, MainCitySortingOrder.MAIN_CITY_BUILDING_UNDER_ORDER);
        // Not awaited, so that start is done without waiting for the main screen.
        void this.fillStreets();
    }

    /** Whoever moves in the streets sets off once the main screen is there: nobody waits for his picture. */
    private async fillStreets(): Promise<void> {
        // An ended system stops the wait too; otherwise it would last until the main screen came.
        await FW.Task.waitUntil(() => !this.isValid || UIMgr.instance.checkProxyByName('MainUIBottom'));
        const travellers = this.isValid && (await FW.FairyMgr.createComAsync('ui://城市往来/组件_街上', 'pool'));
        if (!travellers) return;
        // By now unload may have emptied coms, so nobody else would give this component back.
        if (!this.isValid) return FW.FairyMgr.deleteObject(travellers);
        this.add(travellers, MainCitySortingOrder.MAIN_CITY_MAP_STREETS_ORDER);
    }

    private add(com: Com, order: MainCitySortingOrder): void {
        com.sortingOrder = order;
        com.layer = true;
        // A count of -1 repeats the motion without end.
        for (const motion of com.transitions) motion.play(undefined, -1);
        this.coms.push(this.scene.rootCom!.addChild(com));
    }

    override unload(): void {
        for (const com of this.coms.splice(0)) FW.FairyMgr.deleteObject(com);
    }
}
