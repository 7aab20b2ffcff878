import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdNewScoutInfoBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** Stands before the city that the device keeps, as long as its celebration waits. */
const WAITS = 'waits ';
const keyOf = (): string => `firstCity_${DI.CacheMgr.getCmdRole()!.id}`;
const waiting = (): string | undefined => EngineMain.readLocalStorage(keyOf(), '').split(WAITS)[1];

/** Celebrates the first city that the player has helped to take. */
export class FirstCity extends ScriptObject {
    static override readonly __cname = 'FirstCity';

    listen(): void {
        DI.Net.addEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }
    ignore(): void {
        DI.Net.removeEvent('CmdNewScoutInfoBroMsg', this, this.onReport);
    }

    private onReport({ cmdForceMailBattle: { cityId }, isFirstCity }: CmdNewScoutInfoBroMsg): void {
        // News may come again.
        if (!isFirstCity || EngineMain.readLocalStorage(keyOf(), '')) return;
        EngineMain.saveLocalStorage(keyOf(), `${WAITS}${cityId}`);
        void FirstCity.celebrate();
    }

    /** As soon as he has time for it: on his next visit if he leaves before. */
    static async celebrate(): Promise<void> {
        if (!waiting()) return;
        const stay = DI.GameStateMgr.enterGameStateTimes;
        const hasLeft = (): boolean => stay !== DI.GameStateMgr.enterGameStateTimes;
        await FW.Task.waitUntil(() => hasLeft() || !isBusy(), undefined, 30);
        const cityId = hasLeft() ? undefined : waiting();
        if (!cityId) return;
        EngineMain.saveLocalStorage(keyOf(), cityId);
        const { name } = DI.Ref.RefMgrcity.getRef('id', Number(cityId))!;
        DI.CtrlMgr.CtrlTip.showMoment({ key: 'firstCity', name });
    }
}

/** His city is on its way, he watches a battle, perhaps this one, or the tutorial leads him. */
function isBusy(): boolean {
    if (DI.CtrlMgr.CtrlLoading.loadingViewCom) return true;
    const isFighting = ['BattlePVE', 'Battle'].some((name) => UIMgr.instance.checkProxyByName(name));
    return isFighting || !!DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
}
