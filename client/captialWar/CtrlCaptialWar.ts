import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { CapitalNotice } from '#app/game/model/captialWar/capitalWarRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { UIMgr } from '#framework/layer/UIMgr';
import { FW } from '#framework/FW';
import { CaptialWarDayNotice } from './LayerCaptialWarDayNotice';
import { CaptialWarLastResult } from './LayerCaptialWarLastResult';
import { CaptialWarMain } from './LayerCaptialWarMain';
import { CaptialWarResult } from './LayerCaptialWarResult';
import { CaptialWarWinForce } from './LayerCaptialWarWinForce';

/** A notice looks so often, in frames, whether another screen is in its way, and waits for so long, in milliseconds. */
const [LOOK, PATIENCE] = [30, 300];
const BATTLES = ['Battle', 'BattlePVE'];

/** The war for the capital: its screens, and what is said of it. */
export class CtrlCaptialWar extends CtrlBehavior {
    static override readonly __cname = 'CtrlCaptialWar';
    readonly captialWarMain = this.createUI(CaptialWarMain);
    readonly captialWarResult = this.createUI(CaptialWarResult);
    readonly captialWarLastResult = this.createUI(CaptialWarLastResult);
    readonly captialWarDayNotice = this.createUI(CaptialWarDayNotice);
    readonly captialWarWinForce = this.createUI(CaptialWarWinForce);

    openLayerCaptialWarMain(): void {
        const { ModelCaptialWar, ModelTime } = DI.ModelMgr;
        if (ModelCaptialWar.checkIsOpenDay(ModelTime.openServerDay)) this.captialWarMain.load();
        else DI.showTip(FW.G_W('活动未开启'));
    }
    openLayerCaptialWarResultMain(): void {
        this.captialWarResult.load();
    }
    openLayerCaptialWarLastResult(): void {
        this.captialWarLastResult.load();
    }
    openLayerCaptialWarDayNotice(): void {
        this.captialWarDayNotice.loadAwaitList();
    }
    openLayerCaptialWarWinForce(force: number): void {
        // Nobody has to read any more that it has begun.
        DI.CtrlMgr.CtrlGuide.closePanelDialog();
        this.captialWarWinForce.load(force);
    }

    /** Says that the war will begin, or has begun: as soon as nothing is in the way, and soon in any case. */
    async onShowDialog(kind: CapitalNotice): Promise<void> {
        const since = TimeUtil.LocalNow();
        let frame = 0;
        await FW.Task.waitUntil(() => {
            if (!this.isValid) return true;
            return frame++ % LOOK === 0 && (this.canShowDialog() || TimeUtil.LocalNow() - since > PATIENCE);
        });
        if (!this.isValid) return;
        const desc = `talk_desc_11000_1_${kind === CapitalNotice.announced ? 1 : 2}` as const;
        DI.CtrlMgr.CtrlGuide.showPanelDialog({ chuantou: 0, canClose: 1, tlTalk: [{ obj: 'talk_7', desc }] });
    }

    canShowDialog(): boolean {
        const { instance } = UIMgr;
        return !BATTLES.some((name) => instance.checkProxyByName(name)) && !instance.getRunningByNotRedsident();
    }

    /** Leads to where the player can fight for the capital: first for a gate. */
    async cameraAtCaptial(): Promise<void> {
        const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
        if (!this.isValid) return;
        void mainWorldEcs.cameraAtCity(DI.ModelMgr.ModelCaptialWar.target);
        UIMgr.instance.unLoadAll();
    }
}
