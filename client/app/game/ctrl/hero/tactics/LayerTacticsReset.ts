/*
 * Shows what a reset of a hero's tactics gives back and what it costs, and carries it out. The
 * refund on show is worked out here by tacticsRefund when the layer opens; the goods announced
 * afterwards are those in the server's reply. Between the two stands spendDiamonds, which is given
 * the request as its callback.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { RequestHeroStrategyReset } from '#app/generated/requestMsg/RequestHeroMsg';
import { tacticsRefund } from '#app/game/model/hero/refundRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { showPrice } from '../priceInWords';

/** A hero's tactics begin anew: what comes back for them, and what that costs. Opened with the hero's id. */
export class LayerTacticsReset extends GameLayer.of('ui://战术/组件_战术_重置')<number> {
    static override readonly __cname = 'LayerTacticsReset';

    override init(heroId: number): void {
        const { com } = this;
        const { value: price } = DI.Ref.RefMgrgameConfig.getRef('key', 'strategyResetConsume');
        const back = tacticsRefund(DI.CacheMgr.getCmdHero(heroId)!, DI.Ref);
        com.setSelectedPage('返还', back.length ? '有' : '无');
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), back);
        showPrice(this, com.tm('list_consume'), price);
        com.tm('按钮_重置').grayed = !back.length;
        com.tm('按钮_重置').setClick(() => {
            // Checked here as well as by the gray button, so that no diamonds are asked for when
            // nothing would come back.
            if (!back.length) return;
            // Takes the first entry of the price as the diamonds, so the config needs at least
            // that one.
            const diamonds = Number(price[0]!.number);
            DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('重置战术'), diamonds, () => void this.tacticsReset(heroId));
        }, this);
        com.toCenter();
    }

    private async tacticsReset(heroId: number): Promise<void> {
        const reply = await this.ask(RequestHeroStrategyReset, { heroId });
        // Without a reply the layer stays open and nothing is announced.
        if (!reply) return;
        const { CtrlTip, CtrlHero } = DI.CtrlMgr;
        CtrlTip.showRewardGet(reply.tlCmdGoods);
        CtrlTip.showHeroPowerAddTips(reply.infactPower ?? '');
        CtrlHero.heroMain.ui?.fixedUpdateView();
        this.unload();
    }
}

export const ProxyTacticsReset = GameLayerProxy.of('ProxyTacticsReset', LayerTacticsReset);
