import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's march teams. */
export class ModelBattleFormation extends ModelBehavior {
    static override readonly __cname = 'ModelBattleFormation';
}
