import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { TimeUtil } from '#app/utils/TimeUtil';
import { canBuildingStarUp } from '#app/game/redDot/canGrow';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { layerOf } from '#app/game/ctrl/viewExtend/layerOf';
import { ViewExtendObjItem } from '#app/game/ctrl/viewExtend/ViewExtendObjItem';
import { barracksHold } from '#app/game/model/mainCity/trainRules';

const PACKAGE = 'ui://新建筑弹窗/组件_建筑_头部信息_';
/** The layers that all plates of a map share: every plate lies below every bar, and so on. */
const PARTS = [
    ['bottomComParent', '底'],
    ['typeAndPrgCom', '类型_进度条'],
    ['textCom', '文本'],
    ['upStarTipCom', '升星提示'],
] as const;
/** Those of all buildings whose plates lie in a layer. */
export function showPlates(parent: Com, visible: boolean): void {
    for (const [i, [layer]] of PARTS.entries()) layerOf(parent, layer, i + 1).visible = visible;
}
/** The colour of the plate, by the building's quality. */
const PLATES: Record<number, string> = { 3: '紫', 4: '橙', 5: '红' };
/** Plates of lots hang a little lower. */
const LOT_OFFSET = 20;

/** The plate with a building's name. Over barracks it counts the soldiers, or the time that their training still takes. */
export class ViewMainHead extends ViewExtendObjItem {
    static override readonly __cname = 'ViewMainHead';

    private bottom!: Com;
    private strip!: Com;
    private text!: Com;
    private starTip!: Com;
    private buildingId = 0;
    /** What the barracks train; 0 elsewhere. */
    private soldierType = 0;
    /** When the training under way ends. */
    private endTime = 0;
    private shownSoldiers = '';

    /** The packages are there by now: nothing has to be waited for. */
    override load(parent: Com, kind: 'lot' | 'building'): void {
        const isLot = kind === 'lot';
        const [bottom, strip, text, starTip] = PARTS.map(([layer, name], i) => {
            const part = FW.FairyMgr.createCom(PACKAGE + name, 'pool')!;
            return part.setPosition(this.x, this.y + (isLot ? LOT_OFFSET : 0)).toParent(layerOf(parent, layer, i + 1));
        }) as [Com, Com, Com, Com];
        Object.assign(this, { bottom, strip, text, starTip });
        if (isLot) {
            this.updateLotHead(DI.ModelMgr.ModelBuilding.getBuildingIdFromLot(this.id));
            DI.CtrlMgr.CtrlRedDot.eventProxy.addListener(RedDotType.RDBuildingStarUp, this, this.updateBuildingRD);
            DI.CacheMgr.setEventChange('CmdFragment', this, this.updateBuildingRD);
        } else this.showBuilding(this.id);
        DI.DIEvent.addEvent(DIEventType.addSoldier, this, this.ariseNumber);
        this.makeWay();
    }

    protected override get words(): Com[] {
        return [this.bottom, this.strip, this.text, this.starTip];
    }

    private showBuilding(buildingId: number): void {
        const row = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.buildingId = buildingId;
        this.text.tm('text_build_name').text = FW.G_W(row.name);
        // The hint stands behind the name, however long that is.
        const { x, y } = this.text.tm('starPos');
        this.starTip.tm('starCom').setPosition(x, y);
        this.bottom.setSelectedPage('品质', PLATES[row.quality] ?? '黑');
        if (!row.soldierType) return;
        this.soldierType = row.soldierType;
        this.strip.setSelectedPage('兵种类型', String(row.soldierType));
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.updateHeadState);
        DI.Net.addEvent('CmdRoleActiveMilitaryPrivilegeRspMsg', this, this.updateSoilderHead);
        const barracks = DI.CacheMgr.getCmdBuilding(buildingId);
        if (barracks) this.updateHeadState(barracks);
        else this.showTraining(false);
    }

    // ---- barracks

    updateHeadState({ resId, soldierProduceStartTime = 0, soldierProduceEndTime = 0 }: CmdBuilding): void {
        if (resId !== this.id) return;
        const isTraining = soldierProduceEndTime - TimeUtil.now() >= 1000;
        this.endTime = isTraining ? soldierProduceEndTime : 0;
        if (isTraining) this.strip.tm('prg_traim').max = soldierProduceEndTime - soldierProduceStartTime;
        this.showTraining(isTraining);
    }

    private showTraining(isTraining: boolean): void {
        for (const part of [this.strip, this.text]) part.setSelectedPage('训练', isTraining ? '是' : '否');
        this.text.setSelectedPage('显示兵种数', isTraining ? '否' : '是');
        this.updateSoilderHead();
    }

    updateSoilderHead(): void {
        const count = DI.ModelMgr.ModelBuilding.subBuildingTrain.getSoldierNumber(this.soldierType);
        const { maxSoldierNum } = DI.Ref.RefMgrbuilding.getRef('resId', this.id)!;
        const cap = barracksHold({ maxSoldierNum }, DI.CtrlMgr.CtrlMilitaryRank);
        const soldiers = `${count}/${cap}`;
        if (soldiers === this.shownSoldiers) return;
        this.shownSoldiers = soldiers;
        this.text.tm('text_number').text = soldiers;
        this.text.tm('text_soldier_num').setVar('cur', count).setVar('max', cap).flushVars();
    }

    override update(_ms: number): void {
        if (this.endTime) this.countDown();
        else if (this.soldierType) this.updateSoilderHead();
    }

    private countDown(): void {
        const left = Math.max(this.endTime - TimeUtil.now(), 0);
        const bar = this.strip.tm('prg_traim');
        bar.value = bar.max - left;
        this.text.tm('text_time').text = TimeUtil.timeSec2HMSStr(left / 1000);
        if (left) return;
        this.endTime = 0;
        for (const part of [this.strip, this.text]) part.setSelectedPage('训练', '否');
    }

    /** Soldiers have come out of the barracks. */
    private ariseNumber([buildingId, soldiers]: [buildingId: number, soldiers: number]): void {
        if (buildingId !== this.id || soldiers <= 0) return;
        const { name } = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        DI.CtrlMgr.CtrlTip.showResNumAni(this.bottom, soldiers, false, name.slice(0, 2), true);
    }

    // ---- lots

    /** The building on the lot earns so much more a second. */
    showGain(gold: number): void {
        DI.CtrlMgr.CtrlTip.showResNumAni(this.bottom, gold, true, FW.G_W('收益'), true);
    }

    updateLotHead(buildingId: number): void {
        this.buildingId = buildingId;
        if (buildingId) this.showBuilding(buildingId);
        this.setComVisible(true);
        this.updateBuildingRD();
    }

    /** Shows whether the building on the lot can get a star. */
    updateBuildingRD(): void {
        this.setKeShengXingSelectPage(canBuildingStarUp(this.buildingId) ? '是' : '否');
    }

    setKeShengXingSelectPage(page: '是' | '否'): void {
        this.starTip.setSelectedPage('可升星', page);
    }

    /** An empty lot has no plate. */
    setComVisible(visible: boolean): void {
        for (const part of this.words) {
            part.visible = visible && !!this.buildingId;
        }
    }

    override destroy(): void {
        for (const part of this.words) FW.FairyMgr.deleteObject(part);
        super.destroy();
    }
}
