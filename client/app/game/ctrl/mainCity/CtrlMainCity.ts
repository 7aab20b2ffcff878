import { UIPackage } from '#platform/ui/UIPackage';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BuildingStarUpSuccess } from './dialogs/LayerBuildingStarUpSuccess';
import { FunctionBuildingInfo } from './dialogs/LayerFunctionBuildingInfo';
import { MainCityAllBuildProfit } from './dialogs/LayerMainCityAllBuildProfit';
import { MainCityAllBuildProfitRank } from './dialogs/LayerMainCityAllBuildProfitRank';
import { MainCityAllOtherBuildInfo } from './dialogs/LayerMainCityAllOtherBuildInfo';
import { MainCityBuildBuilding } from './dialogs/LayerMainCityBuildBuilding';
import { MainCityBuildingChange } from './dialogs/LayerMainCityBuildingChange';
import { MainCityBuildingChangeSuccess } from './dialogs/LayerMainCityBuildingChangeSuccess';
import { MainCityBuildingCore } from './dialogs/LayerMainCityBuildingCore';
import { MainCityBuildingDetails } from './dialogs/LayerMainCityBuildingDetails';
import { MainCityBuildingHeroGarrison } from './dialogs/LayerMainCityBuildingHeroGarrison';
import { MainCityBuildingInfo } from './dialogs/LayerMainCityBuildingInfo';
import { MainCityBuildingLevel } from './dialogs/LayerMainCityBuildingLevel';
import { MainCityBuildingProfitTip } from './dialogs/LayerMainCityBuildingProfitTip';
import { MainCityBuildingStarUp } from './dialogs/LayerMainCityBuildingStarUp';
import { MainCityBuildingTrain } from './dialogs/LayerMainCityBuildingTrain';
import { MainCityExploration } from './dialogs/LayerMainCityExploration';
import { MainCityNullBuilding } from './dialogs/LayerMainCityNullBuilding';
import { MoneyInsufficient } from './dialogs/LayerMoneyInsufficient';
import { ProduceBuildingInfo } from './dialogs/LayerProduceBuildingInfo';
import { ECSMainCityDecorateAboveBuildingSystem } from './ecs/ECSMainCityDecorateAboveBuildingSystem';
import { MainCityEcs } from './ecs/MainCityEcs';
import { MainCity } from './SceneMainCity';
import { CityBuilding } from './views/CityBuilding';

/** The player's own city: its map, and the screens about its buildings. */
export class CtrlMainCity extends CtrlBehavior {
    static override readonly __cname = 'CtrlMainCity';
    /** The city stands, with the main screen over it, and the player can use it. */
    isMainCityEnterFinish = false;

    readonly mainCity = this.createUI(MainCity);

    readonly mainCityBuildingInfo = this.createUI(MainCityBuildingInfo);
    readonly mainCityBuildingTrain = this.createUI(MainCityBuildingTrain);
    readonly mainCityBuildingLevel = this.createUI(MainCityBuildingLevel);
    readonly mainCityBuildingStarUp = this.createUI(MainCityBuildingStarUp);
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
    readonly moneyInsufficient = this.createUI(MoneyInsufficient);
    private readonly functionBuildingInfo = this.createUI(FunctionBuildingInfo);
    private readonly produceBuildingInfo = this.createUI(ProduceBuildingInfo);
    readonly buildingStarUpSuccess = this.createUI(BuildingStarUpSuccess);
    readonly mainCityExploration = this.createUI(MainCityExploration);
    readonly mainCityBuildingProfitTip = this.createUI(MainCityBuildingProfitTip);

    constructor() {
        super();
        UIPackage.register('ui://主城地图/组件_建筑', CityBuilding);
    }

    get mainCityEcs(): MainCityEcs {
        return MainCityEcs.instance;
    }

    /** True when the player enters the city; false when he is there, or nearly. */
    try2MainCity(): boolean {
        if (this.mainCityEcs.ecs.systemMgr.get(ECSMainCityDecorateAboveBuildingSystem)) return false;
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
