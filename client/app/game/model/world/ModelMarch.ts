import { ModelBehavior } from '#app/game/ModelBehavior';

/** Who is on the march. */
export class ModelMarch extends ModelBehavior {
    static override readonly __cname = 'ModelMarch';
}
