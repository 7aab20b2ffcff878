/*
 * Lists the player's teams beside the world map, with a menu for one team and buttons for all at
 * once. Changed records and formation events reload teams and places, fit the list to the window
 * and close the menu if its options no longer hold. A tap stores the index of a team; the hero is
 * looked up by it, and his march and his state in the city decide what the menu offers. A chosen
 * option closes the menu before it acts, and whatever waits for a reply checks that the layer
 * still exists before it goes on with the screen. Timers refresh the marching times and take back
 * an outdated recall.
 */
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero, CmdMarch } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { MarchType } from '#app/game/model/world/marchRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** What a team can be told to do, in the numbers of the menu. */
enum Option {
    edit,
    locate,
    takeDown,
    addSoldiers,
    speedUp,
    callBack,
    dash,
    retreat,
}

/**
 * The Record type demands a name for each option, so a new one without a name doesn't compile.
 */
const NAMES: Record<Option, string> = {
    [Option.edit]: '编辑队伍',
    [Option.locate]: '定位',
    [Option.takeDown]: '下阵',
    [Option.addSoldiers]: '补充兵力',
    [Option.speedUp]: '行军加速',
    [Option.callBack]: '召回',
    [Option.dash]: '突击',
    [Option.retreat]: '撤退',
};

/**
 * March types that refuse a recall, with the words to say so. A type that isn't listed is let
 * through to the request.
 */
const NO_CALL_BACK: Partial<Record<number, string>> = {
    [MarchType.recall]: '英雄正在召回',
    [MarchType.retreat]: '英雄正在撤退',
    [MarchType.dash]: '英雄正在突击',
};

/**
 * Both the height of the list and the place of the menu are reckoned with this, so it has to match
 * the height of a row.
 */
const TEAM_HEIGHT = 94;
/** The height of what stands below the teams, on a phone held upright or sideways. */
const [BELOW, BELOW_SIDEWAYS] = [562, 250];
/** From one of the orders to all teams to the next. */
const ORDER_STEP = 98;

/** A city at war. */
const FIGHTING = 1;

/** The player's march teams beside the map of the world, with all that they can be told to do. */
export class LayerMainUIRightTeam extends GameLayerUI.of('ui://主界面/组件_世界编队') {
    static override readonly __cname = 'LayerMainUIRightTeam';
    /**
     * Can be shorter than the number of places; the rows beyond it are drawn without a hero.
     */
    private teams: readonly CmdHero[] = [];
    /** Those that he has, and the first that is locked. */
    private places = 0;
    /**
     * An index into the teams, not a hero's id; undefined means that no menu is open.
     */
    private selected: number | undefined;
    /**
     * What the menu showed last, kept to notice when the hero's possibilities have changed.
     */
    private options: Option[] = [];
    /** Heroes who clear zombies fight in a city at peace. */
    private readonly clearing = new Set<number>();
    /**
     * While set, the speed-up button is shown even without a march, and a tap on it does nothing.
     */
    private isGuided = false;

    override init(): void {
        const { com } = this;
        com.tm('list').init(this, this.renderListItem, (_index, _row, option: Option) => void this.choose(option));
        com.tm('list_hero').initVirtualList(this, this.renderListHero, this.onClickItemHero);
        com.tm('按钮_空').setOn('touchBegin', this.onCloseMenu, this);
        com.tm('按钮_一键补兵').setClick(this.onClickAddSildier, this);
        com.tm('按钮_一键加速').setClick(this.onClickSpeedUp, this);
        followRecords(this, ['CmdHero', 'CmdRole', 'CmdWorldCity', 'CmdMarch'], this.updateView);
        DI.DIEvent.addEvent(DIEventType.formationChange, this, this.updateView);
        DI.DIEvent.addEvent(DIEventType.removeZombiesHeroWar, this, this.removeZombiesHeroWar);
        DI.DIEvent.addEvent(DIEventType.removeZombiesHeroFree, this, this.removeZombiesHeroFree);
        this.toolSet.addTimer(1000, this.refreshMenu, this);
        this.toolSet.addTimer(1000, this.showTimes, this);
        this.updateView();
    }

    /** Of those on the march. */
    private showTimes(): void {
        // Without a march no row counts down, so the list needs no redrawing.
        if (DI.ModelMgr.ModelMarch.getSelfTlCmdMarch().length) this.com.tm('list_hero').updateShowItem();
    }

    private removeZombiesHeroWar(heroId: number): void {
        this.clearing.add(heroId);
        this.updateView();
    }
    private removeZombiesHeroFree(heroId: number): void {
        this.clearing.delete(heroId);
        this.updateView();
    }

    private updateView(): void {
        const { ModelBattleFormation } = DI.ModelMgr;
        this.teams = ModelBattleFormation.getTlHeroFormation();
        // With 3 places of at most 5 the list has 4 rows, the last one locked; with 5 of 5 it has
        // 5 and no locked one.
        const most = DI.Ref.RefMgrgameConfig.getRef('key', 'limitFormationNumber').value;
        // The first locked place tells how more are had.
        this.places = Math.min(ModelBattleFormation.getCurFormationNum() + 1, most);
        // Has to follow the count of places, because it also fits the list, whose height depends
        // on them.
        this.updateSpeedUpBtn();
        this.com.tm('list_hero').update(Array.from({ length: this.places }, (_, i) => this.teams[i] ?? null));
        // Nobody shall tap what has just come under his finger.
        if (this.hero && String(optionsOf(this.hero)) !== String(this.options)) this.onCloseMenu();
    }

    override onViewResize(): void {
        super.onViewResize();
        // The list is fitted first, since the menu takes its position from it.
        this.fitTeams();
        this.updateMenu();
    }

    /** Where there is no room for all teams, half of one shows that the list goes on. */
    private fitTeams(): void {
        const { com, places } = this;
        const list = com.tm('list_hero');
        // A hidden order takes no room, so the page that shows or hides it must be set before this
        // runs.
        const orders = [com.tm('按钮_一键补兵'), com.tm('按钮_一键加速')].filter(({ shown }) => shown);
        // Held upright, each visible order takes its share below the list: with both it is 562 +
        // 196 = 758. Sideways they stand beside the list and cost no height.
        const below = this.isSideways ? BELOW_SIDEWAYS : BELOW + ORDER_STEP * orders.length;
        const room = com.height - list.y - below;
        // Six places need 564. With room for 500, 500 / 94 - 0.5 is 4.82, which gives 4.5 rows and
        // a height of 423, so the fifth row is cut in half.
        const seen = places * TEAM_HEIGHT <= room ? places : Math.floor(room / TEAM_HEIGHT - 0.5) + 0.5;
        // The size comes before the orders are placed, because upright they start 6 below the new
        // height.
        list.setSize(list.width, seen * TEAM_HEIGHT);
        // Where there is little room below them, they stand beside the teams.
        const [x, y] = this.isSideways ? [list.x - 104, list.y] : [list.x - 4, list.y + list.height + 6];
        for (const [i, order] of orders.entries()) order.setPosition(x, y + ORDER_STEP * i);
    }

    private updateSpeedUpBtn(): void {
        const isShown = this.isGuided || DI.ModelMgr.ModelMarch.getSelfTlCmdMarch().length > 0;
        // The page is switched before the fitting, which asks whether the button is shown.
        this.com.setSelectedPage('加速', isShown ? '有' : '无');
        this.fitTeams();
    }

    // ---- the teams

    private renderListHero(index: number, row: Com<'ui://主界面/组件_世界编队_英雄'>, hero: CmdHero | null): void {
        const { ModelBattleFormation, ModelHero, ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
        const place = row.tm('组件_英雄');
        // Indexes start at 0, so with 3 places had, index 3 is the first that is locked.
        const isLocked = index >= ModelBattleFormation.getCurFormationNum();
        place.setSelectedPage('状态', isLocked ? '未解锁' : hero ? '有' : '可上阵');
        // Rows of a virtual list are used again for other teams. Both pages are reset before the
        // first return, or an empty place could keep the state of the team shown there before.
        row.setSelectedPage('英雄状态', '正常');
        row.setSelectedPage('排序', '无');
        if (!hero) return;
        place.tm('com_item_hero').updateByCmdX(hero);
        place.tm('com_item_hero').updateStar(hero);
        const { number, armyNuber } = ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
        // The bar is capped, as the soldiers may outnumber what the army holds.
        Object.assign(place.tm('bar_hp'), { max: armyNuber, value: Math.min(number, armyNuber) });
        // From here on the first state that fits wins: no soldiers, then on the march, then in
        // battle.
        if (!number) return row.setSelectedPage('英雄状态', '死亡');
        // Whoever is on his way has left the battle behind.
        const march = ModelMarch.getHeroCmdMarch(hero);
        if (march) {
            row.setSelectedPage('英雄状态', '行军');
            // A march whose end has passed shows zero until its record goes.
            row.tm('text_march').text = leftInWords(march.endTime);
            return;
        }
        const state = ModelHero.getHeroCityState(hero);
        // Without a state in a city the hero is at rest, unless he is among those clearing
        // zombies.
        if (!state && !this.clearing.has(hero.resId)) return;
        row.setSelectedPage('英雄状态', '战斗');
        const { battleIndex = 0 } = ModelMainWorldCity.getCmdHeroWorld(hero.resId) ?? {};
        // One who clears zombies has no place in the order of battle, and neither has one whose
        // index is missing or not above 0.
        if (!state || battleIndex <= 0) return;
        row.setSelectedPage('排序', '有');
        row.tm('文本_排序').text = String(battleIndex);
    }

    private onClickItemHero(index: number, _row: Com, hero: CmdHero | null): void {
        if (hero) {
            // A second tap on the same team closes its menu.
            this.selected = this.selected === index ? undefined : index;
            this.updateMenu();
            return;
        }
        // An empty place closes the menu of another team first; then it either names what unlocks
        // it or opens the editor for this index.
        this.onCloseMenu();
        if (index >= DI.ModelMgr.ModelBattleFormation.getCurFormationNum()) DI.showTip(FW.G_W('解锁军衔特权开启'));
        else this.showPanelEditTeam(index);
    }

    private showPanelEditTeam(index: number): void {
        DI.CtrlMgr.CtrlBattleFormation.battleFormationEditTeam.load(index);
    }

    // ---- the menu of one team

    private get hero(): CmdHero | undefined {
        // Also undefined when the teams have become fewer than the index, so callers must handle a
        // missing hero even with a selection.
        return this.selected === undefined ? undefined : this.teams[this.selected];
    }

    private updateMenu(): void {
        const { com, hero, selected = 0 } = this;
        com.setSelectedPage('菜单', hero ? '有' : '无');
        if (!hero) return;
        // Kept before drawing, as updateView and refreshMenu later compare with what stands here.
        this.options = optionsOf(hero);
        com.tm('list').update(this.options);
        const teams = com.tm('list_hero');
        // The top of the selected row as it is seen: with the list at 100, index 2 and 47 scrolled
        // away, 100 + 188 - 47 = 241.
        const top = teams.y + selected * TEAM_HEIGHT - teams.scrollY;
        const height = this.options.length * 78;
        // The menu stands level with its team but ends at least 260 above the lower edge. In a
        // height of 1000, five options take 390, so a row at 600 gets its menu at 350.
        com.tm('menuGP').y = Math.min(top, com.height - 260 - height);
    }

    /** Nobody can be called back for long. */
    private refreshMenu(): void {
        const march = this.hero && DI.ModelMgr.ModelMarch.getHeroCmdMarch(this.hero);
        if (!this.options.includes(Option.callBack) || !this.hero) return;
        // Redraws once when the recall is no longer possible. The new options lack it, so the
        // following ticks end at the check above.
        if (!march || !DI.ModelMgr.ModelMarch.checkCanGoBack(march)) this.updateMenu();
    }

    private onCloseMenu(): void {
        // The selection goes first, because updateMenu hides the menu only when it finds no hero.
        this.selected = undefined;
        this.options = [];
        this.updateMenu();
    }

    private renderListItem(_: number, row: Com, option: Option): void {
        row.title = FW.G_W(NAMES[option]);
    }

    private async choose(option: Option): Promise<void> {
        // Both are taken now, since closing the menu clears the selection.
        const { hero, selected } = this;
        if (!hero) return;
        const { ModelBattleFormation, ModelHero, ModelMarch } = DI.ModelMgr;
        const isBusy = ModelMarch.checkIsSelfHeroInMarch(hero) || ModelHero.getHeroCityState(hero) !== 0;
        // Editing is offered to every team, so a busy one is refused here. The return comes before
        // the closing and leaves the menu open.
        if (option === Option.edit && isBusy) return DI.showTip(FW.G_W('英雄出征中或处于战斗状态'));
        this.onCloseMenu();
        // The index is known to be set, as a hero was found by it above.
        if (option === Option.edit) this.showPanelEditTeam(selected!);
        else if (option === Option.locate) await this.locationHero(hero);
        else if (option === Option.takeDown) await ModelBattleFormation.heroDownFormation(hero.resId);
        else if (option === Option.addSoldiers) await ModelBattleFormation.heroSoldierEdit([hero.resId]);
        else if (option === Option.speedUp) DI.CtrlMgr.CtrlBattleFormation.battleFormationSpeedUp.load(hero.resId);
        else if (option === Option.callBack) await callBack(ModelMarch.getHeroCmdMarch(hero));
        else await this.leaveBattle(hero, option);
    }

    /** Asks first where he could go. */
    private async leaveBattle({ resId: heroResId }: CmdHero, option: Option): Promise<void> {
        const { ModelMainWorldCity } = DI.ModelMgr;
        const { CtrlBattleFormation, CtrlDashTips } = DI.CtrlMgr;
        // Only dash and retreat are left when choose comes here, so whatever isn't a dash is a
        // retreat.
        const isDash = option === Option.dash;
        const reply = isDash
            ? await ModelMainWorldCity.requestDashCityList(heroResId)
            : await ModelMainWorldCity.requestHeroRetreatList(heroResId);
        // The layer may have been closed while the reply was on its way.
        if (!this.isValid) return;
        // A failed request counts as no city at all and ends in the same tips.
        const cityIds = reply?.cityIds ?? [];
        if (cityIds.length) {
            const { battleFormationAttack, battleFormationRetreat } = CtrlBattleFormation;
            (isDash ? battleFormationAttack : battleFormationRetreat).load({ heroResId, cityIds });
            return;
        }
        if (isDash) CtrlDashTips.openLayerDashTips();
        else CtrlDashTips.openLayerRetreatTips();
        DI.showTip(FW.G_W(isDash ? '当前无法突击' : '当前无法撤退'));
    }

    private async locationHero(hero: CmdHero): Promise<void> {
        const { ModelMainWorldCity, ModelMarch } = DI.ModelMgr;
        const place = ModelMainWorldCity.getCmdHeroWorld(hero.resId);
        if (!place) return this.warn('定位失败: cmdHeroWorld is null:', hero.resId);
        // Any other index ends without a word and leaves the camera where it is.
        if (place.formationIndex !== 1) return;
        const { mainWorldEcs } = await DI.CtrlMgr.getCtrlMainWorld();
        if (!this.isValid) return;
        // On the march the camera goes to the hero's present point on the map, and stays if that
        // point isn't known; otherwise it goes to his city.
        if (ModelMarch.checkIsSelfHeroInMarch(hero)) {
            const point = mainWorldEcs.mainWorldMarchSystem?.getOwnerWorldMarchPos(hero);
            if (point) mainWorldEcs.mainWorldScrollSystem?.cameraAtMapPos(point.x, point.y);
        } else await mainWorldEcs.cameraAtCity(ModelMainWorldCity.getHeroCityId(hero.resId));
    }

    // ---- all teams at once

    private onClickAddSildier(): void {
        const { ModelBattleFormation, ModelHero, ModelMarch } = DI.ModelMgr;
        if (!this.teams.length) return DI.showTip(FW.G_W('请您先编组部队'));
        // Two steps, so that the tip can tell the cases apart: if one team is free and full, all
        // are said to be full; if none is free, they are said to be away or fighting.
        const free = this.teams.filter(
            (hero) => !ModelMarch.checkIsSelfHeroInMarch(hero) && !ModelHero.getHeroCityState(hero),
        );
        const lacking = free.filter((hero) => {
            const { number, armyNuber } = ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
            return number < armyNuber;
        });
        if (lacking.length) void ModelBattleFormation.heroSoldierEdit(lacking.map(({ resId }) => resId));
        else DI.showTip(FW.G_W(free.length ? '当前编组满员' : '英雄出征中或处于战斗状态'));
    }

    private onClickSpeedUp(): void {
        // No hero is named here, unlike in the menu of one team, which passes its hero's id.
        if (!this.isGuided) DI.CtrlMgr.CtrlBattleFormation.battleFormationSpeedUp.load(undefined);
    }

    /** While the tutorial points at the button it opens nothing itself. */
    guide_showSpeed(show: boolean): void {
        this.isGuided = show;
        this.updateSpeedUpBtn();
    }
}

/** "09:59": marches take minutes. */
const leftInWords = (endTime: number): string =>
    TimeUtil.timeSec2HMSStr(Math.max(endTime - TimeUtil.now(), 0) / 1000).replace(/^00:/, '');

export const MainUIRightTeam = GameLayerUIProxy.of('MainUIRightTeam', LayerMainUIRightTeam);

/**
 * The order of the pushes is the order in the menu, and updateView compares it as text. An idle
 * hero who lacks soldiers gets edit, addSoldiers, takeDown and locate; one on the march who can
 * turn back gets edit, speedUp, callBack and locate.
 */
function optionsOf(hero: CmdHero): Option[] {
    const { ModelHero, ModelMarch } = DI.ModelMgr;
    const { canDash, canRetreat } = DI.CtrlMgr.CtrlMilitaryRank;
    const march = ModelMarch.getHeroCmdMarch(hero);
    const state = ModelHero.getHeroCityState(hero);
    const options = [Option.edit];
    if (!march && !state && ModelHero.checkIsNeedAddSoldier(hero)) options.push(Option.addSoldiers);
    if (!march && !state) options.push(Option.takeDown);
    if (march) options.push(Option.speedUp);
    if (march && ModelMarch.checkCanGoBack(march)) options.push(Option.callBack);
    // A hero in a city in any other state than this can only be edited or located.
    if (state === FIGHTING && !march) {
        if (canDash) options.push(Option.dash);
        if (canRetreat) options.push(Option.retreat);
    }
    return [...options, Option.locate];
}

async function callBack(march: CmdMarch | null): Promise<void> {
    // The march may have ended between the drawing of the menu and the tap.
    if (!march) return;
    const refusal = NO_CALL_BACK[march.marchType];
    if (refusal) DI.showTip(FW.G_W(refusal));
    else await DI.ModelMgr.ModelMainWorldCity.requestWorldMarch([march.heroResId], undefined, true);
}
