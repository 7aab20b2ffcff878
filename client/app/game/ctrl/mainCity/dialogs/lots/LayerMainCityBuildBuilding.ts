/*
 * Offers buildings for an empty lot and has the model put up the one that is tapped. updateView
 * fills the list with the tutorial's single building if one is set, otherwise with those the model
 * gives for the lot; with nothing to offer, the layer gives way to mainCityNullBuilding. A tap
 * leads to onClickItem, which moves on to the success layer once the model reports success.
 * guide_updateView needs init to have run, since it refills the list set up there.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { drawOwnBuilding } from '../drawBuilding';
import { fillList } from '#app/game/uiBase/fillList';

interface EmptyLot {
    lot: number;
    /** The tutorial is leading. */
    guide?: boolean;
}

/** The buildings that may stand on an empty lot; the chosen one is put there. Loaded with the lot. */
export class LayerMainCityBuildBuilding extends GameLayer.of('ui://建筑系统/组件_选择建筑')<EmptyLot> {
    static override readonly __cname = 'LayerMainCityBuildBuilding';
    /** The only building that the tutorial offers. */
    private guideBuildingId = 0;

    private get list(): List {
        return this.com.tm('list');
    }

    override init(): void {
        this.list.initVirtualList(this, this.updateBuidlInfo);
        this.updateView();
    }

    private updateView(): void {
        const { lot } = this.proxy.initParams;
        const { subBuildingProduce } = DI.ModelMgr.ModelBuilding;
        // A lot without a row in the table is titled as type 1; the buildings themselves are
        // looked up by the lot, not by this type.
        const type = DI.Ref.RefMgrbuildingLot.getRef('id', lot)?.type ?? 1;
        const title = StringUtil.format(FW.G_W('建造{0}建筑'), subBuildingProduce.getBuildingTypeName(type));
        // The field starts at 0, which is falsy, so the full choice shows until guide_updateView
        // sets an id.
        const buildings = this.guideBuildingId
            ? [this.guideBuildingId]
            : subBuildingProduce.getLotTlAllSameTypeBuilding(lot);
        this.setTitle(title);
        fillList(this, buildings);
        // With nothing to build, this layer closes and hands its title on, so the next one still
        // names the wanted type.
        if (buildings.length) return;
        this.unload();
        DI.CtrlMgr.CtrlMainCity.mainCityNullBuilding.load(title);
    }

    private updateBuidlInfo(_: number, row: Com<'ui://建筑系统/组件_建筑_行'>, buildingId: number): void {
        drawOwnBuilding(row, buildingId);
        row.setSelectedPage('右侧', '按钮');
        row.tm('btn_ok').title = FW.G_W('建造');
        row.tm('btn_ok').setClick(() => this.onClickItem(buildingId), this);
        row.tm('btn_building').setClick(() => DI.CtrlMgr.CtrlMainCity.mainCityBuildingInfo.load(buildingId), this);
    }

    private async onClickItem(buildingId: number): Promise<void> {
        FW.playSound('build');
        // If the building wasn't put up, the layer stays open and another can be tapped.
        if (!(await DI.ModelMgr.ModelBuilding.buildingUpLot(buildingId, this.proxy.initParams.lot))) return;
        this.unload();
        DI.CtrlMgr.CtrlMainCity.mainCityBuildingChangeSuccess.load({ buildingId });
    }

    // ---- the tutorial

    guide_updateView(buildingId: number): void {
        // The id has to be stored before the redraw, because updateView chooses the list by it.
        this.guideBuildingId = buildingId;
        this.updateView();
    }
    override getGuideCom(): Obj | null {
        // While the tutorial's id is set, the first row is its building; without a first row the
        // result is null.
        return this.list.itemOf(0)?.tm('btn_ok') ?? null;
    }
}

export const MainCityBuildBuilding = GameLayerProxy.of('MainCityBuildBuilding', LayerMainCityBuildBuilding);
