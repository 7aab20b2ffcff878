/*
 * Follows one player's heroes through an expedition, from refused choices to the return and the
 * next day. The steps build on each other: the clock of the test world is moved between them, and
 * the same heroes are tried again in each new state.
 */
import { expect, test } from 'vitest';
import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { onlyHeroes } from '../testing/onlyHeroes';
import { TestWorld } from '../testing/TestWorld';

const HALF_HOUR = 1_800_000;
const DAY = 86_400_000;

test('heroes explore once a day, in pairs for diamonds, and come back with something', async () => {
    const world = new TestWorld();
    const [one, two, three] = [600_001, 600_002, 600_003];
    // He has exactly these heroes, so nobody else can step in.
    const player = await world.enter('city', (turn) => onlyHeroes(turn, one, two, three));
    const { CmdRole, CmdFragment } = player.records;
    const explore = (...tlResId: number[]) => player.ask('HeroExplore', { tlResId });
    await expect(explore()).rejects.toThrow('请选择英雄');
    // One hero can't fill both seats; three heroes, next, are more than there are seats.
    await expect(explore(one, one)).rejects.toThrow('请选择英雄');
    await expect(explore(one, two, three)).rejects.toThrow('请选择英雄');

    const { id } = CmdRole;
    // Puts the first hero into a battle or takes him out of it by setting his state directly,
    // without playing a battle.
    const send = (produceType: number): void =>
        world.game.change(({ state }) => void (state.roles[id]!.heroesInWorld[one]!.produceType = produceType));
    send(IN_BATTLE);
    await expect(explore(one)).rejects.toThrow('战斗状态');
    send(0);
    const before = CmdRole.diamond;
    await explore(one, two);
    // The pair costs 500 diamonds.
    expect(before - CmdRole.diamond).toBe(500);
    // The third hero is free, but a second expedition can't start while one is under way.
    await expect(explore(three)).rejects.toThrow('英雄正在探险');
    await expect(player.ask('HeroExploreComplete')).rejects.toThrow('探险还没结束，再等一会儿');
    const lead = () => player.ask('HeroUpFormation', { resId: one });
    await expect(lead()).rejects.toThrow('英雄出征中');
    await world.pass(HALF_HOUR);
    // He has other things to do, whenever the player looks at what he has found.
    await lead();
    const { cmdHeroExploreInfo } = await player.ask('HeroExploreComplete');
    expect(cmdHeroExploreInfo).toMatchObject({ times: 1, tlCompleteResId: [one, two], tlCmdHeroExplore: [] });
    expect(cmdHeroExploreInfo.eventId).toBeGreaterThan(0);
    // Fragments have the id of their hero plus 100_000.
    expect(CmdFragment[one + 100_000]!.number).toBeGreaterThanOrEqual(5);
    await expect(player.ask('HeroExploreComplete')).rejects.toThrow('没有英雄在探险');
    // He is back, but stays on the list of those who have gone today.
    await expect(explore(one)).rejects.toThrow('他今天已经去过了，换一位');

    await world.pass(DAY);
    // A day later the same hero may go again.
    await explore(one);
    world.check();
});
