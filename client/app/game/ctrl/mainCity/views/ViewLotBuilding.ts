/*
 * Keeps one lot's component in step with the game state: which page it shows, the building on it
 * and that building's level. load() takes the component first, because every other method works on
 * it, and then has updateResId() draw the current building. A later unlock message only turns the
 * lock page, while a change of building goes through updateResId() again.
 */
import type { Com } from '#platform/ui/Com';
import type { CmdBuildingUnlockLotRspMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { BUILDING_TYPES } from '#app/ref/buildingTypes';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';

/** A lot with the building on it, or with what tells the player what to build. */
export class ViewLotBuilding extends ViewExtendObjItem {
    static override readonly __cname = 'ViewLotBuilding';

    private lotCom!: Com;
    private buildingId = 0;

    /** The component belongs to the lots, and stays theirs. */
    override load(lotCom: Com): void {
        this.lotCom = lotCom;
        const { type } = DI.Ref.RefMgrbuildingLot.getRef('id', this.id)!;
        lotCom.tm('组件_解锁状态').setSelectedPage('类型', BUILDING_TYPES[type]!);
        this.updateResId(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(this.id));
        DI.Net.addEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
    }

    private onUnlockLot({ tlLot }: CmdBuildingUnlockLotRspMsg): void {
        // The message carries a list of lots, so each view looks for its own id in it.
        if (tlLot.includes(this.id)) this.lotCom.tm('组件_解锁状态').setSelectedPage('解锁', '是');
    }

    updateResId(buildingId: number): void {
        const { ModelBuilding } = DI.ModelMgr;
        const { lotCom } = this;
        this.buildingId = buildingId;
        lotCom.setSelectedPage('放置', buildingId ? '是' : '否');
        const building = lotCom.tm('produceBuilding');
        if (!buildingId) {
            // Only an empty lot asks the model for its lock state, and it returns before the
            // lookups that need a building id.
            const isUnlocked = ModelBuilding.checkLotIsUnlock(this.id);
            lotCom.tm('组件_解锁状态').setSelectedPage('解锁', isUnlocked ? '是' : '否');
            building.setSelectedPage('激活羁绊', '否');
            return;
        }
        building.tm('建筑').show(buildingId);
        // A building without a cached record shows level 0.
        lotCom.tm('lb_lv').text = String(DI.CacheMgr.getCmdBuilding(buildingId)?.level ?? 0);
        const isHelped = ModelBuilding.subBuildingProduce.getYokeBuildIncome(buildingId) > 0;
        building.setSelectedPage('激活羁绊', isHelped ? '是' : '否');
    }

    /** The building has grown since the player saw it last. */
    showGrowth(): void {
        this.lotCom.tm('produceBuilding.建筑').tmt('grow').play();
        DI.CtrlMgr.CtrlTip.showGrowth(this.lotCom);
    }

    onClickLotBuilding(): void {
        // With a building on the lot, a tap does nothing here.
        if (!this.buildingId) DI.CtrlMgr.CtrlMainCity.mainCityBuildBuilding.load({ lot: this.id });
    }
}
