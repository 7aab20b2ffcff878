import { ModelBehavior } from '#app/game/ModelBehavior';

/** Fetches the pages of rankings. */
export class ModelRank extends ModelBehavior {
    static override readonly __cname = 'ModelRank';
}
