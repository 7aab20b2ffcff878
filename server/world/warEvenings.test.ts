import { expect, test } from 'vitest';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { runGm } from '../gm';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';

const MINUTE = 60_000;
const LINES = ['line12', 'line23', 'line13'] as const;

/** A summer day's evening. */
async function evening(time: string) {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const gm = async (line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
        await world.pass(1);
    };
    await gm('serverDay 6');
    await gm(`hour ${time}`);
    const cities = async () => (await player.ask('ForcePlayingCity')).tlCmdForceBuffCity;
    return { world, player, gm, cities };
}

test('on a summer evening each force gets a city of its borders, and the people whom nobody plays fight for them', async () => {
    const { world, player, gm, cities } = await evening('18:59');
    expect(await cities()).toEqual([]);
    await gm('hour 19:00');
    const drawn = await cities();
    expect(drawn.map(({ force }) => force)).toEqual([1, 2, 3]);
    LINES.forEach((key, i) => {
        expect(world.game.ref.RefMgrplayingConfig.getRef('key', key).value).toContain(drawn[i]!.cityId);
    });
    const stateOf = () => drawn.map(({ cityId }) => world.game.state.world.CmdWorldCity[cityId]!);
    expect(stateOf().some(({ state }) => state)).toBe(false);
    // Those who walk about on the map come, too.
    await player.ask('WorldMarchList');
    await gm('hour 20:00');
    expect(stateOf().every(({ state }) => state)).toBe(true);
    const attackers = drawn.map(({ cityId }) => world.game.state.world.liveBattles[cityId]!.sides[0].heroes.length);
    expect(attackers).toEqual([6, 6, 6]);
    await player.ask('SystemSyncTime');
    for (let minute = 0; minute < 61; minute++) {
        await world.pass(MINUTE);
        const running = Object.values(world.game.state.world.liveBattles).filter(
            ({ ends, startTime }) => (ends.at(-1) ?? startTime) > world.game.now,
        );
        const people = running.flatMap(({ sides }) =>
            sides.flatMap(({ heroes }) =>
                heroes.flatMap((hero) => (hero!.roleId > 0 ? `${hero!.roleName} ${hero!.heroResId}` : [])),
            ),
        );
        // Nobody fights in two places.
        expect(people.toSorted()).toEqual([...new Set(people)].toSorted());
    }
    const battles = drawn.map(({ cityId }) => world.game.state.world.liveBattles[cityId]!);
    const fighters = battles
        .filter(({ startTime }) => startTime > world.game.now - 2 * MINUTE)
        .flatMap(({ sides }) => sides[0].heroes);
    expect(fighters.length).toBeGreaterThan(0);
    for (const fighter of fighters)
        expect(fighter!.bonuses).toContainEqual({ attribute: enumAttribute.harm, value: 250 });
    await world.pass(58 * MINUTE);
    expect(await cities()).toEqual(drawn);
    expect(stateOf().some(({ occupyTime = 0 }) => occupyTime > world.game.now - 119 * MINUTE)).toBe(true);
    await world.pass(60 * MINUTE);
    expect(await cities()).toEqual([]);
    expect(stateOf().some(({ state }) => state)).toBe(false);
    world.check();
});

test.each([
    ['20:30', 1],
    ['21:30', 0.8],
])('at %s a march takes %d of its time', async (time, share) => {
    const { world, player, gm } = await evening('18:00');
    const { value: goals } = world.game.ref.RefMgrplayingConfig.getRef('key', 'line12');
    const targetCityId = goals.find((id) => world.game.state.world.CmdWorldCity[id]!.force === 1)!;
    const timeTo = async (): Promise<number> => {
        const { cmdMarchFormation } = await player.ask('WorldMarchFormationList', { targetCityId });
        return cmdMarchFormation[0]!.time;
    };
    const usual = await timeTo();
    await gm(`hour ${time}`);
    expect((await timeTo()) / usual).toBeGreaterThan(share - 0.03);
    expect((await timeTo()) / usual).toBeLessThan(share + 0.06);
});
