/*
 * Lists the buildings that occupy a lot, each with its level-up button, above a total of their
 * income. `updateView` draws everything anew on entering, at each `CmdBuilding` change and a
 * moment after `buildingAddListen`. The rows come from `drawGrowing` of the base class, and the
 * total runs through the same `numbers` as the incomes in the rows.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';
import { TabBuildingCore } from './TabBuildingCore';

/** Until the buttons are bound anew after `buildingAddListen`. */
const BIND_DELAY = 200;

/** The buildings on their lots, and what they earn together. */
export class TabMaincityBuildingOfUse extends TabBuildingCore.of('ui://建筑系统/组件_建筑中心_使用中') {
    static override readonly __cname = 'TabMaincityBuildingOfUse';

    override init(): void {
        super.init();
        const { com } = this;
        com.tm('list').initVirtualList(this, this.renderListItem);
        com.tm('btn_profit').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityAllBuildProfit.load(), this);
        DI.DIEvent.addEvent(DIEventType.buildingAddListen, this, this.onBuildingAddListen);
    }

    private onBuildingAddListen(): void {
        // Goes through `updateView` and not just the buttons, because redrawing the rows is what
        // binds them.
        this.toolSet.addDelay(BIND_DELAY, this.updateView, this);
    }

    updateView(): void {
        const { com } = this;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        // Ordered by lot, so a row keeps its place when its building grows. `toSorted` leaves the
        // model's own list as it was.
        const buildings = subBuildingProduce.getAllLotCmdBuilding().toSorted((a, b) => a.lot - b.lot);
        // The page follows the number of rows, so an empty city gets its own page.
        com.setSelectedPage('列表', buildings.length ? '有' : '无');
        com.tm('list').update(buildings);
        const total = com.tm('text_total');
        // 0 takes the place of a building id here, since the total belongs to no single building.
        this.numbers.show(total, 0, subBuildingProduce.getAllBuildProduce(), (gold) =>
            total.setVar('income', BigNum.shortNum(gold)).flushVars(),
        );
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑中心_使用中_行'>, { resId }: CmdBuilding): void {
        // Set at each draw, as a row of a virtual list may be used again for another building.
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityBuildingDetails.load(resId), this);
        this.drawGrowing(row, resId);
    }
}

export const MaincityBuildingOfUse = GameTabProxy.of('MaincityBuildingOfUse', TabMaincityBuildingOfUse);
