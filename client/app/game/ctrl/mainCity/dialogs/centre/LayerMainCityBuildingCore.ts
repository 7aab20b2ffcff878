import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { DialogEffects } from '../DialogEffects';
import { MaincityBuildingOfAll } from './TabMaincityBuildingOfAll';
import { MaincityBuildingOfUse } from './TabMaincityBuildingOfUse';

const BOX_LIGHT = 'ui://新建筑弹窗/组件_特效_建筑升级宝箱光效';

/** The building centre: every building that earns, and those that stand in the city. */
export class LayerMainCityBuildingCore extends GameLayer.of('ui://建筑系统/组件_建筑中心') {
    static override readonly __cname = 'LayerMainCityBuildingCore';
    private readonly effects = new DialogEffects(this);

    override init(): void {
        this.setTabs(this.com.tm('com_tabs'), { 所有建筑: MaincityBuildingOfAll, 使用中: MaincityBuildingOfUse });
    }

    /** What a new level has brought flashes up and flies into the bag. */
    playBoxEffect(resId: number): void {
        const { com } = this;
        const { x, y } = com.tm('节点_特效');
        void this.effects.play(BOX_LIGHT, com.tm('节点_特效'), 1.25);
        DI.CtrlMgr.CtrlTip.playFlyShopGoodItem(x, y, x, com.height, resId, 1, com);
    }
}

export const MainCityBuildingCore = GameLayerProxy.of('MainCityBuildingCore', LayerMainCityBuildingCore);
