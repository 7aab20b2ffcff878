import { ModelBehavior } from '../../ModelBehavior';

/** The cities of the world, and the player's heroes in them. */
export class ModelMainWorldCity extends ModelBehavior {
    static override readonly __cname = 'ModelMainWorldCity';
}
