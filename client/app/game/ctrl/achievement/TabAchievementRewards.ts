/*
 * Lists the milestones of merit with their basic and paid rewards, and claims them. Rows are drawn
 * from `ModelAchievement`, which is refreshed by `askServer` or patched from the reply to a claim;
 * both ways end in `updateList`. `renderListItem` draws target and amounts, then hands over to
 * `drawClaim` for the states and buttons. The same renderer serves the list and the separate
 * `next_tips` row. Nothing is drawn while the model has no info.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestAchievementReward } from '#app/generated/requestMsg/RequestAchievementMsg';
import { basicReward, LOOP, meritTarget, paidReward } from '#app/game/model/achievement/meritLadder';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { ALL } from '#app/ref/goodsRules';

type Row = RefRows['achievementReward'];
type Item = Com<'ui://战功/组件_战功_奖励_行'>;
type State = '不可领取' | '可领取' | '已领取';

/** The milestones of merit, each with one reward for all and one for those who have paid, and the loop beyond them. */
export class TabAchievementRewards extends GameTab.of('ui://战功/组件_战功_奖励') {
    static override readonly __cname = 'TabAchievementRewards';

    override init(): void {
        this.com.tm('list').initVirtualList(this, (_: number, item: Item, row: Row) => this.renderListItem(item, row));
        followTakeAll(this, this.com, [RedDotType.RDAchievement], () => this.onClickGet(ALL));
        DI.Net.addEvent('CmdPayResultBroMsg', this, () => void this.askAnew('quietly'));
        this.updateList();
        // Needs the rows that `updateList` has just put in. It is called only here, so a refresh
        // or a claim doesn't send the player back to the default row.
        this.scrollToDefaultItem();
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const isThere = await DI.ModelMgr.ModelAchievement.requestAchievementInfo(how);
        if (!this.destroyed) this.updateList();
        return isThere;
    }

    /** The loop comes last. */
    private get rows(): readonly Row[] {
        // Relies on the table starting with the loop: ids 0, 1, 2, 3 become 1, 2, 3, 0. The table
        // itself stays as it is.
        const [loop, ...milestones] = DI.Ref.RefMgrachievementReward.getRefAll();
        return [...milestones, loop!];
    }

    private updateList(): void {
        const { com } = this;
        const { achievementInfo, isPaidTrackActive, paidTrackPrice } = DI.ModelMgr.ModelAchievement;
        if (!achievementInfo) return;
        com.setSelectedPage('激活', isPaidTrackActive ? '是' : '否');
        com.tm('文本_充值目标')
            .setVar('target', paidTrackPrice - achievementInfo.rechargeMoney)
            .flushVars();
        com.tm('list').update(this.rows);
        // The loop is last, so -2 is the final milestone.
        this.renderListItem(com.tm('next_tips'), this.rows.at(-2)!);
    }

    /** To the first one that still has something to give. */
    private scrollToDefaultItem(): void {
        const { achievementInfo, isPaidTrackActive } = DI.ModelMgr.ModelAchievement;
        if (!achievementInfo) return;
        // After payment the paid rewards decide: a milestone whose basic reward is taken but whose
        // paid one isn't still counts as open.
        const taken = isPaidTrackActive ? achievementInfo.tlHighReward : achievementInfo.tlReward;
        const first = this.rows.findIndex(({ id }) => !taken.includes(id));
        // `findIndex` gives -1 when every row is taken; the list then starts at the top.
        this.com.tm('list').scrollToView(Math.max(first, 0), false, true);
    }

    private renderListItem(item: Item, row: Row): void {
        const { achievementInfo, isPaidTrackActive } = DI.ModelMgr.ModelAchievement;
        if (!achievementInfo) return;
        const { level, loopRewardCount } = achievementInfo;
        const high = paidReward(row, level);
        item.tm('文本_战功').text = String(meritTarget(row, level));
        const { resId, number } = basicReward(row, level);
        item.tm('com_item1').showTips = true;
        item.tm('com_item1').updateByRefId(resId, number);
        // A row may have no paid reward; the slot is hidden then and keeps whatever it showed
        // before.
        item.tm('com_item2').visible = !!high;
        if (high) {
            item.tm('com_item2').setSelectedPage('激活', isPaidTrackActive ? '是' : '否');
            item.tm('com_item2.com_item').showTips = true;
            item.tm('com_item2.com_item').updateByRefId(high.resId, high.number);
        }
        item.tm('文本_循环次数').visible = row.id === LOOP;
        item.tm('文本_循环次数').setVar('num', loopRewardCount).flushVars();
        this.drawClaim(item, row);
    }

    private drawClaim(item: Item, row: Row): void {
        const { achievementInfo, isPaidTrackActive } = DI.ModelMgr.ModelAchievement;
        const { level, achievement, loopRewardCount, tlReward, tlHighReward, rechargeMoney } = achievementInfo!;
        const isLoop = row.id === LOOP;
        // The loop isn't measured against a target: it is ready as long as `loopRewardCount` is
        // above 0. For the same reason `stateOf` never reports it as taken.
        const isReached = isLoop ? loopRewardCount > 0 : achievement >= meritTarget(row, level);
        const stateOf = (taken: readonly number[]): State =>
            !isLoop && taken.includes(row.id) ? '已领取' : isReached ? '可领取' : '不可领取';
        // Until the track is paid, its reward can't be claimed, whatever `tlHighReward` holds.
        const [basic, paid] = [stateOf(tlReward), isPaidTrackActive ? stateOf(tlHighReward) : '不可领取'];
        item.setSelectedPage('状态_初级', basic);
        item.setSelectedPage('状态_高级', paid);

        const canTake = basic === '可领取' || paid === '可领取';
        // Without payment, 250 points against a target of 200 and nothing taken give '可领取' and the
        // claim button. Once that is taken, basic is '已领取' and paid '不可领取', so the other button
        // reads '激活' and leads to the payment window.
        const canActivate = !canTake && basic === '已领取' && !isPaidTrackActive;
        const button = item.tm('按钮_领取');
        button.visible = !canTake;
        item.tm('按钮_可领取').visible = canTake;
        item.tm('按钮_可领取').setClick(() => void this.onClickGet(row.id), this);
        button.setSelectedPage('变灰', canActivate ? '否' : '是');
        button.title = FW.G_W(canActivate ? '激活' : basic === '已领取' ? '已领取' : '领取');
        // Bound in the greyed states too, where a click does nothing.
        button.setClick(() => {
            if (canActivate) DI.CtrlMgr.CtrlAchievement.openLayerAchievementActiveBounty(rechargeMoney);
        }, this);
    }

    private async onClickGet(id: number): Promise<void> {
        const reply = await this.ask(RequestAchievementReward, { id });
        const { achievementInfo } = DI.ModelMgr.ModelAchievement;
        if (!reply || !achievementInfo) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        const { tlReward, tlHighReward, loopRewardCount = 0 } = reply;
        // The reply carries the new lists, so the model is patched without another request and its
        // other fields are kept. A missing `loopRewardCount` counts as 0, which makes the loop
        // unclaimable.
        DI.ModelMgr.ModelAchievement.achievementInfo = { ...achievementInfo, tlReward, tlHighReward, loopRewardCount };
        this.updateList();
    }
}

export const AchievementRewards = GameTabProxy.of('AchievementRewards', TabAchievementRewards);
