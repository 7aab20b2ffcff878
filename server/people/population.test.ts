/*
 * Checks that the people whom nobody plays reach the same state in one step or in many, keep what
 * they own when the tables grow, and don't hold each other up when one fails. `worldAfter` and
 * `grown` settle a `TestWorld` and move its clock; `people` and `country` reduce the state to
 * plain values that can be compared. Passing time alone leaves these people behind: a player has
 * to join and ask something before they catch up.
 */
import { expect, test, vi } from 'vitest';
import { hourOfServerDay } from '#app/utils/eventRules';
import { rankedBy } from '../force/rankings';
import { invented, isBehind, settle } from './population';
import type { Role } from '../state';
import { TestWorld } from '../testing/TestWorld';

const DAY = 86_400_000;

/** What others see of those whom nobody plays. */
const people = ({ game }: TestWorld): unknown[] =>
    invented(game.state).map((id) => {
        const { CmdRole, CmdHero } = game.state.roles[id]!;
        return [CmdRole.name, CmdRole.force, CmdRole.militaryRank, CmdRole.infactPower, Object.keys(CmdHero)];
    });

/** What they have done with the cities of the world. */
const country = ({ game }: TestWorld): unknown[] => {
    const { world, roles } = game.state;
    // One list for each force. Ended orders are left out, because `command` writes none that is
    // already over: a world visited often may still hold some that a world visited once never had.
    const orders = Object.values(world.forces).map(({ CmdWorldCity }) =>
        Object.entries(CmdWorldCity).flatMap(([id, { tlCmdWorldCityOrder }]) =>
            tlCmdWorldCityOrder.filter(({ endTime }) => endTime > game.now).map((order) => ({ id, ...order })),
        ),
    );
    // The first hero stands for all of them, since `guard` sends a person's heroes to one city
    // unless they are in battle. 0 means at home.
    const places = invented(game.state).map((id) => Object.values(roles[id]!.heroesInWorld)[0]!.cityId);
    return [world.CmdWorldCity, orders, places];
};

/**
 * The numbers are spans one after the other, not moments: 1, 2, 7 ends on the same day as 10. With
 * none, the world is only settled.
 */
async function worldAfter(...days: number[]): Promise<TestWorld> {
    const world = new TestWorld();
    world.game.change(settle);
    for (const count of days) {
        await world.pass(count * DAY);
        // This request makes them live through the span that has just passed, so each span becomes
        // a step of its own.
        await world.join().ask('SystemSyncTime');
    }
    world.check();
    return world;
}

test('those whom nobody plays get on by the clock, however often somebody looks', async () => {
    const [first, later, often] = [await worldAfter(), await worldAfter(10), await worldAfter(1, 2, 7)];
    expect(people(later)).toEqual(people(often));
    // Without this, the comparison above would also hold if nobody ever changed.
    expect(people(later)).not.toEqual(people(first));
    expect(country(later)).toEqual(country(often));
    const [, orders, places] = country(first) as [unknown, unknown[][], number[]];
    expect(orders.every((list) => list.length >= 2)).toBe(true);
    expect(new Set(places).size).toBeGreaterThan(20);
    const forces = invented(first.game.state).map((id) => first.game.state.roles[id]!.CmdRole.force);
    // `settle` deals out forces by seed modulo 3, so 60 people make 20 for each.
    expect([1, 2, 3].map((force) => forces.filter((one) => one === force).length)).toEqual([20, 20, 20]);
});

/** What they have on the first day, when some heroes and buildings weren't made yet, and a month later. */
async function grown(missing: number): Promise<Role[][]> {
    const world = new TestWorld();
    const { RefMgrhero, RefMgrbuilding } = world.game.ref;
    // The argument is evaluated while the spy still passes calls through, so it is the real list
    // without its first `missing` rows.
    const spies = [
        vi.spyOn(RefMgrhero, 'getRefAll').mockReturnValue(RefMgrhero.getRefAll().slice(missing)),
        vi.spyOn(RefMgrbuilding, 'getRefAll').mockReturnValue(RefMgrbuilding.getRefAll().slice(missing)),
    ];
    world.game.change(settle);
    // Restored before time passes: only the first day is lived with the short tables, and later
    // growth plans with the full ones.
    for (const spy of spies) spy.mockRestore();
    const rolesNow = (): Role[] => invented(world.game.state).map((id) => world.game.state.roles[id]!);
    const first = rolesNow();
    await world.pass(30 * DAY);
    await world.join().ask('SystemSyncTime');
    return [first, rolesNow()];
}

test('when heroes and buildings are added to the game, they keep theirs and get no more than they would have', async () => {
    const [first, later] = await grown(3);
    const [, others] = await grown(0);
    const counts = (roles: Role[]) =>
        roles.map((role) => [role.CmdHero, role.CmdBuilding].map((owned) => Object.keys(owned).length));
    // What they kept counts towards their number: who owns 5 heroes and should have 8 gets 3 more,
    // not 8.
    expect(counts(later!)).toEqual(counts(others!));
    for (const [i, { CmdHero, CmdBuilding }] of later!.entries()) {
        expect(Object.keys(CmdHero)).toEqual(expect.arrayContaining(Object.keys(first![i]!.CmdHero)));
        const lots = Object.values(CmdBuilding).map(({ lot }) => lot);
        // New buildings are numbered after the kept ones: with two kept, the next is added with 3.
        // Another order could put two on one lot.
        expect(new Set(lots).size).toBe(lots.length);
    }
});

test('what they have said is the same, however often somebody looked', async () => {
    // Both come to 0.45 days, the second in three steps.
    const [once, often] = [await worldAfter(0.45), await worldAfter(0.1, 0.05, 0.3)];
    expect(once.game.state.world.chat.channels).toEqual(often.game.state.world.chat.channels);
});

test('one of them who fails at something costs the others nothing', async () => {
    const world = await worldAfter();
    const { game } = world;
    const [broken, ...others] = invented(game.state);
    const mute = vi.spyOn(console, 'error').mockImplementation(() => {});
    const powers = () => others.map((id) => game.state.roles[id]!.CmdRole.infactPower);
    const before = powers();
    // `raise` still finds the heroes in `CmdHero`, so it doesn't bring them again, and then throws
    // when it sets `formationIndex` on an entry that is gone.
    game.change(({ state }) => void (state.roles[broken!]!.heroesInWorld = {}));
    const { livedUntil } = game.state.world;
    // Two steps of growth, which are three days each, so that everybody is due to grow.
    await world.pass(6 * DAY);
    await world.join().ask('SystemSyncTime');
    expect(game.faults.length).toBeGreaterThan(0);
    // The clock moves on in spite of the failure, so the same span isn't lived again.
    expect(game.state.world.livedUntil).toBe(livedUntil + 6 * DAY);
    // Lists those whose power stayed as it was: it must be empty.
    expect(powers().filter((power, i) => power === before[i])).toEqual([]);
    mute.mockRestore();
});

test('on the season’s first day none has a higher pass than tasks bring by then, and all go on from there', async () => {
    const world = await worldAfter();
    const best = () => world.game.change((turn) => rankedBy(turn, 'pass')[0]!.value);
    const { startDate, timeZone } = world.game.state;
    // `pass` takes a span, so the present moment is subtracted from the one to be reached.
    await world.pass(hourOfServerDay(1, 23, startDate, timeZone) - world.game.now);
    const first = best();
    expect(first).toBeGreaterThan(5);
    expect(first).toBeLessThan(25);
    await world.pass(DAY);
    expect(best()).toBeGreaterThan(first);
    // With the two days before, this is the thirtieth day at the same hour.
    await world.pass(28 * DAY);
    expect(best()).toBeGreaterThan(50);
    expect(best()).toBeLessThan(80);
});

test('they cost nothing while nobody plays', async () => {
    const world = await worldAfter(2);
    const before = world.game.state.roles;
    await world.pass(30 * DAY);
    const ids = invented(world.game.state);
    // Compares the role objects themselves, not their contents: nobody has joined since, so none
    // may have been replaced.
    expect(ids.every((id) => world.game.state.roles[id] === before[id])).toBe(true);
    // The thirty days are still owed, to be made up once somebody plays.
    expect(isBehind(world.game.state, world.game.now)).toBe(true);
});
