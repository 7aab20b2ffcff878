/*
 * Lists the rewards of the ranking in a centred window. The rows come straight from the
 * `achievementSeasonRank` table, with no request to the server, and `drawPlace` fills each row
 * that the virtual list draws.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What each place in the ranking of merit brings. */
export class LayerAchievementReward extends GameLayer.of('ui://战功/组件_战功_名次奖励') {
    static override readonly __cname = 'LayerAchievementReward';

    override init(): void {
        this.com.toCenter();
        this.com.tm('list').initVirtualList(this, this.drawPlace);
        this.com.tm('list').update(DI.Ref.RefMgrachievementSeasonRank.getRefAll());
    }

    private drawPlace(
        _: number,
        item: Com<'ui://战功/组件_战功_名次奖励_行'>,
        { index: [first, last], reward }: RefRows['achievementSeasonRank'],
    ): void {
        // A row for a single place has no `last`: [4, 10] gives '第4至10名', while [1] gives '第1名',
        // where the empty second value has no placeholder to fill.
        const text = last ? FW.G_W('第{0}至{1}名') : FW.G_W('第{0}名');
        item.tm('text_place').text = StringUtil.format(text, first!, last ?? '');
        DI.CtrlMgr.CtrlCommon.setRewardList(item.tm('list'), reward);
    }
}

export const AchievementReward = GameLayerProxy.of('AchievementReward', LayerAchievementReward);
