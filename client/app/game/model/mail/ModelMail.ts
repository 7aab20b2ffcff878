import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's mails. */
export class ModelMail extends ModelBehavior {
    static override readonly __cname = 'ModelMail';
}
