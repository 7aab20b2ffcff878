import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's combat merit and its rewards. */
export class ModelAchievement extends ModelBehavior {
    static override readonly __cname = 'ModelAchievement';
}
