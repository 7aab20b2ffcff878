import { ModelBehavior } from '../../ModelBehavior';

/** What is in the bag. */
export class ModelBag extends ModelBehavior {
    static override readonly __cname = 'ModelBag';
}
