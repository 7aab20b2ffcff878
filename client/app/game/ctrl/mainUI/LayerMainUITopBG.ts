import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

export class MainUITopBG extends GameLayerUIProxy {
    static override readonly __cname = 'MainUITopBG';
    getUrl(): string {
        return 'ui://主界面/组件_上UI_资源_底';
    }
    getUIClass() {
        return LayerMainUITopBG;
    }
}

/** The strip under the resource bar. */
export class LayerMainUITopBG extends GameLayerUI {
    static override readonly __cname = 'LayerMainUITopBG';
}
