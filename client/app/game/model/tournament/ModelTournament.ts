import { ModelBehavior } from '#app/game/ModelBehavior';

/** The tournament of the season. */
export class ModelTournament extends ModelBehavior {
    static override readonly __cname = 'ModelTournament';
}
