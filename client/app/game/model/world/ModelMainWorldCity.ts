import type { CmdBattleWrap, CmdCityBuildListRspMsg, CmdForceBuffCity, CmdHero, CmdMarchEnd } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestBattleGuide } from '#app/generated/requestMsg/RequestBattleMsg';
import {
    RequestCityPublishGameOrder,
    RequestCitySign,
    RequestCityTakeDiamond,
    RequestCityTakeOccupyReward,
} from '#app/generated/requestMsg/RequestCityMsg';
import { RequestForcePlayingCity } from '#app/generated/requestMsg/RequestForceMsg';
import {
    RequestWorldDashCityList,
    RequestWorldMarch,
    RequestWorldMarchEnd,
    RequestWorldRetreatCityList,
} from '#app/generated/requestMsg/RequestWorldMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { canBeAttacked, diamondsWaiting, GATES, isRewardReady, Take } from './cityRules';
import { isHourOfAttack } from './dispatchRules';
import { chanceOf, guardsOf, strengthOf, together } from './garrisonRules';
import { type NationalWar, nationalWarIn } from './nationalWarRules';
import { ModelWorldObjBase } from './ModelWorldObjBase';
import { daysToSecretPaths } from './routeRules';
import { tileMapInView } from './tileMapInView';

/** Sections of the tutorial in which rewards of cities are fetched. */
const VISITING_SECTIONS: readonly number[] = [6600, 10011];
/** Those in which nothing has happened to the world yet. */
const GUIDE_WORLDS: readonly number[] = [6100, 6200];

/** The cities of the world, and the player's heroes in them. */
export class ModelMainWorldCity extends ModelWorldObjBase {
    static override readonly __cname = 'ModelMainWorldCity';
    /** The gates of the capital lie in its own picture. */
    static readonly excludeCityId: readonly number[] = Object.values(GATES);

    /** The cities of the national war, and the day on which they were asked for. */
    private warCities: readonly CmdForceBuffCity[] = [];
    private warDay = 0;
    /** The tutorial wants an attack on whatever city is tapped. */
    setAttBtn = false;
    /** A battle that the tutorial has prepared. */
    cmdBattleGuide: readonly CmdBattleWrap[] | undefined;
    /** What is built in the cities that the player has looked at. */
    private _tmBuild = new Map<number, CmdCityBuildListRspMsg>();

    override exit(): void {
        this._tmBuild.clear();
        this.warDay = 0;
        super.exit();
    }

    /** The player comes to the world. */
    init(): void {
        this.forgetSearch();
        this.warDay = 0;
    }

    /** The cities of the national war, as long as it is announced or goes on. The first look of an evening asks for them. */
    get tlCmdForceBuffCity(): readonly CmdForceBuffCity[] {
        if (!this.nationalWar.isKnown) return [];
        void this.fetchWarCities();
        return this.warCities;
    }
    /** How far the war of this evening is. */
    get nationalWar(): NationalWar {
        const { ModelTime } = DI.ModelMgr;
        return nationalWarIn(ModelTime.openServerDay, ModelTime.getHours(), DI.Ref);
    }
    /** Asks for this evening's cities, unless that has been done. */
    async fetchWarCities(): Promise<void> {
        const { openServerDay } = DI.ModelMgr.ModelTime;
        if (!this.nationalWar.isKnown || this.warDay === openServerDay) return;
        this.warDay = openServerDay;
        this.warCities = [];
        const reply = await this.ask(RequestForcePlayingCity, {}, 'quietly');
        this.warCities = reply?.tlCmdForceBuffCity ?? [];
        // Asked a moment too early, or the answer was lost: the next look asks again.
        if (!this.warCities.length) this.warDay = 0;
    }

    /** Lets the player's heroes fight some dead for the tutorial. False when they couldn't. */
    async prepareBattle(heroResId: number[]): Promise<boolean> {
        this.cmdBattleGuide = (await this.ask(RequestBattleGuide, { heroResId }))?.tlCmdBattleWrap;
        return !!this.cmdBattleGuide;
    }
    /** The tutorial shows a world of its own, in which nothing has happened yet. */
    getIsGuideWorld(): boolean {
        const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.getRefId() ?? 0;
        return GUIDE_WORLDS.includes(section);
    }
    checkCityIsSelfForce(cityId: number): boolean {
        return DI.CacheMgr.getCmdWorldCity(cityId)?.force === DI.CacheMgr.getCmdRole()!.force;
    }
    /** Cities that secret paths lead to. */
    getTlSecretCityId(cityId: number): readonly number[] {
        return DI.Ref.RefMgrcity.getRef('id', cityId)?.secretCitys ?? [];
    }

    /** Nobody marches on secret paths in the server's first days. */
    checkIsSecretOpen(): boolean {
        return !daysToSecretPaths(DI.ModelMgr.ModelTime.openServerDay, DI.Ref);
    }

    getCityBuildInfo(cityId: number): CmdCityBuildListRspMsg | undefined {
        return this._tmBuild.get(cityId);
    }
    setCityBuildInfo(cityId: number, info: CmdCityBuildListRspMsg): void {
        this._tmBuild.set(cityId, info);
    }

    // ---- what cities give

    private checkHasReward(cityId: number): boolean {
        if (!this.checkCityIsSelfForce(cityId) || DI.CacheMgr.getCmdWorldCity(cityId)?.take === Take.taken)
            return false;
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        return DI.Ref.RefMgrcityType.getRef('type', cityType)!.occupyReward.length > 0;
    }
    /** Own cities whose reward waits. */
    getTlSelfNotTakeCityId(): number[] {
        return DI.CacheMgr.getTlCmdWorldCity().flatMap(({ id }) => (this.checkHasReward(id) ? id : []));
    }
    /** Those of them in which nothing is in the way. */
    getReadyCityIds(): number[] {
        return DI.CacheMgr.getTlCmdWorldCity().flatMap(({ id, take = 0, state }) =>
            this.checkHasReward(id) && isRewardReady(DI.Ref.RefMgrcity.getRef('id', id)!.cityType, take, state)
                ? id
                : [],
        );
    }
    /** One of them, first of all the main one; 0 for none. */
    findReadyReward(): number {
        const ready = this.getReadyCityIds();
        const main = this.getMainCityId(DI.CacheMgr.getCmdRole()!.force);
        return ready.includes(main) ? main : (ready.at(0) ?? 0);
    }
    /** Whether a city's reward can be had; fetches it unless `send` is false. */
    tryCityVisitation(cityId: number, send = true, type = 0): boolean {
        const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
        if (section && !VISITING_SECTIONS.includes(section.getRefGuideSection().id)) return false;
        if (!this.checkHasReward(cityId)) return false;
        if (send) void this.requestCityTakeOccupyReward(cityId, type);
        return true;
    }
    async requestCityTakeOccupyReward(cityId: number, _type = 0): Promise<void> {
        const reply = await this.ask(RequestCityTakeOccupyReward, { cityId });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    /** Diamonds that wait in an own city. */
    getWorldCityDiamond(cityId: number): number {
        if (!this.checkCityIsSelfForce(cityId)) return 0;
        return diamondsWaiting(DI.CacheMgr.getCmdWorldCity(cityId)!, TimeUtil.now(), TimeUtil.timeZone, DI.Ref);
    }
    /** Ends when the answer has come, or failed. */
    async requestCityTakeDiamond(cityId: number): Promise<void> {
        const reply = await this.ask(RequestCityTakeDiamond, { cityId });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    // ---- orders and marks

    /** Writes an attack or defence mark over a city; type 0 takes it away. */
    async requestCitySign(cityId: number, type: number, notice = ''): Promise<boolean> {
        return !!(await this.ask(RequestCitySign, { cityId, type, notice }));
    }
    async sendCityPublishGameOrder(cityId: number, type: number): Promise<boolean> {
        const reply = await this.ask(RequestCityPublishGameOrder, { cityId, type });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        return !!reply;
    }

    // ---- marches

    /** Sends heroes to a city; without one it calls them back. */
    async requestWorldMarch(heroResIds: number[], toCityId?: number, cacelImmediately = false): Promise<boolean> {
        return !!(await this.ask(RequestWorldMarch, { heroResIds, toCityId, cacelImmediately }));
    }
    async requestWorldMarchEnd(cmdMarchEnd: CmdMarchEnd[]): Promise<void> {
        await this.ask(RequestWorldMarchEnd, { cmdMarchEnd }, 'quietly');
    }
    async requestDashCityList(heroResId: number) {
        return this.ask(RequestWorldDashCityList, { heroResId });
    }
    async requestHeroRetreatList(heroResId: number) {
        return this.ask(RequestWorldRetreatCityList, { heroResId });
    }

    // ---- the next city to fight for

    /** The city that was found last. */
    _findCityId: number | undefined;
    /** By city, those from which it was searched on. */
    readonly _tmRoad = new Map<number, number[]>();

    private forgetSearch(): void {
        this._findCityId = undefined;
        this._tmRoad.clear();
    }

    /**
     * A city that one of the player's teams could attack: the nearest that all of them together are likely to take, or else the
     * weakest. With the flag, an own city will do.
     */
    getAttCityId(flag = false): number | undefined {
        const teams = DI.ModelMgr.ModelHero.getFormationHero().toSorted((a, b) => b.level - a.level);
        for (const hero of teams) {
            const from = this.getHeroCityId(hero.resId);
            this.forgetSearch();
            if (flag) this.checkCity2City(from, hero, flag);
            else this._findCityId = this.bestTarget(from, hero, teams);
            if (this._findCityId) return this._findCityId;
        }
        return undefined;
    }

    private bestTarget(from: number, hero: CmdHero, teams: readonly CmdHero[]): number | undefined {
        const targets = new Set<number>();
        this.search(from, hero, false, (cityId) => {
            targets.add(cityId);
            return false;
        });
        const all = [...targets].map((cityId) => ({ cityId, power: this.powerOfGuards(cityId) }));
        const likely = all.filter(({ cityId, power }) => chanceOf(powerAgainst(cityId, teams), power) === '占优');
        const { ModelMapAStartTreeAlgorithm: ways } = DI.ModelMgr;
        const distanceTo = (cityId: number): number =>
            ways.findRoute(from, cityId)?.reduce((sum, { length }) => sum + length, 0) ?? Infinity;
        const [nearest] = likely
            .map(({ cityId }) => ({ cityId, distance: distanceTo(cityId) }))
            .toSorted((a, b) => a.distance - b.distance);
        return (nearest ?? all.toSorted((a, b) => a.power - b.power)[0])?.cityId;
    }

    private powerOfGuards(cityId: number): number {
        const { force } = DI.CacheMgr.getCmdWorldCity(cityId)!;
        return strengthOf(guardsOf({ id: cityId, force }, DI.ModelMgr.ModelServer.serverSeasons, DI.Ref), DI.Ref).power;
    }

    /**
     * Looks from a city on for one that the hero can attack, walking through own cities at peace. The result is `_findCityId`;
     * there is none while the world isn't loaded. Whoever begins a search forgets the last one first.
     */
    checkCity2City(fromCityId: number, hero: Pick<CmdHero, 'level'>, flag = false): void {
        this.search(fromCityId, hero, flag, () => true);
    }

    /** Asks for each city that the hero can attack whether it is enough. */
    private search(
        fromCityId: number,
        hero: Pick<CmdHero, 'level'>,
        flag: boolean,
        isEnough: (cityId: number) => boolean,
    ): void {
        const hour = TimeUtil.getHour(TimeUtil.now());
        const roads = tileMapInView()?.tmCityId2TmCityId;
        const isWanted = (cityId: number): boolean => this.checkIsTarget(cityId, hero, hour) && isEnough(cityId);
        if (roads) this.searchFrom(fromCityId, isWanted, flag, roads);
    }

    private searchFrom(from: number, isTarget: (cityId: number) => boolean, flag: boolean, roads: LinksOf): void {
        const passable: number[] = [];
        const secret = this.checkIsSecretOpen() ? this.getTlSecretCityId(from) : [];
        for (const cityId of [...((roads.get(from) as number[]) ?? []), ...secret]) {
            const isQuiet = this.checkCityIsSelfForce(cityId) && !DI.CacheMgr.getCmdWorldCity(cityId)!.state;
            if (isQuiet ? flag : isTarget(cityId)) {
                this._findCityId = cityId;
                return;
            }
            if (isQuiet) passable.push(cityId);
        }
        for (const cityId of passable) {
            const searched = this._tmRoad.get(cityId) ?? [];
            if (searched.includes(from)) continue;
            this._tmRoad.set(cityId, [...searched, from]);
            this.searchFrom(cityId, isTarget, flag, roads);
            if (this._findCityId) return;
        }
    }

    private checkIsTarget(cityId: number, { level }: Pick<CmdHero, 'level'>, hour: number): boolean {
        const { cityType, minHeroLevel } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        return minHeroLevel <= level && canBeAttacked(cityType) && isHourOfAttack(cityType, hour, DI.Ref);
    }
}

/** What the teams are worth together that may attack a city. */
function powerAgainst(cityId: number, teams: readonly CmdHero[]): number {
    const { minHeroLevel } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
    const attackers = teams.filter(({ level }) => level >= minHeroLevel);
    return together(attackers.map((hero) => DI.ModelMgr.ModelHero.getPowerNow(hero)));
}

type LinksOf = ReadonlyMap<number | string, unknown>;
