import type { CmdHeroExplore } from '#protobuf/messages';
import { ModelBehavior } from '../../ModelBehavior';

/** Heroes who explore the surroundings of the city. */
export class ModelCityExploration extends ModelBehavior {
    static override readonly __cname = 'ModelCityExploration';

    /** Explorations of this day. Nobody explores yet. */
    getHeroExplorationTimes(): number {
        return 0;
    }
    /** The heroes who are out. */
    getHeroExplorationResId(): readonly CmdHeroExplore[] | null {
        return null;
    }
}
