/*
 * Frames three tabs with the player's level, points, time left and a special reward. The data
 * lives in `ModelAchievement`: `askServer` refreshes it there and `updateView` redraws from it, so
 * the header can appear at once with what an earlier request left. Payment results and reward
 * answers lead to a quiet new request, which keeps the header in step with claims made inside the
 * tabs. The item in the header either claims the activation reward or shows tips, depending on
 * `canTakeActivation`.
 */
import { DI } from '#app/controller/DI';
import { RequestAchievementActiveReward } from '#app/generated/requestMsg/RequestAchievementMsg';
import { basicReward, topOfLadder } from '#app/game/model/achievement/meritLadder';
import { RedDotType } from '#app/game/redDot/RedDotType';
import type { Goods } from '#app/ref/goodsRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { TimeUtil } from '#app/utils/TimeUtil';
import { AchievementRank } from './TabAchievementRank';
import { AchievementRewards } from './TabAchievementRewards';
import { AchievementTitle } from './TabAchievementTitle';

/**
 * Each key serves three times: it picks the proxy, names a page of '页签' and, after '按钮_', names a
 * button. Renaming one means changing the component too.
 */
const TABS = { 排行: AchievementRank, 奖励: AchievementRewards, 称号: AchievementTitle } as const;
type Page = keyof typeof TABS;

/** The merit of the year: what it brings on the way, who has most of it, and the titles for them. Loaded with the name of a tab's proxy, or with none. */
export class LayerAchievementMain extends GameLayer.of('ui://战功/组件_战功_主界面')<string | undefined> {
    static override readonly __cname = 'LayerAchievementMain';
    protected override readonly _ruleKey = 'militaryMerit';
    override updateLaterTimeMax = 1000;

    override init(tabName?: string): void {
        const { com, proxy } = this;
        for (const page of Object.keys(TABS) as Page[]) {
            proxy.addTab(TABS[page] as typeof AchievementRewards);
            com.tm(`按钮_${page}`).setClick(() => this.switchTo(page), this);
        }
        // The name is compared with the proxy's `__cname`, not with the page; without a name, or
        // with an unknown one, '奖励' opens.
        const named = (Object.keys(TABS) as Page[]).find((page) => TABS[page].__cname === tabName);
        this.switchTo(named ?? '奖励');
        com.tm('按钮_激活').setClick(this.onClickActive, this);
        com.tm('com_item').setClick(this.onClickItem, this);
        DI.CtrlMgr.CtrlRedDot.follow(this, com.tm('按钮_奖励'), RedDotType.RDAchievement);
        for (const news of ['CmdPayResultBroMsg', 'CmdAchievementRewardRspMsg'] as const)
            DI.Net.addEvent(news, this, () => void this.askAnew('quietly'));
        // Draws what the model already holds; with no info there it returns early, and the header
        // waits for `askServer`.
        this.updateView();
    }

    private switchTo(page: Page): void {
        this.com.setSelectedPage('页签', page);
        this.proxy.switchTab(TABS[page] as typeof AchievementRewards);
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const isThere = await DI.ModelMgr.ModelAchievement.requestAchievementInfo(how);
        // The window may have been closed during the wait, and its components must not be touched
        // then.
        if (!this.destroyed) this.updateView();
        return isThere;
    }

    private updateView(): void {
        const { com } = this;
        const { achievementInfo, isPaidTrackActive } = DI.ModelMgr.ModelAchievement;
        if (!achievementInfo) return;
        const { level, achievement, activeReward } = achievementInfo;
        // Payment is looked at first: '否' until the track is paid, then '可领取', and '已领取' once
        // `activeReward` is set.
        com.setSelectedPage('激活', !isPaidTrackActive ? '否' : activeReward ? '已领取' : '可领取');
        const max = topOfLadder(DI.Ref.RefMgrachievementReward.getRefAll(), level);
        com.tm('文本_等级').text = String(level);
        com.tm('文本_战功').text = `${achievement}/${max}`;
        Object.assign(com.tm('组件_进度条'), { max, value: achievement });
        const { resId, number } = this.getSuperReward();
        // Tips are off exactly while a click claims the item, so one click doesn't do both.
        com.tm('com_item').showTips = !this.canTakeActivation;
        com.tm('com_item').updateByRefId(resId, number);
        this.updateLaterTime();
    }

    override updateLaterTime(): void {
        const { achievementInfo } = DI.ModelMgr.ModelAchievement;
        if (!achievementInfo) return;
        // Milliseconds become seconds, and an end already past stays at 0: an `endTime` 90000 ms
        // ahead gives 90.
        const left = Math.max(achievementInfo.endTime - TimeUtil.now(), 0) / 1000;
        this.com.tm('text_time').setVar('time', TimeUtil.timeSec2HMSStr7(left)).flushVars();
    }

    /** First what the activation brings, then what waits at the top. */
    private getSuperReward(): Goods {
        const { achievementInfo } = DI.ModelMgr.ModelAchievement;
        const { RefMgrachievementReward, RefMgrgameConfig } = DI.Ref;
        // Once the activation reward is claimed, the last row of the ladder table takes its place,
        // with the amount for the player's level.
        if (achievementInfo?.activeReward) {
            return basicReward(RefMgrachievementReward.getRefAll().at(-1)!, achievementInfo.level);
        }
        return RefMgrgameConfig.getRef('key', 'achievementBountyRechargeRewards').value[0]!;
    }

    private get canTakeActivation(): boolean {
        const { achievementInfo, isPaidTrackActive } = DI.ModelMgr.ModelAchievement;
        return isPaidTrackActive && !achievementInfo?.activeReward;
    }

    private onClickActive(): void {
        const { achievementInfo } = DI.ModelMgr.ModelAchievement;
        DI.CtrlMgr.CtrlAchievement.openLayerAchievementActiveBounty(achievementInfo?.rechargeMoney);
    }

    private async onClickItem(): Promise<void> {
        // The handler is bound in every state, so clicks before the payment or after the claim end
        // here.
        if (!this.canTakeActivation) return;
        const reply = await this.ask(RequestAchievementActiveReward);
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        await this.askAnew('quietly');
    }
}

export const AchievementMain = GameLayerProxy.of('AchievementMain', LayerAchievementMain);
