import { ModelBehavior } from '#app/game/ModelBehavior';

/** What the shops offer, and what was bought. */
export class ModelShop extends ModelBehavior {
    static override readonly __cname = 'ModelShop';
}
