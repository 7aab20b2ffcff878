/*
 * Leads the player from paying, through activating, to collecting the rewards of the card. `init`
 * writes the fixed texts and goods and binds the buttons, of which recharging and activating have
 * two each. The state comes from the server: `askServer` and `take` both pass its card info to
 * `show`, which picks the pages and sets the progress. Activation and daily reward share `take`,
 * as their replies have the same shape.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdGoods, CmdPermanentCardInfo } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestRechargePermanentCardActive,
    RequestRechargePermanentCardInfo,
    RequestRechargePermanentCardReward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/**
 * Indexed by the server's `status`: 0 is still paying, 1 can be activated, 2 is active. The order
 * must therefore stay as it is.
 */
const PAGES = ['充值中', '可激活', '已激活'] as const;

/** Activated for nothing by whoever has paid enough in all, it brings something each day for good. */
export class TabActivityPermanentCard extends GameTab.of('ui://活动_永久卡/组件_活动_永久卡') {
    static override readonly __cname = 'TabActivityPermanentCard';

    override init(): void {
        const { com } = this;
        const { RefMgrrechargeConfig } = DI.Ref;
        const { CtrlCommon, CtrlRecharge } = DI.CtrlMgr;
        // The same threshold is the goal of the progress bars in `show`.
        const total = StringUtil.format(FW.G_W('{0}元'), this.threshold);
        com.tm('文本_累计充值').setVar('total', total).flushVars();
        const { value: days } = RefMgrrechargeConfig.getRef('key', 'permanentCardPreMaxDay');
        com.tm('文本_保留').setVar('days', days).flushVars();
        CtrlCommon.setRewardList(
            com.tm('active_list'),
            RefMgrrechargeConfig.getRef('key', 'permanentCardReward').value,
        );
        CtrlCommon.setRewardList(
            com.tm('reward_list'),
            RefMgrrechargeConfig.getRef('key', 'permanentCardDailyReward').value,
        );
        // One below the goods, and one beside them.
        for (const name of ['按钮_充值', 'btn_gotoCharge'] as const) {
            com.tm(name).setClick(() => CtrlRecharge.openLayerRecharge(), this);
        }
        for (const name of ['按钮_激活', 'btn_activateAgain'] as const) {
            // `take` gets the request class itself and leaves it to `ask` to send it, so one
            // method serves both kinds of button.
            com.tm(name).setClick(() => this.take(RequestRechargePermanentCardActive), this);
        }
        com.tm('按钮_领取').setClick(() => this.take(RequestRechargePermanentCardReward), this);
        followPurchases(this);
    }

    private get threshold(): number {
        return DI.Ref.RefMgrrechargeConfig.getRef('key', 'permanentCardRecharge').value;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestRechargePermanentCardInfo, {}, how);
        // A failed request leaves the tab unchanged and is reported as false.
        if (reply) this.show(reply.cmdPermanentCardInfo);
        return !!reply;
    }

    private show({ status, accumulMoney, canReceiveDays }: CmdPermanentCardInfo): void {
        const { com, threshold } = this;
        // A status beyond the list is shown as active instead of leaving the page undefined.
        com.setSelectedPage('状态', PAGES[status] ?? '已激活');
        // A number of days, not a flag: 0 means that nothing waits, and 3 shows the page with
        // goods and the number 3 below.
        com.setSelectedPage('领取', canReceiveDays ? '有' : '无');
        com.tm('文本_天数').setVar('days', canReceiveDays).flushVars();
        // The progress appears in two places of the layout, and both have to be kept equal.
        for (const name of ['文本_进度', '文本_进度2'] as const) {
            com.tm(name).setVar('has', accumulMoney).setVar('total', threshold).flushVars();
        }
        for (const name of ['progress_activate', 'progress_activate2'] as const) {
            // The sum paid goes in as it is, so it may be greater than `max` once the player has
            // paid more than needed.
            Object.assign(com.tm(name), { max: threshold, value: accumulMoney });
            // The bar's own title is hidden because the texts above already give both numbers.
            com.tm(name).tm('title').visible = false;
        }
    }

    /** The card's first goods, or those of all days that wait. */
    private async take(
        Request: typeof RequestRechargePermanentCardActive | typeof RequestRechargePermanentCardReward,
    ): Promise<void> {
        // The written type joins the two possible replies into the part they share, which is what
        // the lines below use.
        const reply: { cmdPermanentCardInfo: CmdPermanentCardInfo; tlCmdGoods: CmdGoods[] } | null =
            await this.ask(Request);
        if (!reply) return;
        this.show(reply.cmdPermanentCardInfo);
        // Comes after `show`, so the tab behind the reward window is already up to date.
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const ProxyTabActivityPermanentCard = GameTabProxy.of('ProxyTabActivityPermanentCard', TabActivityPermanentCard);
