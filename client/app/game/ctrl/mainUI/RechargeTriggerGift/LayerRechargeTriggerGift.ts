/*
 * Shows one gift at a time out of the list that `CtrlRechargeTriggerGift` holds; the window itself
 * keeps only a page number. `askServer` hands the reply to that controller, which sorts it, and
 * then chooses the page anew. `updateView` draws the gift of the page, while a timer renews only
 * the countdown. A click on the main button buys the gift, takes it or leads to the recharge
 * window, depending on its row and the diamonds gathered.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { CmdRechargeTriggerGiftActiveBroMsg, CmdTriggerGiftInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestRechargeTriggerGiftInfo,
    RequestRechargeTriggerGiftReceive,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { priceOf } from '#app/game/model/recharge/payRules';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';

interface Params {
    /** The gift for which the window opens. */
    firstPageInfo?: CmdRechargeTriggerGiftActiveBroMsg | undefined;
}

/** A gift for a short time, bought or earned by other purchases, and the way to the next one. */
export class LayerRechargeTriggerGift extends GameLayer.of('ui://限时礼包/组件_限时礼包')<Params> {
    static override readonly __cname = 'LayerRechargeTriggerGift';
    /**
     * Index into `gifts`, which can be replaced by a shorter list at any reply; `askServer`
     * therefore brings it back into range.
     */
    private _page = 0;
    private _firstPageInfo: CmdRechargeTriggerGiftActiveBroMsg | undefined;

    override init({ firstPageInfo }: Params): void {
        const { com } = this;
        this._firstPageInfo = firstPageInfo;
        com.tm('按钮_左').setClick(() => this.turn(-1), this);
        com.tm('按钮_右').setClick(() => this.turn(1), this);
        com.tm('按钮_关闭').setClick(this.unload, this);
        com.tm('按钮_支付').setClick(this.onClickPay, this);
        this.toolSet.addTimer(1000, this.updateDelay, this);
        followPurchases(this);
        // Draws what the controller already knows; with no list yet `updateView` does nothing.
        this.updateView();
    }

    /** Another one has come. */
    override refreshUI(): void {
        // `openTriggerGift` calls this without arguments when `load` returns nothing truthy, so
        // the gift to show is read from the proxy.
        this._firstPageInfo = this.proxy.initParams.firstPageInfo;
        void this.askAnew('quietly');
    }

    private get gifts(): readonly CmdTriggerGiftInfo[] {
        return DI.CtrlMgr.CtrlRechargeTriggerGift.giftIdList ?? [];
    }
    private get shown(): CmdTriggerGiftInfo | undefined {
        return this.gifts[this._page];
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargeTriggerGiftInfo, {}, how);
        if (!reply) return false;
        DI.CtrlMgr.CtrlRechargeTriggerGift.show(reply.tlCmdTriggerGiftInfo);
        const { gifts } = this;
        // The last gift is gone: the window closes, yet the request itself succeeded, hence
        // `true`.
        if (!gifts.length) {
            this.unload();
            return true;
        }
        const first = this._firstPageInfo?.cmdTriggerGiftInfo.id;
        // The gift of the message wins, even if it has ended; without one, the first gift still
        // running is taken. If neither is found the page stays, cut to the list: page 2 of a list
        // that shrank to two gifts becomes page 1.
        const page = gifts.findIndex(({ id, endTime }) => (first ? id === first : endTime > TimeUtil.now()));
        if (page >= 0) this._page = page;
        this._page = Math.min(this._page, gifts.length - 1);
        this.updateView();
        return true;
    }

    private turn(by: number): void {
        const { length } = this.gifts;
        // Adding `length` keeps the sum from going negative: from page 0 of 3 to the left gives (0
        // - 1 + 3) % 3 = 2. An empty list is left out, as a remainder by 0 would be `NaN`.
        if (length) this._page = (this._page + by + length) % length;
        this.updateView();
    }

    private updateView(): void {
        const { com, shown } = this;
        if (!shown) return;
        // Marks the whole list as seen, not just the page on show, so `getNumber` then counts only
        // gifts that are earned and wait to be taken.
        DI.CtrlMgr.CtrlRechargeTriggerGift.see();
        const { earning, icon, payChannelKey, recharegeDiamond, rewards } = DI.CtrlMgr.CtrlRechargeTriggerGift.rowOf(
            shown.id,
        );
        const { activityDiamond = 0 } = shown;
        com.setSelectedPage('多个', this.gifts.length > 1 ? '是' : '否');
        com.setSelectedPage('类型', recharegeDiamond ? '新' : '旧');
        com.setSelectedPage('按钮', activityDiamond >= recharegeDiamond ? '领取' : '充值');
        com.tm('bg').url = ResourceMgr.handlePath(icon);
        com.tm('文本_收益').setVar('number', Math.ceil(earning)).flushVars();
        com.tm('文本_价格').setVar('number', priceOf(payChannelKey)).flushVars();
        com.tm('文本_充值').setVar('max', recharegeDiamond).setVar('value', activityDiamond).flushVars();
        com.tm('bar').max = recharegeDiamond;
        com.tm('bar').value = activityDiamond;
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('list'), rewards);
        this.updateDelay();
    }

    private updateDelay(): void {
        // Rounded up, so 59,200 ms show as 60 seconds and 0 appears only once the time is over. A
        // missing gift counts as ended.
        const left = Math.max(Math.ceil(((this.shown?.endTime ?? 0) - TimeUtil.now()) / 1000), 0);
        this.com.tm('文本_倒计时').setVar('time', TimeUtil.timeSec2HMSStr2(left)).flushVars();
    }

    private onClickPay(): void {
        const { shown } = this;
        if (!shown) return;
        // The timer doesn't redraw the button when a gift ends, so the end is checked at the
        // click.
        if (shown.endTime <= TimeUtil.now()) {
            DI.showTip(FW.G_W('礼包已过期'));
            void this.askAnew();
            return;
        }
        const { payChannelKey, recharegeDiamond } = DI.CtrlMgr.CtrlRechargeTriggerGift.rowOf(shown.id);
        // A row without `recharegeDiamond` is bought directly. Otherwise the gathered diamonds
        // decide: with 300 of 500 the recharge window opens, with 500 the gift is taken.
        if (!recharegeDiamond) {
            DI.ModelMgr.ModelRecharge.onPay(payChannelKey, { fromType: 'triggerGift', id: shown.id });
        } else if ((shown.activityDiamond ?? 0) >= recharegeDiamond) void this.take(shown.id);
        else DI.CtrlMgr.CtrlRecharge.openLayerRecharge();
    }

    private async take(resId: number): Promise<void> {
        const reply = await this.ask(RequestRechargeTriggerGiftReceive, { resId });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Asks again so that the list and the page follow what the server still offers after the
        // gift was taken.
        void this.askAnew();
    }
}

export const ProxyRechargeTriggerGift = GameLayerProxy.of('ProxyRechargeTriggerGift', LayerRechargeTriggerGift);
