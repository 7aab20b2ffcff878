import { ModelBehavior } from '#app/game/ModelBehavior';

/** The war for the capital. */
export class ModelCaptialWar extends ModelBehavior {
    static override readonly __cname = 'ModelCaptialWar';
}
