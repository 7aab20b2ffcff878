import { GameBehavior } from './GameBehavior';

/** Keeps a feature's state, sends its requests and hears its messages. */
export abstract class ModelBehavior extends GameBehavior {
    static override readonly __cname: string = 'ModelBehavior';
}
