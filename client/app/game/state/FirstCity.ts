import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdNewScoutInfoBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** Celebrates the first city that the player has helped to take. */
export class FirstCity extends ScriptObject {
    static override readonly __cname = 'FirstCity';

    listen(): void {
        DI.Net.addEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }
    ignore(): void {
        DI.Net.removeEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }

    private async onReport({ cmdForceMailBattle: { cityId }, isFirstCity }: CmdNewScoutInfoBroMsg): Promise<void> {
        // News may come again.
        const key = `firstCity_${DI.CacheMgr.getCmdRole()!.id}`;
        if (!isFirstCity || EngineMain.readLocalStorage(key, '')) return;
        EngineMain.saveLocalStorage(key, String(cityId));
        const stay = DI.GameStateMgr.enterGameStateTimes;
        const hasLeft = (): boolean => stay !== DI.GameStateMgr.enterGameStateTimes;
        await FW.Task.waitUntil(() => hasLeft() || !this.isBusy, this, 30);
        if (hasLeft()) return;
        const { name } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        DI.CtrlMgr.CtrlTip.showMoment({ key: 'firstCity', name });
    }

    /** His city is on its way, he watches a battle, perhaps this one, or the tutorial leads him. */
    private get isBusy(): boolean {
        if (DI.CtrlMgr.CtrlLoading.loadingViewCom) return true;
        const isFighting = ['BattlePVE', 'Battle'].some((name) => UIMgr.instance.checkProxyByName(name));
        return isFighting || !!DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
    }
}
