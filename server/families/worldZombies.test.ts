/*
 * Plays the clearing of zombies from cities through real requests against a TestWorld. Each test
 * begins with start(), which finds a stronghold, has the force take it by a GM command and puts
 * the hero there. After that a test sets soldiers or the clock, asks for a fight, and reads the
 * outcome from the player's records and the world's state.
 */
import { expect, test } from 'vitest';
import { CityType, NOBODY, Take } from '#app/game/model/world/cityRules';
import { runGm } from '../gm';
import { TestWorld } from '../testing/TestWorld';

const HERO = 610_001;

/** A stronghold that the player's force has just taken, with one of his heroes in it. */
async function start() {
    const world = new TestWorld();
    const player = await world.enter();
    const { id: roleId } = player.records.CmdRole;
    const cityId = world.game.ref.RefMgrcity.getRefAll().find(
        ({ cityType, force, minHeroLevel }) =>
            cityType === CityType.stronghold && force === NOBODY && minHeroLevel <= 25,
    )!.id;
    // Looked up anew at each call, so that a test sees the hero as he is after the latest request
    // and not as he was when start() ended.
    const place = () => world.game.state.roles[roleId]!.heroesInWorld[HERO]!;
    const put = (changes: Partial<ReturnType<typeof place>>): void => {
        world.game.change(({ state }) => void Object.assign(state.roles[roleId]!.heroesInWorld[HERO]!, changes));
    };
    const clear = () => player.ask('WorldOccupyNpc', { cityId, heroResId: HERO });
    // While the city is still nobody's, the request stops at the owner. After the GM command it
    // gets as far as the hero's place, which is checked after the zombies, so the second refusal
    // also shows that there are some to clear.
    await expect(clear()).rejects.toThrow('这座城不属于本阵营，拿下它再来');
    world.game.change((turn) => runGm(turn, `take ${cityId} 1`), roleId);
    await expect(clear()).rejects.toThrow('英雄不在该城池');
    put({ cityId });
    return { world, player, cityId, place, put, clear };
}

test('a hero clears a city, at the price of soldiers, and its reward can be had once', async () => {
    const { world, player, cityId, place, clear } = await start();
    // These numbers are taken out before the fight, because place() afterwards gives what is left.
    const { firstSoldierNumber, secondSoldierNumber } = place();
    const { tlCmdBattleWrap } = await clear();
    expect(tlCmdBattleWrap.length).toBeGreaterThan(0);
    expect(player.records.CmdWorldCity[cityId]!.take).toBe(Take.ready);
    expect(place().cityId).toBe(cityId);
    const left = place().firstSoldierNumber + place().secondSoldierNumber;
    expect(left).toBeGreaterThan(0);
    expect(left).toBeLessThan(firstSoldierNumber + secondSoldierNumber);
    // Asked twice on purpose: neither a reward that waits nor one already fetched lets the same
    // player fight here again.
    await expect(clear()).rejects.toThrow('该城池没有丧尸');
    await player.ask('CityTakeOccupyReward', { cityId });
    await expect(clear()).rejects.toThrow('该城池没有丧尸');
    world.check();
});

test('who is beaten goes home, and the zombies stay', async () => {
    const { world, player, cityId, place, put, clear } = await start();
    // Three soldiers are enough to be let into the fight and too few to win it. With none in
    // either row the request would be refused before any battle.
    put({ firstSoldierNumber: 3, secondSoldierNumber: 0 });
    await clear();
    expect(player.records.CmdWorldCity[cityId]!.take).toBe(Take.notYet);
    // A cityId of 0 means that the hero is at home.
    expect(place()).toMatchObject({ cityId: 0, firstSoldierNumber: 0 });
    await expect(player.ask('CityTakeOccupyReward', { cityId })).rejects.toThrow('暂无');
    world.check();
});

test('zombies besiege cities at noon from the second day on, and the guards beat whom nobody else fights', async () => {
    const { world, player, place, put } = await start();
    const { id: roleId } = player.records.CmdRole;
    const gm = (line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line), roleId);
        return world.pass(0);
    };
    const besieged = async () => {
        const { tlCmdWorldZombieInfo } = await player.ask('WorldZombieCityList');
        return tlCmdWorldZombieInfo.flatMap(({ tlCmdWorldZombieCity }) => tlCmdWorldZombieCity);
    };
    expect(await besieged()).toEqual([]);
    await gm('serverDay 2');
    await gm('hour 10:59');
    expect(await besieged()).toEqual([]);
    await gm('hour 11:30');
    const { CmdWorldCity } = player.records;
    // The city must have its occupation reward behind it. Then no zombies are left inside for this
    // player, and whatever he can fight there has come from outside.
    const { cityId } = (await besieged()).find(({ cityId: id }) => {
        return CmdWorldCity[id]!.force === 1 && CmdWorldCity[id]!.take === Take.taken;
    })!;
    put({ cityId });
    const fight = () => player.ask('WorldOccupyNpc', { cityId, heroResId: HERO });
    // At half past eleven the siege is already listed, but there is nobody to fight yet; a minute
    // after noon the same request succeeds.
    await expect(fight()).rejects.toThrow('该城池没有丧尸');
    await gm('hour 12:01');
    const { tlCmdBattleWrap } = await fight();
    expect(tlCmdBattleWrap.at(-1)!.cmdBattleField.tlCmdGoods).toHaveLength(2);
    expect(place().cityId).toBe(cityId);

    // Counted after the hero's own fight, so the drop until five past one isn't his doing.
    const atNoon = (await besieged()).length;
    await gm('hour 13:05');
    const later = (await besieged()).length;
    expect(later).toBeGreaterThan(0);
    expect(later).toBeLessThan(atNoon);
    await gm('hour 14:01');
    expect(await besieged()).toEqual([]);
    await gm('hour 18:01');
    // every() is also true of an empty list, so the next line has to ask that there are sieges at
    // all.
    expect((await besieged()).every(({ type }) => type === 2)).toBe(true);
    expect((await besieged()).length).toBeGreaterThan(0);
    world.check();
});
