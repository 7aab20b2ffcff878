import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { EXPLORATION_NEWS } from '#app/game/model/mainCity/ModelCityExploration';
import { MainCitySortingOrder } from '../MainCitySortingOrder';

/** The van in which heroes explore, with a button as long as there is something to do for it. */
export class ViewMainVan extends ViewExtendObjItem {
    static override readonly __cname = 'ViewMainVan';

    override async load(rootCom: Com): Promise<void> {
        const van = await this.createCom('ui://主城地图/组件_主城_货车', rootCom);
        if (!van) return;
        // Above the lower parts of the gate, which are there already, and below the upper ones.
        van.sortingOrder = MainCitySortingOrder.MAIN_CITY_BUILDING_UNDER_DOOR_ORDER;
        const button = van.tm('按钮_探险');
        button.setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityExploration.load(), this);
        for (const news of [...EXPLORATION_NEWS, 'CmdRoleActiveMilitaryPrivilegeRspMsg'] as const) {
            DI.Net.addEvent(news, this, () => this.updateVanBackState(van));
        }
        this.updateVanBackState(van);
    }

    updateVanBackState(van: Com): void {
        const { ModelCityExploration: exploration } = DI.ModelMgr;
        van.setSelectedPage('操作按钮', exploration.timesLeft || exploration.isShowExplorationBtn() ? '有' : '无');
    }

    /** Out through the gate, once around, and back. */
    drive(): void {
        this.com?.tmt('t0').play();
    }
}
