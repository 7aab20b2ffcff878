/*
 * Shows the days of the card and which of them have been delivered; there is nothing to tap but
 * the purchase. The days and their goods come from the reference rows, so the list is filled even
 * before the card is bought. The server adds whether the card is in effect and which days have
 * come, and `askServer` stores the latter before it updates the list.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestRechargeWeekCardInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** Bought for money, it brings diamonds at seven midnights, without a tap. */
export class TabActivityWeekCard extends GameTab.of('ui://活动_周卡/组件_活动_周卡') {
    static override readonly __cname = 'TabActivityWeekCard';
    /** Days whose reward has come. */
    private received: readonly number[] = [];

    override init(): void {
        const { com } = this;
        const { ModelRecharge } = DI.ModelMgr;
        const days = DI.Ref.RefMgrrechargeWeekCard.getRefAll();
        // Counts the first goods of a day and leaves out others.
        const numberOf = ({ reward }: (typeof days)[number]): number => Number(reward[0]!.number);
        // The text for one day takes its number from the first row, while the total adds up the
        // rows: seven days of 100 would give 100 and 700.
        com.tm('文本_每日').setVar('number', numberOf(days[0]!)).flushVars();
        const total = days.reduce((sum, day) => sum + numberOf(day), 0);
        com.tm('文本_总计').setVar('days', days.length).setVar('total', total).flushVars();
        com.tm('list').initVirtualList(this, this.drawDay);
        // Of all that costs the same it is the one that the store doesn't list.
        const { value: key } = DI.Ref.RefMgrrechargeConfig.getRef('key', 'weekCardPayKey');
        // Several channels may share the key. One without `common` must exist, or there would be
        // no `id` to take out of the result.
        const { id } = DI.Ref.RefMgrpayChannel.getTlRef('key', key)!.find(({ common }) => !common)!;
        com.tm('按钮_购买').title = ModelRecharge.priceText(key);
        com.tm('按钮_购买').setClick(() => ModelRecharge.onPay(key, { fromType: 'common', id }), this);
        followPurchases(this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeWeekCardInfo, {}, how);
        // The list and the page stay as they were if the request fails.
        if (!reply) return false;
        const { effect, receiveRecord } = reply.cmdWeekCardInfo;
        // Must come before the list is updated, since `drawDay` reads it.
        this.received = receiveRecord;
        this.com.setSelectedPage('激活', effect ? '是' : '否');
        this.com.tm('list').update(DI.Ref.RefMgrrechargeWeekCard.getRefAll());
        return true;
    }

    private drawDay(_: number, card: Com<'ui://活动_周卡/组件_活动_周卡_天'>, row: RefRows['rechargeWeekCard']): void {
        const [{ resId, number }] = row.reward as [(typeof row.reward)[number]];
        card.tm('文本_天数').setVar('day', row.day).flushVars();
        card.tm('com_item').showTips = true;
        card.tm('com_item').updateByRefId(resId, number);
        // The record holds day numbers and not a count, so [1, 2] marks the rows with `day` 1 and
        // 2, wherever they stand.
        card.setSelectedPage('状态', this.received.includes(row.day) ? '已送达' : '未到');
    }
}

export const ProxyTabActivityWeekCard = GameTabProxy.of('ProxyTabActivityWeekCard', TabActivityWeekCard);
