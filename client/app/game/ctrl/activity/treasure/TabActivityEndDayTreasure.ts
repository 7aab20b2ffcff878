/*
 * Runs a wheel that is paid for with diamonds, and the awards for the number of draws. `askServer`
 * brings the round, which picks the prizes and awards, then the count and the points. A draw goes
 * from the button through the payment to the server; its reply updates the figures first and then
 * starts the wheel, which shows the goods when it ends. The shop and the list of rewards open as
 * panels of the parent window.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdWorldEndsTreasureAwardStatus } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestActivityWorldEndsTreasureAcceptAward,
    RequestActivityWorldEndsTreasureBuy,
    RequestActivityWorldEndsTreasureInfo,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { drawPrice } from '#app/game/model/activity/treasureRules';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { drawSteps } from './drawSteps';
import { ProxyPanelActivityWorldEndTreasureRewards } from './PanelActivityWorldEndTreasureRewards';
import { ProxyPanelActivityWorldEndTreasureShop } from './PanelActivityWorldEndTreasureShop';
import { TreasureWheel } from './TreasureWheel';

/** Diamonds turn a wheel, once or five times; draws bring points for a shop. */
export class TabActivityEndDayTreasure extends GameTab.of('ui://活动_末世珍宝/组件_末世珍宝_主UI') {
    static override readonly __cname = 'TabActivityEndDayTreasure';
    /** The player doesn't want to see the wheel turn. */
    private static _isSkip = false;
    private wheel!: TreasureWheel;
    /**
     * 0 until the first reply. It picks the rows for the wheel and the awards, so `askServer` sets
     * it before it draws either.
     */
    private round = 0;
    private count = 0;

    override init(): void {
        const { com } = this;
        const window = this.parent.proxy as UIProxy;
        this.wheel = new TreasureWheel(com.tm('组件_转盘'));
        // The choice is static, so a tab that is opened again starts with the last one.
        com.tm('btn_skip').selected = TabActivityEndDayTreasure._isSkip;
        com.tm('btn_skip').setClick(() => {
            TabActivityEndDayTreasure._isSkip = com.tm('btn_skip').selected;
        }, this);
        // `as const` keeps the counts as 1 and 5, so they fit the component names `btn_buy1` and
        // `btn_buy5` and the parameter of `onClickStart`.
        for (const count of [1, 5] as const) {
            com.tm(`btn_buy${count}`).tm('文本_价格').text = String(drawPrice(count, DI.Ref));
            com.tm(`btn_buy${count}`).setClick(() => this.onClickStart(count), this);
        }
        com.tm('btn_shop').setClick(() => window.addPanel(ProxyPanelActivityWorldEndTreasureShop), this);
        // The round is read at the click, so the panel gets that of the latest reply.
        com.tm('btn_checkReward').setClick(
            () => window.addPanel(ProxyPanelActivityWorldEndTreasureRewards, { round: this.round }),
            this,
        );
        followRun(this, 'worldEndsTreasure', com.tm('活动倒计时'));
        DI.ModelMgr.ModelActivity.watchRun('worldEndsTreasure');
        // An exchange in the shop panel costs points, so the tab asks again to show what is left.
        DI.Net.addEvent('CmdActivityWorldEndsTreasureExchangeRspMsg', this, () => void this.askAnew('quietly'));
    }

    /**
     * Stops a timer that is still running; goods won but not yet shown pop up now.
     */
    override release(): void {
        this.wheel.end();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestActivityWorldEndsTreasureInfo, {}, how);
        if (!reply) return false;
        this.round = reply.round;
        // New prizes during a turn would no longer match the slot that the hand is heading for.
        if (!this.wheel.isTurning) {
            this.wheel.show(
                DI.Ref.RefMgrworldEndTreasureLottery.getRefAll().filter(({ round }) => round === this.round),
            );
        }
        this.updateView(reply);
        return true;
    }

    private updateView(reply: {
        count: number;
        integral: number;
        tlCmdWorldEndsTreasureAwardStatus: readonly CmdWorldEndsTreasureAwardStatus[];
    }): void {
        // Must come before `updateAwards`, which measures the steps against `this.count`.
        this.count = reply.count;
        this.com.tm('文本_积分').setVar('num', reply.integral).flushVars();
        this.com.tm('文本_累计').setVar('num', reply.count).flushVars();
        this.updateAwards(reply.tlCmdWorldEndsTreasureAwardStatus);
    }

    private updateAwards(states: readonly CmdWorldEndsTreasureAwardStatus[]): void {
        const rows = DI.Ref.RefMgrworldEndTreasureAward.getRefAll().filter(({ round }) => round === this.round);
        // An award is taken only if it is listed with status 1.
        const isTaken = (id: number): boolean => states.some(({ awardId, status }) => awardId === id && status === 1);
        drawSteps(this.com, rows, this.count, isTaken, (id) => this.acceptAward(id));
    }

    private onClickStart(count: 1 | 5): void {
        const { ModelRole } = DI.ModelMgr;
        const price = drawPrice(count, DI.Ref);
        // The wheel keeps the goods of one draw, so a click while it turns does nothing. Too few
        // diamonds also end here, before the payment is started.
        if (this.wheel.isTurning || !ModelRole.isPropertyOKById(price, roleProperty.diamond, true)) return;
        // The request is sent from the callback, so there is no draw unless `spendDiamonds` calls
        // it.
        ModelRole.spendDiamonds(StringUtil.format(FW.G_W('抽取{0}次宝藏'), count), price, async () => {
            const reply = await this.ask(RequestActivityWorldEndsTreasureBuy, { count });
            if (!reply) return;
            // Points and count change at once, while the goods wait for the end of the turn.
            this.updateView(reply);
            this.wheel.turn(reply.tlCmdGoods, TabActivityEndDayTreasure._isSkip);
        });
    }

    private async acceptAward(awardId: number): Promise<void> {
        const reply = await this.ask(RequestActivityWorldEndsTreasureAcceptAward, { awardId });
        if (!reply) return;
        // Uses the states in the reply, so the points and the wheel stay untouched.
        this.updateAwards(reply.tlCmdWorldEndsTreasureAwardStatus);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityEndDayTreasure = GameTabProxy.of(
    'ProxyTabActivityEndDayTreasure',
    TabActivityEndDayTreasure,
);
