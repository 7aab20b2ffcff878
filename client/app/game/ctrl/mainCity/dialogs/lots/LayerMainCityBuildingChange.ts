/*
 * Lists the buildings that can replace a given one and has the model make the exchange. initAsync
 * requests the force's bonuses, on which both the order of the list and the mark on each row
 * depend. init draws the current building and fills the list, either with the tutorial's one
 * building or with the sorted choice. A tap leads to onClickItem, which opens the success layer in
 * place of this one once the exchange has worked.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

interface Change {
    buildingId: number;
    /** The tutorial is leading, and offers this building only. */
    guide?: boolean;
    /**
     * When set, init lists this building alone and skips the sorting.
     */
    guideBuildingId?: number;
}

/** Puts another building of the same group in the place of one. Those in which the player's force is favoured come first. */
export class LayerMainCityBuildingChange extends GameLayer.of('ui://建筑系统/组件_更换建筑')<Change> {
    static override readonly __cname = 'LayerMainCityBuildingChange';

    private get list(): List {
        return this.com.tm('list');
    }

    /** What favours the force may have changed; if nobody can tell, what was known holds. */
    override async initAsync(): Promise<void> {
        await DI.ModelMgr.ModelBuilding.subBuildingProduce.requestForceBuff();
    }

    override init({ buildingId, guideBuildingId }: Change): void {
        const { com } = this;
        this.list.initVirtualList(this, this.renderListItem);
        drawOwnBuilding(com.tm('com_current'), buildingId);
        const buildings = guideBuildingId ? [guideBuildingId] : this.sortProfitBuilding(buildingId);
        fillList(this, buildings);
    }

    private sortProfitBuilding(buildingId: number): number[] {
        const buildings = DI.ModelMgr.ModelBuilding.subBuildingProduce.getTlAllSameTypeBuilding(buildingId);
        // The two filters use opposite tests, so no building is lost or repeated, and each group
        // keeps its order. If the second and fourth of four are favoured, the result is second,
        // fourth, first, third.
        return [...buildings.filter(isFavoured), ...buildings.filter((one) => !isFavoured(one))];
    }

    private renderListItem(_: number, row: Com<'ui://建筑系统/组件_建筑_行'>, buildingId: number): void {
        drawOwnBuilding(row, buildingId);
        row.setSelectedPage('加成', isFavoured(buildingId) ? '有' : '无');
        row.setSelectedPage('右侧', '按钮');
        row.tm('btn_ok').title = FW.G_W('更换');
        row.tm('btn_ok').setClick(() => this.onClickItem(buildingId), this);
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityBuildingInfo.load(buildingId), this);
    }

    private async onClickItem(buildingId: number): Promise<void> {
        FW.playSound('build');
        // The first id is the building that gives way, the second the one that replaces it. If the
        // exchange fails, the layer stays open.
        if (!(await DI.ModelMgr.ModelBuilding.buildingChange(this.proxy.initParams.buildingId, buildingId))) return;
        this.unload();
        DI.CtrlMgr.CtrlMainCity.mainCityBuildingChangeSuccess.load({ buildingId, isChange: true });
    }

    override getGuideCom(): Obj | null {
        // The first row is the tutorial's building if one was given, otherwise a favoured one if
        // there is any.
        return this.list.itemOf(0)?.tm('btn_ok') ?? null;
    }
}

export const MainCityBuildingChange = GameLayerProxy.of('MainCityBuildingChange', LayerMainCityBuildingChange);

/**
 * The bonus is in thousandths: 50 means 5% and counts as favoured, 0 does not.
 */
const isFavoured = (buildingId: number): boolean =>
    DI.ModelMgr.ModelBuilding.subBuildingProduce.getIncomeBonuses(buildingId).force > 0;
