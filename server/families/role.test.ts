/*
 * Tests ranks with their privileges, names, and the choice of a force, each in a world of its own.
 * What would take long to reach in play is written straight into the state, by the callback of
 * `world.enter` or by `world.game.change`; the step under test is then asked for as a client
 * would. Refusals are recognised by the text that the player sees, so a change of wording breaks
 * these cases too.
 */
import { expect, test } from 'vitest';
import { enumCondition, enumMilitaryType, roleProperty } from '#app/generated/refGen/RefEnum';
import { addBuilding } from '../player/buildings';
import { count } from '../player/counts';
import { grant } from '../player/goods';
import { bringHero } from '../player/heroes';
import { TestWorld } from '../testing/TestWorld';

test('a rank is reached by its tasks, and its privileges are bought', async () => {
    const world = new TestWorld();
    const player = await world.enter('new', (turn) => grant(turn, [{ resId: roleProperty.gold, number: 100_000 }]));
    await expect(player.ask('RoleActiveMilitary')).rejects.toThrow('先完成这一级的军衔任务');

    // Marks the three tasks of the first rank as done without playing them. The id at the end says
    // whose role the callback gets.
    world.game.change(({ role }) => role.doneTasks.push(1_204_101, 1_204_102, 1_204_103), player.records.CmdRole.id);
    const { tlCmdGoods } = await player.ask('RoleActiveMilitary');
    expect(tlCmdGoods).toContainEqual({ id: roleProperty.diamond, number: '50' });
    expect(player.records.CmdRole.militaryRank).toBe(2);
    // The tasks just used count for the first rank only; the second has its own.
    await expect(player.ask('RoleActiveMilitary')).rejects.toThrow('先完成这一级的军衔任务');

    const { tlPrivilege } = await player.ask('TaskMilitaryInfo', { military: 2 });
    // Privilege 1 is there although nobody bought it; the others have to be unlocked.
    expect(tlPrivilege).toEqual([1]);
    expect(await player.ask('RoleActiveMilitaryPrivilege', { id: 2 })).toEqual({ tlPrivilege: [1, 2] });
    // Privilege 2 took 20,000 of the 100,000 granted.
    expect(player.records.CmdRole.gold).toBe('80000');
    await expect(player.ask('RoleActiveMilitaryPrivilege', { id: 2 })).rejects.toThrow('该特权已解锁');
    await expect(player.ask('RoleActiveMilitaryPrivilege', { id: 8 })).rejects.toThrow('未激活该军衔');
    // Id 8 above fails for its rank, but 7 gets as far as its price, so its rank is reached and
    // only the 80,000 left fall short.
    await expect(player.ask('RoleActiveMilitaryPrivilege', { id: 7 })).rejects.toThrow('钞票不足');
    await expect(player.ask('RoleAutoProduce', { autoProduce: 1 })).rejects.toThrow('激活军衔特权');
    world.check();
});

/** What once led on from each rank: the level of nine buildings and of eight heroes, the line, relics, sieges and merit. */
const ONCE = [
    [25, 10, 10, 0, 0, 0],
    [90, 18, 30, 0, 0, 0],
    [280, 18, 80, 0, 1, 0],
    [370, 28, 80, 0, 1, 3000],
    [420, 28, 80, 4, 20, 3000],
    [500, 45, 80, 4, 20, 30_000],
    [580, 45, 80, 10, 100, 30_000],
    [660, 80, 80, 10, 100, 200_000],
    [750, 80, 500, 10, 100, 1_000_000],
    [860, 120, 500, 10, 100, 3_000_000],
] as const;

// Each row becomes one case, with the rank taken from its position: the first row belongs to rank
// 1, the last to rank 10.
test.each(ONCE.map((figures, i) => [i + 1, ...figures] as const))(
    'whoever has stored rank %i keeps it with its privileges, and what led on from there still does',
    async (rank, level, heroLevel, section, stages, battles, merit) => {
        const world = new TestWorld();
        const { ref } = world.game;
        // All privileges up to this rank, as somebody would have who had bought every one;
        // `flatMap` drops the rows that give an empty array.
        const privileges = ref.RefMgrmilitaryPrivilege.getRefAll().flatMap((row) =>
            row.military <= rank ? row.id : [],
        );
        const player = await world.enter('new', (turn) => {
            const { role } = turn;
            Object.assign(role, { privileges });
            role.CmdRole.militaryRank = rank;
            // Takes the first nine buildings that have a building time, and gives each of them the
            // row's level.
            for (const { resId } of ref.RefMgrbuilding.getRefAll()
                .filter(({ time }) => time)
                .slice(0, 9)) {
                addBuilding(turn, resId).level = level;
            }
            for (const { resId } of ref.RefMgrhero.getRefAll()
                .filter(({ ignore }) => !ignore)
                .slice(0, 8)) {
                // Must come before the level is set, since the hero's record is there only once
                // the hero has been brought.
                bringHero(turn, resId);
                role.CmdHero[resId]!.level = heroLevel;
            }
            role.line.sectionId = section;
            // Stages count from 1, so a row with 0 stages writes no stars.
            for (let stage = 1; stage <= stages; stage++) role.relic.stars[stage] = 5;
            count(turn, enumCondition.cityBattles, battles);
            grant(turn, [{ resId: roleProperty.achievement, number: merit }]);
        });
        // No task is marked as done here, so the figures stored above must be enough by
        // themselves. A refusal would throw and fail the case.
        await player.ask('RoleActiveMilitary');
        const { tlPrivilege } = await player.ask('TaskMilitaryInfo', { military: rank });
        // The rank rises by exactly one, and the privileges are the stored ones in the same order,
        // with none lost or added.
        expect([player.records.CmdRole.militaryRank, tlPrivilege]).toEqual([rank + 1, privileges]);
    },
);

test('names are one for each player, and a new one has its price', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const other = await world.enter('city');
    const { name } = await player.ask('RoleRandomName', { gender: 2 });
    // The spaces around the name are not kept: the record below must hold the bare name.
    await player.ask('RoleChangeName', { name: ` ${name} ` });
    expect(player.records.CmdRole).toMatchObject({ name, diamond: 800 });
    // One's own present name gets another answer than a name that somebody else has.
    await expect(player.ask('RoleChangeName', { name })).rejects.toThrow('请输入新的名字');
    await expect(other.ask('RoleChangeName', { name })).rejects.toThrow('这个名字已有人用，换一个吧');
    // Thirteen characters, one more than allowed.
    await expect(other.ask('RoleChangeName', { name: '一二三四五六七八九十一二三' })).rejects.toThrow(
        '名字不能超过12个字',
    );
    // Four spellings that look like the taken name: decomposed, with a zero-width space, with a
    // direction mark, and with an invisible filler letter. Either refusal will do, because a name
    // with nothing to decompose stays the same string and is refused as taken.
    for (const same of [name.normalize('NFD'), `${name}\u200b`, `\u202e${name}`, `${name}\u3164`]) {
        await expect(other.ask('RoleChangeName', { name: same })).rejects.toThrow(/已有人用|看不见/);
    }
    expect(await other.ask('RoleInfo', { roleId: player.records.CmdRole.id })).toMatchObject({ roleName: name });
    await expect(other.ask('RoleInfo', { roleId: 5 })).rejects.toThrow('没有找到该玩家');
    await expect(other.ask('RoleChangeAvatar', { avatar: '600006' })).rejects.toThrow('它已经不在了，请重新打开界面');
    world.check();
});

test('new players are asked to join the smallest force, and rewarded when they do', async () => {
    const world = new TestWorld();
    // One member makes force 1 the larger, so force 2 is the one to be suggested. `void` keeps the
    // callback from returning the assigned value.
    await world.enter('new', ({ role }) => void (role.CmdRole.force = 1));
    const diamonds = async (force: number) => {
        const player = world.join();
        // Registering makes the player and entering brings the records, so the diamonds can be
        // read only after both.
        await player.ask('RoleRegister', { ...(await world.account()), name: `新兵${force}`, force, sex: 1 });
        await player.ask('RoleEnter');
        return player.records.CmdRole.diamond;
    };
    expect(await world.join().ask('ForceList')).toEqual({ forceId: 2 });
    // The left side is awaited first, so this player joins force 2 while it is still the smaller.
    // The one who joins force 1 afterwards gets 200 diamonds less.
    expect((await diamonds(2)) - (await diamonds(1))).toBe(200);
    world.check();
});

test('a privilege of a later season waits for it', async () => {
    const world = new TestWorld();
    let id = 0;
    const player = await world.enter('city', ({ role, ref }) => {
        const secondGenerals = ({ type }: { type: number }): boolean => type === enumMilitaryType.add_heroSecond;
        // Finds the privilege by its effect and not by a fixed id, so the case outlasts a
        // renumbering. The outer parentheses are needed for an assignment that begins with a
        // brace.
        ({ id } = ref.RefMgrmilitaryPrivilege.getRefAll().find(({ effect }) => effect.some(secondGenerals))!);
        // A rank high enough that the refusal below comes from the season and not from the rank.
        Object.assign(role.CmdRole, { militaryRank: 9 });
    });
    const unlock = () => player.ask('RoleActiveMilitaryPrivilege', { id });
    await expect(unlock()).rejects.toThrow('该特权在以后的赛季开放');
    world.game.change(({ state }) => void (state.season = 2));
    // The same request now fails on its price instead, which shows that the season no longer holds
    // it back.
    await expect(unlock()).rejects.toThrow('钞票不足');
});
