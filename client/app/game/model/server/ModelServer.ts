import { DI } from '../../../controller/DI';
import { ModelBehavior } from '../../ModelBehavior';

/** The server that the player has chosen. */
export class ModelServer extends ModelBehavior {
    static override readonly __cname = 'ModelServer';
    serverId = 1;
    serverSeasons = 1;

    constructor() {
        super();
        DI.Ref.server = this;
    }

    /** Whether the server has a feature, or runs an edition, that others lack. */
    getIsSeverActivityOpen(key: string): boolean {
        return DI.Ref.RefMgractivityOpen.getRef('key', key)?.openSever.includes(this.serverId) ?? false;
    }
}
