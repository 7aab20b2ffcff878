import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's settings. */
export class ModelSetting extends ModelBehavior {
    static override readonly __cname = 'ModelSetting';
}
