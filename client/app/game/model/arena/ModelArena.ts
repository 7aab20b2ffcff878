import { ModelBehavior } from '#app/game/ModelBehavior';

/** The ring challenge. */
export class ModelArena extends ModelBehavior {
    static override readonly __cname = 'ModelArena';
}
