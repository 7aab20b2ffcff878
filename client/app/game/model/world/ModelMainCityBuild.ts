import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { RequestCityBuildList } from '#app/generated/requestMsg/RequestCityMsg';

/** What a force builds in the cities of the world. */
export class ModelMainCityBuild extends ModelBehavior {
    static override readonly __cname = 'ModelMainCityBuild';

    /** Asks how far it is; `getCityBuildInfo` of the cities' model then knows. */
    async requestCityBuildList(cityId: number): Promise<void> {
        const reply = await this.ask(RequestCityBuildList, { cityId });
        if (reply) DI.ModelMgr.ModelMainWorldCity.setCityBuildInfo(cityId, reply);
    }
}
