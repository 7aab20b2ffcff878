/*
 * Shows the gifts of the day as rows that can be taken, are taken already, or lead to the recharge
 * window. Two values from the server decide this: what was paid today and which gift ids were
 * taken. `askServer` fetches both and `show` redraws the list, as it also does with the record
 * that comes back from `take`. A timer keeps the countdown to the next day going, and the change
 * of day closes the whole window.
 */
import { FW } from '#framework/FW';
import { FWEventType } from '#framework/event/FWEventType';
import type { Com } from '#platform/ui/Com';
import type { UIProxy } from '#framework/layer/UIProxy';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestRechargeDailyInfo, RequestRechargeDailyReward } from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { stretchRow } from '#app/game/uiBase/stretchRow';
import { TimeUtil } from '#app/utils/TimeUtil';

type Gift = RefRows['dailyGift'];

const HEIGHT = 264;

/** Gifts for what the player pays within the day, and one for nothing. */
export class TabActivityDailyGift extends GameTab.of('ui://活动_每日礼包/组件_活动_每日礼包') {
    static override readonly __cname = 'TabActivityDailyGift';
    private accumulMoney = 0;
    private taken: readonly number[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawGift);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        // Fills in the countdown now instead of leaving it to the first tick.
        this.updateDelay();
        followPurchases(this);
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.onNextDay);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeDailyInfo, {}, how);
        if (!reply) return false;
        // Has to be set before `show`, because the rows drawn there compare it with their price.
        this.accumulMoney = reply.accumulMoney;
        this.com.tm('文本_今日').setVar('money', reply.accumulMoney).flushVars();
        this.show(reply.recordReceive);
        return true;
    }

    /** The free one stands first. */
    private show(taken: readonly number[]): void {
        this.taken = taken;
        // `toSorted` works on a copy, so the shared reference rows keep their order.
        this.com.tm('list').update(DI.Ref.RefMgrdailyGift.getRefAll().toSorted((a, b) => a.money - b.money));
    }

    private drawGift(_: number, row: Com<'ui://活动_每日礼包/组件_活动_每日礼包_行'>, gift: Gift): void {
        const { id, money, name, rewards } = gift;
        const isTaken = this.taken.includes(id);
        // With 6 paid, gifts at 0 and 6 can be taken and a dearer one can't. A gift at 0 passes
        // even when nothing was paid.
        const canTake = !isTaken && this.accumulMoney >= money;
        stretchRow(this.com.tm('list'), row, HEIGHT);
        row.tm('文本_名称').text = name;
        row.tm('文本_进度').setVar('has', this.accumulMoney).setVar('need', money).flushVars();
        // Taken comes first: such a gift would otherwise fall through to the recharge page, as
        // `canTake` is false for it too.
        row.setSelectedPage('状态', isTaken ? '已领取' : canTake ? '领取' : '充值');
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('列表_奖励'), rewards);
        // The handler keeps the `canTake` of this drawing, so a row must be redrawn when the
        // payment or the record changes.
        row.tm('按钮_领取').setClick(() => this.take(gift, canTake), this);
        row.tm('按钮_充值').setClick(() => DI.CtrlMgr.CtrlRecharge.openLayerRecharge(), this);
    }

    private async take({ id }: Gift, canTake: boolean): Promise<void> {
        // Gives false without a request if the gift can't be taken, and an empty reply if the
        // request fails; both end on the next line with the list as it was.
        const reply = canTake && (await this.ask(RequestRechargeDailyReward, { refId: id }));
        if (!reply) return;
        this.show(reply.recordReceive);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    private updateDelay(): void {
        const left = TimeUtil.getNextDay12(TimeUtil.now()) - TimeUtil.now();
        // Rounded up, so 1500 ms left read as 2 seconds and zero appears only when the time is
        // really over.
        this.com
            .tm('文本_倒计时')
            .setVar('time', TimeUtil.timeSec2HMSStr(Math.ceil(left / 1000)))
            .flushVars();
    }

    /** What was earned has come by itself. */
    private onNextDay(): void {
        DI.showTip(FW.G_W('新的一天，每日礼包已换新'));
        // Unloads the proxy of the parent, so the window goes with its other tabs and not just
        // this one.
        (this.parent.proxy as UIProxy).unload();
    }
}

export const ProxyTabActivityDailyGift = GameTabProxy.of('ProxyTabActivityDailyGift', TabActivityDailyGift);
