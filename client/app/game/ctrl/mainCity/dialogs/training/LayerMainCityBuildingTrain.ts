/*
 * Runs the training layer of one barracks: picking an amount, starting a batch, finishing it for
 * diamonds and counting down. Three refreshes build on each other: updateView sets the page and
 * the slider's range, then calls updateDynamicTrainInfo for what depends on the amount, which
 * calls updateTrainCost for what depends on the clock. Each can also be entered alone, so a
 * smaller change redraws less. The training getter decides whether a batch counts as running.
 * Starting or finishing one redraws nothing directly; the view follows the changed records.
 */
import { FW, type Sounds } from '#framework/FW';
import { BigNum } from '#libutil/BigNum';
import type { ViewAmount } from '#app/game/fguiExtend/ViewAmount';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import {
    RequestBuildingSoldierProduce,
    RequestBuildingUseDiamondSpeedUp,
} from '#app/generated/requestMsg/RequestBuildingMsg';
import { RequestForceProduceOrderInfo } from '#app/generated/requestMsg/RequestForceMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import {
    barracksHold,
    batchOf,
    trainingCost,
    trainingDiamonds,
    trainingTime,
} from '#app/game/model/mainCity/trainRules';
import { SoldierAni } from '#app/game/SoldierAni/SoldierAni';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What one tap on the buttons beside the slider adds. */
const STEP = 10;
/**
 * In milliseconds, like the times it is compared with.
 */
const SECOND = 1000;
const ENOUGH = '#d9d6ce';
const TOO_LITTLE = '#f0705c';
const CHARIOTS = 500_004;

/** Research that makes soldiers stronger, by their kind. */
const TECH_LISTS: Record<number, 'infantryTechList' | 'cavalryTechList' | 'archerTechList' | 'chariotTechList'> = {
    500001: 'infantryTechList',
    500002: 'cavalryTechList',
    500003: 'archerTechList',
    [CHARIOTS]: 'chariotTechList',
};
/** What each kind answers when a batch begins. */
const ANSWERS: Record<number, keyof Sounds> = {
    500001: 'bingying01',
    500002: 'bingying02',
    500003: 'bingying03',
    [CHARIOTS]: 'bingying04',
};

/** Trains the soldiers of one barracks, loaded with its id: how many, for what, and the batch that runs. */
export class LayerMainCityBuildingTrain extends GameLayer.of('ui://建筑系统/组件_训练')<number> {
    static override readonly __cname = 'LayerMainCityBuildingTrain';
    override updateLaterTimeMax = SECOND;
    private barracks!: RefRows['building'];
    private soldierAni: SoldierAni | undefined;
    /** When the training order of the player's force ends. */
    private orderEndTime = 0;
    /** The soldiers for whom the slider was set: the player's choice stays until they are others. */
    private had: number | undefined;

    private get slider(): ViewAmount {
        return this.com.tm('slider_train_ratio');
    }

    /** The batch that runs, unless it is all but ready. */
    private get training(): CmdBuilding | undefined {
        const building = DI.CacheMgr.getCmdBuilding(this.barracks.resId);
        // number is the size of the batch, and 0 or none means that nothing is being trained. With
        // 1000 ms left a batch still runs, with 999 ms it no longer does.
        return building?.number && timeLeft(building) >= SECOND ? building : undefined;
    }

    override async askServer(how?: 'quietly'): Promise<boolean> {
        await this.getForcePulishProduceOrderInfo(how);
        // Soldiers can be trained without knowing of an order.
        return true;
    }

    private async getForcePulishProduceOrderInfo(how?: 'quietly'): Promise<void> {
        const reply = await this.ask(RequestForceProduceOrderInfo, {}, how);
        // Without a reply the last known end time stays; the initial 0 lies in the past and so
        // counts as no order.
        if (!reply) return;
        this.orderEndTime = reply.endTime;
        this.updateTrainCost();
    }

    override init(buildingId: number): void {
        const { com, slider } = this;
        this.barracks = DI.Ref.RefMgrbuilding.getRef('resId', buildingId)!;
        this.setTitle(this.barracks.name);
        slider.setOn('change', this.updateDynamicTrainInfo, this);
        slider.step = STEP;
        // If food is short, the && stops here and no request is sent.
        com.tm('btn_buy_train').setClick(() => this.hasFood() && void this.train(false), this);
        com.tm('btn_common_train').setClick(this.onClickFinish, this);
        com.tm('btn_train_quick').setClick(
            () => DI.CtrlMgr.CtrlCommon.mainCityBuildingTrainSpeed.load(buildingId),
            this,
        );
        followRecords(this, ['CmdBuilding', 'CmdSoldier'], this.updateView);
        // A changed role redraws the costs but leaves the page and the slider's range alone, so
        // spending food doesn't move the player's choice.
        followRecords(this, ['CmdRole'], this.updateDynamicTrainInfo);
        this.showSoldier();
        this.updateView();
    }

    private updateView(): void {
        const { barracks, com, slider, training } = this;
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        const had = DI.ModelMgr.ModelBuilding.subBuildingTrain.getSoldierNumber(barracks.soldierType);
        const max = barracksHold(barracks, CtrlMilitaryRank);
        const room = max - had;
        // A running batch takes precedence over a full barracks. Without one, the barracks is full
        // as soon as the room is 0 or less, for instance with 15000 held of 15000.
        com.setSelectedPage('状态', training ? '训练中' : room > 0 ? '未开始' : '已满');
        com.tm('text_arms_store').setVar('had', had).setVar('max', max).flushVars();
        if (training) {
            com.tm('text_training').setVar('num', training.number).flushVars();
            // The bar's full length is the whole duration of the batch in milliseconds;
            // updateTrainCost relies on it to show how much has passed.
            com.tm('prg_traim').max = training.soldierProduceEndTime! - training.soldierProduceStartTime!;
        }
        // On the first pass this.had is still undefined, so the slider gets a suggested amount
        // rather than its own old value.
        const isNew = had !== this.had;
        this.had = had;
        // Rounded down to whole soldiers: if one cost 20, then 70 food would pay for 3.
        const affordable = Math.floor(getFood() / trainingCost(1));
        // The upper end is the smaller of a batch and the room left: a batch of 1500 with room for
        // 200 allows 200. The suggestion may lie outside the range and is brought into it, so 0
        // affordable soldiers still start the slider at 1.
        slider.setRange(1, Math.min(batchOf(barracks, CtrlMilitaryRank), room), isNew ? affordable : slider.value);
        this.updateDynamicTrainInfo();
    }

    /** What follows from the slider. */
    private updateDynamicTrainInfo(): void {
        const { com, slider } = this;
        const food = trainingCost(slider.value);
        com.tm('text_train_num').setVar('train', slider.value).setVar('maxTrain', slider.max).flushVars();
        // Food that exactly covers the cost counts as enough.
        com.tm('text_train_use').color = food > getFood() ? TOO_LITTLE : ENOUGH;
        com.tm('text_train_use').text = `${BigNum.shortNum(food)}/${BigNum.shortNum(getFood())}`;
        this.updateTrainCost();
    }

    // ---- what changes with time

    override updateLaterTime(): void {
        // The page still shows a batch that the getter no longer finds: its time has run out
        // without any record having changed. That calls for the full redraw; otherwise only the
        // times need to move on.
        if (this.com.getSelectedPage('状态') === '训练中' && !this.training) this.updateView();
        else this.updateTrainCost();
    }

    private get isOrdered(): boolean {
        return this.orderEndTime > TimeUtil.now();
    }

    /** How long the batch takes, or the one that runs still does. */
    private get time(): number {
        const { training } = this;
        // A running batch is measured by the clock, a planned one is calculated from the slider.
        // The diamond price is derived from this value, so it falls as a batch progresses and
        // follows the slider while none runs.
        return training
            ? timeLeft(training)
            : trainingTime(this.slider.value, DI.Ref, this.isOrdered, DI.ModelMgr.ModelCaptialWar.getTrainBuffRate());
    }

    private updateTrainCost(): void {
        // The getters depend on the clock, so they are read once here; the time text, the price
        // and the bar then agree within one pass.
        const { com, time, training, isOrdered } = this;
        const timeText = TimeUtil.timeMillisecond2HMSStr(time);
        com.tm('text_train_time').text = timeText;
        com.tm('btn_common_train').tm('文本_价格').text = String(trainingDiamonds(time, DI.Ref));
        com.setSelectedPage('训练令', isOrdered ? '有' : '无');
        const orderLeft = TimeUtil.timeMillisecond2HMSStr(this.orderEndTime - TimeUtil.now());
        com.tm('text_order').setVar('time', orderLeft).flushVars();
        if (!training) return;
        const progress = com.tm('prg_traim');
        // max was set by updateView for this batch: of 60000 ms with 15000 left, the bar stands at
        // 45000.
        progress.value = progress.max - time;
        progress.tm('title').setVar('time', timeText).flushVars();
    }

    // ---- training

    private async train(immediately: boolean): Promise<void> {
        const { resId: buildingId, soldierType } = this.barracks;
        const order = { buildingId, number: this.slider.value, immediately };
        const isBegun = await this.ask(RequestBuildingSoldierProduce, order);
        // The soldiers answer only once the request has succeeded, and not for a batch that is
        // finished at once.
        if (isBegun && !immediately) FW.playSound(ANSWERS[soldierType]!);
    }

    /** Whoever lacks food sees where there is more. */
    private hasFood(): boolean {
        const { supplies } = roleProperty;
        const isEnough = DI.ModelMgr.ModelRole.isPropertyOKById(trainingCost(this.slider.value), supplies, true);
        if (!isEnough) DI.CtrlMgr.CtrlBag.showItmeTips({ resId: supplies });
        return isEnough;
    }

    /** For diamonds the batch that runs, or else the one that the slider shows, is ready at once. */
    private onClickFinish(): void {
        // The batch and the price are taken at the moment of the tap. The callback below goes by
        // this batch even if it runs later, so it finishes what the player was shown and doesn't
        // start a new one instead.
        const { training } = this;
        const cost = trainingDiamonds(this.time, DI.Ref);
        const { ModelRole } = DI.ModelMgr;
        // Food matters only if a new batch would be started; one that already runs is finished
        // without this check.
        if (!training && !this.hasFood()) return;
        if (!ModelRole.isPropertyOKById(cost, roleProperty.diamond, true)) return;
        ModelRole.spendDiamonds(FW.G_W('立即完成训练'), cost, () => {
            if (!training) void this.train(true);
            else void this.ask(RequestBuildingUseDiamondSpeedUp, { buildingId: training.resId });
        });
    }

    // ---- the soldier

    private showSoldier(): void {
        const { com } = this;
        const { soldierType } = this.barracks;
        const techs = TECH_LISTS[soldierType];
        // A kind that isn't in the table shows no soldier, and soldierAni stays undefined.
        if (!techs) return;
        const isResearched = (techId: number): boolean => (DI.CacheMgr.getCmdTech(techId)?.level ?? 0) > 0;
        // Each researched technology in the list adds one level to the basic 1: with two of them
        // researched, the row for level 3 is looked up. If there is no such row, the figures below
        // stay blank.
        const level = 1 + DI.Ref.RefMgrgameConfig.getRef('key', techs).value.filter(isResearched).length;
        const row = DI.Ref.RefMgrsoldierLevel.getRef(['resId', 'level'], soldierType, level);
        com.tm('text_name').text = DI.Ref.getRefNameById(soldierType);
        com.tm('text_leve').setVar('level', level).flushVars();
        com.tm('text_att').text = String(row?.attack ?? '');
        com.tm('text_def').text = String(row?.defence ?? '');
        com.tm('text_speed').text = String(row?.speed ?? '');
        com.tm('text_army').text = String(row?.armyNumber ?? '');
        const place = com.tm('icon');
        // Chariots are long: their place begins further left.
        if (soldierType === CHARIOTS) place.setPosition(100, place.y).setSize(128, 0);
        else place.x = 164;
        this.soldierAni = SoldierAni.createOwn(soldierType);
        this.soldierAni.container.setScale(2).toCenterParent(place);
        this.soldierAni.playIdle();
    }

    override release(): void {
        // This layer created the animation, so it also destroys it.
        this.soldierAni?.destroy();
    }
}

export const MainCityBuildingTrain = GameLayerProxy.of('MainCityBuildingTrain', LayerMainCityBuildingTrain);

/**
 * Converted to a number so that it can be divided and compared.
 */
const getFood = (): number => Number(DI.ModelMgr.ModelRole.CmdRole.supplies);
/**
 * Negative once the end has passed. A record without an end time counts from 0 and is far below
 * zero, so it never passes for a running batch.
 */
const timeLeft = ({ soldierProduceEndTime = 0 }: CmdBuilding): number => soldierProduceEndTime - TimeUtil.now();
