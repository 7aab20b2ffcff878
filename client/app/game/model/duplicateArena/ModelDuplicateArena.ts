/*
 * Adds only its own name to what `ModelBehavior` provides.
 */
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The ranked contest. */
export class ModelDuplicateArena extends ModelBehavior {
    static override readonly __cname = 'ModelDuplicateArena';
}
