import { ModelBehavior } from '#app/game/ModelBehavior';

/** Monsters on their way to the player's cities. */
export class ModelMonsterInvasion extends ModelBehavior {
    static override readonly __cname = 'ModelMonsterInvasion';
}
