import { ModelBehavior } from '../../ModelBehavior';

/** The account that is logged in. */
export class ModelAccount extends ModelBehavior {
    static override readonly __cname = 'ModelAccount';

    /** Nobody can log in yet. */
    getUserInfo(): object | undefined {
        return undefined;
    }
}
