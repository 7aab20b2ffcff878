/*
 * Runs a wheel whose draws are earned by recharging. `askServer` brings the sum recharged, the
 * draws made, the chosen prizes and the states of the rewards, and redraws the tab from them. A
 * draw starts the wheel and then asks the server again for the new figures. The prizes are chosen
 * in a panel of the parent window, whose reply makes the tab refresh.
 */
import type { UIProxy } from '#framework/layer/UIProxy';
import { DI } from '#app/controller/DI';
import {
    RequestEndTreasureDraw,
    RequestEndTreasureIndex,
    RequestEndTreasureReward,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { FW } from '#framework/FW';
import { drawSteps } from './drawSteps';
import { TreasureRewardChoose } from './PanelTreasureRewardChoose';
import { TreasureRewardGerHistory } from './PanelTreasureRewardGerHistory';
import { TreasureWheel } from './TreasureWheel';

/** Purchases bring draws at a wheel, whose prizes the player chooses. */
export class TabActivityTreasure extends GameTab.of('ui://活动_末日宝藏/组件_末日宝藏') {
    static override readonly __cname = 'TabActivityTreasure';
    /** The player doesn't want to see the wheel turn. */
    private static _isSkip = false;
    private wheel!: TreasureWheel;
    /**
     * Ids of the prizes on the wheel, handed to the choice panel as its starting state.
     */
    private chosen: readonly number[] = [];
    /**
     * Draws still left, while `drawTimes` counts those already made and drives the reward steps.
     */
    private times = 0;
    private drawTimes = 0;

    override init(): void {
        const { com } = this;
        const window = this.parent.proxy as UIProxy;
        this.wheel = new TreasureWheel(com.tm('组件_转盘'));
        com.tm('btn_skip').selected = TabActivityTreasure._isSkip;
        com.tm('btn_skip').setClick(() => {
            TabActivityTreasure._isSkip = com.tm('btn_skip').selected;
        }, this);
        com.tm('btn_ok').setClick(this.onClickStart, this);
        com.tm('按钮_选择奖励').setClick(() => window.addPanel(TreasureRewardChoose, this.chosen), this);
        com.tm('按钮_抽奖记录').setClick(() => window.addPanel(TreasureRewardGerHistory), this);
        com.tm('按钮_充值').setClick(openStore, this);
        com.tm('文本_充值').setVar('num', this.price).flushVars();
        followRun(this, 'endTreasure', com.tm('文本_时间'));
        followPurchases(this);
        // The choice panel sends this request, and the tab hears the reply too, so the wheel gets
        // the new prizes.
        DI.Net.addEvent('CmdEndTreasureChoiceRspMsg', this, () => void this.askAnew('quietly'));
    }

    /**
     * Closing during a turn stops the timer and still shows the goods that were won.
     */
    override release(): void {
        this.wheel.end();
    }

    /**
     * The recharge that earns one draw, read from the config.
     */
    private get price(): number {
        return DI.Ref.RefMgrshopConfig.getRef('key', 'endTreasureDrawPrice').value;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestEndTreasureIndex, {}, how);
        if (!reply) return false;
        const { rechargeSum, drawTimes, tlResId, tlCmdEndTreasureState } = reply;
        this.drawTimes = drawTimes;
        // Only full prices count: with a price of 100, a sum of 350 and 2 draws made, floor(3.5) -
        // 2 leaves 1.
        this.times = Math.floor(rechargeSum / this.price) - drawTimes;
        this.chosen = tlResId;
        // While the hand turns, the old prizes stay, since its goal was worked out from them. Each
        // id must be in the table.
        if (!this.wheel.isTurning) this.wheel.show(tlResId.map((id) => DI.Ref.RefMgrendTreasure.getRef('id', id)!));
        this.com.tm('文本_次数').setVar('num', this.times).flushVars();
        this.com.tm('文本_累计').setVar('num', drawTimes).flushVars();
        this.updateRewardBar(tlCmdEndTreasureState);
        return true;
    }

    private updateRewardBar(states: readonly { resId: number; status: number }[]): void {
        // A season without rows gives an empty list of steps.
        const rows = DI.Ref.RefMgrendTreasureReward.getTlRef('season', DI.ModelMgr.ModelServer.seasonOfRows) ?? [];
        const isTaken = (id: number): boolean => states.some(({ resId, status }) => resId === id && status === 1);
        drawSteps(this.com, rows, this.drawTimes, isTaken, (id) => this.getTreasureReward(id));
    }

    private async onClickStart(): Promise<void> {
        if (this.wheel.isTurning) return;
        // Checked against the last reply, so no request is sent when no draw is left.
        if (this.times < 1) return DI.showTip(FW.G_W('抽奖次数不足，充值后获得'));
        const reply = await this.ask(RequestEndTreasureDraw, {});
        if (!reply) return;
        // Comes before the refresh: a running turn sets `isTurning`, and `askServer` then leaves
        // the wheel alone and updates only the figures.
        this.wheel.turn(reply.tlCmdGoods, TabActivityTreasure._isSkip);
        await this.askAnew('quietly');
    }

    private async getTreasureReward(id: number): Promise<void> {
        const reply = await this.ask(RequestEndTreasureReward, { id });
        if (!reply) return;
        // The reply holds the new states, and `drawTimes` hasn't changed, so redrawing the steps
        // is enough.
        this.updateRewardBar(reply.tlCmdEndTreasureState);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityTreasure = GameTabProxy.of('ProxyTabActivityTreasure', TabActivityTreasure);
