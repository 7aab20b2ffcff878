import { ModelBehavior } from '../../ModelBehavior';

/** What was said lately. */
export class ModelChat extends ModelBehavior {
    static override readonly __cname = 'ModelChat';
}
