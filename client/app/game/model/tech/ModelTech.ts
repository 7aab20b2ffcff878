import { ModelBehavior } from '../../ModelBehavior';

/** What has been researched. */
export class ModelTech extends ModelBehavior {
    static override readonly __cname = 'ModelTech';
}
