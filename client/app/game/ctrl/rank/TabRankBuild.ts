/*
 * Supplies the ranking of builders to the shared ranking tab: one method fetches a page and the
 * other adds the single column that differs.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdRankBuildValue } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** Who has finished the most works in cities. */
export class TabRankBuild extends TabRankBase.of('ui://排行榜/组件_排行榜_建设') {
    static override readonly __cname = 'TabRankBuild';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankBuildInfo(page, size, how);
        // A null reply is passed on as it is; otherwise the fields are renamed to those of
        // RankPage.
        return reply && { rows: reply.tlCmdRankData, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_建设_行'>,
        one: CmdRankBuildValue,
    ): void {
        // The base draws the shared part of the row first, and this tab adds its own figure.
        super.renderListItem(index, row, one);
        row.tm('文本_建设').text = String(one.value);
    }
}

export const ProxyTabRankBuild = GameTabProxy.of('ProxyTabRankBuild', TabRankBuild);
