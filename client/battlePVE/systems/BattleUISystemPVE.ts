/*
 * Shows both fighters with their names, armies and lives, and passes whatever concerns the menu on
 * to BattleMenuPVE. loadAsync() creates the screen first and the menu after a pause, so methods
 * that use `com!` or `menu!` must wait until it has finished. updateScene() redraws the fighters
 * for a new record and ends with updateHP(), which can also be called alone when only lives have
 * changed. heroOf() decides for all of them who stands on a side.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { frameBudget } from '#platform/stage/frameBudget';
import type { Com } from '#platform/ui/Com';
import type { Point } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { BattleUISystemBase } from '#app/game/battle/BattleUISystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import type { BattleHeroBase } from '#app/game/battle/data/BattleHeroBase';
import { showPartners, SkillCalls } from '#app/game/battle/SkillCalls';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { BattleECSPVE } from '../BattleECSPVE';
import { BattleMenuPVE } from '../BattleMenuPVE';

const { atk, def } = BattleFightType;
/**
 * The attacker is on the left and the defender on the right. `as const` keeps the names as literal
 * types, so they aren't widened to plain strings.
 */
const SIDES = [
    { side: atk, card: 'com_hero_left', name: '文本_名字_左', total: '文本_部队_总数_左' },
    { side: def, card: 'com_hero_right', name: '文本_名字_右', total: '文本_部队_总数_右' },
] as const;

/** The screen over the defence line: how far the player has come, who fights, and the menu below. */
export class BattleUISystemPVE extends BattleUISystemBase<BattleECSPVE> {
    static override readonly __cname = 'BattleUISystemPVE';

    private com: Com<'ui://战斗PVE/战斗PVE'> | undefined;
    private menu: BattleMenuPVE | undefined;

    override async loadAsync(): Promise<void> {
        const com = await this.createCom('ui://战斗PVE/战斗PVE', BattleLayerOrder.ui, true);
        if (!com) return;
        this.com = com;
        this.calls = new SkillCalls({ [atk]: com.tm('组件_技能提示_左'), [def]: com.tm('组件_技能提示_右') });
        // Only the drawing is set up here; the heroes to draw arrive with update() in
        // updateScene().
        com.tm('防守方阵容').initVirtualList(this, this.drawEnemy);
        // heroOf() is called at the click and not now, so the card opens whoever is fighting at
        // that moment.
        for (const { side, card } of SIDES) com.tm(card).setClick(() => this.showHeroInfo(this.heroOf(side)), this);
        com.tm('按钮_休眠仓').setClick(() => DI.CtrlMgr.CtrlGoto.gotoFunction('Dormancy'), this);
        DI.CtrlMgr.CtrlRedDot.follow(this, com.tm('按钮_休眠仓'), RedDotType.RDDormancy);
        await frameBudget.next();
        // The system may have been destroyed during the pause. A menu created after that would
        // miss the destroy() below and stay behind.
        if (this.destroyed) return;
        this.menu = new BattleMenuPVE(this.battleECS, com.tm('组件_菜单'));
        DI.CtrlMgr.CtrlAudio.playPveBattleBgm();
    }

    override destroy(): void {
        // The menu may not exist yet if the screen is closed while it is still loading.
        this.menu?.destroy();
        super.destroy();
    }

    // ---- who fights

    updateScene(): void {
        // A record must have been taken over before this runs, as the section number is read from
        // it.
        const { battleData, battleDataPlay } = this.battleECS;
        this.com!.tm('stage_imgfont').text = String(battleDataPlay!.sectionId);
        this.com!.tm('防守方阵容').update(battleData.tlDefBattleHero);
        // The main screen knows whether somebody is still asleep.
        this.com!.tm('按钮_休眠仓').visible = !!DI.CtrlMgr.CtrlMainUI.mainUILeft.ui?.isShowDormancy;
        for (const { side, card, name, total } of SIDES) {
            const hero = this.heroOf(side);
            // A side without a hero is written out too, with the empty page and blank texts;
            // otherwise the previous fighter would remain on view.
            this.com!.tm(card).setSelectedPage('state', hero ? 'item' : 'null');
            if (hero) this.com!.tm(`${card}.com_item_hero`).updateByRefId3(hero.heroResId, hero.evolute);
            this.com!.tm(name).text = hero ? DI.Ref.RefMgrhero.getRef('resId', hero.heroResId)!.name : '';
            // With 3 armies left on this side, the untranslated text reads 剩3队.
            this.com!.tm(total).text = hero ? StringUtil.format(FW.G_W('剩{0}队'), battleData.armyNum[side]) : '';
        }
        // Comes last so that the bars belong to the heroes who have just been set.
        this.updateHP();
    }

    /** The fence is nobody. */
    private heroOf(side: BattleFightType): BattleHeroBase | undefined {
        const { atkBattleHero, defBattleHero, isAtkWeilan } = this.battleECS.battleData;
        if (side === def) return defBattleHero;
        // isAtkWeilan outweighs atkBattleHero, so callers get undefined at the fence even if the
        // battle data holds somebody for that side.
        return isAtkWeilan ? undefined : atkBattleHero;
    }

    private drawEnemy(_: number, card: Com<'ui://战斗/组件_战斗_阵容'>, hero: BattleHeroBase): void {
        card.tm('com_item_hero').updateByRefId3(hero.heroResId);
        // Compared by identity: the mark appears only if the list holds the very object that is
        // defBattleHero, not a copy with the same id.
        card.setSelectedPage('出战', hero === this.battleECS.battleData.defBattleHero ? '是' : '否');
        card.setClick(() => this.showHeroInfo(hero), this);
    }

    private showHeroInfo(hero: BattleHeroBase | undefined): void {
        if (!hero) return;
        const { heroResId, roleId, armyId } = hero;
        DI.CtrlMgr.CtrlHero.openLayerHeroInfo({ heroId: heroResId, evolute: false, roleId, armyId, armyType: 2 });
    }

    updateHP(): void {
        const { battleData } = this.battleECS;
        for (const { side, card } of SIDES) {
            const hero = this.heroOf(side);
            // The bar keeps its old values here, which does no harm as updateScene() has put the
            // card on its empty page.
            if (!hero) continue;
            const life = battleData.getHeroHP(hero.roleId, hero.heroResId);
            const bar = this.com!.tm(`${card}.组件_进度条`);
            // The full length is the life at the start: a hero with 300 left of 1200 gets max
            // 1200, value 300 and the text 300.
            bar.max = battleData.getHeroInitHP(hero.roleId, hero.heroResId);
            bar.value = life;
            this.com!.tm(`${card}.文本_生命`).text = String(life);
        }
        this.menu!.updateHP();
    }

    // ---- what they do

    playHejiSkillDesc(done: () => void): boolean {
        const { playingAction, battleDataPlay } = this.battleECS;
        const partner = battleDataPlay?.heroResId;
        // Without an action or a partner (an id of 0 counts as none) showPartners() isn't reached
        // and `done` is never called. The false tells the caller not to wait for it.
        return !!playingAction && !!partner && showPartners(this.battleECS, playingAction, partner, done);
    }

    // ---- the menu

    /** The gun fires at a point of the stage. */
    onFire(at: Point): void {
        // The menu decides what the shot does; the sound follows in any case, whatever fire() has
        // done.
        this.menu!.fire(at);
        this.battleECS.playSound('fire');
    }
    updateTeam(): void {
        this.menu!.updateTeam();
    }
    updateAutoGun(): void {
        this.menu!.updateAutoGun();
    }
    closeSlotMenu(): void {
        this.menu!.closeSlotMenu();
    }
    getMenuCom(): Com {
        return this.menu!.com;
    }

    // ---- for the tutorial

    guide_com(): Com {
        return this.com!;
    }
    guide_prohibitBack(): void {
        this.menu!.prohibit('按钮_回城', true);
    }
    guide_unProhibitBack(): void {
        // More than the reverse of guide_prohibitBack(): the city itself is unlocked before the
        // button is released.
        DI.CtrlMgr.CtrlPve.unlockCity();
        this.menu!.prohibit('按钮_回城', false);
    }
    guide_prohibitAutoGun(): void {
        this.menu!.prohibit('按钮_自动', true);
    }
    guide_unProhibitAutoGun(): void {
        this.menu!.prohibit('按钮_自动', false);
    }
    guide_isAutoGun(): boolean {
        return this.menu!.isAutoGun;
    }
    /**
     * The value lives in the menu, and this pair only passes it through, so neither works before
     * the menu exists.
     */
    get guide_isNotCanUpHero(): boolean {
        return this.menu!.guide_isNotCanUpHero;
    }
    set guide_isNotCanUpHero(value: boolean) {
        this.menu!.guide_isNotCanUpHero = value;
    }
}
