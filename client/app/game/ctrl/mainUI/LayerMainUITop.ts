import type { Point } from '#platform/ui/Obj';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** What the player has: the resource bar in it draws itself. */
export class LayerMainUITop extends GameLayerUI.of('ui://主界面/组件_上UI_资源') {
    static override readonly __cname = 'LayerMainUITop';
}

export class MainUITop extends GameLayerUIProxy {
    static override readonly __cname = 'MainUITop';
    getUIClass() {
        return LayerMainUITop;
    }

    /** Where on the stage gold or diamonds are counted: what is gained flies there. */
    placeOf(kind: 'gold' | 'diamond'): Point | undefined {
        const icon = this.ui?.com.tm(`组件_资源栏.icon_${kind}`);
        return icon?.localToGlobal(icon.width / 2, icon.height / 2);
    }
}
