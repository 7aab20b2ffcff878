import { ModelBehavior } from '../../ModelBehavior';

/** The ring challenge. */
export class ModelArena extends ModelBehavior {
    static override readonly __cname = 'ModelArena';
}
