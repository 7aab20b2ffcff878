import { ModelBehavior } from '../../ModelBehavior';

/** Zombies that wait to be cleared from cities. */
export class ModelZombie extends ModelBehavior {
    static override readonly __cname = 'ModelZombie';
}
