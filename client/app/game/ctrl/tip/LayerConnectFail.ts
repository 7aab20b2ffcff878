import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export class ConnectFail extends GameLayerProxy {
    static override readonly __cname = 'ConnectFail';
    getUrl(): string {
        return 'ui://提示/组件_网络已断开';
    }
    getUIClass() {
        return LayerConnectFail;
    }
}

/** Tells the player that the server is out of reach. Whoever opens it goes on when it closes. */
export class LayerConnectFail extends GameLayer {
    static override readonly __cname = 'LayerConnectFail';

    override init(): void {
        this.com.tm('btn_ok').setClick(this.unload, this);
    }

    override enter(): void {
        DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr()?.stop();
    }
}
