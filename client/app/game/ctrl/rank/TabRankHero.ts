/*
 * Ranks single heroes instead of players, so a row shows a hero with power and skills beside its
 * owner. A tap leads to that hero's details.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdRankHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { ViewSkilltem } from '#app/game/fguiExtend/goods/ViewSkilltem';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { type RankPage, TabRankBase } from '#app/game/uiBase/TabRankBase';

/** The strongest heroes, with their skills. */
export class TabRankHero extends TabRankBase.of('ui://排行榜/组件_排行榜_英雄') {
    static override readonly __cname = 'TabRankHero';

    protected override async requestRankData(
        { page, size }: { page: number; size: number },
        how?: 'quietly',
    ): Promise<RankPage | null> {
        const reply = await DI.ModelMgr.ModelRank.requestRankHeroInfo(page, size, how);
        return reply && { rows: reply.tlCmdRankData, myIndex: reply.myRank, totalPage: reply.totalPage };
    }

    protected override renderListItem(
        index: number,
        row: Com<'ui://排行榜/组件_排行榜_英雄_行'>,
        one: CmdRankHero,
    ): void {
        super.renderListItem(index, row, one);
        const { heroId, evolute, tlSkill, value } = one;
        row.tm('文本_英雄').text = DI.Ref.getRefNameById(heroId);
        // Already a string in the message, so it needs no conversion.
        row.tm('文本_战力').text = value;
        row.tm('com_item_hero').updateByRefId3(heroId, evolute);
        // Each row holds a list of its own, which must know how to draw a skill before it is given
        // the ids. The third argument is the id from `tlSkill`.
        row.tm('list').initVirtualList(this, (_: number, skill: ViewSkilltem, id: number) => skill.updateByRefId(id));
        row.tm('list').update(tlSkill);
    }

    protected override onClickItem(_: number, _row: Com, { heroId, roleId }: CmdRankHero): void {
        // Both ids are needed: many players may own the same hero, and `roleId` says whose is
        // meant.
        DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId, roleId });
    }
}

export const ProxyTabRankHero = GameTabProxy.of('ProxyTabRankHero', TabRankHero);
