/*
 * Shows name, description and icon of one building, all read from the reference table by the id
 * that the proxy is loaded with. The proxy names the package component and the layer class, and
 * the layer fills itself once, in `init`.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export class FunctionBuildingInfo extends GameLayerProxy<number> {
    static override readonly __cname = 'FunctionBuildingInfo';
    getUrl(): string {
        return 'ui://建筑系统/组件_功能建筑_信息';
    }
    /**
     * The layer class is declared further down; naming it inside a method means that it is looked
     * up only when the proxy is used.
     */
    getUIClass() {
        return LayerFunctionBuildingInfo;
    }
}

/** What a building with a use of its own is for. Loaded with its id. */
export class LayerFunctionBuildingInfo extends GameLayer<number> {
    static override readonly __cname = 'LayerFunctionBuildingInfo';

    override init(buildingId: number): void {
        const { com } = this;
        // The id has to be in the table: the lookup is asserted, and an unknown id would fail on
        // this destructuring.
        const { name, desc, icon } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.setTitle(name);
        com.tm('icon').url = ResourceMgr.handlePath(icon);
        com.tm<Text>('文本_描述').setVar('name', name).setVar('desc', desc).flushVars();
        // These buildings don't grow.
        com.tm<Text>('文本_等级').setVar('lv', '1').flushVars();
    }
}
