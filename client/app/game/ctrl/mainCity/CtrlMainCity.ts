/*
 * Keeps the proxies of the city scene and of its dialogs, and decides whether the scene has to be
 * loaded at all. `try2MainCity` clears `isMainCityEnterFinish` and loads the scene;
 * `SceneMainCity` then has `MainCityEcs` build the city, and sets the flag once that has
 * succeeded. The dialogs are opened by loading their proxies with whatever tells them what to
 * show, such as a building id or a lot. Two of the proxies are private and are reached through
 * methods that take a building id.
 */
import { UIPackage } from '#platform/ui/UIPackage';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BuildingStarUpSuccess } from '#app/game/ctrl/mainCity/dialogs/upgrade/LayerBuildingStarUpSuccess';
import { FunctionBuildingInfo } from '#app/game/ctrl/mainCity/dialogs/info/LayerFunctionBuildingInfo';
import { MainCityAllBuildProfit } from '#app/game/ctrl/mainCity/dialogs/income/LayerMainCityAllBuildProfit';
import { MainCityAllBuildProfitRank } from '#app/game/ctrl/mainCity/dialogs/income/LayerMainCityAllBuildProfitRank';
import { MainCityAllOtherBuildInfo } from '#app/game/ctrl/mainCity/dialogs/income/LayerMainCityAllOtherBuildInfo';
import { MainCityBuildBuilding } from '#app/game/ctrl/mainCity/dialogs/lots/LayerMainCityBuildBuilding';
import { MainCityBuildingChange } from '#app/game/ctrl/mainCity/dialogs/lots/LayerMainCityBuildingChange';
import { MainCityBuildingChangeSuccess } from '#app/game/ctrl/mainCity/dialogs/lots/LayerMainCityBuildingChangeSuccess';
import { MainCityBuildingCore } from '#app/game/ctrl/mainCity/dialogs/centre/LayerMainCityBuildingCore';
import { MainCityBuildingDetails } from '#app/game/ctrl/mainCity/dialogs/info/LayerMainCityBuildingDetails';
import { MainCityBuildingHeroGarrison } from '#app/game/ctrl/mainCity/dialogs/heroes/LayerMainCityBuildingHeroGarrison';
import { MainCityBuildingInfo } from '#app/game/ctrl/mainCity/dialogs/info/LayerMainCityBuildingInfo';
import { MainCityBuildingLevel } from '#app/game/ctrl/mainCity/dialogs/upgrade/LayerMainCityBuildingLevel';
import { MainCityBuildingProfitTip } from '#app/game/ctrl/mainCity/dialogs/income/LayerMainCityBuildingProfitTip';
import { MainCityBuildingStarUp } from '#app/game/ctrl/mainCity/dialogs/upgrade/LayerMainCityBuildingStarUp';
import { MainCityBuildingTrain } from '#app/game/ctrl/mainCity/dialogs/training/LayerMainCityBuildingTrain';
import { MainCityExploration } from '#app/game/ctrl/mainCity/dialogs/heroes/LayerMainCityExploration';
import { MainCityNullBuilding } from '#app/game/ctrl/mainCity/dialogs/lots/LayerMainCityNullBuilding';
import { MoneyInsufficient } from '#app/game/ctrl/mainCity/dialogs/income/LayerMoneyInsufficient';
import { ProduceBuildingInfo } from '#app/game/ctrl/mainCity/dialogs/info/LayerProduceBuildingInfo';
import { ECSMainCityDecorateAboveBuildingSystem } from './ecs/ECSMainCityDecorateAboveBuildingSystem';
import { MainCityEcs } from './ecs/MainCityEcs';
import { MainCity } from './SceneMainCity';
import { CityBuilding } from './views/CityBuilding';

/** The player's own city: its map, and the screens about its buildings. */
export class CtrlMainCity extends CtrlBehavior {
    static override readonly __cname = 'CtrlMainCity';
    /** The city stands, with the main screen over it, and the player can use it. */
    isMainCityEnterFinish = false;

    /**
     * Other code should go through `try2MainCity` rather than load this proxy itself, as only that
     * method asks whether the city is there already and resets the flag.
     */
    readonly mainCity = this.createUI(MainCity);

    readonly mainCityBuildingInfo = this.createUI(MainCityBuildingInfo);
    readonly mainCityBuildingTrain = this.createUI(MainCityBuildingTrain);
    readonly mainCityBuildingLevel = this.createUI(MainCityBuildingLevel);
    readonly mainCityBuildingStarUp = this.createUI(MainCityBuildingStarUp);
    /**
     * Takes an object, `{ buildingId }`, and `mainCityBuildBuilding` below takes `{ lot }`, with
     * `guide` for the tutorial, whereas `mainCityBuildingInfo` and `mainCityBuildingStarUp` take
     * the bare id.
     */
    readonly mainCityBuildingChange = this.createUI(MainCityBuildingChange);
    readonly mainCityBuildBuilding = this.createUI(MainCityBuildBuilding);
    readonly mainCityBuildingHeroGarrison = this.createUI(MainCityBuildingHeroGarrison);
    readonly mainCityBuildingCore = this.createUI(MainCityBuildingCore);
    readonly mainCityAllBuildProfit = this.createUI(MainCityAllBuildProfit);
    readonly mainCityAllBuildProfitRank = this.createUI(MainCityAllBuildProfitRank);
    readonly mainCityAllOtherBuildInfo = this.createUI(MainCityAllOtherBuildInfo);
    readonly mainCityBuildingDetails = this.createUI(MainCityBuildingDetails);
    readonly mainCityBuildingChangeSuccess = this.createUI(MainCityBuildingChangeSuccess);
    readonly mainCityNullBuilding = this.createUI(MainCityNullBuilding);
    /**
     * Loaded with an amount of gold and not with a building id.
     */
    readonly moneyInsufficient = this.createUI(MoneyInsufficient);
    /**
     * This one and `produceBuildingInfo` are private: the `openLayer` methods at the end of the
     * class are the way in, and fix the parameter to a building id.
     */
    private readonly functionBuildingInfo = this.createUI(FunctionBuildingInfo);
    private readonly produceBuildingInfo = this.createUI(ProduceBuildingInfo);
    readonly buildingStarUpSuccess = this.createUI(BuildingStarUpSuccess);
    readonly mainCityExploration = this.createUI(MainCityExploration);
    readonly mainCityBuildingProfitTip = this.createUI(MainCityBuildingProfitTip);

    constructor() {
        super();
        // Ties the component of a building on the map to its class. It is done in the constructor
        // so that the pairing exists before `try2MainCity` can load a scene that contains such
        // components.
        UIPackage.register('ui://主城地图/组件_建筑', CityBuilding);
    }

    /**
     * Read from the class at each use and not kept in a field, so constructing this controller
     * doesn't touch `MainCityEcs`.
     */
    get mainCityEcs(): MainCityEcs {
        return MainCityEcs.instance;
    }

    /** True when the player enters the city; false when he is there, or nearly. */
    try2MainCity(): boolean {
        // The presence of this system decides, and not `isMainCityEnterFinish`: the flag is still
        // false while `MainCityEcs.init` is running, so asking it would load the scene a second
        // time during the build.
        if (this.mainCityEcs.ecs.systemMgr.get(ECSMainCityDecorateAboveBuildingSystem)) return false;
        // Cleared before the load, because the scene sets it at the end of its build. Left at true
        // from an earlier visit, it would tell readers that the city stands while it is still
        // being built.
        this.isMainCityEnterFinish = false;
        return this.mainCity.load();
    }

    openLayerFunctionBuildingInfo(buildingId: number): void {
        this.functionBuildingInfo.load(buildingId);
    }
    openLayerProduceBuildingInfo(buildingId: number): void {
        this.produceBuildingInfo.load(buildingId);
    }
}
