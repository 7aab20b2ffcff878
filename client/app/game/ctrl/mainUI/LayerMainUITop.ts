import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** What the player has: the resource bar in it draws itself. */
export class LayerMainUITop extends GameLayerUI.of('ui://主界面/组件_上UI_资源') {
    static override readonly __cname = 'LayerMainUITop';
}

export const MainUITop = GameLayerUIProxy.of('MainUITop', LayerMainUITop);
