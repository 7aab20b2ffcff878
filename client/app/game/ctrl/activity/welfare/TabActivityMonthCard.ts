/*
 * Sells a card and hands out its daily reward. `init` fills in what the configuration fixes:
 * amounts, total and price. What changes comes from the server as one card info, which `show`
 * turns into pages of the layout, both after `askServer` and after a reward was taken. The page
 * '领取' also serves as state, since `take` reads it back to decide whether to send a request.
 */
import { FW } from '#framework/FW';
import type { CmdMonthCardInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestRechargeMonthCardInfo,
    RequestRechargeMonthCardReward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** From so few days on the card can be renewed. */
const ENDING = 3;

/** Bought for money, it brings diamonds at once and on each of its days. */
export class TabActivityMonthCard extends GameTab.of('ui://活动_超值月卡/组件_活动_超值月卡') {
    static override readonly __cname = 'TabActivityMonthCard';
    /**
     * Days left by the last reply, kept for the tip in `take`.
     */
    private days = 0;

    override init(): void {
        const { com } = this;
        const { RefMgrrechargeConfig } = DI.Ref;
        const [atOnce] = RefMgrrechargeConfig.getRef('key', 'monthCardReward').value;
        // Read by position: the diamonds have to stand first in the configured list and the box
        // second.
        const [diamonds, box] = RefMgrrechargeConfig.getRef('key', 'monthCardDailyReward').value;
        const { value: days } = RefMgrrechargeConfig.getRef('key', 'monthCardDays');
        com.tm('文本_激活立即领取_2').setVar('number', atOnce!.number).flushVars();
        com.tm('文本_每日领取').setVar('number', diamonds!.number).flushVars();
        com.tm('文本_每日领取1').setVar('number', diamonds!.number).flushVars();
        for (const name of ['文本_每日领取2', '文本_每日领取3'] as const) {
            com.tm(name).setVar('name', DI.Ref.getRefNameById(box!.resId)).setVar('num', box!.number).flushVars();
        }
        // Diamonds alone, without the box: 300 at once and 100 on each of 30 days would give 300 +
        // 30 * 100 = 3300. `Number` makes sure that `+` adds and doesn't join text.
        const total = Number(atOnce!.number) + days * Number(diamonds!.number);
        com.tm('文本_总计').setVar('days', days).setVar('total', total).flushVars();
        com.tm('com_item1').showTips = com.tm('com_item2').showTips = true;
        com.tm('com_item1').updateByRefId(diamonds!.resId, diamonds!.number);
        com.tm('com_item2').updateByRefId(box!.resId, box!.number);

        com.tm('按钮_领取').setClick(() => this.take(), this);
        com.tm('按钮_购买').title = DI.ModelMgr.ModelRecharge.priceText(this.payKey);
        for (const name of ['按钮_购买', '按钮_续期'] as const) com.tm(name).setClick(this.buy, this);
        followPurchases(this);
    }

    private get payKey(): string {
        return DI.Ref.RefMgrrechargeConfig.getRef('key', 'monthCardPayKey').value;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeMonthCardInfo, {}, how);
        // Without a reply the tab keeps what it showed before, and the caller gets false.
        if (reply) this.show(reply.cmdMonthCardInfo);
        return !!reply;
    }

    private show({ effect, canReceive, days }: CmdMonthCardInfo): void {
        const { com } = this;
        this.days = days;
        com.setSelectedPage('激活', effect ? '是' : '否');
        // The page tells whether today's reward has been taken, so it is the reverse of
        // `canReceive`. Swapping the two would make `take` refuse a waiting reward.
        com.setSelectedPage('领取', canReceive ? '否' : '是');
        // 3, 2, 1 and also 0 days count as renewable; 4 do not.
        com.setSelectedPage('可续费', days <= ENDING ? '是' : '否');
        com.tm('文本_剩余天数').setVar('day', days).flushVars();
    }

    private async take(): Promise<void> {
        // Nothing left to take, so a tip replaces the request. With more than one day left it
        // points to tomorrow; with 1 it says that the card ends today.
        if (this.com.getSelectedPage('领取') === '是') {
            return DI.showTip(FW.G_W(this.days > 1 ? '今日奖励已领取，明天再来' : '今日奖励已领取，月卡今天到期'));
        }
        const reply = await this.ask(RequestRechargeMonthCardReward);
        if (!reply) return;
        // The reply carries the new card info, so the page changes without asking again.
        this.show(reply.cmdMonthCardInfo);
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    private buy(): void {
        // Several pay channels can share the key, and the last of them is meant. There must be at
        // least one, as nothing here handles an empty result.
        const { id } = DI.Ref.RefMgrpayChannel.getTlRef('key', this.payKey)!.at(-1)!;
        DI.ModelMgr.ModelRecharge.onPay(this.payKey, { fromType: 'monthCard', id });
    }
}

export const ProxyTabActivityMonthCard = GameTabProxy.of('ProxyTabActivityMonthCard', TabActivityMonthCard);
