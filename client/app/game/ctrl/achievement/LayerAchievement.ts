/*
 * Shows the milestones of merit as rows of a path and lets the player claim them one by one or all
 * at once. `pathOf` turns each answer from the server into rows for a virtual list, whose
 * callbacks fill a row and its left and right rewards. The level of the last answer is kept on the
 * layer, since those callbacks need it after `askServer` has returned. A successful claim is
 * followed by a quiet new request, so the state of the rows isn't patched here.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { RequestAchievementInfo, RequestAchievementReward } from '#app/generated/requestMsg/RequestAchievementMsg';
import { basicReward } from '#app/game/model/achievement/meritLadder';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ALL } from '#app/ref/goodsRules';
import { type PathItem, type PathRow, pathOf, rowToShow } from './meritPath';

/**
 * Indexed by `receiveState`, so the order matters: 0 is not reached, 1 ready to claim, 2 claimed.
 */
const STATES = ['未达成', '可领取', '已领取'] as const;

/** All milestones of merit on one winding path. */
export class LayerAchievement extends GameLayer.of('ui://战功/组件_战功_阶梯') {
    static override readonly __cname = 'LayerAchievement';
    private level = 1;

    override init(): void {
        const { com } = this;
        const { achievement: resId } = roleProperty;
        com.tm('list').initVirtualList(this, this.drawRow);
        com.tm('btn_reward').setClick(() => void this.take(ALL), this);
        com.tm('btn_rank').setClick(() => DI.CtrlMgr.CtrlRank.openLayerRankMain('ProxyTabRankAchievement'), this);
        com.tm('组件_战功图标').url = DI.Ref.RefMgrroleProperty.getRef('id', resId)!.icon;
        com.tm('help').setClick(() => {
            if (GameLayer.ruleProxy) this.proxy.addPanel(GameLayer.ruleProxy, { key: 'militaryMerit' });
        }, this);
        com.tm('按钮_查看战功').setClick(
            () => DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(DI.Ref.getRefNumById(resId)) }),
            this,
        );
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestAchievementInfo, {}, how);
        if (!info) return false;
        const { com } = this;
        // Set before the list is updated, because `drawItem` works out the amounts from it.
        this.level = info.level;
        com.tm('level').text = StringUtil.format(FW.G_W('{0}级战功'), info.level);
        com.tm('achievement').text = String(info.achievement);
        const { paidTrackPrice } = DI.ModelMgr.ModelAchievement;
        const path = pathOf(DI.Ref.RefMgrachievementReward.getRefAll(), info, paidTrackPrice);
        com.tm('list').update(path);
        // The index that `rowToShow` gives belongs to this very `path`, so the list must hold it
        // already.
        com.tm('list').scrollToView(rowToShow(path, info.achievement));
        return true;
    }

    private drawRow(
        _: number,
        item: Com<'ui://战功/组件_战功_阶梯_行'>,
        { end, progress, left, right }: PathRow,
    ): void {
        item.setSelectedPage('端', end);
        item.setSelectedPage('进度', progress);
        // Either side can be missing: the lowest row may carry only the first milestone.
        if (left) this.drawItem(item.tm('item_left'), left);
        if (right) this.drawItem(item.tm('item_right'), right);
    }

    private drawItem(button: Com<'ui://战功/组件_战功_阶梯_奖励'>, { id, value, receiveState }: PathItem): void {
        const { resId, number } = basicReward(DI.Ref.RefMgrachievementReward.getRef('id', id)!, this.level);
        button.tm('com_item').updateByRefId(resId, number);
        button.tm('title').text = String(value);
        button.setSelectedPage('状态', STATES[receiveState]);
        // The handler keeps the state it was drawn with, so a row must be redrawn after a claim
        // before a click shows tips instead of claiming.
        button.setClick(() => {
            if (receiveState === 1) void this.take(id);
            else DI.CtrlMgr.CtrlBag.showItmeTips({ resId, numStr: String(number) });
        }, this);
    }

    private async take(id: number): Promise<void> {
        const reply = await this.ask(RequestAchievementReward, { id });
        if (!reply) return;
        // The path is asked for anew before the rewards are shown; a failed claim has returned by
        // then and changes nothing here.
        await this.askAnew('quietly');
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }
}

export const Achievement = GameLayerProxy.of('Achievement', LayerAchievement);
