/*
 * Follows rallies from the first hero to the box, through requests and the passing of time.
 * Joining starts a clock; a full team or the end of that clock leads to a fight or a break-up, and
 * either way the next round gets a new id. Tests that call settle have other people to fill the
 * places, while the last two go without and so show what a player's own heroes achieve.
 */
import { expect, test } from 'vitest';
import { runGm } from '../gm';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';
import type { Turn } from '../Turn';

const [FIRST, SECOND] = [610_001, 620_011];
const MINUTE = 60_000;

test('a rally gathers others, fights, and leaves a box that opens after hours', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter('city');
    const { cmdBandit } = await player.ask('BanditTeam', { level: 1 });
    expect(cmdBandit).toMatchObject({ endTime: 0, state: false, tlCmdBanditHero: [] });
    // An id is 100 times the round plus the level, so 2 means level 2 in round 0, which is closed
    // until level 1 is won.
    await expect(player.ask('BanditJoin', { id: 2, heroId: [FIRST] })).rejects.toThrow('先挑战前一级');
    const join = { id: cmdBandit.id, heroId: [FIRST, SECOND] };
    await player.ask('BanditJoin', join);
    // The heroes are counted before duplicates are looked for, so it is 2 + 2 heroes over the
    // player's limit that refuses this, not their being in the rally already.
    await expect(player.ask('BanditJoin', join)).rejects.toThrow('超出上阵个数');
    await player.ask('BanditHeroCacel', { ...join, heroId: [SECOND] });
    await player.ask('BanditJoin', { ...join, heroId: [SECOND] });
    // The last place is taken within two minutes.
    await world.pass(2 * MINUTE);
    // 101 is round 1 at level 1: the first rally has filled up, fought and made room within the
    // two minutes.
    expect((await player.ask('BanditTeam', { level: 1 })).cmdBandit.id).toBe(101);

    const { tlCmdBanditReward, currentLevel } = await player.ask('BanditInfo');
    expect([currentLevel, tlCmdBanditReward]).toMatchObject([1, [{ order: 1, level: 1, one: false }]]);
    await expect(player.ask('BanditTakeReward', { order: 1 })).rejects.toThrow('宝箱还没到打开的时间');
    await world.pass(180 * MINUTE);
    await player.ask('SystemSyncTime');
    expect(player.records.CmdRemind[12]).toMatchObject({ number: 1 });
    const { tlCmdGoods } = await player.ask('BanditTakeReward', { order: 1 });
    expect(tlCmdGoods).not.toEqual([]);
    // takeBox removes the box from the role, so the same order no longer finds one.
    await expect(player.ask('BanditTakeReward', { order: 1 })).rejects.toThrow('它已经不在了，请重新打开界面');
    world.check();
});

test('members who play find places in a rally for five minutes, and those who fill it are shown as there', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const [one, other] = [await world.enter('city'), await world.enter('city')];
    const comers = async () => (await one.ask('BanditTeam', { level: 1 })).cmdBandit.tlCmdBanditHero;
    await one.ask('BanditJoin', { id: 1, heroId: [FIRST, SECOND] });
    await world.pass(4 * MINUTE);
    const there = await comers();
    // The 8 include the player's own two heroes. Two places are still free, which the other
    // player's heroes take below; that makes the team full, and the battle exists at once, without
    // waiting for the clock.
    expect(there.length).toBe(8);
    const { tlCmdRankPower } = await one.ask('ForceMemberList', { page: 1, size: 50, type: 1 });
    for (const { roleId } of there) {
        // loginOutTime is 0 for a present player, and for somebody with a script while his visit
        // lasts or his lastSeen still lies ahead.
        expect(tlCmdRankPower.find((row) => row.roleId === roleId)!.loginOutTime).toBe(0);
    }
    await other.ask('BanditJoin', { id: 1, heroId: [FIRST, SECOND] });
    expect((await other.ask('BattleBandit', { id: 1 })).tlCmdBattleWrap.length).toBeGreaterThan(0);

    await world.pass(MINUTE);
    await one.ask('BanditJoin', { id: 101, heroId: [FIRST, SECOND] });
    await world.pass(4 * MINUTE);
    expect((await comers()).length).toBe(8);
    // Six minutes after the second rally began, the five of courtesy are over and others have
    // taken the free places, so round 2 shows as 201.
    await world.pass(2 * MINUTE);
    expect((await one.ask('BanditTeam', { level: 1 })).cmdBandit.id).toBe(201);
    world.check();
});

test('whoever looks finds a rally that he may join, however far the others are, and after however many days', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const inThird = (rallyLevel: number) => (turn: Turn) => {
        Object.assign(turn.role, { rallyLevel });
        turn.role.CmdRole.force = 3;
    };
    const novice = await world.enter('city', inThird(0));
    const veteran = await world.enter('late', inThird(11));
    for (const list of ['TechInfo', 'WorldMarchList'] as const) await veteran.ask(list);
    for (const days of [0, 8, 8]) {
        world.game.change((turn) => runGm(turn, `skip ${days * 86_400}`));
        for (let i = 0; i < 20; i++) {
            await novice.ask('BanditInfo');
            // callForRally waits less than eight seconds, so a minute leaves ample time for the
            // next rally to begin between the two looks.
            await world.pass(MINUTE);
            const { tlCmdBandit } = await novice.ask('BanditInfo');
            expect(tlCmdBandit.map(({ level }) => level)).toEqual([1]);
        }
    }
    world.check();
});

test('two heroes of one player fight alone, can be watched, and he reads of it when he is back', async () => {
    const world = new TestWorld();
    const player = await world.enter('late');
    const { id: roleId } = player.records.CmdRole;
    await player.ask('BanditJoin', { id: 1, heroId: [FIRST, SECOND] });
    expect((await player.ask('BattleBandit', { id: 1 })).tlCmdBattleWrap).toEqual([]);
    await world.pass(10 * MINUTE);
    expect((await player.ask('BattleBandit', { id: 1 })).tlCmdBattleWrap.length).toBeGreaterThan(11);
    // Round 0 lasts until rallyEnds, so id 1 still names this rally and withdraw gets as far as
    // refusing because of the battle.
    await expect(player.ask('BanditHeroCacel', { id: 1, heroId: [FIRST] })).rejects.toThrow('战斗已经开始');
    world.join(player);
    await world.pass(MINUTE);
    const { news, rallyBoxes } = world.game.state.roles[roleId]!;
    // pay goes through distinct players, so two heroes of one role bring one message and one box,
    // and the box is marked as won alone.
    expect([news, rallyBoxes]).toMatchObject([
        [{ message: { tips: '击退了1级活死人，获得一个宝箱' } }],
        [{ one: true }],
    ]);
    world.check();
});

test('one hero alone goes home again', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    await player.ask('BanditJoin', { id: 1, heroId: [FIRST] });
    await world.pass(10 * MINUTE);
    const { cmdBandit } = await player.ask('BanditTeam', { level: 1 });
    // One hero is fewer than minStartTeam, so rallySetsOut puts an empty rally of round 1 in place
    // of this one, and the old id 1 no longer matches.
    expect(cmdBandit).toMatchObject({ id: 101, endTime: 0, tlCmdBanditHero: [] });
    await expect(player.ask('BanditJoin', { id: 1, heroId: [FIRST] })).rejects.toThrow('集结队伍不存在');
    world.check();
});
