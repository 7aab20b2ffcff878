import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The store that sells diamonds. */
export class CtrlRecharge extends CtrlBehavior {
    static override readonly __cname = 'CtrlRecharge';

    openLayerRecharge(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
