/*
 * Lists the player's buildings with their share of the city's income, highest earner first, under
 * the total. The figures come from subBuildingProduce, so there is no request here: opening the
 * layer and changes to the cached buildings lead to the same redraw. From a row the player goes on
 * to that building, from the button to the ranking.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

/** What the city earns, and each building's share of it. */
export class LayerMainCityAllBuildProfit extends GameLayer.of('ui://建筑系统/组件_全城收益') {
    static override readonly __cname = 'LayerMainCityAllBuildProfit';

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('btn_rank').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityAllBuildProfitRank.load(), this);
        DI.CacheMgr.setEventChange('CmdBuilding', this, this.updateView);
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const total = subBuildingProduce.getAllBuildProduce();
        // Sorting uses the exact income, and the percentage is rounded after it: 50 of 200 gives
        // 25. Because of the rounding the shares need not add up to 100, as three equal ones show
        // 33 each.
        const rows = subBuildingProduce
            .getAllLotCmdBuilding()
            .map((building) => ({ ...building, income: subBuildingProduce.getBuildingProdece(building.resId) }))
            .toSorted((a, b) => b.income - a.income)
            .map((row) => ({ ...row, percent: Math.round((100 * row.income) / Number(total)) }));
        com.tm('text_total').setVar('income', BigNum.shortNum(total)).flushVars();
        fillList(this, rows);
    }

    private renderListItem(
        _: number,
        row: Com<'ui://建筑系统/组件_建筑_行'>,
        { resId, percent }: CmdBuilding & { percent: number },
    ): void {
        drawOwnBuilding(row, resId);
        row.setSelectedPage('右侧', '数值');
        row.tm('text_num').text = `${percent}%`;
        // Rows of a virtual list are used again for other entries, so the handler is set at each
        // drawing to carry the current resId.
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.openLayerProduceBuildingInfo(resId), this);
    }
}

export const MainCityAllBuildProfit = GameLayerProxy.of('MainCityAllBuildProfit', LayerMainCityAllBuildProfit);
