/*
 * Draws the round that has one great reward, on top of TabContinuityBase, which asks the server
 * and calls showFinish whenever news is merged. The great reward belongs to the last row of the
 * round, and the server's status decides whether its button can take it.
 */
import type { UIProxy } from '#framework/layer/UIProxy';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { STATUS, TabContinuityBase } from './TabContinuityBase';

/** The suit that the great reward makes better. */
const KING = 1;

/** The first round: one great reward for seven days with a purchase. */
export class TabActivityContinuityGift extends TabContinuityBase {
    static override readonly __cname = 'TabActivityContinuityGift';
    protected readonly round = 1;
    /** The server tells only in the second round. */
    protected readonly isPaidToday = false;

    override init(): void {
        super.init();
        const host = this.parent.proxy as UIProxy;
        this.com.tm('按钮_套装属性').setClick(() => DI.CtrlMgr.CtrlEquip.showSuit({ sameType: KING }, host), this);
        this.com.tm('按钮_大奖').setClick(this.onClickFinish, this);
    }

    protected showFinish(): void {
        const { com, info } = this;
        const status = STATUS[info.finishRewardStatus];
        DI.CtrlMgr.CtrlCommon.setRewardList(com.tm('列表_大奖'), this.days.at(-1)!.finishRewards);
        com.tm('按钮_大奖').title = status === '已领取' ? '已领取' : '领取';
        com.tm('按钮_大奖').grayed = status !== '可领取';
    }

    private onClickFinish(): void {
        // Graying is only for the eye here; this check decides whether a request is sent, and it
        // reads the latest status at the click.
        if (STATUS[this.info.finishRewardStatus] === '可领取') void this.getAccumulativeAward(this.days.at(-1)!.days);
    }
}

export const ProxyTabActivityContinuityGift = GameTabProxy.of(
    'ProxyTabActivityContinuityGift',
    TabActivityContinuityGift,
);
