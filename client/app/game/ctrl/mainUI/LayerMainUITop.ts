import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

export class MainUITop extends GameLayerUIProxy {
    static override readonly __cname = 'MainUITop';
    getUrl(): string {
        return 'ui://主界面/组件_上UI_资源';
    }
    getUIClass() {
        return LayerMainUITop;
    }
}

/** What the player has: the resource bar in it draws itself. */
export class LayerMainUITop extends GameLayerUI {
    static override readonly __cname = 'LayerMainUITop';
}
