import { DI } from '../../../controller/DI';
import { CtrlBehavior } from '../../CtrlBehavior';

/** Activities and welfare, each in its window. */
export class CtrlActivity extends CtrlBehavior {
    static override readonly __cname = 'CtrlActivity';

    /** `tabName`: the class of the tab's proxy. */
    openWelfareMain(_tabName?: string): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
