import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

/** The way to how the forces share the world. */
export class LayerMainUIWorldPattern extends GameLayerUI.of('ui://主界面/组件_上UI_世界格局') {
    static override readonly __cname = 'LayerMainUIWorldPattern';

    override init(): void {
        const button = this.com.tm('按钮_世界格局');
        button.setClick(() => DI.CtrlMgr.CtrlWorldPattern.openLayerWorldPattern(), this);
        DI.CtrlMgr.CtrlRedDot.follow(this, button, RedDotType.RDWorldPattern);
    }
}

export const MainUIWorldPattern = GameLayerUIProxy.of('MainUIWorldPattern', LayerMainUIWorldPattern);
