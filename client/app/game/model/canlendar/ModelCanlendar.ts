import { ModelBehavior } from '../../ModelBehavior';

/** The events of each day of the season. */
export class ModelCanlendar extends ModelBehavior {
    static override readonly __cname = 'ModelCanlendar';
}
