/*
 * Checks who is listed in a force and how its posts are held, each test in a TestWorld of its own.
 * Players ask as clients do, while game.change reaches the state directly, and pass moves the
 * clock between two looks at the same list or post.
 */
import { expect, test } from 'vitest';
import { Post } from '#app/game/model/main/postRules';
import { DAY } from '#app/utils/dayRules';
import { hourOfServerDay } from '#app/utils/eventRules';
import { settle } from '../people/population';
import { startRole } from '../profiles';
import { TestWorld } from '../testing/TestWorld';
import { holderOf } from './posts';

const ranking = { page: 1, size: 50, type: 1 };

test('members are those who have been there, and all see who is away since when', async () => {
    const world = new TestWorld();
    // This role is started but never enters, so membersOf, which wants a script or a lastSeen
    // above 0, must leave it out.
    world.game.change((turn) => void startRole(turn, 'late', '沉睡', 1));
    const [one, other] = [await world.enter(), await world.enter()];
    const seen = async (): Promise<object[]> => {
        const { tlCmdRankPower } = await one.ask('ForceMemberList', ranking);
        return tlCmdRankPower.map(({ name, loginOutTime }) => ({ name, loginOutTime }));
    };
    expect(await seen()).toEqual([
        { name: one.records.CmdRole.name, loginOutTime: 0 },
        { name: other.records.CmdRole.name, loginOutTime: 0 },
    ]);
    // Taken before the minute passes: for an absent player loginOutTime gives the moment he left,
    // not how long he has been away.
    const left = world.game.now;
    world.join(other);
    await world.pass(60_000);
    expect((await seen())[1]).toMatchObject({ loginOutTime: left });
    world.check();
});

test('the strongest of each force becomes its president on the second evening, and others find no post vacant', async () => {
    const world = new TestWorld();
    const { game } = world;
    game.change(settle);
    const { startDate, timeZone } = game.state;
    // holderOf needs a Turn, so even this mere look goes through game.change; a vacant post gives
    // undefined.
    const presidents = () =>
        game.change((turn) => [1, 2, 3].map((force) => holderOf(turn, force, Post.president)?.CmdRole.name));
    expect(presidents()).toEqual([undefined, undefined, undefined]);
    const player = await world.enter('late');
    expect((await player.ask('ForceOfficerList')).tlCmdForceOfficial.map(({ officerId }) => officerId)).toEqual([
        2, 3, 4, 5, 6, 7, 8, 9,
    ]);
    world.join(player);
    // hourOfServerDay gives a moment but pass wants a duration, hence the subtraction.
    await world.pass(hourOfServerDay(2, 20, startDate, timeZone) - game.now);
    expect(presidents()).toEqual([player.records.CmdRole.name, expect.any(String), expect.any(String)]);
    const role = game.state.roles[player.records.CmdRole.id]!;
    expect(role.news).toMatchObject([{ message: { tips: '你已成为阵营的总统' } }]);
    expect(role.mails.at(-1)!.title).toBe('领袖争霸奖励');
    // Nobody takes it from him.
    await world.pass(30 * DAY);
    await world.enter();
    expect(role.CmdRole.nobility).toBe(Post.president);
    world.check();
});
