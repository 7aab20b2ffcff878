/*
 * Holds what both rounds of gifts for paid days have in common: the question to the server, the
 * list of days and the requests for rewards. Answers are merged into one info object in
 * updateView, which redraws the common parts and then calls the subclass's showFinish. When the
 * server is in another round than the tab, the tab draws nothing and has the window opened anew
 * instead.
 */
import type { CmdRechargeContinuityGiftInfoRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import {
    RequestRechargeContinuityGiftFinishReward,
    RequestRechargeContinuityGiftInfo,
    RequestRechargeContinuityGiftReward,
} from '#app/generated/requestMsg/RequestRechargeMsg';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { drawReward, openStore, type RewardCom } from '#app/game/ctrl/activityCommon/drawReward';
import { followRun } from '#app/game/ctrl/activityCommon/followRun';
import { followPurchases } from '#app/game/uiBase/followPurchases';
import { GameTab } from '#app/game/uiBase/GameTab';

type Day = RefRows['rechargeContinuityGift'];

/** By the server's numbers. */
export const STATUS = ['不可领取', '可领取', '已领取'] as const;

/** Gifts for days on which something was paid for, in the order in which such days come. Two rounds take turns. */
export abstract class TabContinuityBase extends GameTab.of('ui://连续充值/组件_活动_连续充值') {
    static override readonly __cname: string = 'TabContinuityBase';
    /**
     * Complete from the start, since later news is laid over it and may hold just a part of the
     * fields.
     */
    protected info: CmdRechargeContinuityGiftInfoRspMsg = {
        tlCmdContinuityGiftInfo: [],
        accumulativeAward: [],
        endTime: 0,
        finishRewardStatus: 0,
        round: 1,
    };

    /**
     * Picks the rows of the table and is compared with the round in the server's answer.
     */
    protected abstract readonly round: number;
    /** Draws what comes for several days. */
    protected abstract showFinish(): void;
    protected abstract readonly isPaidToday: boolean;

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawDay);
        this.com.tm('按钮_充值').setClick(this.onClickRecharge, this);
        followRun(this, 'continuityGift', this.com.tm('文本_时间'));
        followPurchases(this);
    }

    protected get days(): readonly Day[] {
        // The table must have rows for the round of each subclass; there is no fallback.
        return DI.Ref.RefMgrrechargeContinuityGift.getTlRef('round', this.round)!;
    }
    /** Days with a purchase so far. */
    protected get paidDays(): number {
        // Any status but 0 counts, so a day stays paid after its gift is taken: statuses 2, 1 and
        // 0 make 2 days.
        return this.info.tlCmdContinuityGiftInfo.filter(({ status }) => status).length;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestRechargeContinuityGiftInfo, {}, how);
        if (!info) return false;
        // At the end of its round the tab makes room for the other one.
        if (info.round === this.round) this.updateView(info);
        else DI.CtrlMgr.CtrlActivity.openACtivityMain('ProxyTabActivityContinuityGift');
        // True in the other round as well: the server did answer, and the reopened window takes
        // over from here.
        return true;
    }

    protected updateView(news: Partial<CmdRechargeContinuityGiftInfoRspMsg>): void {
        // Fields missing from the news keep their values; taking a day's gift sends back only the
        // days. The merge comes first, as paidDays, isPaidToday and showFinish read from the
        // result.
        this.info = { ...this.info, ...news };
        this.com.tm('文本_天数').setVar('day', this.paidDays).flushVars();
        this.com.setSelectedPage('今日', this.isPaidToday ? '已充值' : '未充值');
        this.com.tm('list').update(this.days);
        this.showFinish();
    }

    private drawDay(_: number, item: RewardCom, { days, rewards }: Day): void {
        // A day that the server does not list has status 0 and shows as 不可领取.
        const status = this.info.tlCmdContinuityGiftInfo.find((one) => one.days === days)?.status ?? 0;
        const take = () => this.onClickReward(days);
        const reward = { name: `第${days}天`, rewards, status: STATUS[status]!, take };
        drawReward(this.com.tm('list'), item, reward);
    }

    private onClickRecharge(): void {
        // Does nothing once today is paid for.
        if (!this.isPaidToday) openStore();
    }

    private async onClickReward(days: number): Promise<void> {
        const reply = await this.ask(RequestRechargeContinuityGiftReward, { days });
        if (!reply) return;
        this.updateView({ tlCmdContinuityGiftInfo: reply.tlCmdContinuityGiftInfo });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    protected async getAccumulativeAward(days: number): Promise<void> {
        const reply = await this.ask(RequestRechargeContinuityGiftFinishReward, { days });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Unlike for a single day, the reply is used here only for its goods. The status of the
        // rewards for several days comes with a new question to the server.
        await this.askAnew('quietly');
    }
}
