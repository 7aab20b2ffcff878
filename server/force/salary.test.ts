/*
 * Follows one player's salary over two noons, from the empty list through the first payment and
 * its reminder to taking the second, which works just once.
 */
import { expect, test } from 'vitest';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { runGm } from '../gm';
import { TestWorld } from '../testing/TestWorld';

test('cities pay each noon, from the first day on; what was not taken by the next one lapses', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    // Sets the clock to twelve and then lets 3 seconds pass, so that the payment due at that hour
    // runs. The second call starts just after noon and so lands on the next day's, hence id 2.
    const noon = async (): Promise<void> => {
        world.game.change((turn) => runGm(turn, 'hour 12:00'));
        await world.pass(3000);
    };
    const salary = async () => (await player.ask('CitySalaryInfo')).tlCmdCityTaxInfo;
    expect(await salary()).toEqual([]);
    await noon();
    const [first] = await salary();
    expect([first!.id, player.records.CmdRemind[CmdRemindType.city_salary]?.number]).toEqual([1, 1]);
    await noon();
    await expect(player.ask('CityTakeSalary', { id: 1 })).rejects.toThrow();
    const { tlCmdGoods } = await player.ask('CityTakeSalary', { id: 2 });
    expect(tlCmdGoods).toEqual((await salary())[0]!.tlCmdGoods);
    await expect(player.ask('CityTakeSalary', { id: 2 })).rejects.toThrow('奖励已领取');
    expect(player.records.CmdRemind[CmdRemindType.city_salary]?.number).toBe(0);
    world.check();
});
