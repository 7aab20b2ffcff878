/*
 * Gives the speed-up panel the end time of the training in one building and sends the items spent
 * on it. The panel's whole parameter is the building id.
 */
import { DI } from '#app/controller/DI';
import { RequestBuildingSpeedUpProductSoldier } from '#app/generated/requestMsg/RequestBuildingMsg';
import type { Goods } from '#app/ref/goodsRules';
import { SpeedProxy } from './SpeedProxy';

/** Speeds up the training in barracks, given by their building id. */
export class MainCityBuildingTrainSpeed extends SpeedProxy<number> {
    static override readonly __cname = 'MainCityBuildingTrainSpeed';

    getEndTime(): number {
        // A building that isn't cached, or has no end time, counts as no job.
        return DI.CacheMgr.getCmdBuilding(this.initParams)?.soldierProduceEndTime ?? 0;
    }
    speedUp({ resId: itemId, number }: Goods): Promise<unknown> {
        const buildingId = this.initParams;
        return DI.Net.send(new RequestBuildingSpeedUpProductSoldier({ buildingId, itemId, number: Number(number) }));
    }
}
