import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's way through the hero relic. */
export class ModelDuplicate extends ModelBehavior {
    static override readonly __cname = 'ModelDuplicate';
}
