/*
 * Feeds the ranking of beaten soldiers into the shared ranking tab. Paging and the player's own
 * place are left to the base class, which gets them from the returned RankPage.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdRankKill } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** Who has beaten the most soldiers. */
export class TabRankKillNum extends TabRankBase.of('ui://排行榜/组件_排行榜_杀敌') {
    static override readonly __cname = 'TabRankKillNum';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankKillInfo(page, size, how);
        // Null stays null; an answer becomes rows, own place and number of pages.
        return reply && { rows: reply.tlCmdRankData, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_杀敌_行'>,
        one: CmdRankKill,
    ): void {
        // Shared parts of the row are drawn by the base, and the count is added after them.
        super.renderListItem(index, row, one);
        row.tm('文本_杀敌').text = String(one.value);
    }
}

export const ProxyTabRankKillNum = GameTabProxy.of('ProxyTabRankKillNum', TabRankKillNum);
