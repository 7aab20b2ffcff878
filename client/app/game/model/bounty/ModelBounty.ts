import { FW } from '#framework/FW';
import { ToolSet } from '#framework/base/ToolSet';
import { FWEventType } from '#framework/event/FWEventType';
import type {
    CmdBountyLevel,
    CmdRankBountyLevelRspMsg,
    CmdTask,
    CmdTaskBountyInfoRspMsg,
    CmdTaskBroMsg,
    CmdTaskInfoRspMsg,
    CmdTaskMilitaryInfoRspMsg,
    CmdTaskTakeRewardRspMsg,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RequestRankBountyLevel } from '#app/generated/requestMsg/RequestRankMsg';
import {
    RequestTaskBountyInfo,
    RequestTaskBountyRewardInfo,
    RequestTaskBountyTakeReward,
    RequestTaskInfo,
    RequestTaskMilitaryInfo,
    RequestTaskRoleDailyTake,
    RequestTaskTakeReward,
} from '#app/generated/requestMsg/RequestTaskMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { ALL } from '#app/ref/goodsRules';

type Rows<Table extends keyof RefRows> = readonly RefRows[Table][];

/** A task as the tables of days, weeks and seasons have it. */
export type TaskRow = RefRows['taskDaily_1'];

export interface MainTask {
    ref: TaskRow;
    cmdTask: CmdTask;
    type: TaskList;
}

/** The lists of tasks that can be asked for. */
export enum TaskList {
    daily = 0,
    sevenDays = 1,
    season = 3,
}

const LISTS = [TaskList.daily, TaskList.sevenDays, TaskList.season, TaskList.season] as const;
/** The list that a task belongs to; those of chapters and ranks are in none. Each kind has a thousand ids. */
const listOf = (taskId: number): TaskList | undefined => LISTS[Math.floor(taskId / 1000) - 1200];
/** Those whose points raise the season's pass. */
const PASS_LISTS: readonly TaskList[] = [TaskList.daily, TaskList.season];
/** Milliseconds after midnight in which the server's day has begun, too, whosever clock is ahead. */
const NEW_DAY = 1000;

/** By the task's status: rewards that wait come first, what is done with comes last. */
const SORT_WEIGHTS = [1, 0, 2] as const;

/** The season pass, and the tasks of the day, the first week, the season and the military ranks. */
export class ModelBounty extends ModelBehavior {
    static override readonly __cname = 'ModelBounty';

    /** The servers that list this key run the older form of the season pass. */
    readonly RE_BountyLevel = enumActivityOpen.bountyLevel_1;

    /** The player's season pass; null until the server has told. */
    bountyInfo: CmdTaskBountyInfoRspMsg | null = null;
    tlBountyLevel: Rows<'bountyLevel_1'> = [];
    tlTaskDaily: Rows<'taskDaily_1'> = [];
    tlTaskSeason: Rows<'season_1'> = [];
    /** The lists as far as the server has told. */
    private readonly lists = new Map<TaskList, CmdTaskInfoRspMsg>();
    private readonly asked = new Map<TaskList, Promise<CmdTaskInfoRspMsg | null>>();
    private readonly toolSet = new ToolSet();
    /** The boxes for the day's activity. */
    tlTaskRoleDaily: Rows<'taskRoleDaily_1'> = [];

    /** Each season has its own. */
    private async chooseTables(): Promise<void> {
        this.tlBountyLevel = await DI.Ref.getEditiontlRefAll('bountyLevel');
        this.tlTaskDaily = await DI.Ref.getEditiontlRefAll('taskDaily');
        this.tlTaskSeason = await DI.Ref.getEditiontlRefAll('season');
        this.tlTaskRoleDaily = await DI.Ref.getEditiontlRefAll('taskRoleDaily');
    }

    override enter(): void {
        DI.Net.addEvent('CmdTaskBroMsg', this, this.onTasks);
        DI.Net.addEvent('CmdPayResultBroMsg', this, this.requestTaskBountyInfo);
        FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, this, this.onNextDay);
    }

    /** The lists follow the server by themselves from here on. */
    override async askServer(): Promise<void> {
        await this.chooseTables();
        await this.requestTaskBountyInfo();
        await Promise.all(PASS_LISTS.map((type) => this.requestTaskInfo(type)));
    }

    private onNextDay(): void {
        this.toolSet.addDelay(NEW_DAY, () => void this.askServer(), this);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdTaskBroMsg', this, this.onTasks);
        DI.Net.removeEvent('CmdPayResultBroMsg', this, this.requestTaskBountyInfo);
        FW.FWEvent.eventProxy.removeListener(FWEventType.theNextDay, this, this.onNextDay);
        this.toolSet.removeAll();
        this.lists.clear();
        this.asked.clear();
        this.bountyInfo = null;
        this.tlBountyLevel = this.tlTaskDaily = this.tlTaskSeason = this.tlTaskRoleDaily = [];
    }

    // ---- the season pass

    async requestTaskBountyInfo(): Promise<void> {
        const reply = await this.ask(RequestTaskBountyInfo, {}, 'quietly');
        if (!reply) return;
        this.bountyInfo = reply;
        DI.DIEvent.dispatchEvent(DIEventType.bountyChange);
    }

    /** Which levels' rewards were taken: 1 the basic one, 2 both. Levels that aren't named have both to give. Nothing without an answer. */
    async requestTaskBountyRewardInfo(): Promise<CmdBountyLevel[] | undefined> {
        return (await this.ask(RequestTaskBountyRewardInfo, {}, 'quietly'))?.tlCmdBountyLevel;
    }

    /** Takes all that the level has to give. */
    async requestTaskBountyTakeReward(level: number): Promise<void> {
        const reply = await this.ask(RequestTaskBountyTakeReward, { bountyLevel: level });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    /** A page of the ranking by levels. */
    async requestRankBountyLevel(
        page: number,
        size: number,
        how?: 'quietly',
    ): Promise<{
        cmdRankingBountyLevel: CmdRankBountyLevelRspMsg['cmdRankBountyLevel'];
        myRank?: number;
        totalPage?: number;
    }> {
        const reply = await this.ask(RequestRankBountyLevel, { page, size }, how);
        return {
            cmdRankingBountyLevel: reply?.cmdRankBountyLevel ?? [],
            myRank: reply?.myIndex,
            totalPage: reply?.totalPage,
        };
    }

    isOldOfV1_6(key: string): boolean {
        return DI.ModelMgr.ModelServer.getIsSeverActivityOpen(key);
    }

    // ---- tasks

    /** The list as the server has told it last. */
    getTaskInfo(type: TaskList): CmdTaskInfoRspMsg | undefined {
        return this.lists.get(type);
    }

    /** Whoever asks while an answer is under way gets the same one. */
    requestTaskInfo(type: TaskList, how: 'quietly' | undefined = 'quietly'): Promise<CmdTaskInfoRspMsg | null> {
        const asked = this.asked.get(type) ?? this.askForList(type, how).finally(() => this.asked.delete(type));
        this.asked.set(type, asked);
        return asked;
    }

    private async askForList(type: TaskList, how?: 'quietly'): Promise<CmdTaskInfoRspMsg | null> {
        const reply = await this.ask(RequestTaskInfo, { type }, how);
        if (reply) this.keep(type, reply);
        return reply;
    }

    async requestTaskTakeReward(taskId: number): Promise<CmdTaskTakeRewardRspMsg | null> {
        const reply = await this.ask(RequestTaskTakeReward, { id: taskId });
        if (!reply) return null;
        const type = listOf(taskId);
        this.onTasks(reply);
        if (type !== undefined) this.keep(type, { takeValue: reply.takeValue });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        // Its points raise the pass.
        void this.requestTaskBountyInfo();
        return reply;
    }

    /** Takes everything that is done in a list, and what its points have opened. */
    async requestTaskTakeAll(type: TaskList): Promise<void> {
        const reply = await this.ask(RequestTaskTakeReward, { id: ALL, type });
        if (!reply) return;
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        const isOfPass = PASS_LISTS.includes(type);
        const lists = isOfPass ? PASS_LISTS : [type];
        await Promise.all([...lists.map((one) => this.requestTaskInfo(one)), isOfPass && this.requestTaskBountyInfo()]);
    }
    /** The same for all that the season's pass has ready: tasks, boxes and levels. */
    takeWholePass(): Promise<void> {
        return this.requestTaskTakeAll(TaskList.daily);
    }

    /** Opens a box for the day's points. */
    async requestTaskRoleDailyTake(id: number): Promise<void> {
        const reply = await this.ask(RequestTaskRoleDailyTake, { id });
        if (!reply) return;
        this.keep(TaskList.daily, { tlCmdTaskRoleDaily: reply.tlCmdTaskRoleDaily });
        DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
    }

    private keep(type: TaskList, news: Partial<CmdTaskInfoRspMsg>): void {
        const known = this.lists.get(type) ?? { tlCmdTask: [], tlCmdTaskRoleDaily: [], tlGiftId: [] };
        this.lists.set(type, { ...known, ...news });
        DI.DIEvent.dispatchEvent(DIEventType.taskLists);
    }

    /** Tasks have changed, or come up. */
    private onTasks({ tlCmdTask }: Pick<CmdTaskBroMsg, 'tlCmdTask'>): void {
        for (const [type, known] of this.lists) {
            const news = new Map(tlCmdTask.filter(({ id }) => listOf(id) === type).map((task) => [task.id, task]));
            if (!news.size) continue;
            const old = known.tlCmdTask.map((task) => {
                const now = news.get(task.id) ?? task;
                news.delete(task.id);
                return now;
            });
            this.keep(type, { tlCmdTask: [...old, ...news.values()] });
        }
    }

    requestMilitaryTaskInfo(militaryRank: number, how?: 'quietly'): Promise<CmdTaskMilitaryInfoRspMsg | null> {
        return this.ask(RequestTaskMilitaryInfo, { military: militaryRank }, how);
    }

    /** The task that the main screen shows: the day's next one, and once the day's are done, the season's. */
    async getMainTaskShowInfo(): Promise<MainTask | null> {
        for (const type of [TaskList.daily, TaskList.season] as const) {
            if (!this.lists.has(type)) await this.requestTaskInfo(type);
            const next = this.getShownTasks(type).find(({ cmdTask }) => this.getSortWeight(cmdTask) < 2);
            if (next) return next;
        }
        return null;
    }

    /** The rows of a list, of each kind the next step: those first that bring something, then the week's before the season's. */
    getShownTasks(type: TaskList.daily | TaskList.season): MainTask[] {
        const tasks = new Map(this.getTaskInfo(type)?.tlCmdTask.map((task) => [task.id, task]));
        const tables =
            type === TaskList.daily ? [this.tlTaskDaily] : [DI.Ref.RefMgrkSeven.getRefAll(), this.tlTaskSeason];
        const shown = tables.flatMap((rows) => {
            const open = rows.flatMap((ref) => {
                const cmdTask = tasks.get(ref.id);
                return cmdTask ? { ref, cmdTask, type } : [];
            });
            return this.nextSteps(open);
        });
        const isReady = ({ cmdTask }: MainTask): boolean => this.getSortWeight(cmdTask) === 0;
        return [...shown.filter(isReady), ...shown.filter((one) => !isReady(one))];
    }

    private nextSteps(all: readonly MainTask[]): MainTask[] {
        const shown = new Map<number, MainTask>();
        const weight = ({ cmdTask }: MainTask): number => this.getSortWeight(cmdTask);
        for (const one of all.toSorted((a, b) => weight(a) - weight(b))) {
            const kind = one.ref.completeCondition[0]!.type;
            const entry = shown.get(kind);
            if (!entry || (weight(entry) === 2 && one.ref.id > entry.ref.id)) shown.set(kind, one);
        }
        return [...shown.values()];
    }

    /** Lists of tasks are sorted by it, the lowest first. */
    getSortWeight(cmdTask?: CmdTask): number {
        return SORT_WEIGHTS[cmdTask?.cmdTaskStatusEnum ?? 0];
    }

    /** The rows of a table that is only known by name. */
    getConfigByKey(name: string): readonly any[] | null {
        return DI.Ref.find(name)?.getRefAll() ?? null;
    }
}
