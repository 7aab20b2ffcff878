/*
 * Puts up a single button that opens the world pattern window and carries its red dot. `hasButton`
 * decides whether it is visible, once in `init` and again whenever `updateLaterTime` runs.
 */
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';
import { hasButton, LOOK_AGAIN } from '../mainButtons';

/** The way to how the forces share the world. */
export class LayerMainUIWorldPattern extends GameLayerUI.of('ui://主界面/组件_上UI_世界格局') {
    static override readonly __cname = 'LayerMainUIWorldPattern';

    override init(): void {
        const button = this.com.tm('按钮_世界格局');
        button.setClick(() => DI.CtrlMgr.CtrlWorldPattern.openLayerWorldPattern(), this);
        DI.CtrlMgr.CtrlRedDot.follow(this, button, RedDotType.RDWorldPattern);
        // Settles the visibility at the start instead of leaving the button as the layout has it
        // until the first later call.
        this.updateLaterTime();
    }

    override updateLaterTimeMax = LOOK_AGAIN;
    override updateLaterTime(): void {
        this.com.tm('按钮_世界格局').visible = hasButton('世界格局');
    }
}

export const MainUIWorldPattern = GameLayerUIProxy.of('MainUIWorldPattern', LayerMainUIWorldPattern);
