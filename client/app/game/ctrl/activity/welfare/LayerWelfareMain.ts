import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { LayerActivityMainBase } from '#app/game/ctrl/activityCommon/LayerActivityMainBase';
import { welfareTabs } from './welfareTabs';

/** Welfare: what comes each day, and offers that pay off over time. */
export class LayerWelfareMain extends LayerActivityMainBase {
    static override readonly __cname = 'LayerWelfareMain';
    protected override readonly _title = '福利';
    protected override readonly _tlCommonTabData = welfareTabs;
}

export const WelfareMain = GameLayerProxy.of('WelfareMain', LayerWelfareMain);
