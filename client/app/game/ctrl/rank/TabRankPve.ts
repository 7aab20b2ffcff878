/*
 * Ranks players by their progress on the defence line. It adds the request and one column to what
 * the shared ranking tab already does.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdRankPve } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** How far players have brought their defence line. */
export class TabRankPve extends TabRankBase.of('ui://排行榜/组件_排行榜_防线') {
    static override readonly __cname = 'TabRankPve';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankPveInfo(page, size, how);
        // The rows are called `tlCmdRankPve` in this reply, unlike `tlCmdRankData` in most of its
        // neighbours.
        return reply && { rows: reply.tlCmdRankPve, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_防线_行'>,
        one: CmdRankPve,
    ): void {
        super.renderListItem(index, row, one);
        // The base has filled in the common parts by now; the value is a number and has to become
        // text.
        row.tm('文本_关卡').text = String(one.value);
    }
}

export const ProxyTabRankPve = GameTabProxy.of('ProxyTabRankPve', TabRankPve);
