/*
 * Plays the treasures through a TestWorld: draws, choices and purchases go in as the player's
 * requests, payments are put straight into the game, and GM lines move season and day so that runs
 * begin and end. The expected numbers follow from the reference tables, so a change of prices,
 * days or ids there changes them here too.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { runGm } from '../gm';
import { grant } from '../player/goods';
import { TestWorld } from '../testing/TestWorld';
import { pay } from './pay';

/**
 * Season and day are set before the player enters, so he begins on the wanted day; `change` is
 * handed back to move on later in a test.
 */
async function enter(day: number, season = 1) {
    const world = new TestWorld();
    const change = async (line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line));
        await world.pass(3000);
    };
    await change(`season ${season}`);
    await change(`serverDay ${day}`);
    const player = await world.enter('city', (turn) => void grant(turn, [{ resId: 6, number: 20_000 }]));
    return { world, player, change };
}

test('the wheel takes only a right choice; draws that are left stay for the next run, rewards come by mail', async () => {
    const { world, player, change } = await enter(5);
    world.game.change((turn) => pay(turn, 'goods_68'), player.records.CmdRole.id);
    const { tlResId, drawTimes, rechargeSum } = await player.ask('EndTreasureIndex');
    expect([tlResId.length, drawTimes, rechargeSum]).toEqual([8, 0, 68]);
    const [first, ...rest] = tlResId;
    // Four wrong choices: none, seven ids, eight with the first one doubled in place of another,
    // and eight with 2300 in place of the first.
    for (const id of [[], rest, [first!, first!, ...rest.slice(1)], [...rest, 2300]]) {
        await expect(player.ask('EndTreasureChoice', { id })).rejects.toThrow('请按要求选满奖励');
    }
    for (let i = 0; i < 4; i++) await player.ask('EndTreasureDraw');
    // At 10 yuan a draw, 68 yuan bring 6 draws; 4 are used, so the badge counts the 2 left and 1
    // reward that waits.
    expect(player.records.CmdRemind[CmdRemindType.end_treasure]!.number).toBe(3);
    await change('serverDay 8');
    expect(world.game.state.roles[player.records.CmdRole.id]!.mails.map(({ title }) => title)).toContain('没领的奖励');
    await expect(player.ask('EndTreasureDraw')).rejects.toThrow('活动已结束');
    await change('serverDay 19');
    // The 2 draws left count as 20 yuan in the new run; the 8 yuan that made no full draw stay
    // behind.
    expect(await player.ask('EndTreasureIndex')).toMatchObject({ drawTimes: 0, rechargeSum: 20 });
    for (let i = 0; i < 2; i++) await player.ask('EndTreasureDraw');
    await expect(player.ask('EndTreasureDraw')).rejects.toThrow('抽奖次数不足，充值后获得');
    world.check();
});

test('with the last run of a season, draws and points that are left become what they are worth', async () => {
    const { world, player, change } = await enter(47);
    const { id } = player.records.CmdRole;
    // `start` is declared below, which works because `mails` is called only after it is set. It
    // keeps out mail sent earlier.
    const mails = () => world.game.state.roles[id]!.mails.filter(({ sentAt }) => sentAt > start);
    const start = world.game.now;
    world.game.change((turn) => pay(turn, 'goods_328'), id);
    await player.ask('EndTreasureDraw');
    await change('serverDay 50');
    const [draws, rewards] = ['末日宝藏收摊', '没领的奖励'].map((name) => mails().find(({ title }) => title === name));
    // 328 yuan bring 32 draws, of which one was made by hand: 31 are made at the close, and
    // wheelDraws ends at 32.
    expect(draws!.text).toContain('31次');
    const row = world.game.ref.RefMgrendTreasureReward.getRefAll().findLast(({ season }) => season === 1)!;
    expect(rewards!.goods).toContainEqual(row.reward[0]);
    expect(world.game.state.roles[id]!.treasures.wheelDraws).toBe(32);

    await change('season 2');
    await world.comeBack(player);
    await change('serverDay 30');
    for (let i = 0; i < 9; i++) await player.ask('ActivityWorldEndsTreasureBuy', { count: 5 });
    await change('serverDay 33');
    const points = mails().find(({ title }) => title === '末世珍宝收摊');
    // 450 points: the dearest for 400, then one for 40.
    const { RefMgrworldEndTreasureShop } = world.game.ref;
    expect(points!.goods).toEqual([20, 24].map((row) => RefMgrworldEndTreasureShop.getRef('id', row)!.goods[0]));
    expect(world.game.state.roles[id]!.treasures.points).toBe(10);
    world.check();
});

test('points of the wheel buy what the round has, so often as it says', async () => {
    const { world, player } = await enter(10, 2);
    for (let i = 0; i < 4; i++) await player.ask('ActivityWorldEndsTreasureBuy', { count: 5 });
    await expect(player.ask('ActivityWorldEndsTreasureBuy', { count: 2 })).rejects.toThrow();
    const info = await player.ask('ActivityWorldEndsTreasureInfo');
    expect(info).toMatchObject({ round: 1, count: 20, integral: 200 });
    await player.ask('ActivityWorldEndsTreasureExchange', { id: 11 });
    // Row 11 cost 160 of the 200 points, and the 40 left are too few for row 12.
    await expect(player.ask('ActivityWorldEndsTreasureExchange', { id: 12 })).rejects.toThrow('积分不足，再抽几次');
    await expect(player.ask('ActivityWorldEndsTreasureExchange', { id: 21 })).rejects.toThrow();
    expect((await player.ask('ActivityWorldEndsTreasureInfo')).integral).toBe(40);
    world.check();
});

test('a run allows a hundred castings, and brings each piece of the suit once at most', async () => {
    const { world, player } = await enter(25);
    const ids: number[] = [];
    for (let i = 0; i < 10; i++) {
        const { tlCmdGoods } = await player.ask('ActivityCastTreasureBuy', { count: 10 });
        ids.push(...tlCmdGoods.map(({ id }) => id));
    }
    const pieces = ids.filter((id) => id >= 1_150_300 && id < 1_150_340);
    // There is one entry for each casting, and a set as large as the list means that no piece came
    // twice.
    expect([ids.length, new Set(pieces).size]).toEqual([100, pieces.length]);
    await expect(player.ask('ActivityCastTreasureBuy', { count: 1 })).rejects.toThrow('购买次数达到上限');
    world.check();
});
