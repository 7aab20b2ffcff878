import type {
    CmdBountyLevel,
    CmdRankBountyLevelRspMsg,
    CmdTask,
    CmdTaskBountyInfoRspMsg,
    CmdTaskInfoRspMsg,
    CmdTaskMilitaryInfoRspMsg,
    CmdTaskTakeRewardRspMsg,
} from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RequestRankBountyLevel } from '#app/generated/requestMsg/RequestRankMsg';
import {
    RequestTaskBountyInfo,
    RequestTaskBountyRewardInfo,
    RequestTaskBountyTakeReward,
    RequestTaskInfo,
    RequestTaskMilitaryInfo,
    RequestTaskTakeReward,
} from '#app/generated/requestMsg/RequestTaskMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

type Rows<Table extends keyof RefRows> = readonly RefRows[Table][];

export interface MainTask {
    ref: RefRows['taskDaily_1' | 'season_1'];
    cmdTask: CmdTask;
    type: TaskList;
}

/** The lists of tasks that can be asked for. */
export enum TaskList {
    daily = 0,
    sevenDays = 1,
    season = 3,
}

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
    /** The boxes for the day's activity. */
    tlTaskRoleDaily: Rows<'taskRoleDaily_1'> = [];

    override async afterEnterGame(): Promise<void> {
        this.tlBountyLevel = await DI.Ref.getEditiontlRefAll('bountyLevel');
        this.tlTaskDaily = await DI.Ref.getEditiontlRefAll('taskDaily');
        this.tlTaskSeason = await DI.Ref.getEditiontlRefAll('season');
        this.tlTaskRoleDaily = await DI.Ref.getEditiontlRefAll('taskRoleDaily');
    }

    override async askServer(): Promise<void> {
        await this.requestTaskBountyInfo();
    }

    override exit(): void {
        this.bountyInfo = null;
        this.tlBountyLevel = this.tlTaskDaily = this.tlTaskSeason = this.tlTaskRoleDaily = [];
    }

    // ---- the season pass

    async requestTaskBountyInfo(): Promise<void> {
        this.bountyInfo = (await this.ask(RequestTaskBountyInfo, {}, 'quietly')) ?? this.bountyInfo;
    }

    /** Which levels' rewards were taken: 1 the basic one, 2 both. Levels that aren't named have both to give. */
    async requestTaskBountyRewardInfo(): Promise<CmdBountyLevel[]> {
        return (await this.ask(RequestTaskBountyRewardInfo))?.tlCmdBountyLevel ?? [];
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

    requestTaskInfo(type: TaskList): Promise<CmdTaskInfoRspMsg | null> {
        return this.ask(RequestTaskInfo, { type }, 'quietly');
    }

    async requestTaskTakeReward(taskId: number): Promise<CmdTaskTakeRewardRspMsg | null> {
        const reply = await this.ask(RequestTaskTakeReward, { id: taskId });
        if (reply) DI.CtrlMgr.CtrlTip.showRewardGet(reply.tlCmdGoods);
        return reply;
    }

    requestMilitaryTaskInfo(militaryRank: number, how?: 'quietly'): Promise<CmdTaskMilitaryInfoRspMsg | null> {
        return this.ask(RequestTaskMilitaryInfo, { military: militaryRank }, how);
    }

    /** The task that the main screen shows: the day's next one, and once the day's are done, the season's. */
    async getMainTaskShowInfo(): Promise<MainTask | null> {
        return (
            (await this.nextTask(TaskList.daily, this.tlTaskDaily)) ??
            (await this.nextTask(TaskList.season, this.tlTaskSeason))
        );
    }

    private async nextTask(type: TaskList, rows: readonly MainTask['ref'][]): Promise<MainTask | null> {
        if (!rows.length) return null;
        const tasks = new Map((await this.requestTaskInfo(type))?.tlCmdTask.map((task) => [task.id, task]));
        const open = rows.flatMap((ref) => {
            const cmdTask = tasks.get(ref.id);
            return cmdTask && this.getSortWeight(cmdTask) < 2 ? { ref, cmdTask, type } : [];
        });
        return open.toSorted((a, b) => this.getSortWeight(a.cmdTask) - this.getSortWeight(b.cmdTask))[0] ?? null;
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
