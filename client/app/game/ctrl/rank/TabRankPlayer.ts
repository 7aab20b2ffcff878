/*
 * Ranks players by power and shows their military rank beside it. The base class decides which
 * page is wanted and calls requestRankData, then renderListItem for the rows that it returned.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdRankRole } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** The strongest players. */
export class TabRankPlayer extends TabRankBase.of('ui://排行榜/组件_排行榜_主角') {
    static override readonly __cname = 'TabRankPlayer';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankRoleInfo(page, size, how);
        // A failed request yields null and not an empty page.
        return reply && { rows: reply.tlCmdRankData, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_主角_行'>,
        one: CmdRankRole,
    ): void {
        super.renderListItem(index, row, one);
        row.tm('文本_军衔等级').text = StringUtil.format(FW.G_W('军衔{0}级'), one.militaryRank);
        // The value arrives as text and is shown unchanged, while the military rank above is put
        // into a phrase.
        row.tm('文本_战力').text = one.value;
    }
}

export const ProxyTabRankPlayer = GameTabProxy.of('ProxyTabRankPlayer', TabRankPlayer);
