/*
 * Checks the treasury from both sides: the estimate of a dividend as plain arithmetic, then in a
 * running world the payment itself and the red packets. The world tests compare what a player is
 * shown beforehand with the diamonds that he really gets.
 */
import { expect, test } from 'vitest';
import { dividend } from '#app/game/model/main/treasuryRules';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { DAY } from '#app/utils/dayRules';
import { hourOfServerDay } from '#app/utils/eventRules';
import { count } from '../player/counts';
import { openTables } from '../tables';
import { TestWorld } from '../testing/TestWorld';

const tables = openTables();

// The member has level 4 of the 20 in his force, and 50 is the day's income. Winter's 80 is 8% of
// 1000, and summer's 84 is 8% of 1050. Spring's 8% of 100,000 is 8000, which lies above the 7200
// that autumn is cut to, so it shows that no limit applies there.
test.each([
    ['spring: what has come since, without a limit', 1, { taxDiamond: 0, addDiamond: 99_950 }, 2000 * 4],
    ['summer: all of it, with today', 2, { taxDiamond: 1000, addDiamond: 0 }, 84],
    ['autumn: no more than the highest share', 3, { taxDiamond: 1_000_000, addDiamond: 0 }, 1800 * 4],
    ['winter: today comes after the payment', 0, { taxDiamond: 1000, addDiamond: 0 }, 80],
])('an estimate in %s', (_, season, treasury, expected) => {
    const year = { ...treasury, level: 4, forceTreasureLevel: 20 };
    expect(dividend(year, 50, season, tables)).toBe(expected);
});

test('cities fill the treasury, and on the fourth evening each member gets what he was promised', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => count(turn, enumCondition.merit, 300_000));
    const { startDate, timeZone } = world.game.state;
    // Waits for the time that is left until then, so the hours have to be asked for in ascending
    // order.
    const at = (hour: number): Promise<void> =>
        world.pass(hourOfServerDay(4, hour, startDate, timeZone) - world.game.now);
    await at(21);
    const { cmdForceStorage } = await player.ask('ForceStorageInfo');
    // With no further income and season 0, as the timer reckons when it pays, so the two amounts
    // must agree.
    const promised = dividend(cmdForceStorage, 0, 0, tables);
    expect([cmdForceStorage.level, promised]).toEqual([5, expect.any(Number)]);
    expect(promised).toBeGreaterThan(0);
    await at(22);
    const { diamond } = player.records.CmdRole;
    await player.ask('ForceTakeTreasureReward');
    expect(player.records.CmdRole.diamond).toBe(diamond + promised);
    await expect(player.ask('ForceTakeTreasureReward')).rejects.toThrow('暂无可领取的奖励');
    expect((await player.ask('ForceStorageInfo')).cmdForceStorage.taxDiamond).toBe(0);
    await world.pass(DAY);
    // A midnight has brought new taxes by now, and the year has moved on to season 1, the only one
    // in which addDiamond isn't 0.
    expect((await player.ask('ForceStorageInfo')).cmdForceStorage.addDiamond).toBeGreaterThan(0);
    world.check();
});

test('a purchase leaves a red packet that each member finds once, and who joins later not at all', async () => {
    const world = new TestWorld();
    const [buyer, other] = [await world.enter(), await world.enter()];
    await buyer.ask('SystemGm', { cmd: 'recharge goods_648' });
    const newcomer = await world.enter();
    expect(other.records.CmdRemind).toMatchObject({ 11: { number: 1 } });
    const { cmdForceStorage } = await other.ask('ForceStorageInfo');
    const [packet] = cmdForceStorage.cmdForceRedPacket;
    const { diamond } = other.records.CmdRole;
    // Both are sent before either is answered. The first moves the player's lastPacket up to the
    // newest packet, so the second finds none left.
    const taken = await Promise.allSettled([other.ask('ForceTakeRedPacket'), other.ask('ForceTakeRedPacket')]);
    expect(taken.map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
    expect(other.records.CmdRole.diamond).toBe(diamond + packet!.diamond);
    expect(packet!.diamond).toBeGreaterThanOrEqual(324);
    // Only packets with an id above a player's lastPacket count, so the newcomer's must already
    // stand at this one.
    await expect(newcomer.ask('ForceTakeRedPacket')).rejects.toThrow('红包已领完');
    world.check();
});
