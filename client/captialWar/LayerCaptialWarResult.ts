import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { CaptialOwner } from './TabCaptialOwner';
import { CaptialPrivilege } from './TabCaptialPrivilege';

/** The capital between its wars: whose it is, and what that brings. */
export class LayerCaptialWarResult extends GameLayer.of('ui://首府战/组件_首府归属') {
    static override readonly __cname = 'LayerCaptialWarResult';

    override init(): void {
        this.setTabs(this.com.tm('com_tabs'), { 归属: CaptialOwner, 特权: CaptialPrivilege });
    }
}

export const CaptialWarResult = GameLayerProxy.of('CaptialWarResult', LayerCaptialWarResult);
