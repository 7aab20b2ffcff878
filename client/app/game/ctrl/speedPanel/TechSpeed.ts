import { DI } from '../../../controller/DI';
import { RequestTechSpeedUp } from '../../../generated/requestMsg/RequestTechMsg';
import type { Goods } from '../../../ref/goodsRules';
import { SpeedProxy } from './SpeedProxy';

/** Speeds up the research of a technology, given by its id. */
export class TechSpeed extends SpeedProxy<number> {
    static override readonly __cname = 'TechSpeed';

    getEndTime(): number {
        return DI.CacheMgr.getCmdTech(this.initParams)?.levelUpEndTime ?? 0;
    }
    speedUp({ resId: itemId, number }: Goods): Promise<unknown> {
        return DI.Net.send(new RequestTechSpeedUp({ resId: this.initParams, itemId, number: Number(number) }));
    }
}
