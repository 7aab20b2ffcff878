/*
 * Fills a popup with the cities that the config names under `diamondSalaryCityList`, each with its
 * name, a link, whether the force holds it and a red dot. All of it is read once in init, and
 * nothing here redraws it while the popup is open.
 */
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** The cities that yield diamonds, whether the force holds them, and the way there. */
export class LayerGoToDiamondCity extends GameLayer.of('ui://日历/组件_弹窗_钻石城') {
    static override readonly __cname = 'LayerGoToDiamondCity';

    override init(): void {
        const { ModelChat, ModelMainWorldCity } = DI.ModelMgr;
        const cities = DI.Ref.RefMgrgameConfig.getRef('key', 'diamondSalaryCityList').value;
        // The cities go into components with numbered names and not into a list, so each city in
        // the config needs its own set in the layout.
        for (const [i, cityId] of cities.entries()) {
            const isOwn = ModelMainWorldCity.checkCityIsSelfForce(cityId);
            this.com.tm(`cityName${i}`).text = DI.Ref.RefMgrcity.getRef('id', cityId)!.name;
            this.com.tm(`citybtn${i}`).setClick(() => ModelChat.onClickCityLink(cityId), this);
            // These two count from 1, the name and the button from 0: the first city uses
            // cityName0 and citybtn0, but diamondCity1 and red_1.
            this.com.tm(`diamondCity${i + 1}`).setSelectedPage('占领', isOwn ? '是' : '否');
            // The diamonds are asked for only if the city is own, so a city of others shows no
            // dot.
            this.com.tm(`red_${i + 1}`).visible = isOwn && ModelMainWorldCity.getWorldCityDiamond(cityId) > 0;
        }
    }
}

export const GoToDiamondCity = GameLayerProxy.of('GoToDiamondCity', LayerGoToDiamondCity);
