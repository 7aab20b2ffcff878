import { ModelBehavior } from '#app/game/ModelBehavior';

/** Finds the way through the cities of the world. */
export class ModelMapAStartTreeAlgorithm extends ModelBehavior {
    static override readonly __cname = 'ModelMapAStartTreeAlgorithm';
}
