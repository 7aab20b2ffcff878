/*
 * Gives the speed-up panel the end time of a city's building job and sends the items spent on it.
 * The job lives in initParams alone, so each reply has to be written back there.
 */
import type { CmdCityBuild } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestCityBuildSpeedUp } from '#app/generated/requestMsg/RequestCityMsg';
import type { Goods } from '#app/ref/goodsRules';
import { SpeedProxy } from './SpeedProxy';

interface CityBuildJob {
    cityId: number;
    /** The work under way there; nobody else keeps it. */
    cmdCityBuild: CmdCityBuild;
}

/** Speeds up the building of a city of the world. */
export class CityBuildSpeed extends SpeedProxy<CityBuildJob> {
    static override readonly __cname = 'CityBuildSpeed';

    getEndTime(): number {
        return this.initParams.cmdCityBuild.endTime;
    }
    speedUp({ resId, number }: Goods): Promise<unknown> {
        const { cityId, cmdCityBuild } = this.initParams;
        const ask = {
            cityId,
            cityBuildId: cmdCityBuild.resId,
            immediate: false,
            cmdGoods: { id: resId, number: String(number) },
        };
        return DI.Net.send(
            new RequestCityBuildSpeedUp(ask, this, (reply) => {
                // Replaces the whole job with the server's new state. Without this getEndTime
                // would go on giving the old end, and the panel would count down to it.
                this.initParams = { cityId, cmdCityBuild: reply.CmdCityBuild };
            }),
        );
    }
}
