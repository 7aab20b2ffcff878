/*
 * Checks battles from the outside: those fought at once and replayed by number, and those for a
 * city, which go on by the clock in batches. The first kind is kept as a record and fought again
 * on request, so tests compare the replay with the first report. The second kind is started and
 * ended with developer commands, and the tests move the clock to the very moment a batch begins or
 * ends. Records of both kinds must also go away in time.
 */
import { expect, test } from 'vitest';
import { checkReport } from '../battle/checkReport';
import { TestWorld } from '../testing/TestWorld';

const DRUM = 210052;
const army = (resId: number, attackType: number, skill: number) => ({
    resId,
    attackType,
    skillResId: [skill],
    level: 60,
    grade: 50,
    evolute: false,
});

test('developers let heroes fight, and anybody sees it again until the rules change', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const sides = { tlCmdTestArmy: [army(600005, 1, 800801), army(610001, 2, 800801)] };
    const { tlCmdBattleWrap } = await player.ask('BattleTest', sides);
    // CheckReport lists what is wrong with a report, so an empty list means it holds together.
    expect(checkReport(tlCmdBattleWrap, world.game.ref)).toEqual([]);

    const { battleId } = tlCmdBattleWrap[0]!.cmdBattleField;
    const again = await player.ask('BattleReportInfo', { battleId });
    expect(again.tlCmdBattleWrap).toEqual(tlCmdBattleWrap);

    world.game.change(({ state }) => {
        const kept = state.world.battles[Number(battleId)]!;
        // One added to the stored end makes the record disagree with the fight, as a change of
        // rules would, and the replay is refused.
        state.world.battles[Number(battleId)] = { ...kept, end: kept.end + 1 };
    });
    await expect(player.ask('BattleReportInfo', { battleId })).rejects.toThrow('战报已过期');
    // Plain objects answer to this name, so a simple lookup would find something that is no
    // battle.
    await expect(player.ask('BattleReportInfo', { battleId: '__proto__' })).rejects.toThrow('战报已过期');
    world.check();
});

test('players fight with all their heroes, and the tutorial with those it names', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    // The two need different forces, or the report wouldn't name the winner by force.
    const other = await world.enter('city', ({ role }) => {
        role.CmdRole.force = 2;
    });
    const [atkRoleId, defRoleId] = [player, other].map(({ records }) => records.CmdRole.id);
    const { tlCmdBattleWrap } = await player.ask('BattleRoleTest', { atkRoleId, defRoleId });
    expect(checkReport(tlCmdBattleWrap, world.game.ref)).toEqual([]);
    expect([1, 2]).toContain(tlCmdBattleWrap.at(-1)!.cmdBattleField.battleWinForce);

    const guide = await player.ask('BattleGuide', { heroResId: [610001] });
    // Here the winner is named by side, and 1 is the side of the player's heroes.
    expect(guide.tlCmdBattleWrap.at(-1)!.cmdBattleField.battleWinFightType).toBe(1);
    // A hero the player doesn't own is refused before any fight.
    await expect(player.ask('BattleGuide', { heroResId: [640001] })).rejects.toThrow('它已经不在了，请重新打开界面');
    world.check();
});

test('a battle for a city is shown by the clock, and a drum hurries it for all who watch', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const other = await world.enter('city');
    // Without a batch number the request asks for whatever goes on now.
    const watch = (batchIndex?: number) => player.ask('BattleReport', { cityId: 1, batchIndex });
    expect((await watch()).cmdBattleWrap).toBeUndefined();

    await player.ask('SystemGm', { cmd: 'battlecity 1 3' });
    // Before the start the two sides are shown, three armies each, but no batch: not even batch 1
    // can be had early.
    const opening = await watch();
    expect(opening.cmdBattleWrap!.cmdBattleBatch).toBeUndefined();
    expect(opening.cmdBattleWrap!.tlCmdBattleForce.map(({ armyNum }) => armyNum)).toEqual([3, 3]);
    expect((await watch(1)).cmdBattleWrap).toBeUndefined();

    // Moves to the exact start, from which batch 1 can be seen and batch 2 can't.
    await world.pass(opening.startTime - opening.serverTime);
    const first = (await watch(1)).cmdBattleWrap!.cmdBattleBatch!;
    expect(first).toMatchObject({ batchIndex: 1, battleType: 1, startTime: opening.startTime });
    expect((await watch(2)).cmdBattleWrap).toBeUndefined();

    // Asking for the report makes this player a watcher, which is why he hears the drum below.
    await other.ask('BattleReport', { cityId: 1 });
    await expect(player.ask('BattleBeatDrum', { cityId: 1 })).rejects.toThrow('道具不足');
    await player.ask('SystemGm', { cmd: `add ${DRUM} 2` });
    await player.ask('BattleBeatDrum', { cityId: 1 });
    expect(other.heard).toContain('CmdBattleBeatDrumBroMsg');
    // A second beat during the hurry is refused and costs nothing: of two drums one is left.
    await expect(player.ask('BattleBeatDrum', { cityId: 1 })).rejects.toThrow('已经在快速作战中，请稍后使用');
    expect((await watch()).cmdBattleWrap!.cmdBattleBatch!.battleType).toBe(2);
    expect(player.records.CmdItem[DRUM]!.number).toBe(1);

    // The hurried batch ends one second after its start. The next has battleType 1 again, so a
    // drum hurries only the batch under way.
    await world.pass(1000);
    const second = (await watch(2)).cmdBattleWrap!.cmdBattleBatch!;
    expect(second).toMatchObject({ batchIndex: 2, battleType: 1, startTime: opening.startTime + 1000 });
    expect((await player.ask('BattleRank', { cityId: 1 })).myKill).toBeGreaterThan(0);

    // Whoever comes back late sees what goes on now, and at last how it ended.
    await world.pass(second.endTime - second.startTime);
    expect((await watch(2)).cmdBattleWrap!.cmdBattleBatch!.batchIndex).toBe(3);
    await player.ask('SystemGm', { cmd: 'battleFinish 1' });
    // When it is over there is no batch left to show, only the field with its winner.
    const { cmdBattleBatch, cmdBattleField } = (await watch(4)).cmdBattleWrap!;
    expect(cmdBattleBatch).toBeUndefined();
    expect(cmdBattleField.battleWinFightType).toBeGreaterThan(0);
    // An hour later the finished battle has been cleared from the state.
    await world.pass(3_600_000);
    expect(world.game.state.world.liveBattles).toEqual({});
    world.check();
});

test('whoever watches a battle learns who has won it, though the next one begins at once', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const watch = (batchIndex?: number, battleId?: string) =>
        player.ask('BattleReport', { cityId: 1, batchIndex, battleId });
    await player.ask('SystemGm', { cmd: 'battlecity 1 3' });
    const { battleId } = (await watch()).cmdBattleWrap!.cmdBattleField;
    // Somebody else comes before it begins: it is still the same.
    await player.ask('SystemGm', { cmd: 'battlecity 1 2' });
    // The new command changes the armies from three to two, but the battle keeps its number
    // because it hasn't begun.
    const { startTime, serverTime, cmdBattleWrap } = await watch(undefined, battleId);
    expect([cmdBattleWrap!.cmdBattleField.battleId, cmdBattleWrap!.tlCmdBattleForce[0]!.armyNum]).toEqual([
        battleId,
        2,
    ]);
    await world.pass(startTime - serverTime);
    await player.ask('SystemGm', { cmd: 'battleFinish 1' });
    // Begins at once in the same city, so from here the city alone no longer tells which battle is
    // meant.
    await player.ask('SystemGm', { cmd: 'battlecity 1 3' });
    // With the old number the watcher gets the old battle's winner; without one, he gets the new
    // battle.
    const { cmdBattleField, cmdBattleBatch } = (await watch(2, battleId)).cmdBattleWrap!;
    expect([cmdBattleField.battleId, cmdBattleBatch]).toEqual([battleId, undefined]);
    expect(cmdBattleField.battleWinFightType).toBeGreaterThan(0);
    expect((await watch()).cmdBattleWrap!.cmdBattleField.battleId).not.toBe(battleId);
    // Another name that plain objects answer to, and it must find no battle.
    expect((await watch(1, 'constructor')).cmdBattleWrap).toBeUndefined();
    await world.pass(3_600_000);
    expect(world.game.state.world.pastBattles).toEqual({});
    world.check();
});

test('a world keeps its last 500 battles, however many live ones took numbers in between', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const sides = { tlCmdTestArmy: [army(600005, 1, 800801), army(610001, 2, 800801)] };
    const fight = async (): Promise<string> =>
        (await player.ask('BattleTest', sides)).tlCmdBattleWrap[0]!.cmdBattleField.battleId;
    const first = await fight();
    world.game.change(({ state }) => {
        const kept = state.world.battles[Number(first)]!;
        // Only even numbers are filled, as if live battles had taken the odd ones. That makes 750
        // records besides the first. Keeping the numbers above 1001 would leave only about 250, so
        // the limit must count records.
        for (let id = 2; id <= 1500; id += 2) state.world.battles[id] = kept;
        state.world.lastBattle = 1500;
    });
    const last = await fight();
    // Integer keys are listed in ascending order, so the last key is the newest battle.
    const left = Object.keys(world.game.state.world.battles);
    expect([left.length, left.at(-1)]).toEqual([500, last]);
});
