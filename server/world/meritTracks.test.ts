/*
 * Plays through the merit ladder with a player's requests: what a milestone gives before and after
 * he has paid money, what the loop adds, and what comes by mail at the end. The first test is one
 * long story in which each claim builds on the state left by those before it.
 */
import { expect, test } from 'vitest';
import { hourOfServerDay } from '#app/utils/eventRules';
import { TestWorld } from '../testing/TestWorld';

const LAST = 30;

test('milestones pay twice for who has paid, the loop goes on, and the evening of winter sends what is left', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const gm = (cmd: string) => player.ask('SystemGm', { cmd });
    const first = await player.ask('AchievementReward', { id: 1 });
    expect([first.tlReward, first.tlHighReward, first.tlCmdGoods.length]).toEqual([[1], [], 1]);
    await expect(player.ask('AchievementReward', { id: 1 })).rejects.toThrow('奖励已领取');
    await expect(player.ask('AchievementReward', { id: LAST })).rejects.toThrow('尚未达到领取条件');
    await expect(player.ask('AchievementActiveReward')).rejects.toThrow('尚未达到领取条件');

    await gm('recharge goods_128');
    await player.ask('AchievementActiveReward');
    // Milestone 1 was taken in the free row only, so the same id now pays just the paid row: 100
    // of goods 6.
    const again = await player.ask('AchievementReward', { id: 1 });
    expect([again.tlHighReward, again.tlCmdGoods]).toEqual([[1], [{ id: 6, number: '100' }]]);

    // Twice round the loop, beyond the last milestone.
    await gm(`add 16 ${114_800 + 2 * 30_000}`);
    expect(await player.ask('AchievementInfo')).toMatchObject({ level: 1, loopRewardCount: 2, rechargeMoney: 128 });
    expect((await player.ask('AchievementReward', { id: 0 })).loopRewardCount).toBe(0);
    const { startDate, timeZone } = world.game.state;
    // pass takes a duration, so the present moment is subtracted from the hour to be reached.
    await world.pass(hourOfServerDay(4, 22, startDate, timeZone) - world.game.now);
    const info = await player.ask('AchievementInfo');
    expect(info).toMatchObject({ level: 2, achievement: 0, tlReward: [], tlHighReward: [], activeReward: true });
    const { mails } = world.game.state.roles[player.records.CmdRole.id]!;
    const diamonds = mails.filter(({ title }) => title === '战功').flatMap(({ goods }) => goods);
    // In the paid row only milestone 1 was taken, so the other 29 at 100 each make 2900.
    expect(diamonds).toContainEqual({ resId: 6, number: (LAST - 1) * 100 });
    world.check();
});

test('at level 7 a list of six amounts gives its last one', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        Object.assign(turn.role, { meritLevel: 7, merit: 1500 * 20 });
    });
    const { rewardInterval } = world.game.ref.RefMgrachievementReward.getRef('id', 1)!;
    // With a seventh amount level 7 would have its own, and the fall back to the last one would go
    // untested.
    expect(rewardInterval).toHaveLength(6);
    const { tlCmdGoods } = await player.ask('AchievementReward', { id: 1 });
    expect(tlCmdGoods[0]!.number).toBe(String(rewardInterval.at(-1)));
});
