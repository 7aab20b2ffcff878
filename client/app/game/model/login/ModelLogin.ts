import { ModelBehavior } from '../../ModelBehavior';

/** Logs the player in, and brings him into the game. */
export class ModelLogin extends ModelBehavior {
    static override readonly __cname = 'ModelLogin';
}
