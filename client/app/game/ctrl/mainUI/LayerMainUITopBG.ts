import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** The strip under the resource bar. */
export class LayerMainUITopBG extends GameLayerUI.of('ui://主界面/组件_上UI_资源_底') {
    static override readonly __cname = 'LayerMainUITopBG';
}

export const MainUITopBG = GameLayerUIProxy.of('MainUITopBG', LayerMainUITopBG);
