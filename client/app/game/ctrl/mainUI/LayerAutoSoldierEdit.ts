/*
 * Edits the plan for automatic training. A tap makes a changed copy of the plan; while training is
 * on, the copy is written as one number and sent, otherwise it stays in the dialog until the
 * switch is tapped. updateView redraws from the model when that holds a plan, and from the local
 * copy when it doesn't. Changed records and the autoProduceChange event lead to the same redraw.
 */
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestRoleAutoProduce } from '#app/generated/requestMsg/RequestRoleMsg';
import {
    type AutoTrain,
    FILLED,
    KEPT,
    kindOf,
    readAutoTrain,
    writeAutoTrain,
} from '#app/game/model/mainCity/autoTrainRules';
import { trainingCost, barracksHold } from '#app/game/model/mainCity/trainRules';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Says whom the barracks train by themselves, up to how many, and how much food they leave. */
export class LayerAutoSoldierEdit extends GameLayer.of('ui://主界面/组件_自动训练') {
    static override readonly __cname = 'LayerAutoSoldierEdit';
    /** What was set last, while it is switched off. */
    private plan: AutoTrain = { without: [], filled: 0, kept: 0 };

    override init(): void {
        const { com } = this;
        // Sending 0 switches it off. Switching on sends the local plan, including what was set in
        // the meantime.
        com.tm('btn_switch').setClick(() => this.send(this.isOn ? 0 : writeAutoTrain(this.plan)), this);
        // The steps are indexes into FILLED, whose percentages fall as the index rises: from index
        // 0, one step up leads to 75%. So the minus button adds 1 here, while for the kept food
        // plus adds 1.
        com.tm('btn_sub_filled').setClick(() => this.step('filled', 1), this);
        com.tm('btn_add_filled').setClick(() => this.step('filled', -1), this);
        com.tm('btn_sub_kept').setClick(() => this.step('kept', -1), this);
        com.tm('btn_add_kept').setClick(() => this.step('kept', 1), this);
        com.tm('list').init(this, this.drawBarracks);
        DI.DIEvent.addEvent(DIEventType.autoProduceChange, this, this.updateView);
        followRecords(this, ['CmdBuilding', 'CmdSoldier', 'CmdRole'], this.updateView);
        this.updateView();
    }

    private get isOn(): boolean {
        // readAutoTrain gives undefined when nothing is to be trained automatically, and that
        // alone means off.
        return !!readAutoTrain(DI.ModelMgr.ModelBuilding.subBuildingTrain.autoProduce);
    }

    private updateView(): void {
        const { com, isOn } = this;
        // The model's plan wins while there is one. When it is off, the local plan stays, so a
        // redraw doesn't lose the player's choices.
        this.plan = readAutoTrain(DI.ModelMgr.ModelBuilding.subBuildingTrain.autoProduce) ?? this.plan;
        com.setSelectedPage('开启', isOn ? '是' : '否');
        com.tm('btn_switch').selected = isOn;
        // Just the buildings that train a kind of soldier get a row.
        com.tm('list').update(DI.Ref.RefMgrbuilding.getRefAll().filter(({ soldierType }) => soldierType));
        com.tm('text_filled').text = `${FILLED[this.plan.filled]}%`;
        com.tm('text_kept').text = BigNum.shortNum(KEPT[this.plan.kept]);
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
        const capacity = barracksHold({ maxSoldierNum }, DI.CtrlMgr.CtrlMilitaryRank);
        const held = ModelBuilding.subBuildingTrain.getSoldierNumber(soldierType);
        const isOpen = ModelBuilding.checkLotIsUnlock(ModelBuilding.getBuildingLot(resId));
        // A building without a record trains nobody.
        const training = DI.CacheMgr.getCmdBuilding(resId)?.number ?? 0;
        item.title = name;
        item.tm('com_soldier').updateByRefId2(soldierType, 1);
        // The first match counts: a closed lot hides the rest, and barracks that are training say
        // so even when they are full.
        item.setSelectedPage('状态', !isOpen ? '未解锁' : training ? '训练中' : held >= capacity ? '已满' : '空闲');
        item.tm('text_training').setVar('number', training).flushVars();
        const bar = item.tm('bar_soldiers');
        bar.max = capacity;
        bar.value = held;
        const kind = kindOf(soldierType);
        const button = item.tm('btn_kind');
        // The plan lists the kinds left out, so the button is selected when its kind is missing
        // from the list.
        button.selected = !this.plan.without.includes(kind);
        button.setClick(() => this.turnKind(kind), this);
    }

    private turnKind(kind: number): void {
        const { without } = this.plan;
        // If the filter made the list shorter, the kind was in it and is now allowed again;
        // otherwise it is added. With kind 1, [] becomes [1], and [1] becomes [].
        const others = without.filter((one) => one !== kind);
        this.change({ without: others.length < without.length ? others : [...without, kind] });
    }

    private step(setting: 'filled' | 'kept', by: number): void {
        const last = (setting === 'filled' ? FILLED : KEPT).length - 1;
        // Kept within 0 and the last index, so a step beyond either end changes nothing: index 0
        // with -1 stays 0.
        this.change({ [setting]: Math.min(Math.max(this.plan[setting] + by, 0), last) });
    }

    private change(values: Partial<AutoTrain>): void {
        // A new object, so the plan is replaced and not altered in place. It is set before
        // anything is sent, so the number sent already contains the change.
        this.plan = { ...this.plan, ...values };
        if (this.isOn) void this.send(writeAutoTrain(this.plan));
        else this.updateView();
    }

    /** The server tells when it is done. */
    private async send(autoProduce: number): Promise<void> {
        await this.ask(RequestRoleAutoProduce, { autoProduce });
        // The dialog may have been closed while the answer was on its way, and its components must
        // not be touched then.
        if (!this.destroyed) this.updateView();
    }
}

export const AutoSoldierEdit = GameLayerProxy.of('AutoSoldierEdit', LayerAutoSoldierEdit);
