import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestCorpseInvasionHome,
    RequestCorpseInvasionReward,
} from '#app/generated/requestMsg/RequestCorpseInvasionMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { TimeUtil } from '#app/utils/TimeUtil';
import type { CmdCorpseInvasionHomeRspMsg, CmdCorpseInvasionRewardRspMsg } from '#protobuf/messages';
import type { Opening } from './invasionRules';

/** The player's tries, kills and place in the corpse invasion. */
export type CorpseInvasionHomeVo = CmdCorpseInvasionHomeRspMsg;

/** The corpse invasion, as the hub and its own screen show it. A failed request answers nothing. */
export class ModelDuplicate extends ModelBehavior {
    static override readonly __cname = 'ModelDuplicate';

    /** As the server has told it last. */
    ccVo: CorpseInvasionHomeVo | undefined;

    override exit(): void {
        this.ccVo = undefined;
    }

    async cmdCorpseInvasionHomeReqMsg(how?: 'quietly'): Promise<CorpseInvasionHomeVo | null> {
        const reply = await this.ask(RequestCorpseInvasionHome, {}, how);
        if (reply) this.ccVo = reply;
        return reply;
    }

    cmdCorpseInvasionRewardReqMsg(): Promise<CmdCorpseInvasionRewardRspMsg | null> {
        return this.ask(RequestCorpseInvasionReward);
    }

    /** Who leads the corpses at present. */
    get enemy(): RefRows['corpseInvasionInfo'] {
        return DI.Ref.RefMgrcorpseInvasionInfo.getRef('periods', this.ccVo?.periods || 1)!;
    }

    /** What settlements go by. */
    get opening(): Opening {
        const { ModelServer, ModelTime } = DI.ModelMgr;
        return {
            startDate: ModelTime.getServerStartDate(),
            timeZone: TimeUtil.timeZone,
            season: ModelServer.serverSeasons,
        };
    }
}
