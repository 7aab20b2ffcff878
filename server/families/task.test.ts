/*
 * Plays through the tasks of chapters and military ranks, and the cure of the secretary, by
 * sending the requests a client would. Players start from prepared states, and GM commands finish
 * tasks that would take long to play. The numbers 0, 1 and 2 in the answers mean not done, done
 * and reward taken.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { addBuilding } from '../player/buildings';
import { grant } from '../player/goods';
import { openTables } from '../tables';
import { TestWorld } from '../testing/TestWorld';

const LAST_CHAPTER = 14;
const CABIN = 302001;
const DOSE = 212005;

test('a chapter is done task by task, and what was done early counts in the next', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        turn.role.pieceId = 4;
        addBuilding(turn, CABIN);
        grant(turn, [{ resId: 7, number: 1_000_000 }]);
    });
    // Gives count and status of the task at a place in the chapter, counted from 1.
    const task = async (place: number) => {
        const { tlCmdTask } = await player.ask('TaskPieceInfo');
        const { tlCmdTaskCondition, cmdTaskStatusEnum } = tlCmdTask[place - 1]!;
        return [tlCmdTaskCondition[0]!.number, cmdTaskStatusEnum];
    };
    // This request fails, and the failure is swallowed on purpose: what was refused must not count
    // for a task.
    await player.ask('BuildingBankProduce', { number: 12 }).catch(() => {});
    expect(await task(1)).toEqual([0, 0]);
    await player.ask('BuildingUnlockLot', { lot: 17 });
    expect(player.heard.at(-1)).toBe('CmdTaskBroMsg');
    expect(await task(1)).toEqual([1, 1]);
    await player.ask('BuildingBankProduce', { number: 49 });
    // The task shows 20, all it asks for, though 49 were produced.
    expect(await task(2)).toEqual([20, 1]);

    const id = 1_205_401;
    const { tlCmdTask } = await player.ask('TaskTakeReward', { id });
    // Only the task just taken comes back, not the whole chapter.
    expect(tlCmdTask).toMatchObject([{ id, cmdTaskStatusEnum: 2 }]);
    await expect(player.ask('TaskTakeReward', { id })).rejects.toThrow('奖励已领取');
    // The third task is still open, and so is the chapter's own reward until the rewards of all
    // its tasks are taken.
    await expect(player.ask('TaskTakeReward', { id: id + 2 })).rejects.toThrow('任务还没完成');
    await expect(player.ask('TaskTakePieceReward', { id: 4 })).rejects.toThrow('请先领取所有任务奖励');

    await player.ask('SystemGm', { cmd: 'completeTask 5' });
    // The first was taken above; these are the other six of the chapter's seven.
    for (let place = 2; place <= 7; place++) await player.ask('TaskTakeReward', { id: 1_205_400 + place });
    expect(await player.ask('TaskTakePieceReward', { id: 4 })).toMatchObject({ pieceId: 5 });
    await expect(player.ask('TaskTakePieceReward', { id: 4 })).rejects.toThrow('篇章奖励已领取');
    // The full 49 from the chapter before count here, not the 20 shown then, and without the
    // refused 12.
    expect(await task(4)).toEqual([49, 0]);
    world.check();
});

test('whoever has done what a new version asks for, and stood before more, goes on and misses no reward', async () => {
    const [TRIGGER, twelfth, fifteenth] = [212006, 1_205_510, 1_205_511];
    // The type comes from the tables, so that the stored task below fits the real condition.
    const { type } = openTables().RefMgrpieceTask.getRef('id', twelfth)!.completeCondition[0]!;
    const player = await new TestWorld().enter('new', (turn) => {
        const { role, ref } = turn;
        role.line.sectionId = 12;
        role.pieceId = 5;
        for (const { id } of ref.RefMgrpieceTask.getTlRef('chapterId', 5)!) {
            // Earlier tasks count as taken. Later ones are left out of the role altogether, as if
            // they had been added to the chapter after the player entered it.
            if (id < twelfth) role.tasks[id] = { id, tlCmdTaskCondition: [], cmdTaskStatusEnum: 2 };
        }
        // Of fifteen.
        role.tasks[twelfth] = { id: twelfth, tlCmdTaskCondition: [{ type, number: 12 }], cmdTaskStatusEnum: 0 };
    });
    // The stored status still says not done, with 12 of the old goal. That it can be taken shows
    // that the task is measured again by the present tables.
    await player.ask('TaskTakeReward', { id: twelfth });
    expect(player.records.CmdItem[TRIGGER]?.number).toBe(1);
    await player.ask('SystemGm', { cmd: 'pve 15' });
    // This task was missing from the prepared role; taking it works only if it has been added
    // since.
    await player.ask('TaskTakeReward', { id: fifteenth });
    expect(await player.ask('TaskTakePieceReward', { id: 5 })).toMatchObject({ pieceId: 6 });
});

test('the client says when a box was opened, and nothing else', async () => {
    const player = await new TestWorld().enter('new');
    // Reports three tasks as done, but just the second is about opening a box, so the others stay
    // at 0.
    for (const place of [1, 2, 3]) await player.ask('TaskPieceComplete', { id: 1_205_100 + place });
    const { tlCmdTask } = await player.ask('TaskPieceInfo');
    expect(tlCmdTask.map(({ cmdTaskStatusEnum }) => cmdTaskStatusEnum)).toEqual([0, 1, 0, 0, 0]);
});

test('after the last chapter there are no tasks', async () => {
    const player = await new TestWorld().enter('city');
    await player.ask('SystemGm', { cmd: 'completeTask 5' });
    for (const { id } of (await player.ask('TaskPieceInfo')).tlCmdTask) await player.ask('TaskTakeReward', { id });
    // The player moves on to a chapter number that has no row, and so no tasks and no reward.
    const { pieceId } = await player.ask('TaskTakePieceReward', { id: LAST_CHAPTER });
    expect(await player.ask('TaskPieceInfo')).toMatchObject({ pieceId, tlCmdTask: [] });
    await expect(player.ask('TaskTakePieceReward', { id: pieceId })).rejects.toThrow('敬请期待');
});

test('rank tasks lead to the promotion, which pays for them', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        turn.role.line.sectionId = 10;
        // With this start two of the three tasks are done and the second is open, so the promotion
        // is refused.
        for (const resId of [300001, 300002]) addBuilding(turn, resId).level = 25;
    });
    const states = async () =>
        (await player.ask('TaskMilitaryInfo', { military: 1 })).tlCmdTask.map((t) => t.cmdTaskStatusEnum);
    expect(await states()).toEqual([1, 0, 1]);
    await expect(player.ask('RoleActiveMilitary')).rejects.toThrow('先完成这一级的军衔任务');
    await player.ask('SystemGm', { cmd: 'completeTask 4' });
    // A promotion that is ready shows up as a reminder.
    expect(player.records.CmdRemind[CmdRemindType.military]!.number).toBe(1);
    expect((await player.ask('RoleActiveMilitary')).tlCmdGoods).toHaveLength(3);
    // The promotion marks the tasks of rank 1 as taken, though none was taken singly.
    expect([await states(), player.records.CmdRole.militaryRank]).toEqual([[2, 2, 2], 2]);
    world.check();
});

test('the secretary is well after her twelfth dose', async () => {
    const player = await new TestWorld().enter('new', (turn) => grant(turn, [{ resId: DOSE, number: 20 }]));
    for (let dose = 1; dose <= 12; dose++) {
        expect(await player.ask('GuideCureSecretary')).toEqual({ cureTimes: dose });
    }
    await expect(player.ask('GuideCureSecretary')).rejects.toThrow('秘书已经痊愈');
    // Twenty less twelve: the refused thirteenth dose was not used up.
    expect(player.records.CmdItem[DOSE]!.number).toBe(8);
});
