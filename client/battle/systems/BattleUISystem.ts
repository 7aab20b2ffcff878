/*
 * Draws the screen over a replay and keeps it in step with the battle data. loadAsync creates the
 * component and hooks up its lists and buttons; initScene and the later updates read `com` with
 * `!`, so they need a load that succeeded. initScene fills both sides, while updateHP and
 * updateArmyNumByResult refresh only numbers. Rounds and drum beats share one band. Skipping
 * merely sets flags on the battle data, the drum sends a request, and the other clicks go to the
 * battle or to other controllers.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';
import { BattleUISystemBase } from '#app/game/battle/BattleUISystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { showPartners, SkillCalls } from '#app/game/battle/SkillCalls';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { RequestBattleBeatDrum } from '#app/generated/requestMsg/RequestBattleMsg';
import type { CmdBattleEffect } from '#protobuf/messages';
import type { BattleECS } from '../BattleECS';
import type { BattleHeroData } from '../BattleHeroData';

const { atk, def } = BattleFightType;

/**
 * Each side has its own row component; drawBonus gets by with the title that both have.
 */
type BonusRow = Com<'ui://战斗/组件_战斗_加成_左'> | Com<'ui://战斗/组件_战斗_加成_右'>;
type OwnCard = Com<'ui://战斗/组件_战斗_已方'>;

/** What the head says about each kind of battle. */
const TITLES: Partial<Record<enumBattleType, string>> = {
    [enumBattleType.city]: '城池',
    [enumBattleType.duplicate]: '副本',
    [enumBattleType.duplicateArena]: '竞技场',
    [enumBattleType.corpseInvasion]: '入侵',
    [enumBattleType.monsterInvasion]: '入侵',
    [enumBattleType.tournament]: '王者争霸',
    [enumBattleType.arena]: '擂台',
};

/**
 * The attackers must stay first: updateArmyNum takes totals[0] as theirs. `name` is the prefix of
 * child names, so '攻击方' leads to '攻击方阵容', '攻击方加成' and '攻击方战术优势'.
 */
const SIDES = [
    { side: atk, name: '攻击方', sign: 'icon_force1', total: '文本_部队_总数_左' },
    { side: def, name: '防守方', sign: 'icon_force2', total: '文本_部队_总数_右' },
] as const;

/** In this section of the tutorial nobody leaves. */
const HELD_SECTION = 6200;
/**
 * How long the band of announce stays up, counted anew from each text.
 */
const ROUND_SHOWN = 900;
/** Between the screen's edge and what stands beside it. */
const EDGE = 12;

/** The screen over a replay: who fights for whom, what is left of them, and what the player can do. */
export class BattleUISystem extends BattleUISystemBase<BattleECS> {
    static override readonly __cname = 'BattleUISystem';

    private com: Com<'ui://战斗/战斗'> | undefined;

    override async loadAsync(): Promise<void> {
        const { battleTargetType, cityResId, isAsyncBattleData } = this.battleECS;
        const com = await this.createCom('ui://战斗/战斗', BattleLayerOrder.ui, true);
        if (!com) return;
        this.com = com;
        com.setSelectedPage('类型', TITLES[battleTargetType] ?? '其它');
        com.setSelectedPage('直播', isAsyncBattleData ? '是' : '否');
        com.tm('按钮_返回').setClick(this.clickBack, this);
        // Lent to the loading controller while this screen is up; destroy takes it back, so that
        // it doesn't keep a button of a screen that is gone.
        DI.CtrlMgr.CtrlLoading.wayOut = com.tm('按钮_返回');
        com.tm('按钮_歼敌榜').setClick(this.clickRank, this);
        com.tm('按钮_下一战').setClick(this.clickNextBattle, this);
        com.tm('按钮_跳过').setClick(this.clickSkip, this);
        com.tm('按钮_快速战斗').setClick(this.clickQuick, this);
        com.tm('组件_回合提示').visible = false;
        // Without a running guide section this is undefined and not held, so the way back shows.
        const isHeld = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.getRefGuideSection().id === HELD_SECTION;
        com.tm('back').visible = !isHeld;
        // clickRank passes cityResId with `!`, and relies on this being hidden when there is no
        // city.
        com.tm('rank').visible = !isHeld && !!cityResId;
        this.calls = new SkillCalls({ [atk]: com.tm('组件_技能提示_左'), [def]: com.tm('组件_技能提示_右') });
        // The handlers keep only the side and look up its hero on a click, so they stay right when
        // another hero takes his place. The renderers must be set here, before initScene fills the
        // lists.
        for (const { side, name } of SIDES) {
            com.tm(`${name}阵容`).initVirtualList(this, this.drawHero);
            com.tmone<List>(`${name}加成`).initVirtualList(this, this.drawBonus);
            com.tm(`${name}战术优势`).setClick(() => this.openTactics(side), this);
        }
        // The row number is dropped because drawOwnHero is also called directly, for the first
        // hero, who has a card outside this list.
        com.tm('list').initVirtualList(this, (_: number, card: OwnCard, hero: BattleHeroData) =>
            this.drawOwnHero(card, hero),
        );
        this.updateBeatDrum();
        const { CtrlAudio } = DI.CtrlMgr;
        if (cityResId) CtrlAudio.playWorldBattleBgm();
        else CtrlAudio.playBattleBgm();
    }

    override destroy(): void {
        super.destroy();
        DI.CtrlMgr.CtrlLoading.wayOut = undefined;
    }

    // ---- who fights

    initScene(): void {
        const com = this.com!;
        const { battleData } = this.battleECS;
        for (const { side, name, sign } of SIDES) {
            // A side without force data gets force 0, which forceIcon turns into the 'NPC' sign,
            // and an empty list of bonuses.
            const { fightForce = 0, tlCmdBattleEffect = [] } = battleData.tmBattleForce.get(side) ?? {};
            com.tm(sign).url = forceIcon(fightForce);
            com.tm(`${name}阵容`).update(side === atk ? battleData.tlAtkBattleHero : battleData.tlDefBattleHero);
            com.tm(`${name}加成`).update(tlCmdBattleEffect);
            com.tm(`${name}战术优势`).visible = !!this.heroOf(side)?.strategyId;
            com.tm(`${name}战术优势`).icon = tacticsIcon(this.heroOf(side));
        }
        // Those who defend line up from the right edge.
        const waiting = com.tm('防守方阵容');
        // This has to follow the update, as the content's width depends on the rows. With a screen
        // of 1000, a list of 400 and content of 250, x is 1000 - 12 - 250 = 738; longer content is
        // capped at the list's 400, which gives 588.
        waiting.x = com.width - EDGE - Math.min(waiting.width, waiting.contentWidth);
        this.updateMyHeroList();
        this.updateArmyNum();
    }

    private heroOf(side: BattleFightType): BattleHeroData | undefined {
        const { battleData } = this.battleECS;
        return side === atk ? battleData.atkBattleHero : battleData.defBattleHero;
    }

    private drawHero(_: number, card: Com<'ui://战斗/组件_战斗_阵容'>, hero: BattleHeroData): void {
        // Compares object identity: the line-up and playingHeroes must hold the same hero objects,
        // not equal copies.
        const isFighting = this.battleECS.battleData.playingHeroes.includes(hero);
        card.tm('com_item_hero').updateByRefId3(hero.heroResId, hero.evolute);
        card.setSelectedPage('出战', isFighting ? '是' : '否');
        card.setClick(() => this.showHeroInfo(hero), this);
    }

    private drawBonus(_: number, row: BonusRow, { attribute, value }: CmdBattleEffect): void {
        const { name = '', isRate = 0 } = DI.Ref.RefMgrattribute.getRef('id', attribute) ?? {};
        // A rate is kept in tenths of a percent: 150 reads '+15%', while a plain -20 reads '-20'
        // with the sign it already has. An unknown attribute leaves the bare number.
        row.title = `${name}${value < 0 ? '' : '+'}${isRate ? `${value / 10}%` : value}`;
    }

    private updateArmyNum(): void {
        const com = this.com!;
        const totals = SIDES.map(({ side }) => this.battleECS.battleData.tmBattleForce.get(side)?.armyNum ?? 0);
        for (const [i, { total }] of SIDES.entries()) com.tm(total).text = String(totals[i]);
        const bar = com.tm('进度条_战斗_部队数');
        bar.max = totals[0]! + totals[1]!;
        // With 3 against 2 the bar has a maximum of 5 and a value of 3. At 0 against 0 there is
        // nothing to compare, and the page changes to '无'.
        bar.setSelectedPage('比分', bar.max ? '有' : '无');
        bar.value = totals[0]!;
    }

    updateArmyNumByResult(): void {
        this.updateArmyNum();
        this.updateHP();
    }

    private isOwn({ roleId }: BattleHeroData): boolean {
        return roleId === DI.CacheMgr.getCmdRole()?.id;
    }

    private showHeroInfo(hero: BattleHeroData): void {
        const { heroResId, roleId, armyId } = hero;
        const armyType = this.battleECS.battleTargetType === enumBattleType.duplicate ? 3 : 1;
        // Spreading `false` adds nothing, so the player's own hero is asked for by heroId and
        // roleId alone. For others the army's data go along.
        const whom = { heroId: heroResId, roleId, ...(!this.isOwn(hero) && { evolute: false, armyId, armyType }) };
        DI.CtrlMgr.CtrlHero.openLayerHeroInfo(whom);
    }

    private openTactics(side: BattleFightType): void {
        const hero = this.heroOf(side);
        if (!hero) return;
        const { heroResId, strategyId = 0, strategyGrade = 0, strategyLevel = 0 } = hero;
        // The player's own hero passes null; for anybody else the tactics come from the battle
        // data, with 0 for what is missing.
        const other = this.isOwn(hero) ? null : { strategyId, strategyGrade, strategyLevel };
        DI.CtrlMgr.CtrlHero.openHeroSelectTacticsInfo(heroResId, other);
    }

    // ---- the player's own heroes

    private updateMyHeroList(): void {
        const { tlMyBattleHero, playingHeroes } = this.battleECS.battleData;
        const [first, ...others] = tlMyBattleHero;
        this.drawOwnHero(this.com!.tm('组件_英雄_已方_1'), first);
        const list = this.com!.tm('list');
        list.update(others);
        // The index counts without the first hero: of A, B and C, C is row 1. When A fights, or
        // none of them, it is -1 and the list stays where it is.
        const fighting = others.findIndex((hero) => playingHeroes.includes(hero));
        if (fighting >= 0) list.scrollToView(fighting);
    }

    private drawOwnHero(card: OwnCard, hero: BattleHeroData | undefined): void {
        card.setSelectedPage('state', hero ? 'item' : 'null');
        // An empty place must lose its click, or a card used before would still open the earlier
        // hero.
        if (!hero) return card.removeClick();
        card.tm('com_item_hero').updateByRefId3(hero.heroResId, hero.evolute);
        card.setClick(() => this.showHeroInfo(hero), this);
        this.drawHP(card, hero);
    }

    private drawHP(card: OwnCard, hero: BattleHeroData): void {
        const { life, initLife, isBeaten } = this.battleECS.battleData.getStateOf(hero);
        const bar = card.tm('组件_进度条');
        // A hero without initial soldiers gets a maximum of 1, so that the bar never has a range
        // of zero.
        bar.max = initLife || 1;
        bar.value = life;
        card.setSelectedPage('阵亡', isBeaten ? '是' : '否');
    }

    /** Soldiers were lost. */
    updateHP(): void {
        const com = this.com!;
        const [first, ...others] = this.battleECS.battleData.tlMyBattleHero;
        if (first) this.drawHP(com.tm('组件_英雄_已方_1'), first);
        for (const [i, hero] of others.entries()) {
            // Rows that aren't drawn at the moment are passed over. They miss nothing, because
            // drawOwnHero reads the current state when they are drawn.
            const card = com.tm('list').drawnItemOf(i);
            if (card) this.drawHP(card, hero);
        }
    }

    // ---- what happens

    beforePlayRound(): void {
        const { battleDataRound, levelNum } = this.battleECS.battleData;
        const { playRoundIndex } = battleDataRound!;
        // The first round of a numbered wave names the wave: levelNum 2 gives '第2波', and its next
        // round '第2回合'. Without a levelNum each round is named by its own number.
        const isNewWave = levelNum && playRoundIndex === 1;
        this.announce(
            isNewWave
                ? StringUtil.format(FW.G_W('第{0}波'), levelNum)
                : StringUtil.format(FW.G_W('第{0}回合'), playRoundIndex),
        );
    }

    /** Somebody has beaten the drum. */
    showBeatDrum(roleName: string): void {
        this.announce(StringUtil.format(FW.G_W('{0}擂鼓助战'), roleName));
    }

    private announce(text: string): void {
        const band = this.com!.tm('组件_回合提示');
        this.com!.tm('文本_回合').text = text;
        band.visible = true;
        // Without this, the delay of an earlier text would hide the band too soon under the new
        // one. It drops whatever delays this toolSet holds, so others kept there would go as well.
        this.toolSet.removeAllDelay();
        this.toolSet.addDelay(ROUND_SHOWN, () => {
            band.visible = false;
        });
    }

    /**
     * Without a playing action or a partner this returns false and `done` is handed to nobody, so
     * the caller has to go on by itself.
     */
    playHejiSkillDesc(done: () => void): boolean {
        const { playingAction, battleData } = this.battleECS;
        const partner = battleData.battleDataRound?.getPlayingBattleCombat()?.heroResId;
        return !!playingAction && !!partner && showPartners(this.battleECS, playingAction, partner, done);
    }

    // ---- what the player can do

    private clickBack(): void {
        this.battleECS.tryCloseBattle();
    }

    private clickNextBattle(): void {
        this.battleECS.battleData.skipThisBattle = true;
    }

    private clickSkip(): void {
        this.battleECS.battleData.skipBattle = true;
    }

    private clickRank(): void {
        void DI.CtrlMgr.getCtrlBattle(({ battleKillRank }) => battleKillRank.load(this.battleECS.cityResId!));
    }

    private getBeatDrumNum(): number {
        // The config holds the item's id, and that id then gives how many the player has.
        const id = DI.Ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value;
        return Number(DI.Ref.getRefNumById(Number(id)));
    }

    private updateBeatDrum(): void {
        const count = this.getBeatDrumNum();
        // With none left, the button shows the bare word instead of a zero.
        this.com!.tm('按钮_快速战斗').title = count ? StringUtil.format(FW.G_W('擂鼓×{0}'), count) : FW.G_W('擂鼓');
    }

    /** Ends the pair at once, for everybody who watches. */
    private clickQuick(): void {
        const { battleData, cityResId } = this.battleECS;
        // The first check that fails picks the tip: no item, a drum already at work, then a battle
        // that can't be hurried or has no city. Nothing is deducted here; updateBeatDrum goes
        // along with the request and reads the count afresh.
        if (this.getBeatDrumNum() < 1) return DI.showTip(FW.G_W('道具不足'));
        if (battleData.isBattleTypeBeatDrum()) return DI.showTip(FW.G_W('已经在快速作战中，请稍后使用'));
        if (!this.battleECS.isCanQuick() || !cityResId) return DI.showTip(FW.G_W('请稍后'));
        void DI.Net.send(new RequestBattleBeatDrum({ cityId: cityResId }, this, this.updateBeatDrum));
    }
}

const FORCES = ['自由苍鹰', '狡诈凶狼', '威武雄狮', 'NPC'];

/**
 * Forces count from 1, so force 1 takes the first name. Anything outside the list, such as 0 or 5,
 * falls back to 'NPC'.
 */
const forceIcon = (force: number): string => `ui://公用0/战斗_公用_阵营_${FORCES[force - 1] ?? 'NPC'}`;

/**
 * Without a hero or a strategy there is no icon to look up; initScene hides the button in the same
 * case. A missing grade counts as 0.
 */
const tacticsIcon = (hero: BattleHeroData | undefined): string =>
    hero?.strategyId ? DI.ModelMgr.ModelHero.getHeroTacticsIconRes(hero.strategyId, hero.strategyGrade ?? 0) : '';
