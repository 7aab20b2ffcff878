/*
 * Shows how far the paid sum has come through the recharge tiers, what the tier in question
 * brings, and the diamonds waiting at midnight. The data lives in ModelRecharge.rfData, not in the
 * layer: the first request and both kinds of claim renew it, and show then either redraws from it
 * or closes the window. A timer redraws the countdown alone each second. Anything reading info
 * needs rfData to be there, which holds after a successful request.
 */
import { FW } from '#framework/FW';
import type { CmdGoods, CmdRechargeFirstInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestRechargeFirstFinishReward,
    RequestRechargeFirstReward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

type Tier = RefRows['rechargeFirst'];

/** By the state of the great reward, and how the main button looks. */
const TIMES = ['没到', '到了', '已领取'] as const;
/**
 * The keys are also the page names of the main button; updateView sets the page and onClickMain
 * reads it back to decide what a tap does, so both must change together.
 */
const TITLES = { 充值: '去充值', 领取: '领取', 已达上限: '已达上限' };
/** Below each of these the sum takes a digit more. */
const DIGITS = { 10: '1', 100: '2', 1000: '3' } as const;

/**
 * Only the first entry of the reward counts, and the list must not be empty.
 */
const diamondsOf = ({ rewardDiamond }: Tier): number => Number(rewardDiamond[0]!.number);

/** The first yuan bring most: goods for each of six tiers, and at midnight the diamonds of the highest one. */
export class LayerFirstRechargeAct extends GameLayer.of('ui://首充/组件_首充') {
    static override readonly __cname = 'LayerFirstRechargeAct';

    override init(): void {
        const { com } = this;
        com.tm('按钮_确认充值').setClick(this.onClickMain, this);
        com.tm('按钮_大奖').setClick(this.onClickFinish, this);
        // The timer starts before the server has answered, which is why updateTime checks for data
        // first.
        this.toolSet.addTimer(1000, this.updateTime, this);
        followPurchases(this);
        com.toCenter();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const isThere = await DI.ModelMgr.ModelRecharge.requestFirstRecharge(how);
        if (isThere) this.show();
        return isThere;
    }

    /** The window goes with the last reward, and the main screen's button with it. */
    private show(): void {
        // True means that something is still to be had; only when nothing is left does the window
        // close.
        if (DI.ModelMgr.ModelRecharge.checkGetAllForRF()) return this.updateView();
        this.unload();
        DI.DIEvent.dispatchEvent(DIEventType.removeFirstRechargeIcon);
    }

    private get info(): CmdRechargeFirstInfo {
        return DI.ModelMgr.ModelRecharge.rfData!.cmdRechargeFirstInfo;
    }

    private updateView(): void {
        const { com } = this;
        const { id, accumulMoney, finishRewardStatus, grade } = this.info;
        const tiers = DI.Ref.RefMgrrechargeFirst.getRefAll();
        // Both searches rely on the tiers standing in rising order. With steps of 6, 30 and 98 and
        // 40 paid, reached is the 30 and next the 98; below 6 there is no reached, from 98 on no
        // next.
        const reached = tiers.findLast(({ recharegeNumber }) => recharegeNumber <= accumulMoney);
        const next = tiers.find(({ recharegeNumber }) => recharegeNumber > accumulMoney);
        // A tier waiting to be taken comes before the next one to reach, and the last tier stands
        // in when neither exists. A set id therefore always goes with the page for taking.
        const shown = tiers.find((tier) => tier.id === id) ?? next ?? tiers.at(-1)!;

        // An earlier drawing may have left the animation looping, so it is stopped first and
        // started again, without end, only while the great reward waits.
        com.tmt('t0').stop();
        com.setSelectedPage('时间', TIMES[finishRewardStatus]!);
        if (TIMES[finishRewardStatus] === '到了') com.tmt('t0').play(undefined, -1);
        this.showDiamonds(reached ?? tiers[0]!, Number(grade));
        // A tier that waits to be taken is already paid for, so the difference would be negative
        // without the lower bound of 0.
        this.showTitle(shown, Math.max(shown.recharegeNumber - accumulMoney, 0));
        com.tm('文本_累计充值').setVar('pay', accumulMoney).setVar('total', shown.recharegeNumber).flushVars();
        const page = id ? '领取' : next ? '充值' : '已达上限';
        com.setSelectedPage('按钮', page);
        com.tm('按钮_确认充值').title = FW.G_W(TITLES[page]);
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), shown.rewards);
        this.updateTime();
    }

    /** What the highest tier brings, less what came for an earlier one; all of it once that is paid. */
    private showDiamonds(reached: Tier, grade: number): void {
        const [{ resId }] = reached.rewardDiamond as [Tier['rewardDiamond'][number]];
        const paid = DI.Ref.RefMgrrechargeFirst.getRef('id', grade);
        const item = this.com.tm('com_item');
        item.showTips = true;
        // With 500 diamonds for the reached tier and 200 already paid for an earlier one it shows
        // 300. If the paid tier is the reached one, the full 500 stay instead of 0, and a grade
        // without a row takes nothing off.
        item.updateByRefId(resId, diamondsOf(reached) - (paid && paid !== reached ? diamondsOf(paid) : 0));
    }

    private showTitle(shown: Tier, missing: number): void {
        const title = this.com.tm('组件_文字标题');
        const isFirst = shown.id === 1;
        // Integer keys are walked in rising order, so the first limit above the sum wins: 45 is
        // not below 10 but below 100, which gives two digits. From 1000 on nothing is found and
        // the page stays as it was.
        const digits = Object.entries(DIGITS).find(([most]) => missing < Number(most))?.[1];
        title.setSelectedPage('c1', isFirst ? '首充' : '再充');
        if (digits) title.setSelectedPage('数字位', digits);
        title.tm('money_imgfont').text = String(isFirst ? shown.recharegeNumber : missing);
        title.tm('reward_imgfont').text = `${diamondsOf(shown)}+`;
    }

    /** The server's answer follows at midnight. */
    private updateTime(): void {
        if (!DI.ModelMgr.ModelRecharge.rfData) return;
        // Rounded up, so 1500 ms left read as 2 seconds and 0 appears only when the time is really
        // over; after that it stays at 0.
        const left = Math.max(Math.ceil((this.info.endTime - TimeUtil.now()) / 1000), 0);
        this.com.tm('文本_倒计时').setVar('time', TimeUtil.timeSec2HMSStr2(left)).flushVars();
    }

    private async onClickMain(): Promise<void> {
        const page = this.com.getSelectedPage('按钮');
        if (page === '充值') return DI.CtrlMgr.CtrlRecharge.openLayerRecharge();
        if (page !== '领取') return DI.showTip(FW.G_W('已达最高档'));
        // The info id names the tier that waits, and this page is shown only while that id is set.
        this.take(await this.ask(RequestRechargeFirstReward, { resId: this.info.id }));
    }

    private async onClickFinish(): Promise<void> {
        const { accumulMoney, finishRewardStatus } = this.info;
        const { recharegeNumber } = DI.Ref.RefMgrrechargeFirst.getRefAll()[0]!;
        // Whoever has not reached even the first tier gets a hint; past it, a tap before the
        // reward is due or after it was taken does nothing.
        if (accumulMoney < recharegeNumber) return DI.showTip(FW.G_W('您条件未达标'));
        if (TIMES[finishRewardStatus] === '到了') this.take(await this.ask(RequestRechargeFirstFinishReward));
    }

    private take(reply: { cmdRechargeFirstInfo: CmdRechargeFirstInfo; tlCmdGoods: CmdGoods[] } | null): void {
        if (!reply) return;
        // The model must have the new info before show runs, since show decides from it whether to
        // redraw or close. A failed request leaves model and window untouched.
        DI.ModelMgr.ModelRecharge.rfData = { cmdRechargeFirstInfo: reply.cmdRechargeFirstInfo };
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        this.show();
    }
}

export const FirstRechargeAct = GameLayerProxy.of('FirstRechargeAct', LayerFirstRechargeAct);
