import { ModelBehavior } from '../../ModelBehavior';

/** The player's equipment. */
export class ModelEquip extends ModelBehavior {
    static override readonly __cname = 'ModelEquip';
}
