import { ModelCollect } from '../game/model/collect/ModelCollect';
import { ModelGuide } from '../game/model/guide/ModelGuide';
import { ModelAccount } from '../game/model/login/ModelAccount';
import { ModelLogin } from '../game/model/login/ModelLogin';
import { ModelPublicData } from '../game/model/public/ModelPublicData';
import { ModelServer } from '../game/model/server/ModelServer';
import { ModelTime } from '../game/model/time/ModelTime';
import type { models } from '../game/models';
import { GameMgrImpl, type Made } from './GameMgrImpl';

/** All models, by their names. Only those of the login are there before the bundle "game" has come. */
export type AllModels = ModelMgr & Made<typeof models>;

/** The models of the login, by their names. */
export class ModelMgr extends GameMgrImpl {
    static override readonly __cname: string = 'ModelMgr';

    readonly ModelGuide = this.addModule(new ModelGuide());
    readonly ModelAccount = this.addModule(new ModelAccount());
    readonly ModelLogin = this.addModule(new ModelLogin());
    readonly ModelCollect = this.addModule(new ModelCollect());
    readonly ModelTime = this.addModule(new ModelTime());
    readonly ModelPublicData = this.addModule(new ModelPublicData());
    readonly ModelServer = this.addModule(new ModelServer());
}
