/*
 * Plays short stories in a whole game world and checks what they do to a player's heroes and their
 * power. `enter` brings in a player whom its callback prepares, `game.change` runs a turn, and
 * `pass` lets time go by. What a change did is read from the player's `records` only after `pass`,
 * also when no time is to go by; the stored-world test reads the game's state directly instead.
 */
import { expect, test } from 'vitest';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { fighterOf } from '../battle/fighterOf';
import { Store } from '../Store';
import { grant } from './goods';
import { onlyHeroes } from '../testing/onlyHeroes';
import { TestWorld } from '../testing/TestWorld';
import { conquer } from '../world/worldCities';

const [BRIDGE, NIGHT, LEGEND] = [610_001, 620_011, 640_001];
const DAY = 86_400_000;

// A hero given twice to a player who has him is 2 times the fragments that make one: 80 here, so
// 40 each. One who is new and given once leaves nothing over for fragments.
test('a hero joins whole, and comes as fragments when he is there already', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => onlyHeroes(turn, BRIDGE));
    const { CmdHero, CmdRole } = player.records;
    const got = world.game.change((turn) => {
        return grant(turn, [
            { resId: BRIDGE, number: 2 },
            { resId: NIGHT, number: 1 },
        ]);
    }, CmdRole.id);
    await world.pass(0);
    expect(got).toEqual([
        { id: BRIDGE + 100_000, number: '80' },
        { id: NIGHT, number: '1' },
    ]);
    expect(CmdHero[NIGHT]!.tlCmdHeroSkillType.map((one) => one.tlCmdHeroSkillInfo.length)).toEqual([4, 6, 6, 3, 1]);
    expect(player.heard).toContain('CmdHeroWorldBroMsg');
    // Power is kept as decimal text, hence `Number`. The sum fits because these two are the only
    // heroes the player has.
    expect(CmdRole.infactPower).toBe(
        String(Number(CmdHero[BRIDGE]!.infactPower) + Number(CmdHero[NIGHT]!.infactPower)),
    );
    world.check();
});

test('what raises all heroes shows in every one of them at once, and ends with its time', async () => {
    const world = new TestWorld();
    const title = 1_300_001;
    const player = await world.enter('city', (turn) => {
        onlyHeroes(turn, BRIDGE);
        grant(turn, [{ resId: title, number: 1 }]);
    });
    const { CmdHero, CmdRole, CmdTitle } = player.records;
    const power = (): number => Number(CmdHero[BRIDGE]!.infactPower);
    const alone = power();
    world.game.change((turn) => {
        grant(turn, [{ resId: LEGEND, number: 1 }]);
        // Hero and title point at each other, so both ends are set here, and both are looked at
        // when the time is up.
        turn.role.CmdHero[BRIDGE]!.titleId = title;
        turn.role.CmdTitle[title]!.heroId = BRIDGE;
    }, CmdRole.id);
    await world.pass(0);
    const together = power();
    expect(together).toBeGreaterThan(alone);

    await world.pass(30 * DAY);
    expect([CmdHero[BRIDGE]!.titleId, CmdTitle[title]]).toEqual([0, undefined]);
    expect(power()).toBeLessThan(together);
    // Only the title's share is gone by now: the legend stays and still raises the others.
    expect(power()).toBeGreaterThan(alone);
    world.check();
});

test('a hero enters a fight with the soldiers that he has', async () => {
    const world = new TestWorld();
    const { records } = await world.enter('city', (turn) => {
        onlyHeroes(turn, BRIDGE);
        turn.role.heroesInWorld[BRIDGE]!.firstSoldierNumber = 120;
    });
    const role = world.game.state.roles[records.CmdRole.id]!;
    const [front, rear] = records.CmdHero[BRIDGE]!.cmdHeroSoldierInfo;
    const now = fighterOf(role, BRIDGE, world.game);
    expect(now.rows.map(({ life }) => life)).toEqual([120, 0]);
    // With `true` the 120 no longer count, and both rows are as full as `armyNumber` allows.
    const full = fighterOf(role, BRIDGE, world.game, true);
    expect(full.rows.map(({ life }) => life)).toEqual([front!.armyNumber, rear!.armyNumber]);
    expect(full.rows[0]).toMatchObject({ resId: 500_001, attack: front!.attack, skills: [810_301] });
});

test('a city with a bonus makes all heroes of the force that holds it stronger', async () => {
    const world = new TestWorld();
    const { records } = await world.enter('city');
    const power = (): number => Number(records.CmdRole.infactPower);
    const { id, cityAdd } = world.game.ref.RefMgrcity.getRefAll().find(
        (city) => enumAttribute.attackRate in city.cityAdd,
    )!;
    const [before, attack] = [power(), records.CmdHero[BRIDGE]!.cmdHeroSoldierInfo[0]!.attack];
    const take = async (force: number): Promise<void> => {
        world.game.change((turn) => conquer(turn, id, force));
        await world.pass(0);
    };
    await take(1);
    expect(power()).toBeGreaterThan(before);
    const gain = records.CmdHero[BRIDGE]!.cmdHeroSoldierInfo[0]!.attack / attack - 1;
    expect(gain).toBeGreaterThan(0.01);
    // The rate counts in thousandths: a value of 50 would allow a gain of up to 0.051, margin
    // included.
    expect(gain).toBeLessThanOrEqual(cityAdd[enumAttribute.attackRate]! / 1000 + 0.001);
    await take(2);
    // Exactly equal, since figures are reckoned anew from all means, not by taking the bonus off
    // again.
    expect(power()).toBe(before);
    world.check();
});

test('heroes of a stored world are valued anew when it starts', async () => {
    const store = Store.inMemory(0);
    const world = new TestWorld(0, store);
    const player = await world.enter('city', (turn) => onlyHeroes(turn, BRIDGE));
    const { CmdHero, CmdRole } = player.records;
    const { infactPower } = CmdHero[BRIDGE]!;
    const stored = () => world.game.state.roles[CmdRole.id]!;
    // The next check makes sure that the false figure outlasts this change; otherwise `begin`
    // would have nothing to put right.
    world.game.change(({ state }) => {
        state.roles[CmdRole.id]!.CmdHero[BRIDGE]!.infactPower = '1';
    });
    expect(stored().CmdHero[BRIDGE]!.infactPower).toBe('1');
    world.game.begin(store);
    expect([stored().CmdHero[BRIDGE]!.infactPower, stored().CmdRole.infactPower]).toEqual([infactPower, infactPower]);
});
