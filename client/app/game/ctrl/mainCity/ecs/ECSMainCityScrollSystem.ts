import { DI } from '#app/controller/DI';
import { GameECSBaseScrollSystem } from '#app/game/ecs/GameECSBaseScrollSystem';
import { FINISHED } from '#app/game/model/guide/guideRules';
import type { MainCityEcs } from './MainCityEcs';

/** The section of the tutorial that ends with the first look at the city. */
const FIRST_LOOK = 1200;

/** Moves the city under the player's fingers and finds what he taps. */
export class ECSMainCityScrollSystem extends GameECSBaseScrollSystem {
    static override readonly __cname = 'ECSMainCityScrollSystem';

    constructor(private readonly city: MainCityEcs) {
        super(city);
    }

    override checkSelectEntityByStatePos(stageX: number, stageY: number): number | undefined {
        if (!this.isOpen()) return undefined;
        const { city } = this;
        // Where two of them meet, the first one is meant.
        const systems = [
            city.mainCityArmyProductionSystem,
            city.mainCityGraduateSchollBuildingSystem,
            city.mainCityHallBuildingSystem,
            city.mainCityBankBuildingSystem,
            city.mainCityCoreBuildingSystem,
            city.mainCityForgingBuildingSystem,
            city.mainCityBaseMassSystem,
            city.mainCityProfitSystem,
            city.mainCitySuperShopSystem,
        ];
        for (const system of systems) {
            const id = system?.checkSelectEntity(stageX, stageY);
            if (id !== undefined) return id;
        }
        return undefined;
    }

    /** New players only look at first. */
    private isOpen(): boolean {
        const { ModelPublicData, ModelChapterTask } = DI.ModelMgr;
        const hasLooked = DI.CacheMgr.getCmdGuide(FIRST_LOOK)?.stepResId === FINISHED;
        return ModelPublicData.isCanSkipGuide() || hasLooked || ModelChapterTask.curPieceId >= 1;
    }
}
