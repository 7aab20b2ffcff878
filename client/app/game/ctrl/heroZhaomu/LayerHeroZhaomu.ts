/*
 * Offers three ways to recruit and carries out the draws. init fills in what the reference tables
 * know, and askServer adds how often each way was used today. Draws from the layer's buttons and
 * repeats from the card layer both enter through sendZhaomu, which sends the request, opens the
 * notice about tickets or goes on to payment. All these paths end in reqDrawCard, which hands the
 * goods to CtrlTip to be shown.
 */
import { FW } from '#framework/FW';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { Com } from '#platform/ui/Com';
import type { CmdDrawcardBase } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdDrawcardTypeEnum } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestDrawcardAction, RequestDrawcardBaseInfo } from '#app/generated/requestMsg/RequestDrawcardMsg';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ProxyHeroZhaomuReward } from './PanelHeroZhaomuReward';
import { ProxyHeroZhaomuTip } from './PanelHeroZhaomuTip';
import { costShown, recruitCost, sureInWords } from './recruitCost';
import { showPosters } from './showPosters';

const TYPES = [CmdDrawcardTypeEnum.common, CmdDrawcardTypeEnum.high, CmdDrawcardTypeEnum.elite] as const;

/** Three ways to recruit heroes, with what each costs and whom it may bring. */
export class LayerHeroZhaomu extends GameLayer.of('ui://英雄招募/组件_英雄_招募') {
    static override readonly __cname = 'LayerHeroZhaomu';
    protected override readonly _ruleKey = 'drawCards';
    /** The player doesn't want to be told again that tickets are short, as long as the program runs. */
    static NO_SHOW_TIPS = false;
    /**
     * The first limit other than zero that the server reports, kept from then on; until then the
     * count of remaining draws isn't filled in.
     */
    private limitTimes: number | null = null;
    /**
     * True while a draw is under way; reqDrawCard turns away further ones.
     */
    private isDrawing = false;

    override init(): void {
        const { com } = this;
        for (const type of TYPES) {
            const { times, rewardGoods, heroList } = DI.Ref.RefMgrdrawcard.getRef('id', type)!;
            // The type is part of the component names, such as text_getCount2, so the enum values
            // must match the names in the UI.
            com.tm(`text_getCount${type}`).setVar('getCount', times).flushVars();
            com.tm(`text_sure${type}`).text = sureInWords(type);
            // Only the first reward is shown, and each row must have at least one.
            const [medals] = rewardGoods;
            com.tm(`medals${type}`).icon = DI.Ref.getRefSmallIconById(medals!.resId);
            com.tm(`medals${type}`).title = `${DI.Ref.getRefNameById(medals!.resId)}+${medals!.number}`;
            // The last three heroes of the row, last one first: a, b, c, d gives d, c, b.
            // toReversed copies, so the shared row keeps its order.
            const best = heroList.toReversed().slice(0, 3);
            showPosters(this, com.tm(`list${type}`), best, (heroId) => {
                DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId });
            });
        }
        com.tm('btn_1').setClick(() => this.sendZhaomu(1), this);
        com.tm('btn_2').setClick(() => this.sendZhaomu(2), this);
        com.tm('btn_3').setClick(() => this.sendZhaomu(3), this);
        com.tm('按钮_招募_预览').setClick(this.onClickShow, this);
        // Tickets are items, so the costs shown must follow each change to the items.
        DI.CacheMgr.setEventChange('CmdItem', this, this.updateCosts);
        // Each answer to a draw makes the daily counts out of date.
        DI.Net.addEvent('CmdDrawcardActionRspMsg', this, () => void this.askAnew('quietly'));
        DI.DIEvent.addEvent(DIEventType.drawCardAgain, this, this.requestDrawCardAgain);
        this.updateCosts();
    }

    /** How often each way was used today. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestDrawcardBaseInfo, {}, how);
        if (!reply) return false;
        this.limitTimes ??= reply.cmdDrawcardBase.find(({ limitTimes }) => limitTimes)?.limitTimes ?? null;
        for (const base of reply.cmdDrawcardBase) this.updateInfo(base.cmdDrawcardTypeEnum, base);
        return true;
    }

    updateInfo(type: CmdDrawcardTypeEnum, { todayDrawNum }: CmdDrawcardBase): void {
        if (type === CmdDrawcardTypeEnum.common && this.limitTimes) {
            // Never shows less than zero: 12 draws at a limit of 10 leave 0, not -2.
            const rest = Math.max(this.limitTimes - todayDrawNum, 0);
            this.com.tm('text_count1').setVar('rest', rest).setVar('max', this.limitTimes).flushVars();
        }
        this.updateCosts();
    }

    private updateCosts(): void {
        for (const type of TYPES) {
            const button: Com = this.com.tm(`btn_${type}`);
            Object.assign(button.tm(`组件_消耗${type}`), costShown(type));
        }
    }

    checkConsumeEnough(type: CmdDrawcardTypeEnum): boolean {
        return recruitCost(type).isEnough;
    }

    /** Draws, or says first that tickets are short. `host` is the screen above which it says so. */
    sendZhaomu(type: CmdDrawcardTypeEnum, host: UIProxy = this.proxy): void {
        const isEnough = this.checkConsumeEnough(type);
        if (isEnough || type === CmdDrawcardTypeEnum.common) void this.reqDrawCard(type);
        else if (LayerHeroZhaomu.NO_SHOW_TIPS) this.payAndDraw(type);
        else {
            host.addPanel(ProxyHeroZhaomuTip, {
                caller: this,
                callBack: this.reqDrawCard,
                drawCardType: type,
                onAnswer: (isTired) => (LayerHeroZhaomu.NO_SHOW_TIPS = isTired),
            });
        }
    }

    /** Whoever isn't told any more that tickets are short is still asked for his diamonds. */
    private payAndDraw(type: CmdDrawcardTypeEnum): void {
        const { ModelRole } = DI.ModelMgr;
        const { priceType, priceValue } = recruitCost(type).row;
        // Ends here if the player can't pay, before any question or request.
        if (!ModelRole.isPropertyOKById(priceValue, priceType, true)) return;
        if (priceType === roleProperty.diamond) {
            // The draw is a callback, so it waits for the player's consent; a price in anything
            // else is drawn for without a question.
            ModelRole.spendDiamonds(FW.G_W('招募英雄'), priceValue, () => void this.reqDrawCard(type, false));
        } else void this.reqDrawCard(type, false);
    }

    /** `withTickets`: false when the player has agreed to pay the price. */
    async reqDrawCard(type: CmdDrawcardTypeEnum, _withTickets = true): Promise<void> {
        // A second tap before the answer is dropped, so it can't start another draw.
        if (this.isDrawing) return;
        this.isDrawing = true;
        const reply = await this.ask(RequestDrawcardAction, { id: type });
        // Cleared even without a reply, so the player can try again; only the cards depend on the
        // reply.
        this.isDrawing = false;
        if (reply) DI.CtrlMgr.CtrlTip.showHeroDrawCardGet(type, reply.cmdGoods);
    }

    requestDrawCardAgain({ type, proxy }: { type: number; proxy: object }): void {
        // The event carries the proxy as a plain object, but it must be a UIProxy, since
        // sendZhaomu may add a panel to it.
        this.sendZhaomu(type, proxy as UIProxy);
    }

    onClickShow(): void {
        this.proxy.addPanel(ProxyHeroZhaomuReward);
    }
}

export const ProxyHeroZhaomu = GameLayerProxy.of('ProxyHeroZhaomu', LayerHeroZhaomu);
