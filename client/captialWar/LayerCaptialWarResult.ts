/*
 * Only sets up two tabs; each of them draws itself. The badge for the daily reward sits on the
 * first, where that reward is taken.
 */
import { FW } from '#framework/FW';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { CaptialOwner } from './TabCaptialOwner';
import { CaptialPrivilege } from './TabCaptialPrivilege';

/** The capital between its wars: whose it is, and what that brings. */
export class LayerCaptialWarResult extends GameLayer.of('ui://首府战/组件_首府归属') {
    static override readonly __cname = 'LayerCaptialWarResult';

    override init(): void {
        // The order here is the order on screen: privileges are reached as the second entry of the
        // tab list.
        const tabs = [
            { title: FW.G_W('归属'), Tab: CaptialOwner, badge: RedDotType.RDCaptialDailyReward },
            { title: FW.G_W('特权'), Tab: CaptialPrivilege },
        ];
        this.setTabRows(this.com.tm('com_tabs'), tabs);
    }
}

export const CaptialWarResult = GameLayerProxy.of('CaptialWarResult', LayerCaptialWarResult);
