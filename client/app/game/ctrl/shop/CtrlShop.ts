import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The shops for the game's own currencies. */
export class CtrlShop extends CtrlBehavior {
    static override readonly __cname = 'CtrlShop';

    /** `tabName`: the class of the tab's proxy. */
    openLayerShopMain(_tabName?: string): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
