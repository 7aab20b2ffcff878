import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Activities and welfare, each in its window. */
export class CtrlActivity extends CtrlBehavior {
    static override readonly __cname = 'CtrlActivity';

    /** `tabName`: the class of the tab's proxy. */
    openWelfareMain(_tabName?: string): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
