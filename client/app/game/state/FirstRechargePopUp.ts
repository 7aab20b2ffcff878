import { EngineMain } from '#engine/EngineMain';
import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { Func } from '#framework/utils/Func';
import type { CmdRechargeFirstInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** Who has paid less hasn't had the offer's first reward. */
const FIRST_REWARD = 6;
/** For so long somebody is new. */
const FIRST_DAYS = 7 * DAY;

/** Offers the first recharge to new players as they enter: once a day, and once for each start of the program. */
export class FirstRechargePopUp extends ScriptObject {
    static override readonly __cname = 'FirstRechargePopUp';
    private isFirstLogin = true;

    listen(): void {
        DI.Net.addEvent('CmdRechargeFirstInfoRspMsg', this, this.onInfo);
    }
    ignore(): void {
        DI.Net.removeEvent('CmdRechargeFirstInfoRspMsg', this, this.onInfo);
    }

    private onInfo({ cmdRechargeFirstInfo: { accumulMoney } }: CmdRechargeFirstInfoRspMsg): void {
        const { CtrlGuide, CtrlMainCity } = DI.CtrlMgr;
        if (CtrlMainCity.isMainCityEnterFinish || !this.isFirstLogin) return;
        this.isFirstLogin = false;
        const { ModelChapterTask, ModelRecharge, ModelRole, ModelTime } = DI.ModelMgr;
        const day = ModelTime.today;
        const isFitting =
            !CtrlGuide.getRunningGuideSectionMgr() &&
            ModelChapterTask.isPopFirstRecharge() &&
            accumulMoney < FIRST_REWARD &&
            TimeUtil.now() - ModelRole.registerTime < FIRST_DAYS &&
            ModelRecharge.checkGetAllForRF();
        const key = `loginDay_${DI.CacheMgr.getCmdRole()!.id}`;
        if (!isFitting || Func.toNum(EngineMain.readLocalStorage(key), 0) >= day) return;
        EngineMain.saveLocalStorage(key, day);
        void this.open();
    }

    /** The city doesn't wait for the offer's pictures. */
    private async open(): Promise<void> {
        await FW.Task.waitUntil(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
        await DI.CtrlMgr.getCtrlFirstRechargeAct((ctrl) => ctrl.openAwaitLayerFirstRecharge());
    }
}
