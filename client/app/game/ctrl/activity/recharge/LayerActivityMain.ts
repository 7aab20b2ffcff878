/*
 * Gives the common activity window its title and the tabs about recharging, and wraps it in the
 * proxy under whose name it is opened and looked up.
 */
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { LayerActivityMainBase } from '#app/game/ctrl/activityCommon/LayerActivityMainBase';
import { rechargeTabs } from './rechargeTabs';

/** Activities: what recharging brings these days. */
export class LayerActivityMain extends LayerActivityMainBase {
    static override readonly __cname = 'LayerActivityMain';
    protected override readonly _title = '活动';
    protected override readonly _tlCommonTabData = rechargeTabs;
}

export const ProxyActivityMain = GameLayerProxy.of('ProxyActivityMain', LayerActivityMain);
