/*
 * Lists the gold waiting in the player's buildings and redraws it on a timer of one second. The
 * amounts are asked anew from subBuildingProduce at each redraw, so no running count is kept here,
 * and no request is made until the button is tapped. The tap closes the layer and collects
 * everything at once.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

interface Waiting {
    resId: number;
    gold: number;
}

/** The gold that waits in the buildings, counted on while one looks, and all of it for one tap. */
export class LayerMainCityBuildingProfitTip extends GameLayer.of('ui://建筑系统/组件_收益提示') {
    static override readonly __cname = 'LayerMainCityBuildingProfitTip';

    override init(): void {
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('btn_ok').setClick(this.onClickCollect, this);
        this.toolSet.addTimer(1000, this.updateView, this);
        // Draws at once, so that the list is not empty until the timer first fires.
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        const waiting = subBuildingProduce
            .getAllLotCmdBuilding()
            .map(({ resId }): Waiting => ({ resId, gold: subBuildingProduce.getBuildCollect(resId) }));
        com.tm('text_total').text = BigNum.shortNum(BigNum.sumToArray(waiting.map(({ gold }) => gold)));
        // Buildings with nothing to collect stay in the list with 0; the button works as soon as
        // one of them has gold.
        com.tm('btn_ok').enabled = waiting.some(({ gold }) => gold);
        fillList(this, waiting);
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑_行'>, { resId, gold }: Waiting): void {
        drawOwnBuilding(row, resId);
        row.setSelectedPage('右侧', '数值');
        // The number on the right is the gold waiting, while drawOwnBuilding has filled in the
        // income per second.
        row.tm('text_num').text = BigNum.shortNum(gold);
    }

    private onClickCollect(): void {
        this.unload();
        // One request collects from all of them.
        void DI.ModelMgr.ModelBuilding.buildingCollect(0);
    }
}

export const MainCityBuildingProfitTip = GameLayerProxy.of('MainCityBuildingProfitTip', LayerMainCityBuildingProfitTip);
