import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** The shadow on the map behind all that stands at its edges. */
export class LayerMainUITopBG extends GameLayerUI.of('ui://主界面/组件_上UI_资源_底') {
    static override readonly __cname = 'LayerMainUITopBG';
}

export class MainUITopBG extends GameLayerUIProxy {
    static override readonly __cname = 'MainUITopBG';
    getUIClass() {
        return LayerMainUITopBG;
    }
    /** It lies below the other panels, whichever is there first. */
    override getSortOrder2(): number {
        return 0;
    }
}
