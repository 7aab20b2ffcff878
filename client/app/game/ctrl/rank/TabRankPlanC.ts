/*
 * Shows players by the level of their pass. Unlike the other rankings, this one gets its pages
 * from ModelBounty, and its reply has a different shape that is translated here.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdRankBountyLevel } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** Players by the level of their season pass. */
export class TabRankPlanC extends TabRankBase.of('ui://排行榜/组件_排行榜_Zur') {
    static override readonly __cname = 'TabRankPlanC';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelBounty.requestRankBountyLevel(page, size, how);
        const { cmdRankingBountyLevel: rows, myRank: myIndex, totalPage } = reply;
        // The reply is taken apart without a null check, so a missing `totalPage` is what marks a
        // failure. A total of 0 is still a valid page.
        return totalPage === undefined ? null : { rows, myIndex, totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_Zur_行'>,
        one: CmdRankBountyLevel,
    ): void {
        super.renderListItem(index, row, one);
        // Level 30 reads "30级".
        row.tm('文本_任务等级').text = StringUtil.format(FW.G_W('{0}级'), one.bountyLevel);
    }
}

export const ProxyTabRankPlanC = GameTabProxy.of('ProxyTabRankPlanC', TabRankPlanC);
