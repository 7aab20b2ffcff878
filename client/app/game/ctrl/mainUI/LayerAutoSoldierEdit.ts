import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestRoleAutoProduce } from '#app/generated/requestMsg/RequestRoleMsg';
import { trainingCost } from '#app/game/model/mainCity/trainRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Switches automatic training, and shows whom the barracks train, up to how many, and the food for it. */
export class LayerAutoSoldierEdit extends GameLayer.of('ui://主界面/组件_自动训练') {
    static override readonly __cname = 'LayerAutoSoldierEdit';

    override init(): void {
        const { com } = this;
        com.tm('btn_switch').setClick(this.turn, this);
        com.tm('list').init(this, this.drawBarracks);
        DI.DIEvent.addEvent(DIEventType.autoProduceChange, this, this.updateView);
        followRecords(this, ['CmdBuilding', 'CmdSoldier', 'CmdRole'], this.updateView);
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const { autoTrain } = DI.ModelMgr.ModelBuilding.subBuildingTrain;
        com.setSelectedPage('开启', autoTrain ? '是' : '否');
        com.tm('btn_switch').selected = autoTrain;
        com.tm('list').update(DI.Ref.RefMgrbuilding.getRefAll().filter(({ soldierType }) => soldierType));
        com.tm('text_food')
            .setVar('own', BigNum.shortNum(DI.CacheMgr.getCmdRole()!.supplies))
            .setVar('each', trainingCost(1))
            .flushVars();
    }

    private drawBarracks(
        _: number,
        item: Com<'ui://主界面/组件_自动训练_行'>,
        { resId, name, soldierType, maxSoldierNum }: RefRows['building'],
    ): void {
        const { ModelBuilding } = DI.ModelMgr;
        const capacity = maxSoldierNum + DI.CtrlMgr.CtrlMilitaryRank.maxBarrackAmount;
        const held = ModelBuilding.subBuildingTrain.getSoldierNumber(soldierType);
        const isOpen = ModelBuilding.checkLotIsUnlock(ModelBuilding.getBuildingLot(resId));
        const training = DI.CacheMgr.getCmdBuilding(resId)?.number ?? 0;
        item.title = name;
        item.tm('com_soldier').updateByRefId2(soldierType, 1);
        item.setSelectedPage('状态', !isOpen ? '未解锁' : training ? '训练中' : held >= capacity ? '已满' : '空闲');
        item.tm('text_training').setVar('number', training).flushVars();
        const bar = item.tm('bar_soldiers');
        bar.max = capacity;
        bar.value = held;
    }

    /** The server tells when it is done. */
    private async turn(): Promise<void> {
        const isOn = DI.ModelMgr.ModelBuilding.subBuildingTrain.autoTrain;
        await this.ask(RequestRoleAutoProduce, { autoProduce: isOn ? 0 : 1 });
        if (!this.destroyed) this.updateView();
    }
}

export const AutoSoldierEdit = GameLayerProxy.of('AutoSoldierEdit', LayerAutoSoldierEdit);
