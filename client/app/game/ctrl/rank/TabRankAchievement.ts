/*
 * Fetches a page of the merit ranking and draws its rows with the rewards for each place. The base
 * class asks for pages through requestRankData and passes the rows to renderListItem.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdAchievementRank } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';
import { type Goods, rewardOfPlace } from '#app/ref/goodsRules';

/** Players by the merit of the year, and what each place brings when it ends. */
export class TabRankAchievement extends TabRankBase.of('ui://排行榜/组件_排行榜_战功') {
    /**
     * Typed as a plain string, which lets a subclass carry a different name.
     */
    static override readonly __cname: string = 'TabRankAchievement';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankAchievementInfo(page, size, how);
        if (!reply) return null;
        // The reply calls the player's name `roleName`, so each row gets it as `name` too, in
        // addition to its own fields.
        const rows = reply.tlCmdRankData.map((one) => ({ ...one, name: one.roleName }));
        return { rows, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_战功_行'>,
        one: CmdAchievementRank,
    ): void {
        super.renderListItem(index, row, one);
        // Beside the rewards the name needs the room.
        row.tm('com_item_player').setForce(one.force);
        row.tm('文本_战功').text = String(one.achievement);
        // Rewards go by the place in the whole ranking, `one.index`, and not by the row's position
        // on the page.
        DI.CtrlMgr.CtrlCommon.setRewardList(row.tm('list'), this.getRewards(one.index));
        // Since onClickItem does nothing here, this button is what opens the player's details.
        row.tm('按钮_空').setClick(() => DI.CtrlMgr.CtrlTip.showPlayerInfo(one.roleId), this);
    }

    /** Taps on rewards tell what they are. */
    protected override onClickItem(): void {}

    getRewards(rank: number): readonly Goods[] {
        return rewardOfPlace(rank, DI.Ref.RefMgrachievementSeasonRank.getRefAll());
    }
}

export const ProxyTabRankAchievement = GameTabProxy.of('ProxyTabRankAchievement', TabRankAchievement);
