import { ModelBehavior } from '#app/game/ModelBehavior';

/** Which building may stand where. */
export class ModelMainCityBuild extends ModelBehavior {
    static override readonly __cname = 'ModelMainCityBuild';
}
