/*
 * Shows what a hero's rebirth gives back and what it costs, then carries it out. Opening only
 * wires the screen; askServer fetches the count of earlier rebirths, and from then on updateView
 * draws the refund and the price. A tap runs through onClickReset, which looks at his team, then
 * onConfirm, which settles the payment, and last send, which makes the request. The payment object
 * holds which of the two ways is in use.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestHeroReset, RequestHeroResetInfo } from '#app/generated/requestMsg/RequestHeroMsg';
import type { Goods } from '#app/ref/goodsRules';
import { rebirthPrice, rebirthRefund } from '#app/game/model/hero/refundRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TwoWaysToPay } from '../TwoWaysToPay';

/** A hero begins anew: what comes back for him, and what that costs. It gets dearer each time. Opened with his id. */
export class LayerHeroReset extends GameLayer.of('ui://英雄新/组件_英雄_重生')<number> {
    static override readonly __cname = 'LayerHeroReset';
    private heroId = 0;
    /** How often heroes have begun anew; nothing is drawn before that is known, since it decides the price. */
    private resetTime: number | undefined;
    private payment!: TwoWaysToPay;
    private isRequesting = false;

    override init(heroId: number): void {
        const { com } = this;
        this.heroId = heroId;
        this.payment = new TwoWaysToPay(this, [com.tm('item1'), com.tm('item2')]);
        com.tm('按钮_重生').setClick(this.onClickReset, this);
        followRecords(this, ['CmdHero', 'CmdItem', 'CmdRole'], this.updateView);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestHeroResetInfo, {}, how);
        if (!reply) return false;
        // An absent count means none so far and is stored as 0, which is distinct from undefined,
        // the sign that no answer has come yet.
        this.resetTime = reply.resetTime ?? 0;
        this.updateView();
        this.com.toCenter();
        return true;
    }

    private get diamonds(): number {
        // Without a known count this gives the price for a count of 0; updateView returns before
        // it could draw that.
        return rebirthPrice(this.resetTime ?? 0, DI.Ref);
    }

    private updateView(): void {
        const { com } = this;
        // The records are followed from init on, so a change can call this before the count has
        // arrived.
        if (this.resetTime === undefined) return;
        const hero = DI.CacheMgr.getCmdHero(this.heroId)!;
        const back = rebirthRefund(hero, DI.Ref);
        com.tm('组件_卡牌').updateByCmdHero(hero);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), back);
        // The button is grayed when the refund is empty.
        com.tm('按钮_重生').grayed = !back.length;

        const item: Goods = DI.Ref.RefMgrgameConfig.getRef('key', 'heroResetItem').value[0]!;
        const hasItem = DI.ModelMgr.ModelRole.isItemOKByRef(item);
        const diamonds = { resId: roleProperty.diamond, number: this.diamonds };
        com.setSelectedPage('消耗道具', hasItem ? '是' : '否');
        // With the item at hand both ways are offered, the item first; without it only diamonds
        // remain.
        this.payment.show(hasItem ? [item, diamonds] : [diamonds]);
    }

    private onClickReset(): void {
        const { ModelHero, ModelMarch } = DI.ModelMgr;
        const hero = DI.CacheMgr.getCmdHero(this.heroId)!;
        // A hero who is in no team needs no question and goes straight to the payment.
        if (!ModelHero.checkIsHeroInTeam(hero.resId)) return this.onConfirm();
        // Marching, or any city state other than 0, refuses the rebirth. A team hero who is idle
        // gets a question first, because his team will be disbanded.
        if (ModelMarch.checkIsSelfHeroInMarch(hero) || ModelHero.getHeroCityState(hero) !== 0) {
            return DI.showTip(FW.G_W('该英雄处于非空闲状态，无法重生！'));
        }
        DI.CtrlMgr.CtrlTip.showPanelTip({
            tip: FW.G_W('重生后英雄将解散编组，是否继续重生？'),
            isDouble: true,
            rightCallback: this.onConfirm,
            rightCallbackCaller: this,
        });
    }

    private onConfirm(): void {
        // Read once, so that price and request agree: with diamonds the full price is asked and
        // useItem is false; with the item the price is 0 and useItem is true.
        const { usesDiamonds } = this.payment;
        const price = usesDiamonds ? this.diamonds : 0;
        DI.ModelMgr.ModelRole.spendDiamonds(FW.G_W('重生英雄'), price, () => void this.send(!usesDiamonds));
    }

    private async send(useItem: boolean): Promise<void> {
        // The flag is set before the wait, so a second tap in the meantime ends here. Without a
        // reply it falls back to false and the player can try again.
        if (this.isRequesting) return;
        this.isRequesting = true;
        const reply = await this.ask(RequestHeroReset, { heroId: this.heroId, useItem });
        // Until it closes, a further tap begins nothing.
        this.isRequesting = !!reply;
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        DI.showTip(FW.G_W('重生成功'));
        // The screen stays for a moment after the reward appears; then the main hero screen, if it
        // is open, is refreshed and this one closes.
        this.toolSet.addDelay(1000, () => {
            DI.CtrlMgr.CtrlHero.heroMain.ui?.updateGeneralState();
            this.unload();
        });
    }
}

export const HeroReset = GameLayerProxy.of('HeroReset', LayerHeroReset);
