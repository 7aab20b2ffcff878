/*
 * Fetches the ranking of the corpse invasion page by page and shows waves and rewards in each row.
 * Place, rewards and player details all come from the one entry that the base class hands to
 * renderListItem.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { CmdRankCorpseInvasion } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';
import { type Goods, rewardOfPlace } from '#app/ref/goodsRules';

/** Who has beaten the most waves of the corpse invasion, and what each place will bring. */
export class TabRankCorpseInvasion extends TabRankBase.of('ui://排行榜/组件_排行榜_尸潮') {
    static override readonly __cname = 'TabRankCorpseInvasion';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankCorpseInvasionInfo(page, size, how);
        // Null goes through unchanged, so the caller can tell a failed request from an empty
        // ranking.
        return reply && { rows: reply.tlCmdRankData, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_尸潮_行'>,
        one: CmdRankCorpseInvasion,
    ): void {
        super.renderListItem(index, row, one);
        // Beside the rewards the name needs the room.
        row.tm('com_item_player').setForce(one.force);
        // A value of 12 reads "12波".
        row.tm('文本_击退').text = StringUtil.format(FW.G_W('{0}波'), one.value);
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), this.getRewards(one.index));
        // Details of the player open from this button, because a tap on the row itself is left
        // without effect below.
        row.tm('按钮_空').setClick(() => DI.CtrlMgr.CtrlTip.showPlayerInfo(one.roleId), this);
    }

    /** Taps on rewards tell what they are. */
    protected override onClickItem(): void {}

    getRewards(rank: number): readonly Goods[] {
        // Looks the place up in the whole reward table of this ranking; the merit ranking uses
        // another table with the same function.
        return rewardOfPlace(rank, DI.Ref.RefMgrcorpseInvasionRanking.getRefAll());
    }
}

export const ProxyTabRankCorpseInvasion = GameTabProxy.of('ProxyTabRankCorpseInvasion', TabRankCorpseInvasion);
