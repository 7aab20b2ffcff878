import { ModelBehavior } from '../../ModelBehavior';

/** Heroes who explore the surroundings of the city. */
export class ModelCityExploration extends ModelBehavior {
    static override readonly __cname = 'ModelCityExploration';
}
