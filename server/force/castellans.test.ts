/*
 * Follows one castellan from his appointment to his pay, in a world where a deputy appoints, a
 * marshal is fit to govern and a novice isn't. The refusals come first, and the clock then moves
 * on to a new day and to the evening, so the steps depend on their order.
 */
import { expect, test } from 'vitest';
import { Post } from '#app/game/model/main/postRules';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { DAY } from '#app/utils/dayRules';
import { hourOfDay } from '#app/utils/eventRules';
import { appoint } from './posts';
import { TestWorld } from '../testing/TestWorld';

test('an officer gives each city once a day to somebody of rank, who is paid for all of his every evening', async () => {
    const world = new TestWorld();
    const { game } = world;
    const deputy = await world.enter('late', (turn) => appoint(turn, turn.roleNow, Post.deputy));
    const [marshal, novice] = [await world.enter('late'), await world.enter('new')];
    const cities = Object.values(game.state.world.CmdWorldCity).filter(({ force }) => force === 1);
    const idsOf = (type: number): number[] =>
        cities.flatMap(({ id }) => (game.ref.RefMgrcity.getRef('id', id)!.cityType === type ? id : []));
    const [depot, second] = idsOf(4) as [number, number];
    const [stronghold] = idsOf(7) as [number];
    // The deputy asks unless somebody else is named; the first refusal below uses that to let the
    // marshal try it without the office.
    const give = (cityId: number, roleId: number, who = deputy): Promise<object> =>
        who.ask('ForceSetCityCastellan', { cityId, roleId });
    const { id } = marshal.records.CmdRole;

    await expect(give(depot, id, marshal)).rejects.toThrow('权限不足');
    await expect(give(CAPITAL, id)).rejects.toThrow('这座城不属于本阵营，拿下它再来');
    await expect(give(stronghold, id)).rejects.toThrow('该城池不能设置太守');
    await expect(give(depot, novice.records.CmdRole.id)).rejects.toThrow('对方还没有担任执政官的军衔特权');
    await give(depot, id);
    expect(marshal.last.CmdTipsBroMsg!.tips).toContain('你已成为');
    // Taking the city away doesn't give the day back: the appointment two lines above still
    // counts, so the next one is refused.
    await give(depot, 0);
    await expect(give(depot, id)).rejects.toThrow('一天内只能任命一次执政官');

    await world.pass(DAY);
    // A day later the same city can be given again, and with a second one the marshal has two to
    // be paid for.
    for (const cityId of [depot, second]) await give(cityId, id);
    await marshal.ask('RoleChangeName', { name: '守夜的人' });
    expect(deputy.records.CmdWorldCity[depot]!.tlCmdWorldCityCastellan[0]!.ownName).toBe('守夜的人');
    // The difference is the time that remains until 22:00 in the world's own time zone.
    await world.pass(hourOfDay(game.now, 22, game.state.timeZone) - game.now);
    // An array has to match in length too, so this asks for exactly one mail with a single entry
    // of 30 goods for both cities together.
    const paid = game.state.roles[id]!.mails.filter(({ title }) => title === '执政官俸禄');
    expect(paid).toMatchObject([{ text: expect.stringContaining('等2座城'), goods: [{ number: 30 }] }]);
});
