import { ModelBehavior } from '#app/game/ModelBehavior';

/** The head pictures to choose from. */
export class ModelPlayerHead extends ModelBehavior {
    static override readonly __cname = 'ModelPlayerHead';
}
