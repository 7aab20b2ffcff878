/*
 * Plays a tournament in a simulated world and checks what a client gets to see of it: enrolment,
 * line-up, group fights, finals, bets, prizes and worship. Time moves only when a test passes it,
 * so the steps depend on their order and on the hour reached before them. Refusals are recognised
 * by the Chinese text that the player would read.
 */
import { expect, test } from 'vitest';
import { DAY } from '#app/utils/dayRules';
import { checkReport } from '../battle/checkReport';
import { settle } from '../people/population';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const HOUR = 3_600_000;
const MINUTE = 60_000;

/** A world on the morning of the first tournament, at 8:00. */
async function autumn(): Promise<TestWorld> {
    // The time zone is set to 0 so that the hours of the game are those of UTC, which `until`
    // reckons with.
    const world = new TestWorld();
    world.game.change(({ state }) => void (state.timeZone = 0));
    await world.pass(2 * DAY + 4 * HOUR);
    return world;
}
/**
 * Passes what is missing up to an hour of the tournament's day; from 8:00, hour 19 means eleven
 * hours. Times have to rise within a test, since the difference would otherwise be negative.
 */
const until = (world: TestWorld, hour: number, minute = 0): Promise<void> =>
    world.pass((Date.UTC(2026, 0, 7, hour, minute) - world.game.now) as number);

/** The winner of every fight that the group shows, as its reports tell it. */
async function watch(player: Player, world: TestWorld, round: number, id: number): Promise<void> {
    // Works only for a group whose fights have reports.
    const { tlCmdTournamentBattleInfo } = await player.ask('TournamentGroup', { round, id });
    for (const { reportId, win } of tlCmdTournamentBattleInfo) {
        const { tlCmdBattleWrap } = await player.ask('BattleReportInfo', { battleId: reportId });
        // The last part of a report decides: its winner must be side 1 where the group says win,
        // and side 2 where it doesn't.
        expect(tlCmdBattleWrap.at(-1)!.cmdBattleField.battleWinFightType).toBe(win ? 1 : 2);
        expect(checkReport(tlCmdBattleWrap, world.game.ref)).toEqual([]);
    }
}

test('a tournament day: enrolment, line-up, groups, finals, and what they bring', async () => {
    const world = await autumn();
    world.game.change(settle);
    const player = await world.enter('late');
    await player.ask('TechInfo');
    const { id } = player.records.CmdRole;
    // Reminder 43 stands at 1 until the player has enrolled, and at 0 from then on.
    expect(player.records.CmdRemind[43]).toMatchObject({ number: 1 });
    expect(await player.ask('TournamentTopThree')).toMatchObject({ isApply: 0, periodTime: 1, roundLocation: [] });
    // The hour would allow a line-up, but he is neither enrolled nor has one from before.
    await expect(player.ask('TournamentTactics', { heroIds: [1] })).rejects.toThrow('未报名');
    await player.ask('TournamentSignUp');
    expect(player.records.CmdRemind[43]).toMatchObject({ number: 0 });
    const { heroIds } = await player.ask('TournamentTopThree');
    expect(heroIds.length).toBe(3);
    // The first and third hero change places, and 0 leaves the middle place empty.
    await player.ask('TournamentTactics', { heroIds: [heroIds[2]!, 0, heroIds[0]!] });
    expect(player.records.CmdRemind[42]).toMatchObject({ number: 1 });

    await until(world, 19);
    const { roundLocation } = await player.ask('TournamentTopThree');
    expect(roundLocation.length).toBe(1);
    const own = { round: 1, id: roundLocation[0]! };
    // At 19:00 the group is drawn but nobody has fought. Two fights are there at 19:30 and six at
    // 19:40, so they appear step by step.
    expect((await player.ask('TournamentGroup', own)).tlCmdTournamentBattleInfo).toEqual([]);
    await until(world, 19, 30);
    expect(player.records.CmdRemind[42]).toMatchObject({ number: 0 });
    // Line-ups are closed once the fights have begun.
    await expect(player.ask('TournamentTactics', { heroIds })).rejects.toThrow('才可布阵');
    expect((await player.ask('TournamentGroup', own)).tlCmdTournamentBattleInfo.length).toBe(2);
    await until(world, 19, 40);
    const group = await player.ask('TournamentGroup', own);
    expect(group.tlCmdTournamentBattleInfo.length).toBe(6);
    expect(group.tlCmdTournamentRoleInfo.map(({ roleId }) => roleId)).toContain(id);
    await watch(player, world, 1, own.id);
    // Looks at a neighbouring group too, where the player doesn't fight. The remainder wraps group
    // 256 round to 1, so the id stays within 1 to 256 and is never his own.
    await watch(player, world, 1, (own.id % 256) + 1);

    await until(world, 21);
    // The number of rounds open to the player: 7 at 21:00, then 8 at 21:30 and 9 at 21:45.
    const lengths = [(await player.ask('TournamentTopThree')).roundLocation.length];
    // Round 7 is the first of the finals, so its players are the last eight, on whom bets are
    // allowed.
    const eight = (await player.ask('TournamentGroup', { round: 7, id: 1 })).tlCmdTournamentRoleInfo;
    await expect(player.ask('TournamentWager', { roleId: 5, number: 10 })).rejects.toThrow('只能押注八强选手');
    await player.ask('TournamentWager', { roleId: eight[0]!.roleId, number: 10 });
    await expect(player.ask('TournamentWager', { roleId: eight[0]!.roleId, number: 10 })).rejects.toThrow('已押注');
    for (const minutes of [30, 45]) {
        await until(world, 21, minutes);
        lengths.push((await player.ask('TournamentTopThree')).roundLocation.length);
    }
    expect(lengths).toEqual([7, 8, 9]);
    await until(world, 22);
    await watch(player, world, 9, 1);
    await expect(player.ask('TournamentWorship')).rejects.toThrow('尚未开启');
    // Read after the bet has been paid, so that the stake doesn't blur what the prize adds.
    const { diamond } = player.records.CmdRole;
    // Prizes and champions are there five minutes after the last hour of the finals; before that,
    // worship was refused.
    await until(world, 22, 5);
    await player.openMails('王者争霸奖励');
    expect(player.records.CmdRole.diamond).toBeGreaterThan(diamond);
    const after = await player.ask('TournamentTopThree');
    // Three champions are shown, and the player no longer counts as enrolled.
    expect([after.tlCmdTournamentRoleInfo.length, after.isApply]).toEqual([3, 0]);
    expect((await player.ask('TournamentWorship')).tlCmdGoods).toEqual([{ id: 11, number: '20000' }]);
    await expect(player.ask('TournamentWorship')).rejects.toThrow('今日已膜拜');

    // The next day one can worship again, and look at every round.
    await world.pass(DAY);
    await player.ask('TournamentWorship');
    expect(await player.ask('TournamentTopThree')).toMatchObject({ isApply: 0, periodTime: 2 });
    // Rounds of the finished tournament can still be watched.
    await watch(player, world, 8, 2);
    world.check();
});

test('who bets on the winner has his diamonds back twice', async () => {
    const world = await autumn();
    const player = await world.enter('city');
    await player.ask('TechInfo');
    const { id, diamond } = player.records.CmdRole;
    await until(world, 22);
    // The bet is written straight into the state once the final is decided, because no request
    // would take it at this hour. `rounds` counts from 0, so index 8 is the ninth and last round.
    world.game.change(({ state }) => {
        const { edition, rounds } = state.world.tournament!;
        state.roles[id]!.tournament.wager = { edition, roleId: rounds[8]!.winners[0]![0]!, number: 100 };
    });
    await until(world, 22, 5);
    await player.openMails('王者争霸竞猜');
    // Nothing was charged for this bet, so the whole payment of 2 × 100 shows. Somebody who had
    // paid his stake would be 100 ahead.
    expect(player.records.CmdRole.diamond).toBe(diamond + 200);
    world.check();
});

test('whoever comes after 19:00, or on another day, is too late', async () => {
    const world = await autumn();
    const player = await world.enter('city');
    await player.ask('TechInfo');
    // 19:00 itself is already too late.
    await until(world, 19);
    await expect(player.ask('TournamentSignUp')).rejects.toThrow('秋季0:00-19:00才可报名');
    // From 19:00 this leads to 0:01 of the next day, where the hour would fit but the day doesn't.
    await world.pass(5 * HOUR + MINUTE);
    await expect(player.ask('TournamentSignUp')).rejects.toThrow('秋季0:00-19:00才可报名');
    world.check();
});
