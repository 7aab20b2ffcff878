/*
 * Tests runs in which chosen heroes meet wave after wave of corpses while time passes by itself.
 * The first two tests follow a run from choice to reward and use up the daily tries; the third
 * compares two players in the ranking and waits for the payment. The table at the end guards the
 * balance: it builds heroes of a given level and expects the number of waves beaten to lie between
 * two limits.
 */
import { expect, test } from 'vitest';
import { DAY } from '#app/utils/dayRules';
import { grant } from '../player/goods';
import { evenly, grownHero } from '../testing/grownHeroes';
import { TestWorld } from '../testing/TestWorld';

const CORPSE = 210_062;
const BADGE = 210_018;

test('a run goes on by itself, and is paid once for every wave', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    expect(await player.ask('CorpseInvasionHome')).toMatchObject({ times: 2, periods: 1, ranking: 0 });
    const heroResId = Object.keys(player.records.CmdHero).slice(0, 5).map(Number);
    // The same hero twice is no valid line-up.
    await expect(player.ask('CorpseInvasionChoice', { heroResId: [heroResId[0]!, heroResId[0]!] })).rejects.toThrow(
        '阵容有误，请重新上阵',
    );
    await player.ask('CorpseInvasionChoice', { heroResId });

    // A wave takes 3000 ms, so after 3500 exactly one has been beaten and the run is still going.
    await world.pass(3500);
    const { endTime, defectNumber } = await player.ask('CorpseInvasionChallenge');
    expect(defectNumber).toBe(1);
    await expect(player.ask('CorpseInvasionReward')).rejects.toThrow('正在战斗中，打完再来');
    await expect(player.ask('CorpseInvasionChoice', { heroResId })).rejects.toThrow('正在战斗中，打完再来');

    // Kills wait, also after midnight.
    await world.pass(DAY);
    // The run ended long ago, and its kills are still there a day later.
    const { defectNumber: kills } = await player.ask('CorpseInvasionChallenge');
    expect(kills).toBeGreaterThan(1);
    // The end is known from the beginning: a run that beats 12 waves lasts 36,000 ms from its
    // start.
    expect(endTime).toBe(world.game.state.roles[player.records.CmdRole.id]!.invasion.run!.startTime + 3000 * kills);
    await expect(player.ask('CorpseInvasionChoice', { heroResId })).rejects.toThrow('请先领取奖励');
    expect((await player.ask('CorpseInvasionReward')).tlCmdGoods).toMatchObject([
        { id: CORPSE, number: String(kills) },
    ]);
    await expect(player.ask('CorpseInvasionReward')).rejects.toThrow('没有可领取的奖励');
    expect(await player.ask('CorpseInvasionChallenge')).toMatchObject({ defectNumber: 0 });
    // Midnight has brought the used try back, while the kills still count for the period.
    expect(await player.ask('CorpseInvasionHome')).toMatchObject({ times: 2, maxKill: kills, totalKill: kills });
    world.check();
});

test('tries end; one more can be bought each day', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const heroResId = [Number(Object.keys(player.records.CmdHero)[0])];
    // Whoever watches it is done with it.
    const run = async (): Promise<void> => {
        const { tlCmdBattleWrap } = await player.ask('CorpseInvasionChoice', { heroResId });
        // Watching returns the same battles that the choice did and ends the run, so the next one
        // can begin without any time passing.
        expect((await player.ask('CorpseInvasionWatch')).tlCmdBattleWrap).toEqual(tlCmdBattleWrap);
        // A reward is asked for only if a wave was beaten.
        if ((await player.ask('CorpseInvasionChallenge')).defectNumber) await player.ask('CorpseInvasionReward');
    };
    await run();
    await run();
    // The two tries of the day are used up by now.
    await expect(run()).rejects.toThrow('挑战次数不足');
    const { diamond } = player.records.CmdRole;
    expect(await player.ask('CorpseInvasionPurchase')).toEqual({ times: 1 });
    expect(player.records.CmdRole.diamond).toBe(diamond - 200);
    await expect(player.ask('CorpseInvasionPurchase')).rejects.toThrow('今日购买次数已用完，明天再来');
    await run();
    world.check();
});

test('at ten in the evening of the second day everybody is paid for his place, and stronger corpses come', async () => {
    const world = new TestWorld();
    const [weak, strong] = [await world.enter('city'), await world.enter('late')];
    for (const player of [weak, strong]) {
        await player.ask('TechInfo');
        const heroResId = Object.keys(player.records.CmdHero).slice(0, 5).map(Number);
        await player.ask('CorpseInvasionChoice', { heroResId });
    }
    // Ten minutes, enough for 200 waves of three seconds each.
    await world.pass(600_000);
    expect((await strong.ask('CorpseInvasionHome')).ranking).toBe(1);
    expect((await weak.ask('CorpseInvasionHome')).ranking).toBe(2);
    // An item that the player never had has no record and counts as 0.
    const badges = (player: typeof weak): number => Number(player.records.CmdItem[BADGE]?.number ?? 0);
    const before = [weak, strong].map(badges);
    // Two days from the start lead past the evening on which the period is paid.
    await world.pass(2 * DAY);
    await Promise.all([weak, strong].map((player) => player.openMails('尸潮入侵排名奖励')));
    // In the order of the array: the weaker player was second and gets 80, the stronger one was
    // first and gets 100.
    expect([weak, strong].map((player, i) => badges(player) - before[i]!)).toEqual([80, 100]);
    // In the new period nobody has kills yet, and a ranking of 0 means no place.
    expect(await strong.ask('CorpseInvasionHome')).toMatchObject({ ranking: 0, totalKill: 0, periods: 2 });
    world.check();
});

const ROOKIES = [610_001, 620_011, 600_002];

// After the title each row gives the day of the server, the heroes, their level, and the fewest
// and most waves allowed. Limits on both sides make the test fail when corpses become too strong
// as well as too weak.
test.each([
    ['three heroes of the fifth chapter beat some waves', 1, ROOKIES, 10, 3, 12],
    ['whoever begins in the last week of a season gets something, too', 50, ROOKIES, 10, 1, 5],
    ['five of the best come near the last one', 1, [640_001, 640_002, 640_003, 640_004, 640_005], 200, 160, 200],
])('%s', async (_, day, heroResId, level, least, most) => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => {
        turn.role.CmdRole.militaryRank = 2;
        // The heroes are granted first; the loop below then replaces each of them with a grown one
        // of the wanted level.
        grant(
            turn,
            heroResId.map((resId) => ({ resId, number: 1 })),
        );
        const growth = evenly(level === 200 ? 1 : 0, false);
        for (const id of heroResId) turn.role.CmdHero[id] = grownHero(turn.ref, id, { ...growth, level });
    });
    if (day > 1) await player.ask('SystemGm', { cmd: `serverDay ${day}` });
    await player.ask('CorpseInvasionChoice', { heroResId });
    // Far longer than the longest run in the table, 200 waves or ten minutes, so the number read
    // next is final.
    await world.pass(DAY);
    const { defectNumber } = await player.ask('CorpseInvasionChallenge');
    expect(defectNumber).toBeGreaterThanOrEqual(least);
    expect(defectNumber).toBeLessThanOrEqual(most);
});
