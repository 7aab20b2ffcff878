/*
 * Lists one pack for each chain that the server reports and sells it through the pay channel of
 * its reference row. `askServer` puts the packs into a fixed order and keeps them in `gifts`,
 * which feeds both the list and the timer. The timer rewrites just the countdown texts, so a row
 * need not be drawn anew each second.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Com } from '#platform/ui/Com';
import type { CmdValueGiftInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestRechargeValueGiftInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

/** The chains of packs, in their order. */
const GIFT_TYPES = [1, 2, 3, 4, 5, 101, 102, 103, 104];

/** Packs for money, in chains: once one is bought the next, dearer one takes its place. Some chains begin anew after some days. */
export class TabActivitySuper extends GameTab.of('ui://活动_超值礼包/组件_活动_超值礼包') {
    static override readonly __cname = 'TabActivitySuper';
    /**
     * In the order of the list's rows: `updateDelay` uses a position here as the index of the row.
     */
    private gifts: readonly CmdValueGiftInfo[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawGift);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        followPurchases(this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeValueGiftInfo, {}, how);
        if (!reply) return false;
        const { tlCmdValueGiftInfo } = reply;
        // The order comes from `GIFT_TYPES`, not from the reply: types 101 and 2 arrive as 2, 101.
        // A chain missing from the reply yields an empty array, which `flatMap` drops, so no gap
        // is left. A type that isn't in the list is not shown.
        this.gifts = GIFT_TYPES.flatMap((type) => tlCmdValueGiftInfo.find((gift) => gift.type === type) ?? []);
        this.com.tm('list').update(this.gifts);
        return true;
    }

    private drawGift(_: number, row: Com<'ui://活动_超值礼包/组件_活动_超值礼包_行'>, gift: CmdValueGiftInfo): void {
        const { id, name, icon, infos, ratio, reward, payChannelKey } = DI.Ref.RefMgrrechargeValueGift.getRef(
            'id',
            gift.id,
        )!;
        const { ModelRecharge } = DI.ModelMgr;
        // A `number` of 0 means that nothing is left to buy.
        row.setSelectedPage('售罄', gift.number ? '否' : '是');
        row.setSelectedPage('限时', gift.endTime ? '是' : '否');
        row.tm('icon').url = ResourceMgr.handlePath(icon);
        row.tm('文本_名称').text = name;
        row.tm('文本_价值').text = infos.split('|')[0]!;
        row.tm('文本_超值').setVar('ratio', ratio).flushVars();
        // No end time means no limit; the page '限时' is off then and the countdown text is left
        // alone.
        if (gift.endTime) this.showTimeLeft(row, gift.endTime);
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('列表_奖励'), reward);
        row.tm('按钮_购买').title = ModelRecharge.priceText(payChannelKey);
        // The pack's own `id` goes along with the payment, as the channel key by itself doesn't
        // say which pack is meant.
        row.tm('按钮_购买').setClick(() => ModelRecharge.onPay(payChannelKey, { fromType: 'valueGift', id }), this);
    }

    private showTimeLeft(row: Com<'ui://活动_超值礼包/组件_活动_超值礼包_行'>, endTime: number): void {
        // Milliseconds become seconds, rounded up: 1500 give 2. Once the end has passed, it stays
        // at 0 and doesn't turn negative.
        const left = Math.max(Math.ceil((endTime - TimeUtil.now()) / 1000), 0);
        row.tm('文本_倒计时').setVar('time', TimeUtil.timeSec2HMSStr2(left)).flushVars();
    }

    /** Each second: what is left. Chains begin anew at midnight, when the server is asked again. */
    private updateDelay(): void {
        const list = this.com.tm('list');
        this.gifts.forEach(({ endTime }, index) => {
            // Gives nothing for a pack without an end or when the list has no row for the index;
            // both are skipped.
            const row = endTime && list.itemOf(index);
            if (row) this.showTimeLeft(row, endTime);
        });
    }
}

export const ProxyTabActivitySuper = GameTabProxy.of('ProxyTabActivitySuper', TabActivitySuper);
