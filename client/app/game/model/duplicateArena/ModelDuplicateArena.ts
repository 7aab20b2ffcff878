import { ModelBehavior } from '../../ModelBehavior';

/** The ranked contest. */
export class ModelDuplicateArena extends ModelBehavior {
    static override readonly __cname = 'ModelDuplicateArena';
}
