/*
 * Drives a test world through evenings of war by setting its clock, and checks what the timers,
 * the draw of cities and the battles leave behind in state, in chat and in answers to the player.
 * The tests start from one helper, which settles the world, lets a player enter and goes to day 6
 * at a chosen hour. From there they jump to another hour with gm lines, or let time pass where the
 * timers have to run step by step. Some write roles or cities directly to reach a rare situation
 * without playing up to it.
 */
import { expect, test } from 'vitest';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { CmdFormationState } from '#app/generated/netProto/CmdInterface';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { fight } from '../battle/fight';
import { runGm } from '../gm';
import { settle } from '../people/population';
import { fillRanks } from '../player/heroes';
import { TestWorld } from '../testing/TestWorld';
import { landOf } from './land';
import { besiege } from './sieges';
import { conquer } from './worldCities';

const MINUTE = 60_000;

/** A summer day's evening. */
async function evening(time: string) {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const gm = async (line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
        // Time moves on a little after each command, so `hour 19:00` is looked at from just after
        // seven, when what is due then can have run.
        await world.pass(1);
    };
    await gm('serverDay 6');
    await gm(`hour ${time}`);
    const cities = async () => (await player.ask('ForcePlayingCity')).tlCmdForceBuffCity;
    return { world, player, gm, cities };
}

test('on a summer evening each force has a city to fight for, taken and held until ten, whoever plays', async () => {
    const { world, player, gm, cities } = await evening('18:59');
    expect(await cities()).toEqual([]);
    await gm('hour 19:00');
    const drawn = await cities();
    expect(drawn.map(({ force }) => force)).toEqual([1, 2, 3]);
    // Read anew at each call, since the owners change during the evening, while `drawn` keeps the
    // three cities even after the server has cleared its own list.
    const stateOf = () => drawn.map(({ cityId }) => world.game.state.world.CmdWorldCity[cityId]!);
    const saidNow = () =>
        Object.values(world.game.state.world.chat.channels).flatMap((all) => all.map(({ text }) => text));
    expect(stateOf().some(({ state }) => state)).toBe(false);
    await player.ask('WorldMarchList');
    await gm('hour 20:00');
    const begun = saidNow().findLast((text) => text.startsWith('国战开战'));
    for (const { cityId } of drawn) expect(begun).toContain(`攻打[#city${cityId}]`);
    // Everybody sees them come.
    for (const { cityId, force } of drawn) {
        const coming = Object.values(player.records.CmdMarch).filter(
            ({ tlCityId, forceId }) => tlCityId.at(-1) === cityId && forceId === force,
        );
        expect(coming.length).toBeGreaterThan(1);
        // One shared arrival time for the whole party: its marches count as one attack, not as a
        // trickle.
        expect(new Set(coming.map(({ endTime }) => endTime)).size).toBe(1);
    }
    // It is 20:00 now, so this is ten o'clock. The loop goes on for 150 minutes, until 22:30, so
    // that a battle ending too late would still be seen.
    const end = world.game.now + 120 * MINUTE;
    // By battle id: a battle that is met in several minutes counts once, with what was seen of it
    // last.
    const battles = new Map<string, { hasWon: boolean; end: number }>();
    let hasHelp = false;
    for (let minute = 0; minute < 150; minute++) {
        // The timer sends parties out only while somebody is watching, so the player has to keep
        // asking throughout the evening.
        if (minute % 5 === 0) await player.ask('SystemSyncTime');
        await world.pass(MINUTE);
        for (const { cityId } of drawn) {
            const battle = world.game.state.world.liveBattles[cityId];
            if (!battle) continue;
            // Sides and seed are enough to work out the winner, so there is no need to wait until
            // the battle is over.
            const { winner } = fight(world.game.ref, battle.sides, battle.seed);
            battles.set(battle.battleId, { hasWon: winner === BattleFightType.atk, end: battle.ends.at(-1)! });
        }
        // A battle without any end yet counts from its start. Those that are over may still be
        // listed, and their heroes may already fight elsewhere, so they are left out.
        const running = Object.values(world.game.state.world.liveBattles).filter(
            ({ ends, startTime }) => (ends.at(-1) ?? startTime) > world.game.now,
        );
        // Only heroes with a positive role id are people; the same guards may well stand in two
        // battles at once.
        const people = running.flatMap(({ sides }) =>
            sides.flatMap(({ heroes }) =>
                heroes.flatMap((hero) => (hero!.roleId > 0 ? `${hero!.roleName} ${hero!.heroResId}` : [])),
            ),
        );
        const [fighter] = running.flatMap(({ sides }) => sides[0].heroes);
        hasHelp ||= !!fighter?.bonuses.some(
            ({ attribute, value }) => attribute === enumAttribute.harm && value === 250,
        );
        // Nobody fights in two places.
        expect(people.toSorted()).toEqual([...new Set(people)].toSorted());
    }
    const won = [...battles.values()].filter(({ hasWon }) => hasWon).length;
    expect(battles.size).toBeGreaterThan(12);
    // Neither side may win nearly always: of 40 battles, 11 to 29 have to be won by the attackers.
    // Both bounds are compared at once so that a failure shows which one broke, along with the
    // count.
    expect([won > 0.25 * battles.size, won < 0.75 * battles.size], `${won} of ${battles.size}`).toEqual([true, true]);
    expect(Math.max(...[...battles.values()].map((one) => one.end))).toBeLessThanOrEqual(end);
    const told = saidNow().findLast((text) => text.startsWith('国战收兵'));
    for (const { id, force } of stateOf()) {
        expect(told).toContain(`[#city${id}]归${world.game.ref.RefMgrforce.getRef('id', force)!.name}`);
    }
    expect(hasHelp).toBe(true);
    await world.pass(60 * MINUTE);
    expect(await cities()).toEqual([]);
    expect(stateOf().some(({ state }) => state)).toBe(false);
    world.check();
});

test('whoever attacks by himself finds his force behind him', async () => {
    const { world, player, gm, cities } = await evening('19:55');
    const { id: roleId, force } = player.records.CmdRole;
    const cityId = (await cities()).find((one) => one.force === force)!.cityId;
    const { heroesInWorld } = world.game.state.roles[roleId]!;
    const leader = Object.values(heroesInWorld).find(({ formationIndex }) => formationIndex)!.resId;
    world.game.change((turn) => void fillRanks(turn.as(roleId), leader));
    await player.ask('WorldMarch', { heroResIds: [leader], toCityId: cityId });
    await gm('hour 20:00');
    const coming = Object.values(world.game.state.world.CmdMarch).filter(
        ({ tlCityId, forceId }) => tlCityId.at(-1) === cityId && forceId === force,
    );
    expect(coming.some((march) => march.roleId === roleId)).toBe(true);
    // The player's own march is among them, so at least two others must be on their way with him.
    expect(coming.length).toBeGreaterThan(2);
});

test('a battle that a player has begun before ten decides who holds its city', async () => {
    const { world, player, gm, cities } = await evening('19:00');
    const [target] = await cities();
    const cityId = target!.cityId;
    await gm('hour 21:59');
    // Ten seconds are left before ten o'clock, so the battle begun below is still going on when
    // the war ends.
    await world.pass(50_000);
    const { id: roleId, force } = player.records.CmdRole;
    world.game.change((turn) => {
        const [hero] = Object.values(turn.state.roles[roleId]!.heroesInWorld);
        fillRanks(turn.as(roleId), hero!.resId);
        hero!.cityId = cityId;
        besiege(turn, force, [{ roleId, heroId: hero!.resId }], cityId);
    });
    // One entry for each closing message of the last ten minutes: whether it names this city. The
    // first, at ten, leaves it out; a second one follows once its battle is decided.
    const told = () =>
        Object.values(world.game.state.world.chat.channels)
            .flat()
            .filter(({ text, time }) => text.startsWith('国战收兵') && time > world.game.now - 10 * MINUTE)
            .map(({ text }) => text.includes(`[#city${cityId}]`));
    await world.pass(11_000);
    expect(told()).toEqual([false]);
    await world.pass(5 * MINUTE);
    expect(told()).toEqual([false, true]);
});

test.each([false, true])('each force can march to its city; one has lost nearly everything: %s', async (isPoor) => {
    const { world, player, gm, cities } = await evening('18:59');
    const { id: roleId } = player.records.CmdRole;
    if (isPoor) {
        world.game.change((turn) => {
            // Goes through the cities as they were before the turn, since `conquer` changes their
            // owners on the way. Those of force 1 are split by id: 14 goes to force 2, 15 to force
            // 3. This has to happen before seven, when the cities are drawn.
            for (const { id, force } of Object.values(turn.before.world.CmdWorldCity)) {
                if (force === 1 && !MAIN_CITIES.includes(id)) conquer(turn, id, 2 + (id % 2));
            }
        });
    }
    await gm('hour 19:00');
    const drawn = await cities();
    expect(drawn.map(({ force }) => force)).toEqual([1, 2, 3]);
    for (const { force, cityId: targetCityId } of drawn) {
        // The same player stands in for each force in turn, and his first team must be free to
        // march to that force's city.
        world.game.change(({ state }) => void (state.roles[roleId]!.CmdRole.force = force!));
        const { cmdMarchFormation } = await player.ask('WorldMarchFormationList', { targetCityId });
        expect(cmdMarchFormation[0]!.cmdFormationState).toBe(CmdFormationState.await);
    }
});

test('each force can march to its city, also when nobody has played since the day before', async () => {
    const { world, player, gm, cities } = await evening('12:00');
    const { id: roleId } = player.records.CmdRole;
    const away: string[] = [];
    // Eight days, from 10 to 38, each reached by a jump. Failures are collected, so that one run
    // names every day and city out of reach.
    for (let day = 10; day <= 38; day += 4) {
        await gm(`serverDay ${day}`);
        await gm('hour 19:30');
        for (const { force, cityId: targetCityId } of await cities()) {
            world.game.change(({ state }) => void (state.roles[roleId]!.CmdRole.force = force!));
            const { cmdMarchFormation } = await player.ask('WorldMarchFormationList', { targetCityId });
            const { cmdFormationState: state } = cmdMarchFormation[0]!;
            if (state !== CmdFormationState.await) away.push(`day ${day}: ${targetCityId} for force ${force}`);
        }
    }
    expect(away).toEqual([]);
});

test.each([
    ['20:30', 1],
    ['21:30', 0.8],
])('at %s a march takes %d of its time', async (time, share) => {
    const { world, player, gm } = await evening('18:00');
    const { CmdWorldCity } = world.game.state.world;
    const { own } = landOf((id) => CmdWorldCity[id]?.force, 1);
    const targetCityId = [...own][5]!;
    const timeTo = async (): Promise<number> => {
        const { cmdMarchFormation } = await player.ask('WorldMarchFormationList', { targetCityId });
        return cmdMarchFormation[0]!.time;
    };
    const usual = await timeTo();
    await gm(`hour ${time}`);
    // Travel times are compared with some slack: for a share of 0.8 the ratio must lie between
    // 0.77 and 0.86.
    expect((await timeTo()) / usual).toBeGreaterThan(share - 0.03);
    expect((await timeTo()) / usual).toBeLessThan(share + 0.06);
});
