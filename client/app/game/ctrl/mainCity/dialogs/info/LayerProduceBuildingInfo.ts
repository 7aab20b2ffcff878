import { FW } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { baseIncome } from '#app/game/model/mainCity/buildingRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';

type Line = [name: string, number: string];

/** How the income of one of the player's buildings comes about. Loaded with its id. */
export class LayerProduceBuildingInfo extends GameLayer.of('ui://建筑系统/组件_生产建筑_信息')<number> {
    static override readonly __cname = 'LayerProduceBuildingInfo';

    override init(buildingId: number): void {
        const { com } = this;
        const { time } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        const minutes = DI.Ref.RefMgrgameConfig.getRef('key', 'buildMaxProduceTime').value;
        drawOwnBuilding(com, buildingId);
        com.tm('text_time')
            .setVar('time', time)
            .setVar('hours', minutes / 60)
            .flushVars();
        com.tm('list').init(this, drawLine);
        const lines = linesOf(buildingId);
        com.tm('list').update(lines, lines.length);
        com.toCenter();
    }
}

export const ProduceBuildingInfo = GameLayerProxy.of('ProduceBuildingInfo', LayerProduceBuildingInfo);

function linesOf(buildingId: number): Line[] {
    const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
    const building = subBuildingProduce.getProdeceCmdBuilding(buildingId);
    if (!building) return [];
    const { bond, tech, force } = subBuildingProduce.getIncomeBonuses(buildingId);
    const percent = (thousandths: number): string => `+${thousandths / 10}%`;
    return [
        [FW.G_W('星级与等级'), BigNum.shortNum(baseIncome(building, DI.Ref))],
        [FW.G_W('邻里加成'), percent(bond)],
        [FW.G_W('科技研究'), percent(tech)],
        [FW.G_W('今日阵营加成'), percent(force)],
        [FW.G_W('每秒收益'), BigNum.shortNum(subBuildingProduce.getBuildingProdece(buildingId))],
    ];
}

function drawLine(_: number, row: Com, [name, number]: Line): void {
    row.tm('text_name').text = name;
    row.tm('text_num').text = number;
}
