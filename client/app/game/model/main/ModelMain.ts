import { DI } from '#app/controller/DI';
import { RequestForceImpeachLeaderInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { GameOrder } from '#app/game/model/world/orderRules';
import type { CmdWorldCityOrderBroMsg } from '#protobuf/messages';

/** Up to this chapter players aren't bothered with orders. */
const BEGINNERS = 9;

/** The state of the player's faction. */
export class ModelMain extends ModelBehavior {
    static override readonly __cname = 'ModelMain';
    private _leaderAndImpeaching = 0;
    /** The order that the player's force was given last. */
    commandReceiveInfo: CmdWorldCityOrderBroMsg | undefined;

    override enter(): void {
        DI.Net.addEvent('CmdWorldCityOrderBroMsg', this, this.openCityCommandReceive);
    }
    override exit(): void {
        DI.Net.removeEvent('CmdWorldCityOrderBroMsg', this, this.openCityCommandReceive);
        this.commandReceiveInfo = undefined;
        this._leaderAndImpeaching = 0;
    }

    /** Whoever comes while his faction votes finds a badge there, until he has looked. */
    override async afterEnterGame(): Promise<void> {
        const reply = await this.ask(RequestForceImpeachLeaderInfo, {}, 'quietly');
        if (reply?.tlCmdForceVote.length) this._leaderAndImpeaching = 1;
    }

    /** The player reads of an order to attack or to defend a city, unless he has given it himself or is still a beginner. */
    openCityCommandReceive(order: CmdWorldCityOrderBroMsg): void {
        const { type, cityId } = order;
        if (type !== GameOrder.SIEGE && type !== GameOrder.GARRISON) return;
        this.commandReceiveInfo = order;
        const record = DI.CacheMgr.getCmdWorldCity(cityId)?.tlCmdWorldCityOrder.find((one) => one.type === type);
        if (!record || record.roleName === DI.CacheMgr.getCmdRole()!.name) return;
        if (DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()) return;
        if (DI.ModelMgr.ModelChapterTask.curPieceId <= BEGINNERS) return;
        void DI.CtrlMgr.getCtrlMainWorld((world) => world.openMainCityCommandReceive());
    }

    /** 1 while the faction votes against its leader. */
    get leaderAndImpeaching(): number {
        return this._leaderAndImpeaching;
    }
    set leaderAndImpeaching(flag: number) {
        this._leaderAndImpeaching = flag;
        DI.CtrlMgr.CtrlRedDot.eventProxy.execute(RedDotType.RDForceAll);
    }
}
