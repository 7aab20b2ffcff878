/*
 * Draws the round with several rewards for a number of paid days, in a layout of its own. The base
 * class asks the server and draws the days; this class adds a second list, fed from those rows
 * that carry such a reward.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabContinuityBase } from './TabContinuityBase';

/** The second round: a reward after three days with a purchase, and one after five. */
export class TabActivityContinuityGiftNew extends TabContinuityBase {
    static override readonly __cname = 'TabActivityContinuityGiftNew';
    static override readonly layout = 'ui://连续充值/组件_活动_连续充值_新';
    protected readonly round = 2;

    protected get isPaidToday(): boolean {
        // The same field that the first round reads as the state of its great reward tells here
        // whether today is paid for.
        return this.info.finishRewardStatus === 1;
    }

    private get parts(): Com<'ui://连续充值/组件_活动_连续充值_新'> {
        // The base class types com by its own layout, hence the cast. Parts that the base looks up
        // by name, such as list and 按钮_充值, must exist in this layout too.
        return this.com as Com as Com<'ui://连续充值/组件_活动_连续充值_新'>;
    }

    override init(): void {
        super.init();
        this.parts.tm('列表_累计').initVirtualList(this, this.drawFinish);
    }

    protected showFinish(): void {
        this.parts.tm('列表_累计').update(this.days.filter(({ finishRewards }) => finishRewards.length));
    }

    private drawFinish(
        _: number,
        item: Com<'ui://连续充值/组件_活动_连续充值_累计'>,
        { days, finishRewards }: RefRows['rechargeContinuityGift'],
    ): void {
        const isTaken = this.info.accumulativeAward.includes(days);
        // Taken comes first, as the days stay paid afterwards. With 3 paid days, the row for 3 can
        // be taken and the row for 5 cannot.
        item.setSelectedPage('状态', isTaken ? '已领取' : this.paidDays >= days ? '可领取' : '不可领取');
        item.tm('文本_天数').setVar('day', days).flushVars();
        DI.CtrlMgr.CtrlCommon.setRewardList(item.tm('list'), finishRewards);
        item.tm('按钮_领取').setClick(() => this.getAccumulativeAward(days), this);
    }
}

export const ActivityContinuityGiftNew = GameTabProxy.of('ActivityContinuityGiftNew', TabActivityContinuityGiftNew);
