import { ModelBehavior } from '#app/game/ModelBehavior';

/** The defence line: its gun, its team and how far it has come. */
export class ModelPve extends ModelBehavior {
    static override readonly __cname = 'ModelPve';
    /** Whether its income has waited long enough to remind of it. It earns nothing yet. */
    readonly isPushReceiveBtn: boolean = false;
}
