/*
 * Sends heroes across the shared map and follows them through marches, sieges, retreats and
 * building. Players act by requests as a client would, while world.game.change sets up situations
 * directly in the server's state, such as weak troops or a fallen city. Time moves only when a
 * test passes it, so a battle has to be caught by small steps and its outcome by a long one.
 * Results are read from two sides: the player's records show what he was told, the game's state
 * what is really so.
 */
import { expect, test } from 'vitest';
import { CityType, MAIN_CITIES, NOBODY } from '#app/game/model/world/cityRules';
import { shortestWay } from '#app/game/model/world/roadRules';
import { enumAttribute, roleProperty } from '#app/generated/refGen/RefEnum';
import type { CmdMarch, CmdWorldCity } from '#protobuf/messages';
import { leaveLiveBattle } from '../battle/liveBattles';
import { geography } from './geography';
import { grant, spend } from '../player/goods';
import { settle } from '../people/population';
import { besiege } from './sieges';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';
import type { Turn } from '../Turn';

const [FIRST, SECOND] = [610_001, 620_011];
/** Speeds up whatever takes time. */
const MINUTES_5 = 211001;
/**
 * The main city of force 1, since the list begins with the first force.
 */
const HOME = MAIN_CITIES[0]!;
const MINUTE = 60_000;
const DAY = 1440 * MINUTE;

const cityOf = ({ game }: TestWorld, id: number): CmdWorldCity => game.state.world.CmdWorldCity[id]!;
/**
 * Marches are keyed by hero and player together. The entry vanishes when the march is over, which
 * the loops below use to wait for an arrival.
 */
const marchOf = ({ records }: Player, hero: number): CmdMarch | undefined =>
    records.CmdMarch[`${hero},${records.CmdRole.id}`];
/**
 * Read from the server's state, not from what the player was told, so it also works while he is
 * away. A cityId of 0 means that the hero is at home.
 */
const placeOf = ({ game }: TestWorld, { records }: Player, hero: number) =>
    game.state.roles[records.CmdRole.id]!.heroesInWorld[hero]!;

/** A free stronghold with one army at the border, and the way there. */
function target(world: TestWorld): number[] {
    const { ref, state } = world.game;
    const owner = (id: number): number => state.world.CmdWorldCity[id]!.force;
    const rows = ref.RefMgrcity.getRefAll().filter(
        ({ id, cityType, minHeroLevel }) => owner(id) === NOBODY && cityType === 7 && minHeroLevel <= 25,
    );
    const ways = rows.flatMap(({ id }) => {
        // The condition concerns the cities passed through, not the last one: the goal belongs to
        // nobody and a way to it is found all the same.
        const way = shortestWay(geography().roads, HOME, id, (city) => owner(city) === 1);
        return way ? [way] : [];
    });
    // The shortest way keeps the marches brief. It includes both ends, so the first entry is the
    // main city and the last the goal.
    return ways.toSorted((a, b) => a.length - b.length)[0]!;
}

/** Three cities from the main one, all of them own. */
function ownWay({ game }: TestWorld): number[] {
    const { CmdWorldCity } = game.state.world;
    const isOwn = (id: number): boolean => CmdWorldCity[id]?.force === 1;
    const ways = Object.values(CmdWorldCity).map(({ id }) => shortestWay(geography().roads, HOME, id, isOwn));
    // Four entries are the main city and three steps. The last city is checked here as well,
    // because shortestWay doesn't ask the condition of it.
    return ways.find((way) => way?.length === 4 && way.every(isOwn))!;
}

/**
 * Changes the owner alone, without a battle; heroes who stand there or are on their way stay as
 * they are.
 */
const fall = ({ game }: TestWorld, cityId: number, force: number): void =>
    game.change(({ state }) => void (state.world.CmdWorldCity[cityId]!.force = force));

/** What the tests count begins at nothing. */
function withoutMerit(turn: Turn): void {
    // Spends exactly what he has, so that the achievement is 0 and later bounds measure only what
    // the test itself brought.
    spend(turn, [{ resId: roleProperty.achievement, number: turn.role.CmdRole.achievement }]);
    turn.role.counts = {};
}

/**
 * FIRST already has a place in the formation, so only SECOND is added; then both get their
 * soldiers. A world can be passed in when the test needs to prepare or inspect it.
 */
async function ready(world = new TestWorld()): Promise<Player> {
    const player = await world.enter('city', withoutMerit);
    await player.ask('HeroUpFormation', { resId: SECOND });
    await player.ask('HeroSoldierEdit', { tlResId: [FIRST, SECOND] });
    return player;
}

test('two heroes march to a free city, fight for it, and it is theirs', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const way = target(world);
    const cityId = way.at(-1)!;
    await player.ask('WorldMarch', { heroResIds: [FIRST, SECOND], toCityId: cityId });
    expect(marchOf(player, FIRST)!.tlCityId).toEqual(way);
    await expect(player.ask('HeroDownFormation', { resId: FIRST })).rejects.toThrow('英雄出征中');

    // Steps of a second stop soon after both have arrived, while the battle is still going on. One
    // long wait could run past its end.
    while (marchOf(player, FIRST) || marchOf(player, SECOND)) await world.pass(1000);
    // During the fight the city still belongs to nobody; force 1 stands only in the list of
    // attackers until it has won.
    expect(cityOf(world, cityId)).toMatchObject({ state: 1, tlForce: [1], force: NOBODY });
    await world.pass(8000);
    const { cmdBattleWrap } = await player.ask('BattleReport', { cityId });
    expect(cmdBattleWrap!.cmdBattleBatch).toBeDefined();
    expect(cmdBattleWrap!.tlCmdBattleForce[0]!.tlCmdBattleHero.length).toBeGreaterThan(0);

    await world.pass(10 * MINUTE);
    expect(cityOf(world, cityId)).toMatchObject({ state: 0, force: 1 });
    expect(player.last.CmdNewScoutInfoBroMsg?.cmdForceMailBattle).toMatchObject({ isAtk: true, isWin: true });
    expect(placeOf(world, player, FIRST)).toMatchObject({ cityId, battleIndex: 0 });
    const { achievement } = player.records.CmdRole;
    // Since withoutMerit took everything away, these bounds apply to this one battle.
    expect(achievement).toBeGreaterThan(200);
    expect(achievement).toBeLessThan(600);
    expect(world.game.state.roles[player.records.CmdRole.id]!.counts).toMatchObject({ '82 0': 2, '83 0': 1 });
    world.check();
});

test('who loses goes home with whom he has left, and reads of it when he is back; the guards recover', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const way = target(world);
    const cityId = way.at(-1)!;
    await player.ask('WorldMarch', { heroResIds: [FIRST], toCityId: cityId });
    // He loses nearly everybody on the way.
    world.game.change(({ state }) => {
        Object.assign(state.roles[player.records.CmdRole.id]!.heroesInWorld[FIRST]!, {
            firstSoldierNumber: 20,
            secondSoldierNumber: 20,
        });
    });
    // The account is fetched while he is still connected, as it is needed to log in again later.
    const account = await world.account(player);
    // A new connection without a login leaves him absent, so the battle is lost while he can't
    // hear of it.
    world.join(player);
    // Two minutes for each city on the way and five more for the battle: a way of four cities
    // gives 13 minutes.
    await world.pass(way.length * 2 * MINUTE + 5 * MINUTE);
    expect(cityOf(world, cityId)).toMatchObject({ state: 0, force: NOBODY, tlForce: [] });
    await player.ask('RoleLogin', account);
    // Logging in isn't enough to get the report; it comes only once he enters.
    expect(player.last.CmdNewScoutInfoBroMsg).toBeUndefined();
    await player.ask('RoleEnter');
    expect(player.last.CmdNewScoutInfoBroMsg?.cmdForceMailBattle).toMatchObject({ isAtk: true, isWin: false });
    expect(placeOf(world, player, FIRST).cityId).toBe(0);
    const guards = async (): Promise<number> =>
        (await player.ask('WorldCityInfo', { tlCityId: [cityId] })).tlCmdWorldCityInfo[0]!.npcArmyNumber;
    // Removes the guards by hand, so that their recovery is seen from zero whatever the battle
    // left of them.
    world.game.change(({ state }) => void (state.world.sieges[cityId]!.guards = []));
    expect(await guards()).toBe(0);
    await world.pass(31 * MINUTE);
    expect(await guards()).toBe(1);
    // With its one army back the city is as it was before, and the record of its siege is dropped
    // instead of being kept empty.
    expect(world.game.state.world.sieges).toEqual({});
    world.check();
});

test('heroes of one order arrive together, and a city tells what has been built there', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = target(world).at(-1)!;
    const roleId = player.records.CmdRole.id;
    const [, near] = target(world) as [number, number];
    world.game.change(({ state }) => {
        // SECOND starts at the first stop and FIRST at home, so without a common arrival the
        // shorter way would end sooner.
        state.roles[roleId]!.heroesInWorld[SECOND]!.cityId = near;
        state.world.CmdWorldCity[cityId]!.tlCmdCityBuildLevel = [{ resId: 1, level: 3, exp: 0 }];
    });
    await player.ask('WorldMarch', { heroResIds: [FIRST, SECOND], toCityId: cityId });
    expect(marchOf(player, FIRST)!.endTime).toBe(marchOf(player, SECOND)!.endTime);
    while (marchOf(player, FIRST)) await world.pass(1000);
    // The attackers are the first side and the defenders the second; the report below keeps the
    // same order.
    const [attack, defence] = world.game.state.world.liveBattles[cityId]!.sides;
    expect(attack.heroes).toHaveLength(2);
    await world.pass(6000);
    const { cmdBattleWrap } = await player.ask('BattleReport', { cityId });
    // Level 3 of the building gives 60 here. It has to be in the bonuses with which the defenders
    // fight, and the report must show the client the same value.
    expect(defence.heroes.every((hero) => hero!.bonuses.some(({ value }) => value === 60))).toBe(true);
    const walls = [{ attribute: enumAttribute.attackRate, value: 60 }];
    expect(cmdBattleWrap!.tlCmdBattleForce[1]!.tlCmdBattleEffect).toMatchObject(walls);
});

test('a city counts only the players’ heroes who can fight for it', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = ownWay(world)[1]!;
    world.game.change(({ state }) => {
        const { heroesInWorld } = state.roles[player.records.CmdRole.id]!;
        for (const id of [FIRST, SECOND]) Object.assign(heroesInWorld[id]!, { cityId, formationIndex: 1 });
        // SECOND is in the city but has no soldiers. He is left out of the number of armies, yet
        // still listed among the player's heroes there.
        Object.assign(heroesInWorld[SECOND]!, { firstSoldierNumber: 0, secondSoldierNumber: 0 });
    });
    const [info] = (await player.ask('WorldCityInfo', { tlCityId: [cityId] })).tlCmdWorldCityInfo;
    expect([info!.roleArmyNumber, info!.tlCmdRoleHero[0]!.heroResId]).toEqual([1, [FIRST, SECOND]]);
});

test('roads that are built make marches between own cities shorter', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const way = ownWay(world);
    const timeOf = async (): Promise<number> => {
        const { cmdMarchFormation } = await player.ask('WorldMarchFormationList', { targetCityId: way[3]! });
        return cmdMarchFormation[0]!.time;
    };
    const before = await timeOf();
    world.game.change(({ state }) => {
        for (const id of way) state.world.CmdWorldCity[id]!.tlCmdCityBuildLevel = [{ resId: 5, level: 10, exp: 0 }];
    });
    // The new time should be 1.2 / 1.4 of the old one, about 0.857. Two digits allow a difference
    // of less than 0.005.
    expect((await timeOf()) / before).toBeCloseTo(1.2 / 1.4, 2);
});

// Two ways of missing the news: the connection is a new one without a login, or it is there but
// nothing gets through. Both must lead to one report after his return.
test.each([
    ['is away', (world: TestWorld, player: Player) => void world.join(player)],
    ['has a phone that is locked', (world: TestWorld, player: Player) => world.deafen(player)],
])('who has left a hero in a city that falls, and %s, hears of it when he is back', async (_, sleep) => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = ownWay(world)[3]!;
    world.game.change(({ state }) => {
        const hero = state.roles[player.records.CmdRole.id]!.heroesInWorld[FIRST]!;
        // With 10 soldiers in each row he can't hold the city, so its fall doesn't hang on luck.
        Object.assign(hero, { cityId, firstSoldierNumber: 10, secondSoldierNumber: 10 });
    });
    const account = await world.account(player);
    sleep(world, player);
    const foe = await world.enter('late', ({ role }) => void (role.CmdRole.force = 2));
    const place = { roleId: foe.records.CmdRole.id, heroId: FIRST };
    // Puts the foe's hero into the city and opens the siege directly, since the march there
    // doesn't matter here.
    world.game.change((turn) => {
        turn.state.roles[place.roleId]!.heroesInWorld[FIRST]!.cityId = cityId;
        besiege(turn, 2, [place], cityId);
    });
    await world.pass(10 * MINUTE);
    expect(cityOf(world, cityId).force).toBe(2);
    const reports = (): number => player.heard.filter((name) => name === 'CmdNewScoutInfoBroMsg').length;
    expect(reports()).toBe(0);
    // Once he has heard it, he doesn't hear it again.
    for (let i = 0; i < 2; i++) {
        world.join(player);
        await player.ask('RoleLogin', account);
        await player.ask('RoleEnter');
        expect(reports()).toBe(1);
        // A little time and one more request give a report that is sent late or twice the chance
        // to show up.
        await world.pass(1000);
        await player.ask('SystemSyncTime');
    }
    const told = { cityId, isAtk: false, isWin: false };
    expect(player.last.CmdNewScoutInfoBroMsg!.cmdForceMailBattle).toMatchObject(told);
    expect(placeOf(world, player, FIRST)).toMatchObject({ cityId: 0, battleIndex: 0 });
});

test('a march is called back within its first seconds, and hurried without a jump', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = target(world).at(-1)!;
    await player.ask('WorldMarch', { heroResIds: [FIRST, SECOND], toCityId: cityId });
    await world.pass(10_000);
    await player.ask('WorldMarch', { heroResIds: [FIRST], cacelImmediately: true });
    const back = marchOf(player, FIRST)!;
    // Type 1 is the way back. It starts from a point on the road, of which the test only asks that
    // it is a number, and ends at the main city.
    expect(back).toMatchObject({ marchType: 1, tlCityId: [expect.any(Number), HOME] });
    // He was out for ten seconds and needs as long to return. A precision of -2 allows a
    // difference of less than 50 milliseconds.
    expect(back.endTime - world.game.now).toBeCloseTo(10_000, -2);

    const { endTime } = marchOf(player, SECOND)!;
    await player.ask('WorldMarchSpeed', { tlHeroResId: [SECOND], itemResId: 211001 });
    const fast = marchOf(player, SECOND)!;
    expect(fast.endTime).toBeLessThan(endTime - MINUTE / 2);
    // The faster pace is added to the march as an entry of its own, so a client can go on from
    // where the hero is.
    expect(fast.cmdMarchNode!.tlCmdMarchNodeSpeed).toHaveLength(1);

    // SECOND has now been under way for 16 seconds, too long to be called back.
    await world.pass(6000);
    await expect(player.ask('WorldMarch', { heroResIds: [SECOND], cacelImmediately: true })).rejects.toThrow();
    // Eleven seconds after FIRST was called back, one more than he needs.
    await world.pass(5000);
    expect(marchOf(player, FIRST)).toBeUndefined();
    expect(placeOf(world, player, FIRST).cityId).toBe(0);
    world.check();
});

test('who retreats saves most of his soldiers, and the others lose without him', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = target(world).at(-1)!;
    await player.ask('WorldMarch', { heroResIds: [FIRST, SECOND], toCityId: cityId });
    // FIRST is weakened only after the order, so that he marches as usual but loses once SECOND
    // has left him alone.
    world.game.change((turn) => {
        const weak = turn.state.roles[player.records.CmdRole.id]!.heroesInWorld[FIRST]!;
        Object.assign(weak, { firstSoldierNumber: 20, secondSoldierNumber: 20 });
    });
    while (marchOf(player, SECOND)) await world.pass(1000);
    // Counted on arrival, before the retreat takes its share, so that the quotient below shows the
    // loss.
    const { firstSoldierNumber: before } = placeOf(world, player, SECOND);
    const { cityIds } = await player.ask('WorldRetreatCityList', { heroResId: SECOND });
    await player.ask('WorldHeroRetreat', { heroResId: SECOND, cityId: cityIds[0]! });
    await world.pass(10 * MINUTE);
    expect(cityOf(world, cityId)).toMatchObject({ state: 0, force: NOBODY });
    const { cityId: shelter, firstSoldierNumber } = placeOf(world, player, SECOND);
    // The list names the main city by its id, while a hero at home has cityId 0; the fallback
    // brings both to the same number. FIRST has lost and is home.
    expect([shelter || HOME, placeOf(world, player, FIRST).cityId]).toEqual([cityIds[0], 0]);
    // The retreat may cost between 4 and 16 percent of the soldiers.
    expect(firstSoldierNumber / before).toBeGreaterThan(0.84);
    expect(firstSoldierNumber / before).toBeLessThan(0.96);
    world.check();
});

test('who leaves a battle and comes again fights once, with the soldiers whom he brings', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const cityId = target(world).at(-1)!;
    const place = { roleId: player.records.CmdRole.id, heroId: FIRST };
    // Brings the hero without a march, with the given number in his first row, and reports him to
    // the siege as an arrival would.
    const come = (firstSoldierNumber: number): void =>
        world.game.change((turn) => {
            Object.assign(turn.as(place.roleId).role.heroesInWorld[FIRST]!, { cityId, firstSoldierNumber });
            besiege(turn, 1, [place], cityId);
        });
    const siege = () => world.game.state.world.sieges[cityId];
    come(300);
    come(200);
    // He came twice but is listed once: a repeated arrival of the same hero doesn't give him a
    // second place.
    expect(siege()).toMatchObject({ fighting: [place], waiting: [] });
    await world.pass(8000);
    world.game.change((turn) => leaveLiveBattle(turn.as(place.roleId), cityId, FIRST));
    const friend = { ...place, heroId: SECOND };
    world.game.change((turn) => {
        const { heroesInWorld } = turn.as(place.roleId).role;
        Object.assign(heroesInWorld[FIRST]!, { cityId: 0, battleIndex: 0 });
        heroesInWorld[SECOND]!.cityId = cityId;
        besiege(turn, 1, [friend], cityId);
    });
    // He has no place in the line while he is away.
    expect([FIRST, SECOND].map((hero) => placeOf(world, player, hero).battleIndex)).toEqual([0, 1]);
    come(150);
    come(100);
    // The running battle still lists him from his first stay, so he has to wait for the next one.
    // He stands behind the friend who came earlier, and once only, though he came twice.
    expect(siege()).toMatchObject({ fighting: [place], waiting: [friend, place] });
    while (siege()?.waiting.length) await world.pass(1000);
    expect(siege()).toMatchObject({ fighting: [friend, place], waiting: [] });
    // He has the 100 soldiers of his last arrival, neither the earlier numbers nor losses from the
    // battle that he left.
    expect(placeOf(world, player, FIRST)).toMatchObject({ cityId, firstSoldierNumber: 100 });
    world.check();
});

test('a dash leads from one battle into the next', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const privileges = world.game.ref.RefMgrmilitaryPrivilege.getRefAll().map(({ id }) => id);
    // Takes the ids of the whole table, so the test needn't know which privilege the dash depends
    // on.
    world.game.change(({ state }) => {
        const role = state.roles[player.records.CmdRole.id]!;
        role.privileges = privileges;
        role.CmdRole.militaryRank = 9;
    });
    const [, , next, cityId] = ownWay(world) as [number, number, number, number];
    // The goal becomes free before he sets out, so that his arrival opens a battle there from
    // which he can dash.
    fall(world, cityId, NOBODY);
    await player.ask('WorldMarch', { heroResIds: [FIRST], toCityId: cityId });
    while (marchOf(player, FIRST)) await world.pass(1000);
    // This city lies on his way and may fall only now; had it fallen earlier, his march would have
    // stopped before it.
    fall(world, next, NOBODY);
    await player.ask('WorldHeroDash', { heroResId: FIRST, cityId: next });
    // Type 3 is a dash. It is a march of one step, from the city of the battle to its neighbour.
    expect(marchOf(player, FIRST)).toMatchObject({ marchType: 3, tlCityId: [cityId, next] });
    while (marchOf(player, FIRST)) await world.pass(1000);
    expect(cityOf(world, next)).toMatchObject({ state: 1, tlForce: [1] });
    world.check();
});

test('a march ends before a city that has fallen meanwhile', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const way = ownWay(world);
    await player.ask('WorldMarch', { heroResIds: [FIRST], toCityId: way[3]! });
    fall(world, way[2]!, 2);
    await world.pass(10 * MINUTE);
    // The third city on the way has fallen, so he stays in the second, the last one that he could
    // reach through his own land.
    expect(placeOf(world, player, FIRST).cityId).toBe(way[1]);
    expect(marchOf(player, FIRST)).toBeUndefined();
    world.check();
});

test('teams keep their order on every device', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const teams = (): number[] => world.game.state.roles[player.records.CmdRole.id]!.teams;
    await player.ask('HeroUpFormation', { resId: 610_003, oldResId: FIRST });
    // The new hero takes the place of the one whom he replaces, so SECOND stays where he was.
    expect(teams()).toEqual([610_003, SECOND]);
    await player.ask('HeroDownFormation', { resId: 610_003 });
    await player.ask('HeroUpFormation', { resId: FIRST });
    // Whoever is added without replacing somebody goes to the end, so leaving and coming back
    // changes the order.
    expect(teams()).toEqual([SECOND, FIRST]);
    const { tlCmdHeroWorld } = await player.ask('RoleEnter');
    expect(tlCmdHeroWorld.map(({ resId }) => resId).slice(0, 2)).toEqual([SECOND, FIRST]);
});

test('roads are never empty while somebody looks, and a week passes in a moment', async () => {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    await player.ask('WorldMarchList');
    const onTheWay = (): number =>
        Object.values(player.records.CmdMarch).filter(({ endTime }) => endTime > world.game.now).length;
    // Only marches that still run are counted, since the records may hold some whose time is up.
    expect(onTheWay()).toBeGreaterThan(20);
    // Looks twelve times within three minutes, so a gap between two waves of marches would be
    // noticed.
    for (let i = 0; i < 12; i++) {
        await world.pass(15_000);
        expect(onTheWay()).toBeGreaterThan(20);
    }
    await world.pass(7 * DAY);
    await player.ask('SystemSyncTime');
    const held = [1, 2, 3].map(
        (force) => Object.values(world.game.state.world.CmdWorldCity).filter((city) => city.force === force).length,
    );
    // The weakest of the three forces counts: after a week without anybody's help none may have
    // been nearly wiped out.
    expect(Math.min(...held)).toBeGreaterThan(80);
    world.check();
});

test('a hero builds where he stands, and has time for nothing else', async () => {
    const world = new TestWorld();
    const player = await ready(world);
    const { id: cityId } = world.game.ref.RefMgrcity.getRefAll().find(
        ({ cityType, force }) => cityType === CityType.town && force === 1,
    )!;
    const build = { cityId, cityBuildId: 1 };
    world.game.change(({ state }) => {
        state.roles[player.records.CmdRole.id]!.heroesInWorld[FIRST]!.cityId = cityId;
    });
    // He stands in the right city but lacks what the work costs; after the grant below the same
    // request succeeds.
    await expect(player.ask('CityBuildAction', { ...build, heroResId: FIRST })).rejects.toThrow();
    world.game.change((turn) => void grant(turn.as(player.records.CmdRole.id), [{ resId: 16, number: 100 }]));
    await player.ask('CityBuildAction', { ...build, heroResId: FIRST });
    await expect(player.ask('HeroDownFormation', { resId: FIRST })).rejects.toThrow('英雄出征中');
    await expect(player.ask('CityBuildComplete', build)).rejects.toThrow('建设尚未完成');
    await expect(player.ask('CityBuildSpeedUp', { ...build, immediate: true })).rejects.toThrow('数量不对');
    // A client whose clock is ahead asks a moment too early; the work counts all the same.
    await world.pass(10 * MINUTE - 1000);
    // Asked a second before the ten minutes are over, and still accepted. The city's progress is
    // checked only after another minute.
    expect((await player.ask('CityBuildComplete', build)).tlCmdGoods.length).toBeGreaterThan(0);
    await world.pass(MINUTE);
    expect(cityOf(world, cityId).tlCmdCityBuildLevel).toMatchObject([{ resId: 1, exp: 200 }]);
    // The work has been settled once and can't be rewarded again.
    await expect(player.ask('CityBuildComplete', build)).rejects.toThrow('建设尚未完成');

    const speedUp = (number: string) =>
        player.ask('CityBuildSpeedUp', { ...build, immediate: false, cmdGoods: { id: MINUTES_5, number } });
    await expect(speedUp('1')).rejects.toThrow('没有正在进行的建设');
    const more = [
        { resId: 16, number: 100 },
        { resId: MINUTES_5, number: 2 },
    ];
    world.game.change((turn) => void grant(turn.as(player.records.CmdRole.id), more));
    await player.ask('CityBuildAction', { ...build, heroResId: FIRST });
    // One item isn't enough for ten minutes of work, so asking for completion is still refused;
    // the second one finishes it.
    await speedUp('1');
    await expect(player.ask('CityBuildComplete', build)).rejects.toThrow('建设尚未完成');
    await speedUp('1');
    // The city has its progress as soon as the second item is used, before completion is asked
    // for: 200 from each of the two works.
    expect(cityOf(world, cityId).tlCmdCityBuildLevel).toMatchObject([{ resId: 1, exp: 400 }]);
    await player.ask('CityBuildComplete', build);
    // Accepted now, whereas it was refused during the first work: completing the work frees the
    // hero.
    await player.ask('HeroDownFormation', { resId: FIRST });
    world.check();
});
