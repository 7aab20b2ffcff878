import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BlackGlodHeroAct } from './LayerBlackGlodHeroAct';
import { FirstRechargeAct } from './LayerFirstRechargeAct';
import { ProxyLayerKingSuitCharge } from './LayerKingSuitCharge';

/** Offers of the first weeks: the first recharge, the king's suit, and a legend on stage. */
export class CtrlFirstRechargeAct extends CtrlBehavior {
    static override readonly __cname = 'CtrlFirstRechargeAct';
    readonly firstRecharge = this.createUI(FirstRechargeAct);
    readonly blackGlodHeroAct = this.createUI(BlackGlodHeroAct);
    readonly kingSuit = this.createUI(ProxyLayerKingSuitCharge);

    openLayerFirstRecharge(): void {
        if (this.isOffered()) this.firstRecharge.load();
    }

    /** Opens it as soon as no other screen is open. */
    openAwaitLayerFirstRecharge(): void {
        if (this.isOffered()) this.firstRecharge.loadAwaitList();
    }

    private isOffered(): boolean {
        const { ModelPublicData, ModelRecharge } = DI.ModelMgr;
        if (ModelPublicData.isFuncHide('firstRecharge', true)) return false;
        if (!ModelRecharge.checkGetAllForRF()) DI.showTip(FW.G_W('已领完所有奖励'));
        return ModelRecharge.checkGetAllForRF();
    }

    openLayerKingSuit(): void {
        this.kingSuit.load();
    }
}
