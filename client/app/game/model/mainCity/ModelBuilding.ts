import type { Timer } from '#framework/base/Timer';
import { FW } from '#framework/FW';
import type { CmdBuilding, CmdBuildingUnlockLotRspMsg, CmdFragment } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import {
    RequestBuildingBankProduce,
    RequestBuildingChange,
    RequestBuildingCollect,
    RequestBuildingCompose,
    RequestBuildingLevelUp,
    RequestBuildingStarUp,
    RequestBuildingUnlockLot,
    RequestBuildingUpLot,
} from '#app/generated/requestMsg/RequestBuildingMsg';
import { GoodsType, goodsType, wholeOf } from '#app/ref/goodsRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { SubModelBuildingProduce } from './SubModelBuildingProduce';
import { SubModelBuildingTrain } from './SubModelBuildingTrain';

/** The component whose children say where things stand on the city's map. */
const GROUND = 'ui://主城地图/组件_主城_地图_地表';
/** Milliseconds until taps on the bank are sent, and how many are sent at once. */
const BANK_WAIT = 2000;
const BANK_FULL = 20;
const TOP_STAR = 5;

interface Point {
    x: number;
    y: number;
}

/** The player's city: which building stands where, and everything that can be done with buildings. */
export class ModelBuilding extends ModelBehavior {
    static override readonly __cname = 'ModelBuilding';

    readonly subBuildingProduce = new SubModelBuildingProduce();
    readonly subBuildingTrain = new SubModelBuildingTrain();
    /** The lots that are open. */
    tlLot: readonly number[] = [];
    /** What all buildings earned before something changed. */
    preTotalProduce: number | string = 0;

    private readonly points = new Map<string, Point>();
    /** When the bank was tapped; the server hasn't heard of these taps yet. */
    private taps: number[] = [];
    private bankTimer?: Timer;
    private readonly composing = new Set<number>();

    override enter(): void {
        // Before any screen hears of it, `tlLot` is up to date.
        DI.Net.addEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
    }

    /** Reads where things stand on the map. */
    async loadBuildingInfoAsync(): Promise<void> {
        const ground = await FW.FairyMgr.createComAsync(GROUND, 'pool', true);
        for (let i = 0; i < (ground?.numChildren ?? 0); i++) {
            const { name, x, y } = ground!.getChildAt(i)!;
            this.points.set(name, { x, y });
        }
        FW.FairyMgr.deleteObject(ground);
    }

    override afterEnterGame(): void {
        this.subBuildingTrain.onAddEvent();
        DI.CacheMgr.setEventAdd('CmdFragment', this, this.checkUnlockBuild);
        DI.CacheMgr.setEventUpdate('CmdFragment', this, this.checkUnlockBuild);
        this.bankTimer = DI.toolSet.addTimer(1000, this.checkBankBatch, this);
        this.subBuildingProduce.afterEnterGame();
        this.tryComposeBuild();
    }

    override async askServer(): Promise<void> {
        await this.subBuildingProduce.askServer();
    }

    override exit(): void {
        this.requestBuildingBankProduce();
        DI.toolSet.removeTimer(this.bankTimer);
        this.subBuildingTrain.onRemoveEvent();
        this.subBuildingProduce.exit();
        DI.CacheMgr.removeEventCallerAllCache(this);
        DI.Net.removeEvent('CmdBuildingUnlockLotRspMsg', this, this.onUnlockLot);
        this.tlLot = [];
        this.points.clear();
        this.composing.clear();
    }

    // ---- what stands where

    getCmdBuilding(buildingId: number): CmdBuilding | undefined {
        return DI.CacheMgr.getCmdBuilding(buildingId);
    }

    /** The hall's level is the player's own. */
    get hallLevel(): number {
        const { value } = DI.Ref.RefMgrgameConfig.getRef('key', 'cityHallBuildingId');
        return this.getCmdBuilding(value)?.level ?? 0;
    }

    /** 0 when it stands nowhere. */
    getBuildingLot(buildingId: number): number {
        const fixed = DI.Ref.RefMgrbuildingLot.getRef('resId', buildingId);
        return fixed?.id ?? this.getCmdBuilding(buildingId)?.lot ?? 0;
    }

    /** 0 when the lot is empty. */
    getBuildingIdFromLot(lot: number): number {
        const fixed = DI.Ref.RefMgrbuildingLot.getRef('id', lot)?.resId;
        return fixed || (DI.CacheMgr.getTlCmdBuilding().find((building) => building.lot === lot)?.resId ?? 0);
    }

    getBuildingFromLot(lot: number): CmdBuilding | undefined {
        return this.getCmdBuilding(this.getBuildingIdFromLot(lot));
    }

    checkLotIsUnlock(lot: number): boolean {
        return this.tlLot.includes(lot);
    }

    /** Whether the building is there from the first day on. */
    checkIsOpen(buildingId: number): boolean {
        return DI.Ref.RefMgrbuildingLot.getRef('resId', buildingId)?.open === 1;
    }

    /** Where something stands on the map: "com_bank" and the like, or "lot" with a number. */
    getBuildingPoint(name: string): Point | undefined {
        return this.points.get(name);
    }

    // ---- lots

    /** Opens a lot, or tells the player why he can't. */
    async unlockLot(lot: number): Promise<void> {
        const { ModelFunctionLimit, ModelRole } = DI.ModelMgr;
        const { openCondition, consume } = DI.Ref.RefMgrbuildingLot.getRef('id', lot)!;
        if (!openCondition.every((one) => ModelFunctionLimit.checkFunctionLimit(one.functionLimit, true))) return;
        if (ModelRole.isItemOKByTlRef(consume)) await this.ask(RequestBuildingUnlockLot, { lot });
        else DI.CtrlMgr.CtrlMainCity.moneyInsufficient.load(ModelRole.getGoldDiffer(consume[0]!.number));
    }

    private onUnlockLot({ tlLot }: CmdBuildingUnlockLotRspMsg): void {
        this.tlLot = tlLot;
    }

    async buildingUpLot(buildingId: number, lot: number): Promise<boolean> {
        return !!(await this.ask(RequestBuildingUpLot, { buildingId, lot }));
    }

    /** Puts another building in the place of one. */
    async buildingChange(buildingId: number, targetBuildingId: number): Promise<boolean> {
        return !!(await this.ask(RequestBuildingChange, { buildingId, targetBuildingId }));
    }

    // ---- growth

    async buildingLevelUp(buildingId: number): Promise<boolean> {
        return !!(await this.ask(RequestBuildingLevelUp, { buildingId }));
    }

    async buildingStarUp(buildingId: number): Promise<void> {
        const star = this.getCmdBuilding(buildingId)?.star ?? 0;
        const next = DI.Ref.RefMgrbuildingStar.getRef(['resId', 'star'], buildingId, star + 1);
        if (star >= TOP_STAR || !next) {
            DI.showTip(FW.G_W('已达到最高星级'));
            return;
        }
        if (!DI.ModelMgr.ModelRole.isItemOKByTlRef(next.consume)) {
            DI.showTip(FW.G_W('升星材料不足'));
            return;
        }
        const oldProduce = this.subBuildingProduce.getAllBuildProduce();
        if (!(await this.ask(RequestBuildingStarUp, { buildingId }))) return;
        FW.playSound('star');
        DI.CtrlMgr.CtrlMainCity.buildingStarUpSuccess.load({ buildingId, oldProduce });
    }

    /** Makes a building of its fragments. */
    async buildingCompose(fragmentId: number): Promise<void> {
        const isMade = await this.ask(RequestBuildingCompose, { fragmentId }, 'quietly');
        if (isMade) this.subBuildingProduce.onGetBuilding({ resId: wholeOf(fragmentId, DI.Ref) });
    }

    checkUnlockBuild(_: CmdFragment, { number }: Partial<CmdFragment>, old?: Partial<CmdFragment>): void {
        if (number === undefined || number > (old?.number ?? 0)) this.tryComposeBuild();
    }

    /** Makes each new building for which there are enough fragments. */
    tryComposeBuild(): void {
        for (const { resId, number } of DI.CacheMgr.getTlCmdFragment()) {
            if (goodsType(resId) !== GoodsType.buildFragment || this.composing.has(resId)) continue;
            const building = DI.Ref.RefMgrbuilding.getRef('resId', wholeOf(resId, DI.Ref));
            if (!building || number < building.compose || this.getCmdBuilding(building.resId)) continue;
            this.composing.add(resId);
            void this.buildingCompose(resId).then(() => this.composing.delete(resId));
        }
    }

    // ---- income

    /** The gold of all buildings is collected at once. */
    async buildingCollect(_buildingId: number): Promise<void> {
        const reply = await this.ask(RequestBuildingCollect);
        for (const one of reply?.tlCmdBuildingCollect ?? []) DI.DIEvent.dispatchEvent(DIEventType.buildingCollect, one);
    }

    /** A tap on the bank. True when it counts: its gold is then shown at once, and taps are sent together. */
    tryRequestBuildingBankProduce(): boolean {
        if (!this.checkCollectBank()) return false;
        this.taps.push(TimeUtil.now());
        if (this.checkQuickCollect()) this.requestBuildingBankProduce();
        else this.checkBankBatch();
        return true;
    }

    /** Whether the bank still pays today. */
    checkCollectBank(): boolean {
        const counted = DI.CacheMgr.getCmdTaskType(enumCondition.bankTaps)?.number ?? 0;
        return counted + this.taps.length < DI.Ref.RefMgrgameConfig.getRef('key', 'maxCollectBank').value;
    }

    /** Whether so many taps wait that they are sent at once. */
    checkQuickCollect(): boolean {
        return this.taps.length >= BANK_FULL;
    }

    private checkBankBatch(): void {
        if (this.taps.length && TimeUtil.now() - this.taps[0]! >= BANK_WAIT) this.requestBuildingBankProduce();
    }

    requestBuildingBankProduce(): void {
        const number = this.taps.length;
        this.taps = [];
        if (number) void this.ask(RequestBuildingBankProduce, { number }, 'quietly');
    }
}
