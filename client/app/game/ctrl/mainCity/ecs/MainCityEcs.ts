import type { ToolSet } from '#framework/base/ToolSet';
import type { ECSSystem } from '#framework/ecs/ECSSystem';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { throwAside } from '#framework/utils/throwAside';
import { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { type EnterStep, GameBaseECS } from '#app/game/ecs/GameBaseECS';
import { showLocks } from '../views/ViewLockCityBuilding';
import { showPlates } from '../views/ViewMainHead';
import { MainCitySortingOrder } from '../MainCitySortingOrder';
import { ECSMainCityArmyProductionSystem } from './ECSMainCityArmyProductionSystem';
import { ECSMainCityBankBuildingSystem } from './ECSMainCityBankBuildingSystem';
import { ECSMainCityBaseMassSystem } from './ECSMainCityBaseMassSystem';
import { ECSMainCityBuildingDoorSystem } from './ECSMainCityBuildingDoorSystem';
import { ECSMainCityBuildingVanSystem } from './ECSMainCityBuildingVanSystem';
import { ECSMainCityCoreBuildingSystem } from './ECSMainCityCoreBuildingSystem';
import { ECSMainCityDecorateAboveBuildingSystem } from './ECSMainCityDecorateAboveBuildingSystem';
import { ECSMainCityDecorateUnderBuildingSystem } from './ECSMainCityDecorateUnderBuildingSystem';
import { ECSMainCityForgingBuildingSystem } from './ECSMainCityForgingBuildingSystem';
import { ECSMainCityGraduateSchollBuildingSystem } from './ECSMainCityGraduateSchollBuildingSystem';
import { ECSMainCityHallBuildingSystem } from './ECSMainCityHallBuildingSystem';
import { ECSMainCityMapSystem } from './ECSMainCityMapSystem';
import { ECSMainCityProfitSystem } from './ECSMainCityProfitSystem';
import { ECSMainCityScrollSystem } from './ECSMainCityScrollSystem';
import { ECSMainCitySuperShopSystem } from './ECSMainCitySuperShopSystem';

/** Fetched side by side as soon as the player comes; the steps keep their order all the same. */
const PACKAGES = ['主界面', '主城地图', '功能建筑', '建筑系统', '新建筑弹窗', '城市动静'];

type SystemClass<T extends ECSSystem> = new (scene: MainCityEcs) => T;

/** The layers with the boards of the income, and with the plates of lots. */
const WORDS: readonly number[] = [
    MainCitySortingOrder.MAIN_CITY_MAP_PROFIT_NAME_ORDER,
    MainCitySortingOrder.MAIN_CITY_MAP_LOT_PRODUCE_ORDER,
];

/** The map of the player's city: the ground, the buildings, and what floats above them. */
export class MainCityEcs extends GameBaseECS {
    static override readonly __cname = 'MainCityEcs';
    static readonly mapWidth = 3500;
    static readonly mapHeight = 2000;
    private static made: MainCityEcs | undefined;

    static get instance(): MainCityEcs {
        return (this.made ??= new MainCityEcs());
    }

    /** Where the buildings with a use of their own stand. */
    buildingMainCom: Com | undefined;
    /** What floats above all buildings: the gold to collect, and buttons. It makes way for the ring of a selected one. */
    headsCom: Com | undefined;

    // ---- the systems, from the moment on in which they run

    get mainCityMapSystem() {
        return this.running(ECSMainCityMapSystem);
    }
    get mainCityBaseMassSystem() {
        return this.running(ECSMainCityBaseMassSystem);
    }
    get mainCityArmyProductionSystem() {
        return this.running(ECSMainCityArmyProductionSystem);
    }
    get mainCityForgingBuildingSystem() {
        return this.running(ECSMainCityForgingBuildingSystem);
    }
    get mainCityGraduateSchollBuildingSystem() {
        return this.running(ECSMainCityGraduateSchollBuildingSystem);
    }
    get mainCityBankBuildingSystem() {
        return this.running(ECSMainCityBankBuildingSystem);
    }
    get mainCityHallBuildingSystem() {
        return this.running(ECSMainCityHallBuildingSystem);
    }
    get mainCityCoreBuildingSystem() {
        return this.running(ECSMainCityCoreBuildingSystem);
    }
    get mainCitySuperShopSystem() {
        return this.running(ECSMainCitySuperShopSystem);
    }
    get mainCityDecorateAboveBuildingSystem() {
        return this.running(ECSMainCityDecorateAboveBuildingSystem);
    }
    get mainCityProfitSystem() {
        return this.running(ECSMainCityProfitSystem);
    }
    get mainCityBuildingDoorSystem() {
        return this.running(ECSMainCityBuildingDoorSystem);
    }
    get mainCityScrollSystem() {
        return this.running(ECSMainCityScrollSystem);
    }

    comOnLot(lot: number): Com | undefined {
        const systems = [
            this.mainCityBaseMassSystem,
            this.mainCityArmyProductionSystem,
            this.mainCityForgingBuildingSystem,
            this.mainCityGraduateSchollBuildingSystem,
            this.mainCityBankBuildingSystem,
            this.mainCityHallBuildingSystem,
            this.mainCityCoreBuildingSystem,
            this.mainCitySuperShopSystem,
        ];
        for (const system of systems) {
            const com = system?.comOnLot(lot);
            if (com) return com;
        }
        return undefined;
    }

    private running<T extends ECSSystem>(System: SystemClass<T>): T | undefined {
        const system = this.ecs.systemMgr.get(System);
        return system?.isRuning() ? system : undefined;
    }

    // ---- the steps of building the city

    protected override getTlInitView(): EnterStep[] {
        return [
            this.initCom,
            this.load(ECSMainCityMapSystem),
            this.load(ECSMainCityDecorateUnderBuildingSystem),
            this.load(ECSMainCityProfitSystem),
            this.load(ECSMainCityArmyProductionSystem),
            this.load(ECSMainCityForgingBuildingSystem),
            this.load(ECSMainCityGraduateSchollBuildingSystem),
            this.load(ECSMainCityBankBuildingSystem),
            this.load(ECSMainCityHallBuildingSystem),
            this.load(ECSMainCityCoreBuildingSystem),
            this.load(ECSMainCitySuperShopSystem),
            this.load(ECSMainCityBaseMassSystem),
            // From here on the city counts as being up.
            this.load(ECSMainCityDecorateAboveBuildingSystem),
            () => void this.mainCityDecorateAboveBuildingSystem?.loadGunEffect(0),
            this.load(ECSMainCityBuildingDoorSystem),
            this.load(ECSMainCityBuildingVanSystem),
            this.enterMainCityUI,
            // Only now can the player move the map and tap what is on it.
            this.load(ECSMainCityScrollSystem),
        ];
    }

    private load<T extends ECSSystem>(System: SystemClass<T>): EnterStep {
        return async () => void (await this.loadSystem(new System(this)));
    }

    private async initCom(stay: ToolSet): Promise<void> {
        void FW.FairyMgr.hold(stay, ...PACKAGES);
        this._mapCom = this.addLayer(1, MainCityEcs.mapWidth, MainCityEcs.mapHeight);
        this._rootCom = this.addLayer(2, MainCityEcs.mapWidth, MainCityEcs.mapHeight);
        this.buildingMainCom = this._rootCom.addChild(new Com());
        this.buildingMainCom.sortingOrder = MainCitySortingOrder.MAIN_CITY_BUILDING_ORDER;
        this.headsCom = this._rootCom.addChild(new Com());
        this.headsCom.sortingOrder = MainCitySortingOrder.MAIN_CITY_BUILDING_HEAD_ORDER;
        // Buildings show what is researched.
        await DI.ModelMgr.ModelTech.requestTechInfo();
    }

    private async enterMainCityUI(stay: ToolSet): Promise<void> {
        const { CtrlGuide, CtrlMainUI, CtrlLoading } = DI.CtrlMgr;
        CtrlGuide.isEnable = true;
        CtrlMainUI.loadMainCityUI();
        CtrlMainUI.mainUIMainCityBuff.load();
        // Some players of the tutorial are sent on. When the battlefield can't be had, they are shown their city.
        const battle = DI.ModelMgr.ModelChapterTask.is2Pve()
            ? await DI.CtrlMgr.getCtrlBattlePVE().catch(throwAside)
            : undefined;
        if (!stay.isValid) return;
        void battle?.showBattlePVE();
        await FW.Task.waitUntil(() => !stay.isValid || UIMgr.instance.checkProxyByName('MainUIMainCityBuff'));
        if (!stay.isValid) return;
        // Otherwise the battlefield closes it, when it is ready.
        if (!battle) CtrlLoading.closeLoadingView();
        await FW.Task.waitUntil(() => !stay.isValid || !CtrlLoading.loadingViewCom);
    }

    /** The bars, and what floats above buildings, make way for something on the map. */
    makeRoom(isNeeded: boolean): void {
        DI.CtrlMgr.CtrlMainUI.setMainUIVisible(!isNeeded);
        if (this.headsCom) this.headsCom.visible = !isNeeded;
        // Words give way to the bars anew.
        this.viewChanged();
    }

    /** All that can be read or tapped, on the map and around it. */
    showWords(visible: boolean): void {
        this.makeRoom(!visible);
        const { buildingMainCom, rootCom } = this;
        if (!buildingMainCom || !rootCom) return;
        showPlates(buildingMainCom, visible);
        showLocks(buildingMainCom, visible);
        for (let i = 0; i < rootCom.numChildren; i++) {
            const layer = rootCom.getChildAt(i)!;
            if (WORDS.includes(layer.sortingOrder)) layer.visible = visible;
            if (layer.sortingOrder === MainCitySortingOrder.MAIN_CITY_MAP_LOT_ORDER) showLocks(layer as Com, visible);
        }
    }

    override unload(): void {
        DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish = false;
        super.unload();
        this.buildingMainCom = this.headsCom = undefined;
    }

    cameraAtVan(): void {
        this.mainCityMapSystem?.cameraAtVan();
    }
}
