import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ProxyRecharge } from './LayerRecharge';

/** The store that sells diamonds. */
export class CtrlRecharge extends CtrlBehavior {
    static override readonly __cname = 'CtrlRecharge';
    private readonly recharge = this.createUI(ProxyRecharge);

    /** An open store opens anew, above whatever has led there. */
    openLayerRecharge(): void {
        if (DI.ModelMgr.ModelPublicData.isFuncHide('pay', true)) return;
        this.recharge.unload();
        this.recharge.load();
    }
}
