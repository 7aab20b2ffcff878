import { ModelBehavior } from '../../ModelBehavior';

/** The lottery of treasures. */
export class ModelActCastTreasure extends ModelBehavior {
    static override readonly __cname = 'ModelActCastTreasure';
}
