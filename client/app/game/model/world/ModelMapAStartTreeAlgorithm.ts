import { ModelBehavior } from '../../ModelBehavior';

/** Finds the way through the cities of the world. */
export class ModelMapAStartTreeAlgorithm extends ModelBehavior {
    static override readonly __cname = 'ModelMapAStartTreeAlgorithm';
}
