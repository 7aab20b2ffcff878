import { ModelBehavior } from '#app/game/ModelBehavior';

/** Zombies that wait to be cleared from cities. */
export class ModelZombie extends ModelBehavior {
    static override readonly __cname = 'ModelZombie';
}
