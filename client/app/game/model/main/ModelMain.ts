import { ModelBehavior } from '../../ModelBehavior';

/** The state of the player's faction. */
export class ModelMain extends ModelBehavior {
    static override readonly __cname = 'ModelMain';
}
