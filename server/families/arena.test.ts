/*
 * Plays whole evenings of the ring contest through requests, in a world whose clock moves only
 * when the test says so. Players enter, one of them sets the shared clock to a winter evening, and
 * world.pass then lets minutes go by. By these tests, guessing is open at 19:00, fighting runs
 * from 20:00 to 22:00, and by 22:30 the contest no longer answers. The amounts expected follow
 * from those times, so moving a start time or a pause changes them. World.check closes each test.
 */
import { expect, test } from 'vitest';
import { settle } from '../people/population';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const MINUTE = 60_000;
const MEDAL = 210_068;

/** Moves the clock on to a winter evening. */
async function toWinter(player: Player, time: string): Promise<void> {
    // The clock belongs to the world, so one player's commands move it for the others too.
    for (const cmd of ['serverDay 4', `hour ${time}`]) await player.ask('SystemGm', { cmd });
}

/**
 * Integer keys come in ascending order, so this picks the three heroes with the lowest ids, or
 * fewer if the player has fewer.
 */
const goFor = (player: Player, arenaId: number) =>
    player.ask('Challenge', { arenaId, tlHeroIds: Object.keys(player.records.CmdHero).slice(0, 3).map(Number) });

test('an empty ring is taken without a fight, and lost to somebody stronger, who takes half its pool', async () => {
    const world = new TestWorld();
    const [first, second] = [await world.enter('city'), await world.enter('late')];
    await second.ask('TechInfo');
    await toWinter(first, '20:00');
    expect(await goFor(first, 1)).toMatchObject({ flag: 1, tlCmdBattleWrap: [], tlCmdGoods: [] });
    // Owning the ring is checked before the pause, so this is the refusal although the pause runs
    // as well. On ring 2 the pause shows, with its full 120 seconds, as no time has passed.
    await expect(goFor(first, 1)).rejects.toThrow('不能挑战自己的擂台');
    await expect(goFor(first, 2)).rejects.toThrow('120秒后再挑战');
    await world.pass(MINUTE);
    const { CmdRole } = second.records;
    const power = Number(CmdRole.power);
    const won = await goFor(second, 1);
    // A pool starts at 50,000 and gains 10,000 a minute. After one minute it holds 60,000: the
    // winner takes 30,000 and 30,000 stays, which the message to the former owner shows too.
    expect([won.flag, Number(CmdRole.power) - power]).toEqual([1, 30_000]);
    expect(first.last.CmdArenaChangeBroMsg).toMatchObject({
        cmdArenaSelfInfo: { arenaId: 1, electricity: '30000', cmdArenaOwnerInfo: { roleId: CmdRole.id } },
        result: 1,
    });
    const [report] = (await first.ask('SelectBattle')).tlCmdArenaRoleBattle;
    expect(report).toMatchObject({ arenaId: 1, atkName: CmdRole.name, defName: first.records.CmdRole.name, win: true });
    // The beaten owner can watch the fight as well, by the number in the report.
    const replay = await first.ask('BattleReportInfo', { battleId: report!.reportId });
    expect(replay.tlCmdBattleWrap.length).toBe(won.tlCmdBattleWrap.length);
    world.check();
});

test('whoever holds a ring at the end gets its pool; nobody loses a try by coming too late', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    await toWinter(player, '21:30');
    // Once fighting has begun the activity names the dark horse, so the test can take that very
    // ring.
    const { darkHorse } = await player.ask('ArenaActivity').then(({ arenaId }) => ({ darkHorse: arenaId }));
    await goFor(player, darkHorse!);
    // Read after the ring is taken, so that the difference below holds nothing but the mail's
    // reward.
    const power = Number(player.records.CmdRole.power);
    await world.pass(30 * MINUTE);
    expect(player.records.CmdItem[MEDAL]?.number).toBe(30);
    // The medals are there before any mail is opened, but the pool comes by mail: 50,000 +
    // 1,200,000 = 1,250,000, times 1.5 makes 1,875,000.
    await player.openMails('守擂奖励');
    // Two hours have added to the pool, and a dark horse is worth half as much again.
    expect(Number(player.records.CmdRole.power) - power).toBe(1.5 * (50_000 + 120 * 10_000));
    const { challengeNumber } = await player.ask('ArenaActivity');
    // Gives a ring other than the dark horse and stays within 1 to 10: 3 becomes 4, and 10 becomes
    // 1.
    await expect(goFor(player, 1 + (darkHorse! % 10))).rejects.toThrow('活动已结束');
    expect(await player.ask('ArenaActivity')).toMatchObject({ challengeNumber });
    await world.pass(30 * MINUTE);
    await expect(player.ask('ArenaActivity')).rejects.toThrow('活动未开启');
    world.check();
});

test('a player guesses the dark horse once, before the fighting tells which it is', async () => {
    const world = new TestWorld();
    const players = [await world.enter('city'), await world.enter('city')] as const;
    await toWinter(players[0], '19:00');
    const diamonds = players.map(({ records }) => records.CmdRole.diamond);
    expect(await players[0].ask('ArenaActivity')).toMatchObject({ arenaId: 0, guessArenaId: 0 });
    // Read from the state, because during the preview the answer hides it behind a 0.
    const darkHorse = world.game.state.world.rings!.darkHorse;
    expect(await players[0].ask('GuessUnexpectedArena', { arenaId: darkHorse })).toEqual({
        flag: 1,
        arenaId: darkHorse,
    });
    // A second guess isn't an error: flag 0 comes back with the guess that was kept.
    expect(await players[0].ask('GuessUnexpectedArena', { arenaId: 1 })).toEqual({ flag: 0, arenaId: darkHorse });
    await players[1].ask('GuessUnexpectedArena', { arenaId: 1 + (darkHorse % 10) });
    // From 19:00 to 20:00, when the fighting begins and the secret is out.
    await world.pass(60 * MINUTE);
    expect(await players[0].ask('ArenaActivity')).toMatchObject({ arenaId: darkHorse, guessArenaId: darkHorse });
    for (const player of players) await player.openMails('猜中黑马擂台');
    // The right guess brings 100 diamonds by mail, the wrong one nothing.
    expect(players.map(({ records }, i) => records.CmdRole.diamond - diamonds[i]!)).toEqual([100, 0]);
    world.check();
});

test('tries come back every twenty minutes and can be bought, dearer each time, but never more than five', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    await toWinter(player, '20:01');
    // With all five tries left nothing is sold, and the purchase isn't counted.
    expect(await player.ask('BuyNumber')).toEqual({ flag: 0, challengeNumber: 5, buyNumber: 0 });
    // The fights are two minutes apart because the pause between them is just as long. They leave
    // 5 - 3 = 2 tries at 20:07, before any has come back.
    for (const ring of [1, 2, 3]) {
        await goFor(player, ring);
        await world.pass(2 * MINUTE);
    }
    const { diamond } = player.records.CmdRole;
    expect(await player.ask('BuyNumber')).toEqual({ flag: 1, challengeNumber: 3, buyNumber: 1 });
    expect(await player.ask('BuyNumber')).toEqual({ flag: 1, challengeNumber: 4, buyNumber: 2 });
    expect(player.records.CmdRole.diamond).toBe(diamond - 300);
    // Two more tries come due by 20:47, but 4 + 2 stops at 5. The number bought stays as it was.
    await world.pass(40 * MINUTE);
    expect(await player.ask('ArenaActivity')).toMatchObject({ challengeNumber: 5, buyNumber: 2 });
    world.check();
});

test('people whom nobody plays take rings from each other, also while nobody looks', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter('city');
    await toWinter(player, '19:30');
    await player.ask('RoleEnter');
    // Jumps 55 minutes with no request in between, so the fights of that time have to be made up
    // for afterwards.
    await player.ask('SystemGm', { cmd: 'hour 20:25' });
    const { tlCmdArenaSelfInfo } = await player.ask('ArenaActivity');
    expect(tlCmdArenaSelfInfo.every(({ cmdArenaOwnerInfo }) => cmdArenaOwnerInfo)).toBe(true);
    const { tlCmdArenaRoleBattle } = await player.ask('SelectBattle');
    // Both results must occur: attackers win some fights and lose others.
    expect(new Set(tlCmdArenaRoleBattle.map(({ win }) => win))).toEqual(new Set([true, false]));
    world.check();
});

test('everybody hears of an owner who has beaten five in a row', async () => {
    const world = new TestWorld();
    const owner = await world.enter('late');
    await owner.ask('TechInfo');
    await toWinter(owner, '20:00');
    await goFor(owner, 1);
    // A new challenger each round has no pause to wait for, so the clock can stand still. Taking
    // the empty ring doesn't count as a win: before the fifth defence, after four, nothing has
    // been heard yet.
    for (let i = 0; i < 5; i++) {
        expect(owner.last.CmdTipsBroMsg).toBeUndefined();
        expect(await goFor(await world.enter('city'), 1)).toMatchObject({ flag: 0, tlCmdGoods: [{ number: '3' }] });
    }
    expect(owner.last.CmdTipsBroMsg?.tips).toContain('连胜5场');
    world.check();
});
