/*
 * Shows which tactic a hero has selected and answers a tap with the choice or a tip.
 * `updateByRefId` keeps the hero's id, draws the state and sets the tap handler; `text` and the
 * handler later ask the model again through that id. Subclasses change the look through `pages`
 * and `isOpen`.
 */
import { ViewExtend } from '#framework/fgui/ViewExtend';
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { TACTICS_RANK } from '#app/game/model/hero/tacticsRules';

/** The tactic of a hero in a team. A tap leads to the choice. */
export class TacticsItem extends ViewExtend {
    static override readonly __cname: string = 'TacticsItem';
    /** The hero; 0 for an empty place in the team. */
    resId = 0;
    protected readonly pages = { open: '已开', closed: '未开' };

    updateByRefId(heroId: number): void {
        this.resId = heroId;
        this.checkisShowTactics(heroId);
        this.setClick(this.onClickZhanShu, this);
    }

    protected get hasRank(): boolean {
        // Without a cached role the rank counts as 0.
        return (DI.CacheMgr.getCmdRole()?.militaryRank ?? 0) >= TACTICS_RANK;
    }
    private get hasPrivilege(): boolean {
        return DI.CtrlMgr.CtrlMilitaryRank.strategy === 1;
    }
    /** Whether it looks open. */
    protected get isOpen(): boolean {
        return this.hasRank && this.hasPrivilege;
    }

    checkisShowTactics(heroId: number): void {
        const { ModelHero } = DI.ModelMgr;
        // While it looks closed no tactic is asked for, so the icon is empty and the page says so
        // too. A tactic whose `select` isn't set is drawn in the same way.
        const tactic = this.isOpen ? ModelHero.getHeroTacticsStrategyInfo(heroId) : undefined;
        this.icon = tactic?.select ? ModelHero.getHeroTacticsIconRes(tactic.id, tactic.grade) : '';
        this.setSelectedPage('功能未开放', this.isOpen ? this.pages.open : this.pages.closed);
        this.setSelectedPage('空', tactic?.select ? '否' : '是');
    }

    /** Which one it is, or why there is none. */
    get text(): string {
        const tactic = DI.ModelMgr.ModelHero.getHeroTacticsStrategyInfo(this.resId);
        if (!this.isOpen) return FW.G_W('上将军衔开放');
        // The name comes from the row of level 1, whatever grade the tactic has.
        return tactic ? (DI.Ref.RefMgrstrategy.getRef(['id', 'level'], tactic.id, 1)?.name ?? '') : FW.G_W('尚未配置');
    }

    onClickZhanShu(): void {
        // Tests rank and privilege themselves instead of `isOpen`, which a subclass may loosen: an
        // item that looks open by rank alone still answers with the tip.
        if (!this.hasRank || !this.hasPrivilege) DI.showTip(FW.G_W('上将军衔开放！'));
        else if (!this.resId) DI.showTip(FW.G_W('请先上阵英雄'));
        else if (DI.ModelMgr.ModelHero.getHeroTacticsStrategyInfo(this.resId))
            DI.CtrlMgr.CtrlHero.openHeroSelectTacticsInfo(this.resId);
        else DI.showTip(FW.G_W('请前往英雄界面配置战术！'));
    }

    override resetItem(): void {
        this.resId = 0;
        this.icon = '';
    }
}
