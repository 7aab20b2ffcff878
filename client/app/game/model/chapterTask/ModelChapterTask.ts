import { FW } from '#framework/FW';
import type {
    CmdGoods,
    CmdGuideCureSecretaryRspMsg,
    CmdTask,
    CmdTaskBroMsg,
    CmdTaskTakePieceRewardRspMsg,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { RequestGuideCureSecretaryInfo } from '#app/generated/requestMsg/RequestGuideMsg';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { enumCondition } from '#app/generated/refGen/RefEnum';
import {
    RequestTaskPieceComplete,
    RequestTaskPieceInfo,
    RequestTaskTakePieceReward,
    RequestTaskTakeReward,
} from '#app/generated/requestMsg/RequestTaskMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import type { Moment } from '#app/game/uiBase/showMoment';

const { TaskStatus_uncomplete, TaskStatus_complete, TaskStatus_reward } = CmdTaskStatusEnum;
/** The section of the tutorial after which a new player stays at the defence line. */
const FIRST_SECTION = 1000;
/** Milliseconds within which the rewards that a player waits for appear. */
const PATIENCE = 5000;

/** The chapters that lead through the first weeks, the tasks in them, and what opens on the way. */
export class ModelChapterTask extends ModelBehavior {
    static override readonly __cname = 'ModelChapterTask';

    private readonly _tmCmdTask = new Map<number, CmdTask>();
    private _pieceId = 0;
    private _cureTimes = 0;

    override async askServer(): Promise<void> {
        await this.requestTaskPiceInfo();
    }

    override exit(): void {
        DI.Net.removeEvent('CmdTaskBroMsg', this, this.onTasks);
        DI.Net.removeEvent('CmdGuideCureSecretaryRspMsg', this, this.onCured);
        this._tmCmdTask.clear();
        this._pieceId = this._cureTimes = 0;
    }

    get serverPieceId(): number {
        return this._pieceId;
    }
    /** The chapter that the player is in. After the last one comes a number without a chapter. */
    get curPieceId(): number {
        return this._pieceId;
    }
    /** Doses that the secretary has had. */
    get cureTimes(): number {
        return this._cureTimes;
    }
    get isCmdTaskInfo(): boolean {
        return this._tmCmdTask.size > 0;
    }

    getCmdTask(taskId: number): CmdTask | undefined {
        return this._tmCmdTask.get(taskId);
    }

    /** The tasks of the chapter: first those whose rewards wait, last those that are done with. */
    getChapterTaskInfo(): number[] {
        const { ModelBounty } = DI.ModelMgr;
        const weight = (id: number): number => ModelBounty.getSortWeight(this.getCmdTask(id));
        const rows = DI.Ref.RefMgrpieceTask.getTlRef('chapterId', this.curPieceId) ?? [];
        return rows.map(({ id }) => id).toSorted((a, b) => weight(a) - weight(b));
    }

    /** The first task, in the order of their table, whose reward isn't taken; 0 when none is left. */
    get nextTask(): number {
        const rows = DI.Ref.RefMgrpieceTask.getTlRef('chapterId', this.curPieceId) ?? [];
        for (const { id } of rows) if (this.getCmdTask(id)?.cmdTaskStatusEnum !== TaskStatus_reward) return id;
        return 0;
    }

    isFinished(taskId: number): boolean {
        const chapter = DI.Ref.RefMgrpieceTask.getRef('id', taskId)?.chapterId ?? 0;
        return chapter < this.curPieceId || !!this.getCmdTask(taskId)?.cmdTaskStatusEnum;
    }

    /** The first task of the chapter that isn't done yet and asks for something of the kind. */
    findAskingFor(kind: enumCondition): RefRows['pieceTask'] | undefined {
        const rows = DI.Ref.RefMgrpieceTask.getTlRef('chapterId', this.curPieceId) ?? [];
        return rows.find(
            ({ id, completeCondition }) => completeCondition.some(({ type }) => type === kind) && !this.isFinished(id),
        );
    }
    isAskedFor(kind: enumCondition): boolean {
        return !!this.findAskingFor(kind);
    }

    // ---- requests

    async requestTaskPiceInfo(): Promise<void> {
        DI.Net.addEvent('CmdTaskBroMsg', this, this.onTasks);
        DI.Net.addEvent('CmdGuideCureSecretaryRspMsg', this, this.onCured);
        // Whoever knows the chapter knows how she is, too.
        const [reply] = await Promise.all([
            this.ask(RequestTaskPieceInfo, {}, 'quietly'),
            this.requestGuideCureSecretary(),
        ]);
        if (!reply) return;
        this._tmCmdTask.clear();
        this.keep(reply.tlCmdTask);
        this._pieceId = reply.pieceId ?? 0;
        DI.DIEvent.dispatchChapterTaskEvent();
    }

    async requestGuideCureSecretary(): Promise<void> {
        this._cureTimes = (await this.ask(RequestGuideCureSecretaryInfo, {}, 'quietly'))?.cureTimes ?? this._cureTimes;
    }

    async requestTaskTakeReward(taskId: number): Promise<void> {
        const reply = await this.ask(RequestTaskTakeReward, { id: taskId });
        if (!reply || !(await this.showRewards(reply.tlCmdGoods))) return;
        this.keep(reply.tlCmdTask);
        DI.DIEvent.dispatchChapterTaskEvent();
    }

    /** Ends the chapter and begins the next one. */
    async requestTaskTakePieceReward(chapterId: number): Promise<CmdTaskTakePieceRewardRspMsg | undefined> {
        const reply = await this.ask(RequestTaskTakePieceReward, { id: chapterId });
        if (!reply) return undefined;
        this._pieceId = reply.pieceId;
        const key = `chapter_${chapterId}` as Moment['key'];
        if (await this.showRewards(reply.tlCmdGoods, { key })) DI.DIEvent.dispatchChapterTaskEvent();
        return reply;
    }

    /** Reports a task that only the client can see done. */
    async requestTaskPieceComplete(taskId: number): Promise<void> {
        await this.ask(RequestTaskPieceComplete, { id: taskId });
    }

    /** Lists are brought up to date under the rewards. False when the player has left meanwhile. */
    private async showRewards(tlCmdGoods: readonly CmdGoods[], moment?: Moment): Promise<boolean> {
        const { rewardGet } = DI.CtrlMgr.CtrlTip;
        const stay = DI.GameStateMgr.enterGameStateTimes;
        const isLeft = (): boolean => stay !== DI.GameStateMgr.enterGameStateTimes;
        if (moment) DI.CtrlMgr.CtrlTip.showMoment(moment, tlCmdGoods);
        else DI.CtrlMgr.CtrlTip.showRewardGet(tlCmdGoods);
        if (moment || tlCmdGoods.length) await FW.Task.waitUntil(() => !!rewardGet.ui || isLeft(), this, 1, PATIENCE);
        return !isLeft();
    }

    private onTasks({ tlCmdTask }: CmdTaskBroMsg): void {
        const own = tlCmdTask.filter(({ id }) => DI.Ref.RefMgrpieceTask.getRef('id', id));
        if (!own.length) return;
        for (const { id, cmdTaskStatusEnum } of own) {
            const row = DI.Ref.RefMgrpieceTask.getRef('id', id);
            const isNew = this.getCmdTask(id)?.cmdTaskStatusEnum === TaskStatus_uncomplete;
            if (isNew && cmdTaskStatusEnum === TaskStatus_complete && !row?.ignoreTips) {
                DI.showTaskFinishTip(row?.detail ?? '');
            }
        }
        this.keep(own);
        DI.DIEvent.dispatchChapterTaskEvent();
    }

    private onCured({ cureTimes }: CmdGuideCureSecretaryRspMsg): void {
        this._cureTimes = cureTimes;
    }

    private keep(tasks: readonly CmdTask[]): void {
        for (const task of tasks) this._tmCmdTask.set(task.id, task);
    }

    // ---- what the chapters open

    isShowBoxEffect(): boolean {
        return this.curPieceId >= 3;
    }
    isShowBoxNum(): boolean {
        return this.curPieceId >= 4;
    }
    isBountyOpen(): boolean {
        return this.curPieceId >= 4;
    }
    isPopFirstRecharge(): boolean {
        return this.curPieceId >= 4;
    }
    isPopCanlendar(): boolean {
        return this.curPieceId >= 4;
    }
    isDormancyOpen(): boolean {
        return this.curPieceId >= 5;
    }
    isDuplicateArena(): boolean {
        return this.curPieceId >= 7;
    }
    isEarlyBgm(): boolean {
        return this.curPieceId < 13;
    }
    isOpenGraduateScholl(): boolean {
        return this.curPieceId >= 14;
    }
    isGuideForge(): boolean {
        return this.curPieceId === 14;
    }

    /** A new player begins at the defence line, before he has a city. */
    is2Pve(): boolean {
        const { ModelGuide, ModelPublicData } = DI.ModelMgr;
        return !ModelPublicData.isCanSkipGuide() && this.curPieceId < 4 && ModelGuide.getIsFinish(FIRST_SECTION);
    }

    /** The secretary lies ill in the research institute, until she has had every dose. */
    isCureView(): boolean {
        return this.cureTimes < DI.Ref.RefMgrcureAida.getRefAll().length;
    }
}
