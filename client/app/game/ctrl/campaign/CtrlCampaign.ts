import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The hub of all campaigns and contests. */
export class CtrlCampaign extends CtrlBehavior {
    static override readonly __cname = 'CtrlCampaign';

    openLayerDuplicate(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
