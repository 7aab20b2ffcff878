import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { canBuildingStarUp } from '#app/game/redDot/canGrow';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawBuilding } from '../drawBuilding';

interface StarUp {
    buildingId: number;
    /** What the whole city earned before. */
    oldProduce: string;
}

/** A building before and after its new star, and what that has done for the income of the city. */
export class LayerBuildingStarUpSuccess extends GameLayer.of('ui://建筑系统/组件_建筑_升星成功')<StarUp> {
    static override readonly __cname = 'LayerBuildingStarUpSuccess';

    override init({ buildingId, oldProduce }: StarUp): void {
        const { com } = this;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const { star } = subBuildingProduce.getProdeceCmdBuilding(buildingId)!;
        drawBuilding(com.tm('组件_建筑1'), { resId: buildingId, star: star - 1 });
        drawBuilding(com.tm('组件_建筑2'), { resId: buildingId, star });
        com.tm('eff_show').setHeadType(effectHeadType.shengxing);
        this.showIncome(oldProduce);
        const total = subBuildingProduce.getAllBuildProduce();
        this.toolSet.addDelay(1000, () => this.showIncome(total));
    }

    private showIncome(total: string): void {
        this.com.tm('文本_收益').setVar('income', BigNum.shortNum(total)).flushVars();
    }

    /** Nothing is left to do in the dialog below. */
    override exit({ buildingId }: StarUp): void {
        if (!canBuildingStarUp(buildingId)) DI.CtrlMgr.CtrlMainCity.mainCityBuildingStarUp.unload();
    }
}

export const BuildingStarUpSuccess = GameLayerProxy.of('BuildingStarUpSuccess', LayerBuildingStarUpSuccess);
