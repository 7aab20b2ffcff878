import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** There is no building for a lot: it leads to the boxes that hold some. Loaded with its title. */
export class LayerMainCityNullBuilding extends GameLayer.of('ui://建筑系统/组件_没有建筑')<string> {
    static override readonly __cname = 'LayerMainCityNullBuilding';

    override init(title: string): void {
        this.setTitle(title);
        this.com.tm('btn_go').setClick(() => {
            this.unload();
            DI.CtrlMgr.CtrlPve.openLayerPveBox();
        }, this);
    }
}

export const MainCityNullBuilding = GameLayerProxy.of('MainCityNullBuilding', LayerMainCityNullBuilding);
