/*
 * Runs the bounty model against canned replies and small tables, to check what it keeps when a
 * request fails and which tasks it shows in which order. Each test starts with a fresh model whose
 * tables are loaded but whose lists are empty, and sets `net.answers` before it asks for more.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { DIEventCenter } from '#app/controller/event/DIEventCenter';
import { TestNet } from '#app/game/testing/TestNet';
import { ModelBounty, TaskList } from './ModelBounty';

const row = (id: number, type: number) => ({ id, completeCondition: [{ type }] });
/** The first two are steps of one kind. */
const [FIRST, SECOND, OTHER, WEEK, SEASON] = [1_200_001, 1_200_002, 1_200_003, 1_202_001, 1_203_001];
const tables: Record<string, object[]> = {
    bountyLevel: [{ level: 1 }],
    taskDaily: [row(FIRST, 1), row(SECOND, 1), row(OTHER, 2)],
    season: [row(SEASON, 1)],
    taskRoleDaily: [],
};
/**
 * Status 1 is a reward that waits, 0 a task still to do, and 2 one that is done with.
 */
const task = (id: number, cmdTaskStatusEnum: 0 | 1 | 2) => ({ id, cmdTaskStatusEnum, tlCmdTaskCondition: [] });

let net: TestNet;
let bounty: ModelBounty;

beforeEach(async () => {
    const getEditiontlRefAll = async (base: string): Promise<unknown> => tables[base];
    DI.Ref = { getEditiontlRefAll, RefMgrkSeven: { getRefAll: () => [row(WEEK, 1)] } } as never;
    // The model announces each reply it keeps through this, so requests that succeed need it.
    DI.DIEvent = DIEventCenter.instance;
    net = new TestNet();
    bounty = new ModelBounty();
    await bounty.askServer();
});

test('refused requests leave what was known', async () => {
    expect(bounty.bountyInfo).toBeNull();
    net.answers = { TaskBountyInfo: { bountyLevel: 4 } };
    await bounty.requestTaskBountyInfo();
    net.answers = {};
    await bounty.requestTaskBountyInfo();
    expect(bounty.bountyInfo).toEqual({ bountyLevel: 4 });
    expect(await bounty.requestTaskBountyRewardInfo()).toBeUndefined();
    // `toEqual` passes over `myRank` and `totalPage`, which are there but undefined.
    expect(await bounty.requestRankBountyLevel(1, 10)).toEqual({ cmdRankingBountyLevel: [] });
    expect(await bounty.requestTaskInfo(1)).toBeNull();
    bounty.exit();
    expect([bounty.bountyInfo, bounty.tlBountyLevel]).toEqual([null, []]);
});

test('the main screen shows the reward that waits, then what is to be done, then the season', async () => {
    const show = async (...states: (0 | 1 | 2)[]): Promise<unknown> => {
        // Both lists get this same reply; `getShownTasks` picks from it by the rows of its own
        // table.
        net.answers = {
            TaskInfo: { tlCmdTask: [...states.map((state, i) => task(FIRST + i, state)), task(SEASON, 0)] },
        };
        // `getMainTaskShowInfo` asks only for lists it lacks, so without this the new answer would
        // go unseen.
        await bounty.askServer();
        return (await bounty.getMainTaskShowInfo())?.ref.id;
    };
    expect(await show(2, 0, 1)).toBe(OTHER);
    expect(await show(2, 0, 2)).toBe(SECOND);
    expect(await show(2, 2, 2)).toBe(SEASON);
    // With all done, the highest id stands for its kind: SECOND takes the place of FIRST, still
    // ahead of OTHER.
    const last = bounty.getShownTasks(TaskList.daily).map(({ ref }) => ref.id);
    expect(last).toEqual([SECOND, OTHER]);
    bounty.exit();
    net.answers = {};
    expect(await bounty.getMainTaskShowInfo()).toBeNull();
});

test('of the season, what is ready stands before the tasks of the week', async () => {
    const show = async (week: 0 | 1 | 2, season: 0 | 1 | 2): Promise<number[]> => {
        net.answers = { TaskInfo: { tlCmdTask: [task(WEEK, week), task(SEASON, season)] } };
        await bounty.askServer();
        return bounty.getShownTasks(TaskList.season).map(({ ref }) => ref.id);
    };
    // Both rows are of kind 1, yet both show, since steps are merged only within one table.
    expect(await show(0, 0)).toEqual([WEEK, SEASON]);
    expect(await show(0, 1)).toEqual([SEASON, WEEK]);
    expect(await show(1, 1)).toEqual([WEEK, SEASON]);
});

test('rewards are shown', async () => {
    const showRewardGet = vi.fn<(goods: unknown) => void>();
    DI.CtrlMgr = { CtrlTip: { showRewardGet } } as never;
    const tlCmdGoods = [{ id: 6, number: '10' }];
    net.answers = { TaskTakeReward: { tlCmdGoods }, TaskBountyTakeReward: { tlCmdGoods } };
    // The reply names no tasks, which works here because no list is kept yet for `onTasks` to go
    // through.
    await bounty.requestTaskTakeReward(1);
    await bounty.requestTaskBountyTakeReward(2);
    expect(showRewardGet.mock.calls).toEqual([[tlCmdGoods], [tlCmdGoods]]);
});
