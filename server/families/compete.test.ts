/*
 * Plays the ladder of the arena through requests of test players, and changes the state of the
 * world directly where a situation would take too long to reach. The first tests cover single
 * fights, daily tries, purchases and sweeps, mostly by way of fightUp, which asks for the index,
 * the challenge and the battle in that order. The later ones fill the ladder with settled people
 * whom nobody plays, let days pass and compare who stands where. Expected numbers are worked out
 * from the places that the server showed, not fixed beforehand.
 */
import { expect, test } from 'vitest';
import { DAY } from '#app/utils/dayRules';
import { runGm } from '../gm';
import { rowOn } from '../modes/ladder';
import { settle } from '../people/population';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

/**
 * The place shown for somebody who doesn't stand in the ladder yet; the places that can be held
 * end one before it.
 */
const LAST = 1001;

/** Challenges the highest place that the player was shown. */
async function fightUp(player: Player, heroes = Object.keys(player.records.CmdHero).slice(0, 3).map(Number)) {
    // The index has to be asked first: a battle for a place that isn't among the player's stored
    // rivals is answered with isChange 1 and not fought.
    const { ranking, tlCmdCompeteRefreshInfo } = await player.ask('CompeteIndex');
    const [rival] = tlCmdCompeteRefreshInfo;
    const places = { rankIng: rival!.ranking, myRanking: ranking };
    expect(await player.ask('CompeteChallenge', places)).toMatchObject({ isChange: 0 });
    // The places are returned as they were before the fight, so that a test can work out the climb
    // or send them again.
    return { places, rival: rival!, result: await player.ask('CompeteBattle', { ...places, tlHeroResId: heroes }) };
}

test('a newcomer beats a neutral line-up and takes its place, with diamonds for each place climbed', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const { diamond, competeCoin } = player.records.CmdRole;
    const { places, result } = await fightUp(player);
    expect(places.myRanking).toBe(LAST);
    // From 1001 to place 990, for example, upRanking is 11, and the check below expects 11
    // diamonds more as well.
    expect(result.competeBattleInfo).toMatchObject({ isMax: 1, star: 3, upRanking: LAST - places.rankIng });
    expect(result.tlCmdBattleWrap.length).toBe(3);
    expect(player.records.CmdRole).toMatchObject({
        diamond: diamond + LAST - places.rankIng,
        competeCoin: competeCoin + 20,
    });
    const index = await player.ask('CompeteIndex');
    // One of five tries is gone. Asking for the index and for the challenge costs none.
    expect(index).toMatchObject({ ranking: places.rankIng, challengeTimes: 4 });
    // The player's own row is among those shown to him.
    expect(index.tlCmdCompeteRefreshInfo.map(({ ranking }) => ranking)).toContain(places.rankIng);
    const { tlCmdCompeteReport } = await player.ask('CompeteReport');
    expect(tlCmdCompeteReport).toMatchObject([{ isWin: 1, winTimes: 3, change: LAST - places.rankIng }]);
    // The same places once more: the player stands elsewhere now.
    expect(await player.ask('CompeteBattle', { ...places, tlHeroResId: [1] })).toMatchObject({ isChange: 1 });
    world.check();
});

test('whoever is beaten by a player changes places with him, and reads of it', async () => {
    const world = new TestWorld();
    const weak = await world.enter('city');
    const strong = await world.enter('late');
    const { places } = await fightUp(weak);
    const [weakId, strongId] = [weak, strong].map(({ records }) => records.CmdRole.id) as [number, number];
    await strong.ask('TechInfo');
    // Puts the stronger player on place 1000 and writes the weaker one into his rivals by hand, so
    // that the battle finds both places as he claims to have seen them, without an index before
    // it.
    world.game.change(({ state }) => {
        state.world.ladder[1000] = strongId;
        state.roles[strongId]!.ladder.rivals = { [places.rankIng]: weakId };
    });
    const heroes = Object.keys(strong.records.CmdHero).slice(0, 3).map(Number);
    const fight = { rankIng: places.rankIng, myRanking: 1000, tlHeroResId: heroes };
    expect((await strong.ask('CompeteBattle', fight)).competeBattleInfo!.upRanking).toBe(1000 - places.rankIng);
    // The loser isn't thrown out of the ladder but gets the place that the winner came from.
    expect((await weak.ask('CompeteIndex')).ranking).toBe(1000);
    const [report] = (await weak.ask('CompeteReport')).tlCmdCompeteReport;
    // In the loser's report the change is negative: pushed from 990 to 1000, he reads -10.
    expect(report).toMatchObject({ isWin: 0, change: places.rankIng - 1000, enemyName: strong.records.CmdRole.name });
    world.check();
});

test('challenges of a day end, can be bought at rising prices, and come back at midnight', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    // Five battles use up the day. In the sixth call the index and the challenge still answer, and
    // it is the battle that refuses.
    for (let i = 0; i < 5; i++) await fightUp(player, [610_001]);
    await expect(fightUp(player)).rejects.toThrow('今日挑战次数已用完，明天再来');
    const { diamond } = player.records.CmdRole;
    await player.ask('CompeteBuy');
    expect(await player.ask('CompeteBuy')).toEqual({ purchaseTimes: 2 });
    // Both purchases together; the second costs more than the first.
    expect(player.records.CmdRole.diamond).toBe(diamond - 150);
    // Each purchase is worth one try: 5 + 2 - 5 fought leaves 2.
    expect(await player.ask('CompeteIndex')).toMatchObject({ challengeTimes: 2 });
    await world.pass(DAY);
    expect(await player.ask('CompeteIndex')).toMatchObject({ challengeTimes: 5, purchaseTimes: 0 });
    world.check();
});

test('every evening a place is paid for, and those behind can be swept aside once a day', async () => {
    const world = new TestWorld();
    const player = await world.enter('late');
    await player.ask('TechInfo');
    await fightUp(player);
    // Read after the fight, so the coins won in it are not part of the sum at the end.
    const { competeCoin } = player.records.CmdRole;
    const { ranking, tlCmdCompeteRefreshInfo } = await player.ask('CompeteIndex');
    const [first, last] = [tlCmdCompeteRefreshInfo[0]!, tlCmdCompeteRefreshInfo.at(-1)!];
    expect(last.ranking).toBeGreaterThan(ranking);
    // The first row stands above the player, and only places with a higher number than his own can
    // be swept.
    await expect(player.ask('CompeteSweep', { Ranking: first.ranking })).rejects.toThrow('只能扫荡');
    expect((await player.ask('CompeteSweep', { Ranking: last.ranking })).tlSweepRole).toEqual([last.roleId]);
    // The server remembers the person swept, not the place, and refuses him for the rest of the
    // day.
    await expect(player.ask('CompeteSweep', { Ranking: last.ranking })).rejects.toThrow('今日已扫荡');
    await world.pass(DAY);
    await player.openMails('竞技场每日奖励');
    // The sweep pays 20 like a won fight, the evening mail 200.
    expect(player.records.CmdRole.competeCoin).toBe(competeCoin + 20 + 200);
    world.check();
});

test('people whom nobody plays stand in the ladder, but not beside newcomers', () => {
    const world = new TestWorld();
    world.game.change(settle);
    const places = Object.keys(world.game.state.world.ladder).map(Number);
    expect(places.length).toBe(60);
    // The last of them stands before place 901, which leaves at least the hundred places up to
    // 1000 free of them.
    expect(Math.max(...places)).toBeLessThan(LAST - 100);
});

test('as people whom nobody plays grow, strength falls with the place, and none of them passes a player', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter('city');
    const { id: roleId } = player.records.CmdRole;
    const PLACE = 20;
    world.game.change((turn) => runGm(turn, `ladder ${PLACE}`), roleId);
    // The ids of those before the player; an empty array makes flatMap drop the others.
    const above = () =>
        Object.entries(world.game.state.world.ladder).flatMap(([place, id]) => (Number(place) < PLACE ? id : []));
    const first = above();
    for (const days of [1, 29, 60]) {
        // Each long wait is followed by one hour more, and the ladder is checked only after both.
        // In the end 90 days and 3 hours have passed.
        for (const time of [days * DAY, DAY / 24]) {
            await world.pass(time);
            await world.join().ask('SystemSyncTime');
        }
        // Strength of places 1 to 1000 in order, so index 0 belongs to place 1.
        const powers = world.game.change((turn) =>
            Array.from({ length: LAST - 1 }, (_, i) => Number(rowOn(turn, i + 1).infactPower)),
        );
        // Lists each place that is stronger than the one before it. Index 20 stands for place 21,
        // directly behind the player, and is the one rise allowed below.
        const rises = powers.flatMap((power, i) => (i && power > powers[i - 1]! ? i + 1 : []));
        // The player is weaker than those around him.
        expect(rises.filter((place) => place !== PLACE + 1)).toEqual([]);
        expect(world.game.state.world.ladder[PLACE]).toBe(roleId);
        // Compared as sets: those above may change places among themselves, but nobody may join or
        // leave them.
        expect(new Set(above())).toEqual(new Set(first));
    }
});

// Each row names the profile, the place held after the evening and the reports expected. The
// weaker player drops from 1 to 2, hence -1; the stronger one keeps his place through three
// challenges. An empty object only asks that a report is there.
test.each([
    ['city', 2, [{ isWin: 0, change: -1 }]],
    ['late', 1, [{}, {}, { isWin: 1, change: 0 }]],
] as const)(
    'each evening the strongest below challenge the first, who reads of it: %s',
    async (profile, place, reports) => {
        const world = new TestWorld();
        world.game.change(settle);
        const player = await world.enter(profile);
        await player.ask('TechInfo');
        world.game.change((turn) => runGm(turn, 'ladder 1'), player.records.CmdRole.id);
        await player.ask('CompeteIndex');
        // Remembered before the day passes, because the evening may put somebody else on place 2.
        const strongest = world.game.change((turn) => rowOn(turn, 2).name);
        await world.pass(DAY);
        const { tlCmdCompeteReport } = await player.ask('CompeteReport');
        expect(tlCmdCompeteReport).toMatchObject(reports);
        expect(tlCmdCompeteReport.at(-1)!.enemyName).toBe(strongest);
        const { ranking, tlCmdCompeteRefreshInfo } = await player.ask('CompeteIndex');
        // Whoever has lost his place can win it back.
        expect([ranking, tlCmdCompeteRefreshInfo[0]!.ranking]).toEqual([place, 1]);
        await player.openMails('竞技场每日奖励');
        world.check();
    },
);

test('somebody whom nobody plays and who was driven out comes back where he stood, not at the top', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const { ladder } = world.game.state.world;
    // Whole numbers as keys are listed in rising order, so the last entry is the lowest place
    // held.
    const [place, id] = Object.entries(ladder).at(-1)!;
    world.game.change(({ state }) => void delete state.world.ladder[Number(place)]);
    await world.pass(DAY / 24);
    await world.join().ask('SystemSyncTime');
    // Object.entries gives keys as text, and place came from there too, so both sides are strings.
    expect(Object.entries(world.game.state.world.ladder).find(([, one]) => one === id)![0]).toBe(place);
});

// Tries the last two places of the ladder, where little or no room is left behind the player.
test.each([999, 1000])('nobody is shut out for good by a player on place %i', async (last) => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter('city');
    const people = Object.keys(world.game.state.world.ladder).length;
    world.game.change((turn) => {
        runGm(turn, `ladder ${last}`);
        const { ladder } = turn.state.world;
        // Drives out the three best placed, as the keys come in rising order.
        for (const place of Object.keys(ladder).slice(0, 3)) delete ladder[Number(place)];
    }, player.records.CmdRole.id);
    await world.pass(24 * 3_600_000);
    await player.ask('SystemSyncTime');
    // All three are back, and the player has been added: from 60 people it would be 61.
    expect(Object.keys(world.game.state.world.ladder).length).toBe(people + 1);
});
