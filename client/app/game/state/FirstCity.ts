import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdForceMailBattle, CmdNewScoutInfoBroMsg } from '#protobuf/messages';
import { ask } from '#app/net/ask';
import { DI } from '#app/controller/DI';
import { RequestForceMailBattleInfo } from '#app/generated/requestMsg/RequestForceMsg';

/** An attack that has taken a city; battles with another type are against zombies. */
const hasTaken = ({ isAtk, isWin, type }: CmdForceMailBattle): boolean => isAtk && isWin && !type;

/** Celebrates the first city that the player has helped to take. */
export class FirstCity extends ScriptObject {
    static override readonly __cname = 'FirstCity';

    private readonly ask = ask;

    listen(): void {
        DI.Net.addEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }
    ignore(): void {
        DI.Net.removeEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }

    private async onReport({ cmdForceMailBattle: report }: CmdNewScoutInfoBroMsg): Promise<void> {
        const key = `firstCity_${DI.CacheMgr.getCmdRole()!.id}`;
        if (!report || !hasTaken(report) || EngineMain.readLocalStorage(key, '')) return;
        EngineMain.saveLocalStorage(key, String(report.cityId));
        // He may have taken others while he played on another device.
        const stay = DI.GameStateMgr.enterGameStateTimes;
        const reply = await this.ask(RequestForceMailBattleInfo, {}, 'quietly');
        if (!reply || reply.tlCmdForceMailBattle.filter(hasTaken).length > 1) return;
        const hasLeft = (): boolean => stay !== DI.GameStateMgr.enterGameStateTimes;
        await FW.Task.waitUntil(() => hasLeft() || !this.isBusy, this, 30);
        if (hasLeft()) return;
        const { name } = DI.Ref.RefMgrcity.getRef('id', report.cityId)!;
        DI.CtrlMgr.CtrlTip.showMoment({ key: 'firstCity', name });
    }

    /** His city is on its way, he watches a battle, perhaps this one, or the tutorial leads him. */
    private get isBusy(): boolean {
        if (DI.CtrlMgr.CtrlLoading.loadingViewCom) return true;
        const isFighting = ['BattlePVE', 'Battle'].some((name) => UIMgr.instance.checkProxyByName(name));
        return isFighting || !!DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
    }
}
