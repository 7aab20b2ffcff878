import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import {
    RequestCityBuildAction,
    RequestCityBuildComplete,
    RequestCityBuildList,
} from '#app/generated/requestMsg/RequestCityMsg';

/** What a force builds in the cities of the world. */
export class ModelMainCityBuild extends ModelBehavior {
    static override readonly __cname = 'ModelMainCityBuild';

    /** Asks how far it is; `getCityBuildInfo` of the cities' model then knows. */
    async requestCityBuildList(cityId: number, how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCityBuildList, { cityId }, how);
        if (reply) DI.ModelMgr.ModelMainWorldCity.setCityBuildInfo(cityId, reply);
        return !!reply;
    }

    /** A hero who stands in the city builds there for a while. */
    async requestCityBuildAction(cityId: number, cityBuildId: number, heroResId: number): Promise<void> {
        const reply = await this.ask(RequestCityBuildAction, { cityId, cityBuildId, heroResId, immediate: false });
        if (reply) await this.requestCityBuildList(cityId);
    }

    /** What the player gets for it. */
    async requestCityBuildComplete(cityId: number, cityBuildId: number): Promise<void> {
        const reply = await this.ask(RequestCityBuildComplete, { cityId, cityBuildId });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.requestCityBuildList(cityId);
    }
}
