/*
 * Gives the speed-up panel the end time of a forging job, read from the cached equipment at each
 * call, and sends the items spent on it.
 */
import { DI } from '#app/controller/DI';
import { RequestEquipQualityUpSpeedUp } from '#app/generated/requestMsg/RequestEquipMsg';
import type { Goods } from '#app/ref/goodsRules';
import { SpeedProxy } from './SpeedProxy';

/** Speeds up the forging of an equipment. */
export class EquipSpeed extends SpeedProxy<{ equipCommonId: number }> {
    static override readonly __cname = 'EquipSpeed';

    getEndTime(): number {
        const equip = DI.CacheMgr.getCmdEquip(this.initParams.equipCommonId);
        // An equipment that is missing or not being forged gives 0, at which the panel closes.
        return equip?.isQualityUp ? (equip.endTime ?? 0) : 0;
    }
    speedUp({ resId, number }: Goods): Promise<unknown> {
        const cmdGoods = { id: resId, number: String(number) };
        return DI.Net.send(new RequestEquipQualityUpSpeedUp({ commonId: this.initParams.equipCommonId, cmdGoods }));
    }
}
