import { ToolSet } from '#framework/base/ToolSet';
import { FWEventType } from '#framework/event/FWEventType';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdBuilding, CmdBuildingResIdBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { RequestForceBuffInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { BUILDING_TYPES } from '#app/ref/buildingTypes';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import {
    bankGold,
    baseIncome,
    bondOf,
    bonusesOf,
    cityIncome,
    gainsOf,
    harvestOf,
    incomeOf,
    type City,
    type Grown,
    type Harvest,
} from './buildingRules';

/** Milliseconds after which the main screen reminds of income that nobody has collected. */
const REMIND = 3_600_000;
/** Sections of the tutorial that only point at things. All others hold back pop-ups. */
const POINTING = [100_000, 110_000, 120_000];

/** What the city earns, and the buildings that can do it. Amounts are gold, rates are gold a second. */
export class SubModelBuildingProduce extends ModelBehavior {
    static override readonly __cname = 'SubModelBuildingProduce';

    /** What favours the player's force today. */
    private tlForceBuff: readonly number[] = [];
    /** New buildings that the player has yet to be shown. */
    private waiting: number[] = [];
    private readonly shown = new Set<number>();
    private readonly toolSet = new ToolSet();

    override afterEnterGame(): void {
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.onNextDay);
        DI.Net.addEvent('CmdBuildingResIdBroMsg', this, this.onGetBuilding);
    }

    override async askServer(): Promise<void> {
        await this.requestForceBuff();
    }

    override exit(): void {
        this.toolSet.removeAll();
        FW.FWEvent.eventProxy.removeListener(FWEventType.theNextDay, this, this.onNextDay);
        DI.Net.removeEvent('CmdBuildingResIdBroMsg', this, this.onGetBuilding);
        this.tlForceBuff = [];
        this.waiting = [];
        this.shown.clear();
    }

    /** The server's day has turned: other buildings are favoured. */
    onNextDay(): void {
        this.toolSet.addDelay(2000, this.requestForceBuff, this);
    }

    async requestForceBuff(): Promise<void> {
        this.tlForceBuff = (await this.ask(RequestForceBuffInfo, {}, 'quietly'))?.tlBuffId ?? this.tlForceBuff;
    }

    get forceBuffs(): readonly number[] {
        return this.tlForceBuff;
    }

    // ---- income

    private get city(): City {
        const { CacheMgr } = DI;
        return {
            buildings: CacheMgr.getTlCmdBuilding(),
            techs: CacheMgr.getTlCmdTech(),
            forceBuffs: this.tlForceBuff,
        };
    }

    getProdeceCmdBuilding(buildingId: number): CmdBuilding | undefined {
        return DI.CacheMgr.getCmdBuilding(buildingId);
    }

    /** At its own level, or at another one. */
    getBuildingProdece(buildingId: number, _a?: unknown, _b?: unknown, level?: number): number {
        const building = this.getProdeceCmdBuilding(buildingId);
        return building ? incomeOf({ ...building, level: level ?? building.level }, this.city, DI.Ref) : 0;
    }

    /** What it would earn as another building, or with another star. */
    incomeAs(building: CmdBuilding): number {
        return incomeOf(building, this.city, DI.Ref);
    }

    /** Thousandths that neighbours, research and today's favour of the force add to what a building earns. */
    getIncomeBonuses(buildingId: number): ReturnType<typeof bonusesOf> {
        return bonusesOf(buildingId, this.city, DI.Ref);
    }

    /** What all buildings earn, as decimal text; with a building, what that was before it rose to its level. */
    getAllBuildProduce(buildingId?: number): string {
        const { city } = this;
        const buildings = city.buildings.map((one) =>
            one.resId === buildingId ? { ...one, level: one.level - 1 } : one,
        );
        return String(cityIncome({ ...city, buildings }, DI.Ref));
    }

    /** What buildings earn more than while some of them had earlier levels and stars. */
    getGains(before: ReadonlyMap<number, Grown>): Map<number, number> {
        return gainsOf(this.city, before, DI.Ref);
    }

    /** The gold that waits in a building. */
    getBuildCollect(buildingId: number): number {
        return this.getHarvest(buildingId)?.gold ?? 0;
    }

    /** The building in which most waits. */
    getFullest(): CmdBuilding | undefined {
        const waits = ({ resId }: CmdBuilding): number => this.getBuildCollect(resId);
        return this.getAllLotCmdBuilding().toSorted((a, b) => waits(b) - waits(a))[0];
    }

    /** Milliseconds of a cycle of earning, and of the one under way. */
    getBuildPrg(buildingId: number): { max: number; min: number } {
        const max = (DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time ?? 0) * 1000;
        const harvest = this.getHarvest(buildingId);
        return { max, min: harvest ? Math.max(TimeUtil.now() - harvest.since, 0) : 0 };
    }

    private getHarvest(buildingId: number): Harvest | undefined {
        const building = this.getProdeceCmdBuilding(buildingId);
        return building && harvestOf(building, this.getBuildingProdece(buildingId), DI.Ref, TimeUtil.now());
    }

    /** What the building earns through its neighbours. */
    getYokeBuildIncome(buildingId: number): number {
        const building = this.getProdeceCmdBuilding(buildingId);
        return building ? (baseIncome(building, DI.Ref) * bondOf(buildingId, this.city, DI.Ref)) / 1000 : 0;
    }

    /** The gold that one tap on the bank brings. */
    getBankCollect(): number {
        return bankGold(DI.CtrlMgr.CtrlMilitaryRank.bankMoneyUp, DI.CacheMgr.getTlCmdTech(), DI.Ref);
    }

    /** Whether income has waited so long that the main screen offers to collect it. */
    get isPushReceiveBtn(): boolean {
        const since = TimeUtil.now() - REMIND;
        return this.getAllLotCmdBuilding().some(({ lastProduceTime = 0 }) => lastProduceTime <= since);
    }

    // ---- buildings to choose from

    /** Those that stand on lots and earn. */
    getAllLotCmdBuilding(): CmdBuilding[] {
        return DI.CacheMgr.getTlCmdBuilding().filter(({ lot, resId }) => lot > 0 && getCycle(resId) > 0);
    }

    /** Those that could stand on the lot, the best first. */
    getLotTlAllSameTypeBuilding(lot: number): number[] {
        return this.getFreeBuildings(DI.Ref.RefMgrbuildingLot.getRef('id', lot)?.type);
    }

    /** Those that could take the building's place, the best first. */
    getTlAllSameTypeBuilding(buildingId: number): number[] {
        return this.getFreeBuildings(DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.type);
    }

    private getFreeBuildings(type: number | undefined): number[] {
        const { city } = this;
        return city.buildings
            .filter(({ resId, lot }) => !lot && DI.Ref.RefMgrbuilding.getRef('resId', resId)?.type === type)
            .map((building) => ({ id: building.resId, income: incomeOf(building, city, DI.Ref) }))
            .toSorted((a, b) => b.income - a.income)
            .map(({ id }) => id);
    }

    getBuildingTypeName(type: number): string {
        return FW.G_W(BUILDING_TYPES[type] ?? '');
    }

    /** Whom a building helps to earn more, and how much: "小木屋收入" and "25%". */
    getTmBuildingEffectDesc(buildingId: number, star: number): Map<string, { v: string }> {
        const effects = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], buildingId, star)?.effect ?? [];
        return new Map(
            effects.map(({ resId, number }) => [
                StringUtil.format(FW.G_W('{0}收入'), DI.Ref.getRefNameById(resId)),
                { v: `${number / 10}%` },
            ]),
        );
    }

    // ---- new buildings

    get playingGetEffect(): boolean {
        return UIMgr.instance.checkProxyByName('ProxyBuildGetTip');
    }

    onGetBuilding({ resId }: CmdBuildingResIdBroMsg): void {
        this.toolSet.addDelay(1000, () => {
            this.waiting.push(resId);
            this.playGetBuildingEffect();
        });
    }

    /** Shows new buildings, unless the player has seen them; after the rewards that brought them. */
    playGetBuildingEffect(): void {
        // They may still be on their way, and there may be several.
        if (DI.CtrlMgr.CtrlTip.rewardGet.isLoad || UIMgr.instance.checkProxyByName('ProxyRewardGet')) {
            this.toolSet.addDelay(300, this.playGetBuildingEffect, this);
            return;
        }
        for (const buildingId of this.waiting.splice(0)) this.showGetBuilding(buildingId);
    }

    /** Each building is shown once. Nothing is shown while the tutorial leads the player. */
    showGetBuilding(buildingId: number): void {
        const section = DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr();
        if (this.shown.has(buildingId) || (section && !POINTING.includes(section.getRefGuideSection().id))) return;
        this.shown.add(buildingId);
        DI.CtrlMgr.CtrlTip.showGetBuliding(buildingId);
    }
}

const getCycle = (buildingId: number): number => DI.Ref.RefMgrbuilding.getRef('resId', buildingId)?.time ?? 0;
