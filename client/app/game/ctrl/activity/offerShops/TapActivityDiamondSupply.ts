/*
 * Opens diamond boxes one by one as the player's recharge reaches their thresholds. `updateView`
 * merges news into `info`, finds the current box through `tier` and sets the page 状态, which
 * `onClick` reads to choose between the store and opening. While a box opens, `isOpening` blocks
 * further taps, and the new record is held back until the animation is over.
 */
import { FW } from '#framework/FW';
import type { CmdActivityDiamondSupplyInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestActivityDiamondSupplyInfo,
    RequestActivityDiamondSupplyReward,
} from '#app/generated/requestMsg/RequestActivityMsg';
import { openStore } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** Milliseconds for which a box opens. */
const OPENING = 3800;

/** Boxes with diamonds for those that were bought, one after the other. No window lists the tab. */
export class TapActivityDiamondSupply extends GameTab.of('ui://活动_钻石补给/组件_活动_钻石补给') {
    static override readonly __cname = 'TapActivityDiamondSupply';
    private info: CmdActivityDiamondSupplyInfoRspMsg = { period: 0, rechargeDiamond: 0, recordReceive: [], endTime: 0 };
    private isOpening = false;

    override init(): void {
        this.com.tm('diamon_btn').setClick(this.onClick, this);
        this.com.tmt('t1').play(undefined, -1);
        followRun(this, 'diamondSupply', this.com.tm('文本_时间'));
        followPurchases(this);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestActivityDiamondSupplyInfo, {}, how);
        if (info) this.updateView(info);
        return !!info;
    }

    /** The next box, or the last one when all are open. */
    private get tier(): RefRows['diamondSupply'] | undefined {
        const boxes = DI.Ref.RefMgrdiamondSupply.getTlRef('round', this.info.period) ?? [];
        // With boxes 1, 2, 3 and 1 received, this gives 2. With all received it falls back to 3,
        // so the view still has a box to describe; without rows for the round it is undefined.
        return boxes.find(({ id }) => !this.info.recordReceive.includes(id)) ?? boxes.at(-1);
    }

    private updateView(news: Partial<CmdActivityDiamondSupplyInfoRspMsg>): void {
        const { com } = this;
        this.info = { ...this.info, ...news };
        const { tier } = this;
        if (!tier) return;
        // A box at 600 with 450 recharged misses 150. Beyond the threshold the value is negative,
        // which is why the text below clamps it to 0.
        const missing = tier.recharge - this.info.rechargeDiamond;
        // True only when every box is open, because `tier` prefers one that is not.
        const isOpen = this.info.recordReceive.includes(tier.id);
        const [least, most] = tier.range as [number, number];
        com.setSelectedPage('状态', isOpen ? '已领取' : missing > 0 ? '不可领取' : '可领取');
        com.tm('文本_累充').setVar('number', this.info.rechargeDiamond).flushVars();
        com.tm('文本_范围').setVar('least', least).setVar('most', most).flushVars();
        com.tm('文本_条件').setVar('number', Math.max(missing, 0)).flushVars();
        com.tm('diamon_btn').title = FW.G_W(isOpen ? '已全部打开' : missing > 0 ? '去充值' : '打开');
        // News can arrive during the animation, and the button must stay gray then.
        com.tm('diamon_btn').grayed = isOpen || this.isOpening;
    }

    private onClick(): void {
        const page = this.com.getSelectedPage('状态');
        if (page === '不可领取') openStore();
        else if (page === '可领取' && !this.isOpening) void this.openDiamonBox();
    }

    private async openDiamonBox(): Promise<void> {
        const reply = await this.ask(RequestActivityDiamondSupplyReward, { id: this.tier!.id });
        if (!reply) return;
        this.isOpening = true;
        this.com.tm('diamon_btn').grayed = true;
        this.com.tmt('t1').stop();
        this.com.tmt('t0').play();
        const { diamond } = roleProperty;
        DI.CtrlMgr.CtrlTip.showRewardGet([{ id: diamond, number: String(reply.rewardDiamond) }]);
        // The record is applied after the delay; applied at once, it would switch to the next box
        // while this one is still opening.
        this.toolSet.addDelay(OPENING, () => {
            this.isOpening = false;
            this.com.tmt('t1').play(undefined, -1);
            this.updateView({ recordReceive: reply.recordReceive });
        });
    }
}

export const ProxyTapActivityDiamondSupply = GameTabProxy.of('ProxyTapActivityDiamondSupply', TapActivityDiamondSupply);
