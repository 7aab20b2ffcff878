/*
 * Lists the rewards by place. The rows come from `ModelActivity` and fill the list once, in
 * `init`, with no request of its own; `drawRow` then writes the places and hands the goods to a
 * shared helper.
 */
import type { Com } from '#platform/ui/Com';
import { StringUtil } from '#framework/utils/StringUtil';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What each place among the rich is worth. */
export class TabActivityFabulouslyRichRankReward extends GameLayer.of('ui://活动_富可敌国/组件_排名奖励') {
    static override readonly __cname = 'TabActivityFabulouslyRichRankReward';

    override init(): void {
        this.com.tm('list').initVirtualList(this, this.drawRow);
        this.com.tm('list').update(DI.ModelMgr.ModelActivity.getRoundReward());
    }

    private drawRow(
        _: number,
        row: Com<'ui://活动_富可敌国/组件_排名奖励_行'>,
        { index, reward }: RefRows['fabulouslyRichRank'],
    ): void {
        // `index` is a list of places: [1] is written as 第1名, and [4, 10] as 第4-10名.
        row.tm('文本_名次').text = StringUtil.format(FW.G_W('第{0}名'), index.join('-'));
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), reward);
    }
}

export const FabulouslyRichRankReward = GameLayerProxy.of(
    'FabulouslyRichRankReward',
    TabActivityFabulouslyRichRankReward,
);
