import { ModelBehavior } from '#app/game/ModelBehavior';

/** The daily sign-in. */
export class ModelSignAct extends ModelBehavior {
    static override readonly __cname = 'ModelSignAct';
}
