import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The hub of all campaigns and contests. */
export class CtrlCampaign extends CtrlBehavior {
    static override readonly __cname = 'CtrlCampaign';

    openCorpseInvasion(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    openLayerDuplicate(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
