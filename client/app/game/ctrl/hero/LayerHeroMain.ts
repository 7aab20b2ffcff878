/*
 * Shows one owned hero with buttons for what can be done to him, and beside him the pages
 * described by heroTabs. A position in heroTabs is at once the place in the list of page buttons
 * and the value of `tabIndex`. The hero's id is held here and in each page, and showHero is where
 * both are set and redrawn together. Changed records redraw the hero and the page buttons through
 * updateView, but not the open page. The record and the table row are read afresh from `heroId`,
 * so nothing here holds an old copy of them.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { Generals } from '#app/game/model/hero/secondGeneralRules';
import { TACTICS_RANK } from '#app/game/model/hero/tacticsRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

import type { HeroTabProxy } from './HeroTab';
import { type HeroPage, heroTabs } from './heroTabs';
import { HeroSkill } from './skills/TabHeroSkill';

export interface HeroMainParams {
    /**
     * Has to be a hero whom the player has, since the view reads his record without a check for
     * its absence.
     */
    heroId: number;
    /** The page to open, from 0. */
    index?: number;
}

export class HeroMain extends GameLayerProxy<HeroMainParams> {
    static override readonly __cname = 'HeroMain';
    getUIClass() {
        return LayerHeroMain;
    }

    guide_switchTab(index: number): void {
        this.ui?.guide_switchTab(index);
    }
    /** A skill that can rise now, while the page of skills is open. */
    guide_getUpSkillCom(): Com | undefined {
        const tab = this.getRunningTab();
        // Another page may be running, or none, and then there is no skill to point at.
        return tab instanceof HeroSkill ? tab.guide_getUpSkillCom() : undefined;
    }
}

/** The page of second generals. */
const GENERALS = 5;
/** Beside his pages the hero needs no more height than they do. */
const LOWEST = 660;

/** One of the player's heroes in full, and six pages of what makes him strong. Follows his record. */
export class LayerHeroMain extends GameLayer.of('ui://英雄新/组件_英雄_主界面')<HeroMainParams> {
    static override readonly __cname = 'LayerHeroMain';
    protected override readonly _ruleKey = 'heroDescription';

    private heroId = 0;
    private tabIndex = 0;

    override init({ heroId, index = 0 }: HeroMainParams): void {
        const { com, proxy } = this;
        this.heroId = heroId;
        // Entries without a Tab keep their button in the list but have no page to add. The pages
        // have to be added before the first switch and before showHero, which goes through them.
        for (const { Tab } of heroTabs) if (Tab) proxy.addTab(Tab);
        com.tm('list').init(this, this.drawTab, this.clickTab);
        // The click handlers read `heroId` when they run, so they need no renewal when another
        // hero is shown.
        com.tm('组件_箭头左').setClick(() => this.turnBy(-1), this);
        com.tm('组件_箭头右').setClick(() => this.turnBy(1), this);
        com.tm('按钮_重生').setClick(() => DI.CtrlMgr.CtrlHero.heroReset.load(this.heroId), this);
        com.tm('按钮_觉醒').setClick(this.openAwakening, this);
        com.tm('按钮_战术').setClick(() => DI.CtrlMgr.CtrlHero.openHeroTacticsEntrance(this.heroId), this);
        com.tm('按钮_称号').setClick(() => DI.CtrlMgr.CtrlHero.openLayerHeroTitle(this.heroId), this);
        com.tm('按钮_觉醒').tmt('t0').play(undefined, -1);
        followRecords(this, ['CmdHero', 'CmdTitle', 'CmdItem', 'CmdFragment', 'CmdRole'], this.updateView);
        // An index beyond the list, or one of an entry without a page, opens page 0.
        this.guide_switchTab(heroTabs[index]?.Tab ? index : 0);
        // Stands last, since it hands the id to the pages added above and draws with the lists and
        // fields that are ready by now.
        this.showHero(heroId);
    }

    protected override get leastWidth(): number {
        return 1280;
    }

    protected override get canSpare(): number {
        // Lying sideways, a height of 720 leaves 720 - 660 = 60 to spare.
        return this.isSideways ? this.com.height - LOWEST : super.canSpare;
    }

    /**
     * Throws nothing by itself when the player lacks the hero, but gives undefined in spite of its
     * type, so whoever sets `heroId` has to choose an owned one.
     */
    private get hero(): CmdHero {
        return DI.CacheMgr.getCmdHero(this.heroId)!;
    }
    private get row(): RefRows['hero'] {
        return DI.Ref.RefMgrhero.getRef('resId', this.heroId)!;
    }

    // ---- whom it shows

    /** The next of the player's heroes, or the one before, round and round. */
    private turnBy(step: number): void {
        const heroes = DI.ModelMgr.ModelHero.getTlcmdHeroAfterSort();
        const index = heroes.findIndex(({ resId }) => resId === this.heroId);
        // `at` counts negative places from the end, which closes the circle to the left. Of 3
        // heroes the first with step -1 gives -1 % 3 = -1, the last; the last with step 1 gives 3
        // % 3 = 0, the first.
        this.showHero(heroes.at((index + step) % heroes.length)!.resId);
    }

    showHero(heroId: number): void {
        this.heroId = heroId;
        // Hidden pages get the id too, so that they have the right hero when they are opened
        // later. Only the running one is redrawn, below.
        for (const tab of this.proxy.getTabMap().values()) (tab as HeroTabProxy).heroId = heroId;
        this.updateView();
        (this.proxy.getRunningTab() as HeroTabProxy | undefined)?.updateView();
    }

    // ---- pages

    private drawTab(index: number, item: Com<'ui://英雄新/按钮_主界面_分页'>, { title, hasBadge }: HeroPage): void {
        item.title = FW.G_W(title);
        item.setSelectedPage('select', index === this.tabIndex ? 'yes' : 'no');
        // The badge depends on the hero as well as on the page, so the buttons are redrawn
        // whenever another hero is shown.
        item.setSelectedPage('红点', hasBadge?.(this.heroId) ? '有' : '无');
    }

    private clickTab(index: number, _: Com, { Tab, whyClosed }: HeroPage): void {
        if (index === this.tabIndex) return;
        // A page that is closed for now gives its reason as a tip and the open one stays. Only
        // without a reason does it matter whether there is a page at all.
        const reason = whyClosed?.();
        if (reason) return DI.showTip(FW.G_W(reason));
        if (Tab) this.guide_switchTab(index);
        else DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    guide_switchTab(index: number): void {
        // The index has to lie within heroTabs; one outside throws here. An entry without a page
        // changes nothing.
        const { Tab } = heroTabs[index]!;
        if (!Tab) return;
        // Set before the buttons are redrawn, because drawTab compares with it to mark the open
        // page.
        this.tabIndex = index;
        this.refreshTab();
        this.proxy.switchTab(Tab);
    }

    refreshTab(): void {
        this.com.tm('list').update(heroTabs);
    }

    // ---- the hero himself

    private updateView(): void {
        const { com, hero } = this;
        this.refreshTab();
        com.tm('组件_英雄_展示').updateByRefId(hero.resId, hero.level, hero.grade, hero.evolute);
        com.tm('home').url = ResourceMgr.handlePath(this.row.home);
        com.tm('infactPower_imgfont').text = hero.infactPower;
        com.setSelectedPage('限定', DI.ModelMgr.ModelHero.isPayHero(hero.resId) ? '是' : '否');
        this.updateAwakening();
        this.updateHeroTitle();
        this.checkIsShowTactics();
    }

    private updateAwakening(): void {
        const { com, hero, row } = this;
        const canAwake = DI.ModelMgr.ModelHero.checkHeroEvoluteState(hero.resId) ? '有' : '无';
        // "完成" covers two cases: he is awakened already, or his row lists no talents to awaken.
        // Otherwise the page tells whether he can be awakened now.
        com.setSelectedPage('觉醒', hero.evolute || !row.evoluteTanlentDesc.length ? '完成' : canAwake);
        com.tm('按钮_觉醒').setSelectedPage('特效', canAwake);
    }

    private openAwakening(): void {
        const { heroId, hero } = this;
        const { awakened } = DI.ModelMgr.ModelHero.getTalents(heroId);
        DI.CtrlMgr.CtrlHero.openHeroAwakeInfo(awakened, heroId, hero.infactPower);
    }

    private updateHeroTitle(): void {
        const { com } = this;
        const { titleId } = this.hero;
        const { ModelHero } = DI.ModelMgr;
        // A title that is no longer active counts as not worn, although the record may still name
        // it. The page then tells whether there is one that he could wear.
        const isWorn = titleId > 0 && ModelHero.checkIsTitleActive(titleId);
        com.setSelectedPage('称号', isWorn ? '已装备' : ModelHero.checkCanWearTitle() ? '可装备' : '无');
        if (isWorn) com.tm('组件_英雄称号').updateByRefId(titleId);
    }

    private checkIsShowTactics(): void {
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const { ModelHero, ModelRole } = DI.ModelMgr;
        const button = this.com.tm('按钮_战术');
        const hasRank = Number(ModelRole.getPropertyByKey('militaryRank')) >= TACTICS_RANK;
        // The button needs all three: the player's rank, the strategy state 1, and a hero whose
        // row lists tactics. A rank that is no number compares as false and hides it.
        button.visible = hasRank && CtrlMilitaryRank.strategy === 1 && this.row.strategys.length > 0;
        const tactic = ModelHero.getHeroTacticsStrategyInfo(this.heroId);
        button.setSelectedPage('激活', CtrlMilitaryRank.strategy ? '是' : '否');
        button.setSelectedPage('战术配置', tactic ? '已配置' : '未配置');
        // The same button serves one hero after another, so without a tactic the icon has to be
        // emptied.
        button.icon = tactic ? ModelHero.getHeroTacticsIconRes(tactic.id, tactic.grade) : '';
        const name = tactic && DI.Ref.RefMgrstrategy.getRef('id', tactic.id)?.name;
        // The common caption stands in both when no tactic is set and when its row isn't found.
        button.tm('文本_战术').text = name ?? FW.G_W('普通战术');
    }

    // ---- second generals

    /** Who could lead his front and his rear. */
    get tlGeneraHero(): Generals {
        return DI.ModelMgr.ModelHero.checkHeroGeneralBrigade(this.heroId);
    }

    /** Turns to another hero and his second generals. */
    goHeroToSkillView(heroId: number): void {
        // The page is switched first, so that showHero finds the generals' page as the running one
        // and redraws it with the new hero.
        this.guide_switchTab(GENERALS);
        this.showHero(heroId);
    }

    updateGeneralState(): void {
        // With another page open there is nothing to redraw, and the running page would be the
        // wrong one.
        if (this.tabIndex === GENERALS) (this.proxy.getRunningTab() as HeroTabProxy).updateView();
    }

    /** The tactic may have changed. */
    fixedUpdateView(): void {
        // Redraws just these parts; the pages and their buttons are left alone.
        this.checkIsShowTactics();
        this.com.setSelectedPage('限定', DI.ModelMgr.ModelHero.isPayHero(this.heroId) ? '是' : '否');
    }

    showOccupationInfo(): void {
        DI.CtrlMgr.CtrlHero.openLayerHeroOccupation();
    }
}
