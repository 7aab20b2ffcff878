/*
 * Lets the player pick heroes for one city and sends them off: to march there, to fight for it, to
 * clear it of zombies or to hunt a beast. init() works out through showTarget() which of these
 * applies; askServer() then fetches state and travel time of the formations, and updateView()
 * sorts the heroes, drops choices that no longer hold and draws. Clicks change only the set of
 * chosen ids, until dispatch() turns it into requests. When own marches or cities change, follow()
 * settles the target again before it asks anew, since the answer is read in its light.
 */
import { DI } from '#app/controller/DI';
import { CmdFormationState } from '#app/generated/netProto/CmdInterface';
import { RequestWorldCityInfo, RequestWorldMarchFormationList } from '#app/generated/requestMsg/RequestWorldMsg';
import { byPower } from '#app/game/model/hero/heroRules';
import { type Chance, chanceOf, guardsOf, reducedTo, strengthOf, together } from '#app/game/model/world/garrisonRules';
import { CityType, isAtCapital } from '#app/game/model/world/cityRules';
import { hasEnoughSoldiers } from '#app/game/model/world/dispatchRules';
import { fillList } from '#app/game/uiBase/fillList';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { DAY } from '#app/utils/dayRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdHero, CmdMarchFormation } from '#protobuf/messages';

interface Params {
    cityId: number;
    /** "goto" an own city, also to "removeZombies" there, or "occupy" another's. With "occupyMonsterInvasion" those who are there fight its beast. */
    type: string;
}

/**
 * A state that is missing here is no hindrance in itself, so getHeroStateDesc() goes on to level
 * and soldiers.
 */
const STATES: Partial<Record<number, string>> = {
    [CmdFormationState.idle]: '兵力不足',
    [CmdFormationState.march]: '行军中',
    [CmdFormationState.battle]: '战斗中',
    [CmdFormationState.unreach]: '不可到达',
    [CmdFormationState.in_city]: '已在城中',
};

/** What is said of one hero against one army of the garrison, and of all who are chosen against all of it. */
const CHANCES: Record<Chance, readonly [one: string, all: string]> = {
    占优: ['强于守军', '胜算很大'],
    相当: ['旗鼓相当', '势均力敌'],
    不足: ['弱于守军', '恐怕不够'],
};

/** Sends march teams to a city, or to fight for it. Those who can't go say why. */
export class LayerMainWorldGotoCity extends GameLayer.of('ui://世界弹窗/组件_前往城市')<Params> {
    static override readonly __cname = 'LayerMainWorldGotoCity';
    private cityId = 0;
    /**
     * Worked out by showTarget() and forced by guide_setIsGudie(). It decides whether the garrison
     * is asked for and drawn, and whether the level of heroes counts.
     */
    private isAttack = false;
    /** Whoever is there already can clear the city as well. */
    private isClearing = false;
    /**
     * Set once in init(). For showTarget() a hunt is never an attack, whoever holds the city.
     */
    private isHunt = false;
    /**
     * Once set, follow() leaves the target alone, levels don't matter and rows show no comparison.
     */
    private isGuide = false;
    private heroes: readonly CmdHero[] = [];
    /**
     * Ids rather than records, so a choice outlives a new list of heroes. updateView() takes out
     * whoever can't go any more.
     */
    private readonly chosen = new Set<number>();
    /**
     * The last answer by hero id. A hero without an entry counts as free, with a travel time of 0.
     */
    private readonly formations = new Map<number, CmdMarchFormation>();
    /** The armies that hold the city, and the heroes of players beside them. */
    private guards = { number: 0, power: 0, each: 0 };
    private players = 0;
    /** What the answer of the server depended on. */
    private known = '';

    override init({ cityId, type }: Params): void {
        const { com } = this;
        const { name, minHeroLevel } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        this.cityId = cityId;
        this.isHunt = type === 'occupyMonsterInvasion';
        // Reads cityId and isHunt, so both are set before it.
        this.showTarget();
        if (this.isHunt) com.tm('goto.btn_goto').title = FW.G_W('讨伐');
        com.tm('com_pub_layer').title = name;
        com.tm('文本_要求').setVar('level', minHeroLevel).flushVars();
        com.tm('list').init(this, this.renderHero, (_index, _row, hero: CmdHero) => this.toggle(hero));
        com.tm('goto.btn_choseAll').setClick(this.chooseAll, this);
        com.tm('occupy.btn_choseAll').setClick(this.chooseAll, this);
        com.tm('goto.btn_goto').setClick(this.dispatch, this);
        com.tm('occupy.btn_occupy').setClick(this.dispatch, this);
        followRecords(this, ['CmdMarch', 'CmdWorldCity'], this.follow);
        this.known = this.readWays();
    }

    /** The city may change hands while the player chooses: heroes come home to an own one, and fight for any other. */
    private showTarget(): void {
        const { cityId, isHunt } = this;
        const { type } = this.proxy.initParams;
        const { ModelMainWorldCity, ModelServer } = DI.ModelMgr;
        // In the tutorial the type alone decides. Elsewhere the city's present force does, so
        // "goto" becomes an attack once the city is lost, and "occupy" a mere march once it is
        // won.
        this.isAttack = ModelMainWorldCity.getIsGuideWorld()
            ? type === 'occupy'
            : !isHunt && !ModelMainWorldCity.checkCityIsSelfForce(cityId);
        this.isClearing = type === 'removeZombies' && !this.isAttack;
        if (this.isAttack) {
            const { force } = DI.CacheMgr.getCmdWorldCity(cityId)!;
            // The garrison as a whole, which askServer() brings down to the armies still there.
            // Unless the tutorial has taken over, follow() comes through here before it asks anew,
            // so the cut starts from the whole again.
            this.guards = strengthOf(guardsOf({ id: cityId, force }, ModelServer.serverSeasons, DI.Ref), DI.Ref);
        }
        this.com.setSelectedPage('状态', this.isAttack ? '占领' : '前往');
    }

    /** Others march by the hundred: only own heroes who set out or arrive change the answer, and cities on the way. */
    private follow(): void {
        const ways = this.readWays();
        if (ways === this.known) return;
        this.known = ways;
        if (!this.isGuide) this.showTarget();
        void this.askAnew('quietly');
    }
    /**
     * Joins the hero ids of own marches with force and state of each known city, say
     * "101,102,1.0,2.3". Any difference counts, also in a city far from the way.
     */
    private readWays(): string {
        const marching = DI.ModelMgr.ModelMarch.getSelfTlCmdMarch().map(({ heroResId }) => heroResId);
        const cities = DI.CacheMgr.getTlCmdWorldCity().map(({ force, state }) => `${force}.${state}`);
        return [...marching, ...cities].join();
    }

    /** Who can go there, and how long it takes him. */
    override async askServer(how?: 'quietly'): Promise<boolean> {
        // Both go out together. Without an attack the second entry is plain false, which must not
        // be taken for the null that makes the method give up below.
        const [reply, city] = await Promise.all([
            this.ask(RequestWorldMarchFormationList, { targetCityId: this.cityId }, how),
            this.isAttack && this.ask(RequestWorldCityInfo, { tlCityId: [this.cityId] }, how),
        ]);
        if (!reply || city === null) return false;
        const [info] = city ? city.tlCmdWorldCityInfo : [];
        if (info) {
            this.players = info.roleArmyNumber;
            this.guards = reducedTo(info.npcArmyNumber, this.guards);
        }
        // Emptied first, since heroes missing from the new answer would else keep their old state.
        this.formations.clear();
        for (const one of reply.cmdMarchFormation) this.formations.set(one.resId, one);
        this.updateView();
        // Where only one can go there is nothing to choose.
        const [only, another] = this.heroes.filter((hero) => this.checkCanHeroSelect(hero));
        // Only on an ask that isn't quiet, and with nothing chosen yet: toggling would otherwise
        // take a choice back, or make one while the player is still deciding.
        if (!how && only && !another && !this.chosen.size) this.toggle(only);
        return true;
    }

    private timeOf({ resId }: CmdHero): number {
        return this.formations.get(resId)?.time ?? 0;
    }

    /**
     * Rank is 0 for those who can go and 1 for the rest, so the able stand on top; among equals
     * the shorter way comes first, then byPower decides. Heroes without a time count as 0 and so
     * lead their group.
     */
    updateView(): void {
        const { ModelHero, ModelMainWorldCity } = DI.ModelMgr;
        const rank = (hero: CmdHero): number => Number(!this.checkCanHeroSelect(hero));
        const heroes = this.isHunt ? ModelMainWorldCity.getCityCmdHero(this.cityId) : ModelHero.getFormationHero();
        this.heroes = heroes.toSorted((a, b) => rank(a) - rank(b) || this.timeOf(a) - this.timeOf(b) || byPower(a, b));
        for (const id of this.chosen) {
            const hero = this.heroes.find(({ resId }) => resId === id);
            if (!hero || !this.checkCanHeroSelect(hero)) this.chosen.delete(id);
        }
        this.com.tm('text_reserve').text = this.isAttack ? this.reserveInWords() : '';
        this.draw();
    }

    /** The first teams aren't the best for ever: names a hero without one who is stronger than somebody here. */
    private reserveInWords(): string {
        const { ModelHero } = DI.ModelMgr;
        const [best] = ModelHero.getTlcmdHeroAfterSort()
            .filter((hero) => !ModelHero.checkIsHeroInTeam(hero.resId) && !this.isTooYoung(hero))
            .toSorted(byPower);
        // Without any reserve the right side is NaN, every comparison is false and best isn't
        // touched below.
        const isBetter = this.heroes.some(({ infactPower }) => Number(infactPower) < Number(best?.infactPower));
        return isBetter ? StringUtil.format(FW.G_W('{0}更强，还没编队'), DI.Ref.getRefNameById(best!.resId)) : '';
    }

    private draw(): void {
        const { com, heroes, chosen } = this;
        fillList(this, heroes);
        const times = heroes.filter(({ resId }) => chosen.has(resId)).map((hero) => this.timeOf(hero));
        // The slowest of the chosen sets the time, and the 0 covers an empty choice: 90000 and
        // 150000 milliseconds give 150 seconds.
        const time = TimeUtil.timeSec2HMSStr(Math.max(0, ...times) / 1000);
        com.tm('goto.text_time').text = time;
        com.tm('occupy.text_time').text = time;
        if (this.isAttack) this.drawGarrison();
    }

    /** Who waits in the city, and whether the chosen ones can beat them. */
    private drawGarrison(): void {
        const { guards, players, chosen } = this;
        const box = this.com.tm('com_garrison');
        const own = together(
            this.heroes.filter(({ resId }) => chosen.has(resId)).map((hero) => DI.ModelMgr.ModelHero.getPowerNow(hero)),
        );
        box.tm('text_guards')
            .setVar('number', guards.number)
            .setVar('power', BigNum.shortNum(guards.power))
            .flushVars();
        box.tm('text_players').text = players ? StringUtil.format(FW.G_W('另有玩家{0}队'), players) : '';
        box.tm('text_chosen').setVar('number', chosen.size).setVar('power', BigNum.shortNum(own)).flushVars();
        Object.assign(box.tm('bar'), { max: guards.power, value: Math.min(own, guards.power) });
        // How strong players are, only a fight tells.
        const chance = !players && chosen.size ? chanceOf(own, guards.power) : undefined;
        // Three cases: players there make it unknown, nobody chosen makes it unchosen, else the
        // page bears the name of the chance itself, so pages and keys of CHANCES have to agree.
        box.setSelectedPage('胜算', players ? '不明' : (chance ?? '未选'));
        box.tm('text_chance').text = players ? FW.G_W('玩家实力不明') : chance ? FW.G_W(CHANCES[chance][1]) : '';
    }

    private renderHero(_: number, row: Com<'ui://世界弹窗/组件_前往城市_英雄'>, hero: CmdHero): void {
        const { number, armyNuber } = DI.ModelMgr.ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
        row.tm('com_item_hero').updateByCmdX(hero);
        row.tm('文本_名字').text = DI.Ref.getRefNameById(hero.resId);
        row.tm('文本_状态').text = this.getHeroStateDesc(hero) ?? '';
        row.tm('文本_战力').text = BigNum.shortNum(hero.infactPower);
        const chance = chanceOf(DI.ModelMgr.ModelHero.getPowerNow(hero), this.guards.each);
        // Too weak now, though the hero's infactPower would reach a better chance: then soldiers
        // are missing, not strength, and the row says so.
        const lacksSoldiers = chance === '不足' && chanceOf(Number(hero.infactPower), this.guards.each) !== chance;
        const canGo = this.checkCanHeroSelect(hero);
        // Compared only where it tells something: in a real attack, for a hero who can go, against
        // armies that are still there and without players, whose strength isn't known.
        const isCompared = this.isAttack && !this.isGuide && canGo && this.guards.number > 0 && !this.players;
        row.setSelectedPage('对比', isCompared ? chance : '无');
        row.tm('text_chance').text = FW.G_W(lacksSoldiers ? '兵没带满' : CHANCES[chance][0]);
        const time = this.timeOf(hero);
        row.tm('文本_时间').text = time
            ? TimeUtil.timeSec2HMSStr(time / 1000)
            : this.isCutOff(hero)
              ? FW.G_W('路断了，下阵可回城')
              : '';
        Object.assign(row.tm('进度条_兵力'), { max: armyNuber, value: Math.min(number, armyNuber) });
        row.setSelectedPage('可选', canGo ? '是' : '否');
        row.setSelectedPage('选中', this.chosen.has(hero.resId) ? '是' : '否');
    }

    // ---- who can go

    checkCanHeroSelect(hero: CmdHero): boolean {
        if (DI.ModelMgr.ModelMainWorldCity.getIsGuideWorld()) return true;
        if (this.isTooYoung(hero)) return false;
        const state = this.formations.get(hero.resId)?.cmdFormationState;
        // Free are those with no state or in await. In clearing or hunting, heroes who stand in
        // the city count too, since their work is there; for a plain march they are already at its
        // end.
        const isFree =
            !state || state === CmdFormationState.await || ((this.isClearing || this.isHunt) && this.isThere(hero));
        return isFree && this.checkArmyNumberEnough(hero);
    }

    /** Others hold every way home from the city where he stands. */
    private isCutOff({ resId }: CmdHero): boolean {
        const { ModelMainWorldCity, ModelMapAStartTreeAlgorithm } = DI.ModelMgr;
        if (this.formations.get(resId)?.cmdFormationState !== CmdFormationState.unreach) return false;
        const home = ModelMainWorldCity.getMainCityId(DI.ModelMgr.ModelRole.CmdRole.force);
        return !ModelMapAStartTreeAlgorithm.findRoute(ModelMainWorldCity.getHeroCityId(resId), home);
    }

    private isThere({ resId }: Pick<CmdHero, 'resId'>): boolean {
        return this.formations.get(resId)?.cmdFormationState === CmdFormationState.in_city;
    }

    private isTooYoung({ level }: CmdHero): boolean {
        const { minHeroLevel } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        // The least level itself is enough: with 20 asked, 20 goes and 19 stays.
        return this.isAttack && !this.isGuide && level < minHeroLevel;
    }

    checkArmyNumberEnough(hero: CmdHero): boolean {
        const { number, armyNuber: capacity } = DI.ModelMgr.ModelHero.getHeroSoldierNumberAndArmyNumber(hero);
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        const isOwn = DI.ModelMgr.ModelMainWorldCity.checkCityIsSelfForce(this.cityId);
        const limit = DI.Ref.RefMgrgameConfig.getRef('key', 'marchSoldierLimit').value;
        return hasEnoughSoldiers({ number, capacity }, { cityType, isOwn }, limit);
    }

    /**
     * Null means that there is nothing to say against him. The order matters: a closed gate
     * outranks the general text for unreach, a state outranks the level, and the level outranks
     * the soldiers, so one reason is given at a time.
     */
    getHeroStateDesc(hero: CmdHero): string | null {
        if (DI.ModelMgr.ModelMainWorldCity.getIsGuideWorld()) return null;
        if ((this.isClearing || this.isHunt) && this.isThere(hero)) return null;
        const state = this.formations.get(hero.resId)?.cmdFormationState ?? 0;
        const { minHeroLevel, cityType } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        const isClosed = cityType === CityType.gate && DI.ModelMgr.ModelCaptialWar.checkIsEnd();
        if (state === CmdFormationState.unreach && isClosed) return this.untilWar();
        if (STATES[state]) return FW.G_W(STATES[state]);
        if (this.isTooYoung(hero)) return StringUtil.format(FW.G_W('需达到{0}级'), minHeroLevel);
        return this.checkArmyNumberEnough(hero) ? null : FW.G_W('兵力不足');
    }

    /** Gates open on the evenings of the war for the capital. */
    private untilWar(): string {
        const left = DI.ModelMgr.ModelCaptialWar.getNextCaptialWarTime();
        const start = TimeUtil.time2Date(TimeUtil.now() + left);
        // Months count from 0 in a Date, hence the 1 added: 4 is shown as 5. Exactly one DAY left
        // already falls to the hour below, where minutes are dropped.
        if (left > DAY) return StringUtil.format(FW.G_W('{0}月{1}日开战'), start.getMonth() + 1, start.getDate());
        return StringUtil.format(FW.G_W('{0}:00开战'), start.getHours());
    }

    // ---- the choice

    private toggle(hero: CmdHero): void {
        if (!this.checkCanHeroSelect(hero)) return;
        // delete() answers whether the id was there, so one call both takes a choice back and
        // tells when to add it.
        if (!this.chosen.delete(hero.resId)) this.chosen.add(hero.resId);
        this.draw();
    }

    private chooseAll(): void {
        this.chosen.clear();
        for (const hero of this.heroes) if (this.checkCanHeroSelect(hero)) this.chosen.add(hero.resId);
        this.draw();
    }

    private async dispatch(): Promise<void> {
        const heroIds = this.heroes.map(({ resId }) => resId).filter((id) => this.chosen.has(id));
        if (!heroIds.length) return DI.showTip(this.whyNobody());
        if (this.isHunt) {
            if (await DI.ModelMgr.ModelMonsterInvasion.requestWorldClearMonster(this.cityId, heroIds)) this.unload();
            return;
        }
        // While clearing, the chosen are split: with 11 in the city and 12 and 13 elsewhere, 11
        // goes into the request to occupy and [12, 13] march. Of several in the city the first in
        // the list acts.
        const there = this.isClearing ? heroIds.find((resId) => this.isThere({ resId })) : undefined;
        const others = heroIds.filter((resId) => !this.isThere({ resId }));
        if (there) void DI.ModelMgr.ModelZombie.requestOccupyNpc(this.cityId, there);
        // With nobody to march the window closes at once, without waiting for the request above; a
        // march that fails keeps it open.
        if (!others.length || (await DI.ModelMgr.ModelMainWorldCity.requestWorldMarch(others, this.cityId))) {
            this.unload();
        }
    }

    /** What keeps all of them, or that the player has yet to choose. */
    private whyNobody(): string {
        const [first] = this.heroes;
        if (!first || this.heroes.some((hero) => this.checkCanHeroSelect(hero))) return FW.G_W('请选择英雄');
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', this.cityId)!;
        const { ModelCaptialWar } = DI.ModelMgr;
        const { target } = ModelCaptialWar;
        if (isAtCapital(cityType) && target !== this.cityId && !ModelCaptialWar.checkIsEnd()) {
            return StringUtil.format(FW.G_W('先攻下{0}，才进得去'), DI.Ref.RefMgrcity.getRef('id', target)!.name);
        }
        // Speaks for all through the first hero, who by the sorting has the shortest time.
        return `${DI.Ref.getRefNameById(first.resId)}：${this.getHeroStateDesc(first) ?? ''}`;
    }

    // ---- for the tutorial

    guide_setIsGudie(): void {
        // Overrides what showTarget() found; isGuide then keeps follow() from working it out
        // again.
        this.isGuide = this.isAttack = true;
        this.com.setSelectedPage('状态', '占领');
        // The city is his own, and who waits there is no match for him.
        this.com.tm('com_garrison').visible = false;
        this.com.tm('text_reserve').text = '';
        this.draw();
    }
    guide_getHeroCom(heroResId: number): Com | null {
        const index = this.heroes.findIndex(({ resId }) => resId === heroResId);
        if (index < 0) return null;
        this.com.tm('list').scrollToView(index);
        return this.com.tm('list').itemOf(index) ?? null;
    }
    /**
     * Asks about soldiers alone, whereas checkCanHeroSelect() lets everybody through in the world
     * of the tutorial.
     */
    guide_canLead(heroResId: number): boolean {
        const hero = this.heroes.find(({ resId }) => resId === heroResId);
        return !!hero && this.checkArmyNumberEnough(hero);
    }
    /** Somebody can set out at once. */
    guide_hasReady(): boolean {
        return this.heroes.some((hero) => this.checkCanHeroSelect(hero));
    }
    isChosen(heroResId: number): boolean {
        return this.chosen.has(heroResId);
    }
}

export const MainWorldGotoCity = GameLayerProxy.of('MainWorldGotoCity', LayerMainWorldGotoCity);
