/*
 * Keeps the player's score and the ids of the rewards already taken, and derives the list from
 * these two. askServer sets both; take replaces only the ids, from the reply to its request, and
 * after either one updateView sorts and draws anew. Single rows and taking everything share the
 * method take, the latter with ALL in place of an id.
 */
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import {
    RequestCenterCityTakeTaskReward,
    RequestCenterCityTaskInfo,
} from '#app/generated/requestMsg/RequestCenterCityMsg';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ALL } from '#app/ref/goodsRules';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';

type Achievement = RefRows['personalAchievement'];

/** What the player has achieved in the war for the capital, and the rewards for it. */
export class TabCaptialWarTotal extends GameTab.of('ui://首府战/组件_首府战_战功') {
    static override readonly __cname = 'TabCaptialWarTotal';
    private achievement = 0;
    /**
     * Replaced as a whole by the list in each reply, never added to here.
     */
    private taken: readonly number[] = [];

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.renderListItem);
        followTakeAll(this, this.com, [RedDotType.RDCaptialTaskReward], () => this.take(ALL));
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestCenterCityTaskInfo, {}, how);
        if (!reply) return false;
        this.achievement = reply.achieveMent;
        this.taken = reply.tlId;
        this.updateView();
        return true;
    }

    private updateView(): void {
        this.com.tm('text_achievement').text = String(this.achievement);
        this.com.tm('list').update(this.getTlData());
    }

    /** Those that are still to be had come first. */
    getTlData(): Achievement[] {
        // Number turns the check into 0 or 1, so untaken rewards sort first, and equals go by id:
        // with ids 1, 2, 3 and 1 taken, the order is 2, 3, 1. toSorted returns a new array, which
        // leaves the one from getRefAll in its order.
        return DI.Ref.RefMgrpersonalAchievement.getRefAll().toSorted(
            (a, b) => Number(this.hasGet(a.id)) - Number(this.hasGet(b.id)) || a.id - b.id,
        );
    }
    hasGet(id: number): boolean {
        return this.taken.includes(id);
    }
    getReward(id: number): Achievement['rewards'] {
        return DI.Ref.RefMgrpersonalAchievement.getRef('id', id)?.rewards ?? [];
    }

    private renderListItem(_: number, row: Com<'ui://首府战/组件_首府战_战功_行'>, { id, number }: Achievement): void {
        const isReached = this.achievement >= number;
        row.tm('text_number').text = StringUtil.format(FW.G_W('歼敌积分达到{0}'), number);
        // The score is capped at the goal: 120 points show as 100/100 for a goal of 100, and as
        // 120/150 for one of 150.
        row.tm('text_pro').text = `${Math.min(this.achievement, number)}/${number}`;
        // Taken is checked first, since a taken reward is normally reached as well and would
        // otherwise be offered again.
        row.setSelectedPage('状态', this.hasGet(id) ? '已领取' : isReached ? '可领取' : '未达成');
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), this.getReward(id));
        row.tm('btn_get').setClick(() => void this.take(id), this);
    }

    private async take(id: number): Promise<void> {
        const reply = await this.ask(RequestCenterCityTakeTaskReward, { id });
        // Without a reply the old ids stay, and the list is left as it was.
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        this.taken = reply.tlId;
        this.updateView();
    }
}

export const CaptialWarTotal = GameTabProxy.of('CaptialWarTotal', TabCaptialWarTotal);
