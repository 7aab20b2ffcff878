/*
 * Puts a president and a rival into a populated force and runs votes to their end by letting time
 * pass. The two kinds of player decide who is stronger, and with that how the people whom nobody
 * plays vote. Other tests keep the president away, or let him come daily and neglect his office,
 * and watch what the force does without him.
 */
import { expect, test } from 'vitest';
import { Post, VOTERS } from '#app/game/model/main/postRules';
import { CityType } from '#app/game/model/world/cityRules';
import { GameOrder } from '#app/game/model/world/orderRules';
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { DAY } from '#app/utils/dayRules';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';
import type { Player } from '../testing/Player';
import { appoint, holderOf } from './posts';

/**
 * In milliseconds. Ten minutes is longer than the nine within which the people whom nobody plays
 * cast their votes, so afterwards the matter is settled without waiting for the day to end.
 */
const [TEN_MINUTES, HOUR] = [600_000, 3_600_000];

/** A president and somebody who wants to be it, in a force full of people. */
async function contest(president: 'city' | 'late', rival: 'city' | 'late') {
    const world = new TestWorld();
    // Without these people the force would be too small for a vote, and nobody would cast the
    // votes that decide it.
    world.game.change(settle);
    const head = await world.enter(president, (turn) => appoint(turn, turn.roleNow, Post.president));
    const launcher = await world.enter(rival, ({ role }) => {
        // One of the force's ten strongest.
        for (const hero of Object.values(role.CmdHero)) hero.level = Math.max(hero.level, 100);
    });
    // Asked of the state each time, as the office can change hands between two calls.
    const leader = (): string => world.game.change((turn) => holderOf(turn, 1, Post.president)!.CmdRole.name);
    return { world, head, launcher, leader, nameOf: ({ records }: Player) => records.CmdRole.name };
}

test('who isn’t stronger than the president pays in vain, and who votes too late reads so', async () => {
    const { world, head, launcher, leader, nameOf } = await contest('late', 'city');
    // The president can't launch a vote against himself.
    await expect(head.ask('ForceImpeachLeader')).rejects.toThrow('不可发起弹劾');
    const { diamond } = launcher.records.CmdRole;
    const { tlCmdForceVote, name } = await launcher.ask('ForceImpeachLeader');
    expect([tlCmdForceVote.length, name]).toEqual([VOTERS, nameOf(launcher)]);
    // The price is taken at the launch, and losing the vote doesn't bring it back.
    expect(launcher.records.CmdRole.diamond).toBe(diamond - 500);
    // The president is among the voters too and hasn't voted yet, hence the badge.
    expect(head.records.CmdRemind[13]).toMatchObject({ number: 1 });
    // Launching already counted as his own vote in favour.
    await expect(launcher.ask('ForceImpeachLeaderVote', { vote: 2 })).rejects.toThrow('你已经投过票了');
    await world.pass(TEN_MINUTES);
    // The votes are emptied once it is decided, so a late voter reads that it is over and not that
    // he has no vote.
    await expect(head.ask('ForceImpeachLeaderVote', { vote: 2 })).rejects.toThrow('投票已结束');
    await head.ask('TechInfo');
    expect([leader(), head.records.CmdRemind[13]]).toMatchObject([nameOf(head), { number: 0 }]);
    // The wait counts from the launch and outlasts the decision; ten minutes are far from enough.
    await expect(launcher.ask('ForceImpeachLeader')).rejects.toThrow('一天内只能发起一次弹劾');
    world.check();
});

test('a force doesn’t wait for a president who stays away: others order and appoint, and a weaker one takes his place', async () => {
    const { world, head, launcher, leader, nameOf } = await contest('late', 'city');
    const { game } = world;
    // Leaves a post and, a few lines below, a city vacant, so that the test can see when others
    // fill them.
    await head.ask('ForceCancelOfficial', { officerId: Post.chief });
    const { id: cityId } = Object.values(game.state.world.CmdWorldCity).find(
        ({ id, force }) => force === 1 && game.ref.RefMgrcity.getRef('id', id)!.cityType === CityType.depot,
    )!;
    await head.ask('ForceSetCityCastellan', { cityId, roleId: 0 });
    world.join(head);
    const chief = (): unknown => game.change((turn) => holderOf(turn, 1, Post.chief));
    const castellans = (): number => game.state.world.CmdWorldCity[cityId]!.tlCmdWorldCityCastellan.length;
    // Names of those who gave the siege and garrison orders that still run; an order whose time is
    // up doesn't count.
    const orders = (): string[] =>
        Object.values(game.state.world.forces[1]!.CmdWorldCity).flatMap(({ tlCmdWorldCityOrder }) =>
            tlCmdWorldCityOrder.flatMap(({ type, endTime, roleName }) =>
                endTime > game.now && (type === GameOrder.SIEGE || type === GameOrder.GARRISON) ? roleName : [],
            ),
        );
    const deputy = game.change((turn) => holderOf(turn, 1, Post.deputy)!.CmdRole.name);
    // By then there is a new order.
    await world.pass(DAY + 3 * HOUR);
    await launcher.ask('SystemSyncTime');
    // After a day and three hours the deputy gives the orders already, but the post and the city
    // still wait for the president. Another day later both are filled.
    expect([orders(), chief(), castellans()]).toEqual([[deputy], undefined, 0]);
    await world.pass(DAY);
    await launcher.ask('SystemSyncTime');
    expect([orders(), chief(), castellans()]).toEqual([[deputy], expect.anything(), 1]);
    // This launcher is weaker than the president, as in the test before, but by now the president
    // has been away so long that the voters no longer compare the two.
    await launcher.ask('ForceImpeachLeader');
    await world.pass(TEN_MINUTES);
    expect(leader()).toBe(nameOf(launcher));
    const { tlCmdChatContent } = await launcher.ask('ChatGetContent', {
        cmdEnumChatType: CmdEnumChatType.ChatType_System,
        number: 1,
    });
    // The chat carries its text as bytes, so it is decoded before it can be compared.
    const told = new TextDecoder().decode(tlCmdChatContent[0]!.content);
    expect(told).toBe(`弹劾通过，${nameOf(launcher)}成为青禾同盟的总统`);
    world.check();
});

test('a stronger one takes the place of the president, who reads of it when he is back', async () => {
    // The kinds are swapped here: the rival is the stronger one and the president has only just
    // been there, so power alone decides.
    const { world, head, launcher, leader, nameOf } = await contest('city', 'late');
    const { id } = head.records.CmdRole;
    world.join(head);
    await launcher.ask('ForceImpeachLeader');
    await world.pass(TEN_MINUTES);
    expect(leader()).toBe(nameOf(launcher));
    const told = [`${nameOf(launcher)}对你发起了弹劾`, '你不再担任总统'].map((tips) => ({ message: { tips } }));
    // The last two entries, in the order in which they were told: first the launch, then the loss
    // of the office.
    expect(world.game.state.roles[id]!.news.slice(-2)).toMatchObject(told);
});

test('what a president leaves undone though he plays every day, his deputies do; he can change it', async () => {
    const { world, head } = await contest('late', 'city');
    const { state, ref } = world.game;
    const { id: cityId } = Object.values(state.world.CmdWorldCity).find(
        ({ id, force }) => force === 1 && ref.RefMgrcity.getRef('id', id)!.cityType === CityType.depot,
    )!;
    const isGoverned = (): boolean => !!world.game.state.world.CmdWorldCity[cityId]!.tlCmdWorldCityCastellan.length;
    const governed: boolean[] = [];
    await head.ask('ForceSetCityCastellan', { cityId, roleId: 0 });
    // He sends a request every day and so never counts as gone. What is measured is only how long
    // the vacant city waits for him: it is still vacant after the first day and governed after the
    // second.
    for (let day = 0; day < 3; day++) {
        await world.pass(DAY);
        await head.ask('SystemSyncTime');
        governed.push(isGoverned());
    }
    expect(governed).toEqual([false, true, true]);
    // Taking a city away is free of the rule of one appointment a day, so he can undo it at once.
    await head.ask('ForceSetCityCastellan', { cityId, roleId: 0 });
    expect(isGoverned()).toBe(false);
});
