import { LayerOrder } from '#framework/layer/LayerOrder';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Tells the player that the server is out of reach. Whoever opens it goes on when it closes. */
export class LayerConnectFail extends GameLayer.of('ui://提示/组件_网络已断开') {
    static override readonly __cname = 'LayerConnectFail';

    override init(): void {
        this.com.tm('btn_ok').setClick(this.unload, this);
    }

    /** Nothing of the tutorial lies over its button. It goes on when the player has entered again. */
    override enter(): void {
        const { CtrlGuide } = DI.CtrlMgr;
        CtrlGuide.getRunningGuideSectionMgr()?.stop();
        CtrlGuide.isEnable = false;
    }
}

export class ConnectFail extends GameLayerProxy {
    static override readonly __cname = 'ConnectFail';
    getUIClass() {
        return LayerConnectFail;
    }
    /** Somebody may be speaking. */
    override getSortOrder(): number {
        return LayerOrder.TipsUI;
    }
}
