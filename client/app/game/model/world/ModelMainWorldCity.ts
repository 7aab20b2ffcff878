import type { CmdForceBuffCity, CmdHero, CmdHeroWorld } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { ModelBehavior } from '#app/game/ModelBehavior';
import {
    RequestCitySign,
    RequestCityTakeDiamond,
    RequestCityTakeOccupyReward,
} from '#app/generated/requestMsg/RequestCityMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { diamondsWaiting, hoursStruck, MAIN_CITIES } from './cityRules';

/** Sections of the tutorial in which rewards of cities are fetched. */
const VISITING_SECTIONS: readonly number[] = [6600, 10011];
/** What `take` of a city says once its reward was fetched. */
const TAKEN = 2;

/** The cities of the world, and the player's heroes in them. */
export class ModelMainWorldCity extends ModelBehavior {
    static override readonly __cname = 'ModelMainWorldCity';
    private readonly tmHeroWorld = new Map<number, CmdHeroWorld>();

    override enter(): void {
        DI.Net.addEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdHeroWorldBroMsg', this, this.updateCmdHeroWorld);
        this.tmHeroWorld.clear();
    }

    /** Where the player's heroes are as he enters. */
    initCmdHeroWorld(tlCmdHeroWorld: readonly CmdHeroWorld[]): void {
        this.tmHeroWorld.clear();
        this.updateCmdHeroWorld({ tlCmdHeroWorld });
    }
    private updateCmdHeroWorld({ tlCmdHeroWorld }: { tlCmdHeroWorld: readonly CmdHeroWorld[] }): void {
        for (const hero of tlCmdHeroWorld) this.tmHeroWorld.set(hero.resId, hero);
    }

    getCmdHeroWorld(heroResId: number): CmdHeroWorld | undefined {
        return this.tmHeroWorld.get(heroResId);
    }

    // ---- cities

    /** The cities of the national war. */
    tlCmdForceBuffCity: readonly CmdForceBuffCity[] = [];
    /** The tutorial wants an attack on whatever city is tapped. */
    setAttBtn = false;

    async loadRef(): Promise<void> {
        await DI.Ref.RefMgrcity.preloadRef();
        await DI.Ref.RefMgrcityType.preloadRef();
        await DI.Ref.RefMgrcityBuildLevel.preloadRef();
    }

    /** Where a force is at home; 0 when it is nowhere. */
    getMainCityId(force: number): number {
        return MAIN_CITIES[force - 1] ?? 0;
    }
    /** The tutorial shows a world of its own, in which nothing has happened yet. */
    getIsGuideWorld(): boolean {
        return false;
    }
    checkCityIsSelfForce(cityId: number): boolean {
        return DI.CacheMgr.getCmdWorldCity(cityId)?.force === DI.CacheMgr.getCmdRole()!.force;
    }
    /** Cities that secret paths lead to. */
    getTlSecretCityId(cityId: number): readonly number[] {
        return DI.Ref.RefMgrcity.getRef('id', cityId)?.secretCitys ?? [];
    }

    /** The player's heroes who stand in a city. Those who have gone nowhere are in his force's main city. */
    getCityCmdHero(cityId: number): CmdHero[] {
        const home = this.getMainCityId(DI.CacheMgr.getCmdRole()!.force);
        return [...this.tmHeroWorld.values()].flatMap((hero) => {
            const isHere = ((hero.cityId ?? 0) > 0 ? hero.cityId : home) === cityId;
            const record = isHere && hero.formationIndex === 1 && DI.CacheMgr.getCmdHero(hero.resId);
            return record || [];
        });
    }

    // ---- what cities give

    /** Whether a city's reward can be had; fetches it unless `send` is false. */
    tryCityVisitation(cityId: number, send = true, type = 0): boolean {
        const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
        if (section && !VISITING_SECTIONS.includes(section.getRefGuideSection().id)) return false;
        if (!this.checkCityIsSelfForce(cityId) || DI.CacheMgr.getCmdWorldCity(cityId)?.take === TAKEN) return false;
        const { cityType } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        if (!DI.Ref.RefMgrcityType.getRef('type', cityType)!.occupyReward.length) return false;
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
        const { lastTakeDiamondTime = 0, occupyTime = 0 } = DI.CacheMgr.getCmdWorldCity(cityId)!;
        const since = Math.max(lastTakeDiamondTime, occupyTime);
        const valueOf = (key: 'hourDiamond' | 'maxHour'): number => DI.Ref.RefMgrgameConfig.getRef('key', key).value;
        const hours = hoursStruck(since, TimeUtil.now(), TimeUtil.getSecOfHour(since));
        return diamondsWaiting(hours, valueOf('hourDiamond'), valueOf('maxHour'));
    }
    /** Ends when the answer has come, or failed. */
    async requestCityTakeDiamond(cityId: number): Promise<void> {
        const reply = await this.ask(RequestCityTakeDiamond, { cityId });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    /** Writes an attack or defence mark over a city; type 0 takes it away. */
    async requestCitySign(cityId: number, type: number, notice = ''): Promise<boolean> {
        return !!(await this.ask(RequestCitySign, { cityId, type, notice }));
    }
}
