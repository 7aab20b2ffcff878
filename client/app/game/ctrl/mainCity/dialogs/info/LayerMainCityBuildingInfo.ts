/*
 * Shows the reference data of one building with a row for each of its stars. The texts and numbers
 * come from the reference tables, and only the mark for the current star looks at the player's
 * record. Everything is drawn once in init, which registers for no changes.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** A building that earns, whether the player has it or not: what each of its stars brings. Loaded with its id. */
export class LayerMainCityBuildingInfo extends GameLayer.of('ui://建筑系统/组件_建筑_图鉴')<number> {
    static override readonly __cname = 'LayerMainCityBuildingInfo';

    override init(buildingId: number): void {
        const { com } = this;
        // The id must exist in the building table: without a row the destructuring throws.
        const { name, desc, type, icon } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        const typeName = DI.ModelMgr.ModelBuilding.subBuildingProduce.getBuildingTypeName(type);
        this.setTitle(name);
        com.tm('icon').url = ResourceMgr.handlePath(icon);
        com.tm('text_type').text = StringUtil.format(FW.G_W('{0}建筑'), typeName);
        com.tm('text_desc').text = desc;
        com.tm('list').init(this, drawStar);
        com.tm('list').update(DI.Ref.RefMgrbuildingStar.getTlRef('resId', buildingId));
    }
}

export const MainCityBuildingInfo = GameLayerProxy.of('MainCityBuildingInfo', LayerMainCityBuildingInfo);

function drawStar(_: number, row: Com, { resId, star, produce, desc }: RefRows['buildingStar']): void {
    // For a building the player doesn't have, the left side is undefined and equals no star, so no
    // row is marked as current.
    row.setSelectedPage('状态', DI.CacheMgr.getCmdBuilding(resId)?.star === star ? '当前' : '未达到');
    row.tm('com_star').setSelectedPage('星级', String(star));
    row.tm('text_produce').setVar('num', BigNum.shortNum(produce)).flushVars();
    // An empty description is falsy as well, so it also gets the substitute text.
    row.tm('text_desc').text = desc || FW.G_W('暂无邻里加成');
}
