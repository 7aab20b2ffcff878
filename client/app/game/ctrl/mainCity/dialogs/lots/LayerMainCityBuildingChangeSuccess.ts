/*
 * Shows a building that has just been put up or exchanged, together with its income per second.
 * The two layers that place buildings load it after the model has reported success, so it only
 * displays and changes nothing. All of it is drawn once in init.
 */
import { BigNum } from '#libutil/BigNum';
import { DI } from '#app/controller/DI';
import { effectHeadType } from '#app/generated/refGen/RefEnum';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';

interface Placed {
    buildingId: number;
    /** It has taken the place of another. */
    isChange?: boolean;
}

/** A building on its new lot, and what it earns there. */
export class LayerMainCityBuildingChangeSuccess extends GameLayer.of('ui://建筑系统/组件_更换住宅建筑成功')<Placed> {
    static override readonly __cname = 'LayerMainCityBuildingChangeSuccess';

    override init({ buildingId, isChange }: Placed): void {
        const { com } = this;
        const income = DI.ModelMgr.ModelBuilding.subBuildingProduce.getBuildingProdece(buildingId);
        // A newly built one comes without isChange, and undefined picks fangzhi just as false
        // would.
        com.tm('eff_show').setHeadType(isChange ? effectHeadType.genghuan : effectHeadType.fangzhi);
        drawOwnBuilding(com.tm('组件_建筑'), buildingId);
        com.tm('文本_收益').setVar('income', BigNum.shortNum(income)).flushVars();
    }
}

export const MainCityBuildingChangeSuccess = GameLayerProxy.of(
    'MainCityBuildingChangeSuccess',
    LayerMainCityBuildingChangeSuccess,
);
