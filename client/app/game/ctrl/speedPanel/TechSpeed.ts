/*
 * Gives the speed-up panel the end time of one technology's research, read from the cache at each
 * call, and sends the items spent on it.
 */
import { DI } from '#app/controller/DI';
import { RequestTechSpeedUp } from '#app/generated/requestMsg/RequestTechMsg';
import type { Goods } from '#app/ref/goodsRules';
import { SpeedProxy } from './SpeedProxy';

/** Speeds up the research of a technology, given by its id. */
export class TechSpeed extends SpeedProxy<number> {
    static override readonly __cname = 'TechSpeed';

    getEndTime(): number {
        // A technology that isn't cached counts as no job.
        return DI.CacheMgr.getCmdTech(this.initParams)?.levelUpEndTime ?? 0;
    }
    speedUp({ resId: itemId, number }: Goods): Promise<unknown> {
        return DI.Net.send(new RequestTechSpeedUp({ resId: this.initParams, itemId, number: Number(number) }));
    }
}
