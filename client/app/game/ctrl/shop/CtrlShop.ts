import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ProxyShopMain } from './LayerShopMain';

/** The shops for the game's own currencies. */
export class CtrlShop extends CtrlBehavior {
    static override readonly __cname = 'CtrlShop';
    private readonly shopMain = this.createUI(ProxyShopMain);

    /** `tabName`: the class of the tab's proxy. */
    openLayerShopMain(tabName?: string): void {
        this.shopMain.load(tabName);
    }
}
