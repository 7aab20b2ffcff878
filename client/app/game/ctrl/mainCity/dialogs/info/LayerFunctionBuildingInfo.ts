import { ResourceMgr } from '#engine/ResourceMgr';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What a building with a use of its own is for. Loaded with its id. */
export class LayerFunctionBuildingInfo extends GameLayer.of('ui://建筑系统/组件_功能建筑_信息')<number> {
    static override readonly __cname = 'LayerFunctionBuildingInfo';

    override init(buildingId: number): void {
        const { com } = this;
        const { name, desc, icon } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.setTitle(name);
        com.tm('icon').url = ResourceMgr.handlePath(icon);
        com.tm('文本_描述').setVar('name', name).setVar('desc', desc).flushVars();
        // These buildings don't grow.
        com.tm('文本_等级').setVar('lv', '1').flushVars();
    }
}

export const FunctionBuildingInfo = GameLayerProxy.of('FunctionBuildingInfo', LayerFunctionBuildingInfo);
