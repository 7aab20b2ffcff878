/*
 * Plays the task lists and the season's pass from a player's side: requests go through `ask`, and
 * what comes back, or the text of a refusal, is compared. Each test has a world of its own from
 * `start`, uses GM commands to complete lists or move the clock, and ends with `world.check()`.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { ALL } from '#app/ref/goodsRules';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

/**
 * Numbers that both `TaskInfo` and the GM command `completeTask` take. They don't follow the order
 * of `listNames`, where the seven days come last.
 */
const [DAILY, SEVEN, SEASON] = [0, 1, 3];
const DONE = 1;

async function start(): Promise<{ world: TestWorld; player: Player; gm: (line: string) => Promise<void> }> {
    const world = new TestWorld();
    const player = await world.enter('city');
    const gm = async (cmd: string): Promise<void> => {
        await player.ask('SystemGm', { cmd });
        await world.pass(0);
    };
    return { world, player, gm };
}

/** The first one that is done. */
const doneIn = async (player: Player, type: number): Promise<number | undefined> =>
    (await player.ask('TaskInfo', { type })).tlCmdTask.find((one) => one.cmdTaskStatusEnum === DONE)?.id;

test("a day's tasks bring points, points open boxes and raise the pass; at midnight all begins anew", async () => {
    const { world, player, gm } = await start();
    await gm('completeTask 0');
    const { tlCmdTask } = await player.ask('TaskInfo', { type: DAILY });
    for (const { id } of tlCmdTask) await player.ask('TaskTakeReward', { id });
    expect((await player.ask('TaskInfo', { type: DAILY })).takeValue).toBe(360);
    // The same 360 points raise the pass: seven levels with 10 left over, as steps of 50 would
    // give.
    expect(await player.ask('TaskBountyInfo')).toMatchObject({ bountyLevel: 7, bountyExp: 10, active: 0 });
    await player.ask('TaskRoleDailyTake', { id: 1 });
    await expect(player.ask('TaskRoleDailyTake', { id: 1 })).rejects.toThrow('奖励已领取');

    await gm('hour 0:00');
    const next = await player.ask('TaskInfo', { type: DAILY });
    expect([next.takeValue, next.tlCmdTaskRoleDaily.map(({ state }) => state)]).toEqual([0, [0, 0, 0, 0]]);
    const done = next.tlCmdTask.filter((one) => one.cmdTaskStatusEnum);
    // One task is done at once. The new list measures from the counts before the turn, so what the
    // turn itself counts, such as the login from `noteVisit`, belongs to the new day.
    expect(done.map(({ tlCmdTaskCondition }) => tlCmdTaskCondition[0]!.type)).toEqual([90]);
    // Its reward was taken yesterday. The refusal says "not done" rather than "already taken",
    // because the new run starts with empty states.
    await expect(player.ask('TaskTakeReward', { id: tlCmdTask[1]!.id })).rejects.toThrow('任务还没完成');
    world.check();
});

test('who pays for the pass gets what he has reached, once; the next season begins without it, and owes him the rest', async () => {
    const { world, player, gm } = await start();
    await gm('completeTask 0');
    for (const { id } of (await player.ask('TaskInfo', { type: DAILY })).tlCmdTask)
        await player.ask('TaskTakeReward', { id });
    const first = await player.ask('TaskBountyTakeReward', { bountyLevel: 1 });
    expect(first.tlCmdBountyLevel).toEqual([{ level: 1, state: 1 }]);
    await expect(player.ask('TaskBountyTakeReward', { bountyLevel: 1 })).rejects.toThrow('奖励已领取');
    // The day's 360 points reach level 7, so 8 is the first level out of reach.
    await expect(player.ask('TaskBountyTakeReward', { bountyLevel: 8 })).rejects.toThrow('尚未达到领取条件');
    await gm('bountyActive');
    // Activating a second time must leave the pass as it is.
    await expect(gm('bountyActive').then(() => player.ask('TaskBountyInfo'))).resolves.toMatchObject({ active: 1 });
    // Level 1 can be taken again once the pass is paid for, but brings only the paid part: its
    // state goes from 1 to 2.
    const second = await player.ask('TaskBountyTakeReward', { bountyLevel: 1 });
    expect([second.tlCmdBountyLevel, second.tlCmdGoods]).toEqual([[{ level: 1, state: 2 }], [{ id: 6, number: '60' }]]);

    await gm('season 2');
    await world.comeBack(player);
    await gm('add 7 1');
    expect(await player.ask('TaskBountyInfo')).toEqual({ bountyLevel: 0, bountyExp: 0, season: 2, active: 0 });
    const { mails } = world.game.state.roles[player.records.CmdRole.id]!;
    // Of the seven levels reached only the first was taken, so the mail has to bring what the
    // others held.
    expect(mails.find(({ title }) => title === '赛季1结算')!.goods.length).toBeGreaterThan(3);
    // Outside the seven days the run of that list is 0, for which `rowsOf` gives no rows.
    expect((await player.ask('TaskInfo', { type: SEVEN })).tlCmdTask).toEqual([]);
    world.check();
});

test('of the seven days, later ones can only be read; gifts are sold once', async () => {
    const { world, player, gm } = await start();
    await gm('completeTask 1');
    const { tlCmdTask } = await player.ask('TaskInfo', { type: SEVEN });
    const days = (day: number): number[] => world.game.ref.RefMgrtaskSevenDay.getTlRef('day', day)!.map(({ id }) => id);
    for (const id of days(1)) await player.ask('TaskTakeReward', { id });
    // Tasks of all days are listed from the start, and the player's chapter hides none of them.
    expect(tlCmdTask).toHaveLength(56);
    // Day 2's tasks were completed too, so only the day itself stands in the way.
    await expect(player.ask('TaskTakeReward', { id: days(2)[0] })).rejects.toThrow('第2天解锁');
    await player.ask('TaskSevenDayTake', { id: 1 });
    await player.ask('TaskSevenDaGiftBuy', { id: 1 });
    await expect(player.ask('TaskSevenDaGiftBuy', { id: 1 })).rejects.toThrow('已购买');
    await expect(player.ask('TaskSevenDaGiftBuy', { id: 3 })).rejects.toThrow('该商品暂时无法购买');
    await expect(player.ask('TaskSevenDaGiftBuy', { id: 4 })).rejects.toThrow('第2天解锁');
    // Gift 3 was refused above as a plain purchase; a recharge that names it is what delivers it.
    await gm('recharge goods_6 {"fromType":"sevenDayTaskGift","id":3}');
    expect((await player.ask('TaskInfo', { type: SEVEN })).tlGiftId).toEqual([1, 3]);
    await gm('serverDay 9');
    expect((await player.ask('TaskInfo', { type: SEVEN })).tlCmdTask).toEqual([]);
    await expect(player.ask('TaskSevenDayTake', { id: 2 })).rejects.toThrow('活动已结束');
    world.check();
});

test('all that is ready comes at once, each kind of goods in one sum, and nothing twice', async () => {
    const { world, player, gm } = await start();
    for (const list of [0, 1, 2, 3]) await gm(`completeTask ${list}`);
    // A badge without a record counts as out, just like one whose number is 0.
    const waits = (...badges: CmdRemindType[]) => badges.map((type) => !!player.records.CmdRemind[type]?.number);
    const { bounty_task_daily, bounty_task_seven, bounty_task_kseven, bounty_task_season, bounty_reward } =
        CmdRemindType;
    for (const [badges, take] of [
        [[bounty_task_seven], () => player.ask('TaskTakeReward', { id: ALL, type: SEVEN })],
        // The pass has one button for all that it has ready.
        [
            [bounty_task_daily, bounty_task_kseven, bounty_task_season],
            () => player.ask('TaskTakeReward', { id: ALL, type: DAILY }),
        ],
    ] as const) {
        expect(waits(...badges)).not.toContain(false);
        const { tlCmdGoods } = await take();
        // As many different ids as entries: no kind of goods is listed twice.
        expect(new Set(tlCmdGoods.map(({ id }) => id)).size).toBe(tlCmdGoods.length);
        // The pass's own badge must be out as well, so taking the tasks may leave no level reward
        // behind.
        expect(waits(...badges, bounty_reward)).not.toContain(true);
        await expect(take()).rejects.toThrow('暂无可领取的奖励');
    }
    // What the next day brings stays for it.
    await gm('serverDay 2');
    // This must not be refused: day 2's tasks were done before, but `rowsDone` leaves them out
    // until their day has come.
    await player.ask('TaskTakeReward', { id: ALL, type: SEVEN });
    world.check();
});

test('season tasks count from the season on, and bring coins for its shop', async () => {
    const { world, player, gm } = await start();
    await gm('completeTask 3');
    // Kept as a plain number before the reward is taken, to compare with the record as it stands
    // afterwards.
    const { bounty } = player.records.CmdRole;
    await player.ask('TaskTakeReward', { id: await doneIn(player, SEASON) });
    expect(player.records.CmdRole.bounty).toBeGreaterThan(bounty);
    world.check();
});
