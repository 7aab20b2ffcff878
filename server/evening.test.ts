/*
 * Plays a random evening of war and looks for contradictions in the state after every step. Three
 * players of two forces enter a settled world whose clock is moved to 19:55, then one of them at a
 * time sends a random request, and some time passes. `troubles` compares records that different
 * modules keep of the same thing: battles, sieges, hunting parties, marches, timers and the heroes
 * themselves. Requests may be refused, but what they leave behind must still agree.
 */
import { expect, test } from 'vitest';
import { IN_BATTLE } from '#app/game/model/hero/heroRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Requests } from '#protobuf/messages';
import { geography } from './world/geography';
import { runGm } from './gm';
import { grant } from './player/goods';
import { marchKey } from './player/heroes';
import { settle } from './people/population';
import type { Player } from './testing/Player';
import { TestWorld } from './testing/TestWorld';

/**
 * So many of each kind of soldier, and as many diamonds, are granted to a player at a time.
 */
const SOLDIERS = 20_000;

/** What isn't as it must be, wherever the heroes are just now. */
function troubles({ game }: TestWorld): string[] {
    const { world, roles } = game.state;
    const found: string[] = [];
    // A battle counts until its last end has passed, or until its start if it has no ends yet.
    // Empty places and fighters without a positive role number are left out, and so are leavers,
    // who may already fight elsewhere while their old battle goes on.
    const fighting = Object.values(world.liveBattles)
        .filter(({ ends, startTime }) => (ends.at(-1) ?? startTime) > game.now)
        .flatMap(({ sides, leavers = [] }) =>
            sides
                .flatMap(({ heroes }) => heroes.flatMap((hero) => (hero && hero.roleId > 0 ? hero : [])))
                .filter(
                    (hero) => !leavers.some((one) => one.heroResId === hero.heroResId && one.roleId === hero.roleId),
                )
                .map(({ roleId, heroResId }) => `${roleId} ${heroResId}`),
        );
    // The set drops repeated pairs of role and hero, so it is smaller than the list as soon as one
    // hero stands in two battles.
    if (new Set(fighting).size < fighting.length) found.push('somebody fights twice');
    for (const { id, state } of Object.values(world.CmdWorldCity)) {
        // A city's state must be set exactly while somebody fights in its siege and a timer is
        // there to end it. A state without fighters is reported, and so is a fight in a city
        // without a state.
        const isFought = !!world.sieges[id]?.fighting.length && `siegeOver ${id}` in world.timers;
        if (!!state !== isFought) found.push(`city ${id}: state ${state}, but fought for: ${isFought}`);
    }
    const besiegers = Object.values(world.sieges).flatMap((siege) => [...siege.fighting, ...siege.waiting]);
    const hunters = Object.values(world.beasts).flatMap(({ party }) => party);
    for (const { script, CmdRole, heroesInWorld, timers } of Object.values(roles)) {
        if (script) continue;
        for (const { resId, cityId, battleIndex, produceType } of Object.values(heroesInWorld)) {
            const isOneOf = (list: typeof hunters): boolean =>
                list.some(({ roleId, heroId }) => roleId === CmdRole.id && heroId === resId);
            const isMarching = marchKey(resId, CmdRole.id) in world.CmdMarch;
            const city = world.CmdWorldCity[cityId ?? 0];
            // A hero may stand in a city of another force only while he marches or the city is
            // fought for. Without a city there is nothing to compare.
            const isLost = !!city && !isMarching && !city.state && city.force !== CmdRole.force;
            // Three ways to be stuck: a march that no timer moves on, a battle index though no
            // siege has the hero fighting or waiting, and a battle state that disagrees with the
            // hunting parties. The last one counts in both directions.
            const isStuck =
                (isMarching && !(`marchOn ${resId}` in timers)) ||
                (battleIndex && !isOneOf(besiegers)) ||
                (produceType === IN_BATTLE) !== isOneOf(hunters);
            if (isLost || isStuck) found.push(`hero ${resId} in ${cityId}: ${isLost ? 'lost' : 'stuck'}`);
        }
    }
    return found;
}

test('whatever players do on an evening of war, each hero is in one place, and every battle ends', async () => {
    const world = new TestWorld();
    // An empty list gives undefined, which the callers below have to expect.
    const pick = <T>(list: readonly T[]): T | undefined => list[Math.floor(world.dice() * list.length)];
    world.game.change(settle);
    const enter = async (force: number): Promise<Player> => {
        const player = await world.enter('late', ({ role, ref }) => {
            role.CmdRole.force = force;
            role.privileges = ref.RefMgrmilitaryPrivilege.getRefAll().map(({ id }) => id);
        });
        for (const list of ['WorldMarchList', 'TechInfo'] as const) await player.ask(list);
        return player;
    };
    const players = [await enter(1), await enter(1), await enter(2)];
    const [first] = players as [Player];
    for (const line of ['serverDay 6', 'hour 19:55']) {
        world.game.change((turn) => runGm(turn, line), first.records.CmdRole.id);
        await world.pass(1);
    }
    const done = new Set<string>();
    for (let step = 0; step < 1500; step++) {
        const player = pick(players)!;
        const { id: roleId, force } = player.records.CmdRole;
        const { state, ref } = world.game;
        const { heroesInWorld, CmdHero } = state.roles[roleId]!;
        // Steps 0, 20, 40 and so on refill the player whose turn it is, so that the war doesn't
        // run out of soldiers. Buildings without a soldier type drop out of the list.
        if (step % 20 === 0) {
            const kinds = ref.RefMgrbuilding.getRefAll().flatMap(({ soldierType }) => soldierType || []);
            const goods = [...kinds, roleProperty.diamond].map((resId) => ({ resId, number: SOLDIERS }));
            world.game.change((turn) => grant(turn.as(roleId), goods));
        }
        const { CmdWorldCity, beasts, warCities } = state.world;
        // Cities of others that touch at least one city of the player's own force.
        const border = Object.values(CmdWorldCity).filter(
            ({ id, force: owner }) =>
                owner !== force &&
                geography().file.cityEdgeCity[id]?.some((other) => CmdWorldCity[other]?.force === force),
        );
        // The border must not be empty here, while the other two lists may be: without beasts the
        // last target is NaN, which `|| 0` turns into city 0 when the march is asked for.
        const targets = [pick(border)!.id, pick(warCities)?.cityId, Number(pick(Object.keys(beasts)))];
        const leaders = Object.values(heroesInWorld).filter(({ formationIndex }) => formationIndex);
        // Without a hero in formation the requests name hero 0 in city 0, and are sent all the
        // same.
        const { resId: heroResId = 0, cityId = 0 } = pick(leaders) ?? {};
        const near = pick([...(geography().roads.get(cityId)?.keys() ?? [])]);
        const asks: { [N in keyof Requests]?: object } = {
            HeroUpFormation: { resId: Number(pick(Object.keys(CmdHero))) },
            HeroSoldierEdit: { tlResId: [heroResId] },
            WorldMarch: { heroResIds: [heroResId], toCityId: pick(targets) || 0 },
            WorldMarchSpeed: {
                tlHeroResId: leaders.map(({ resId }) => resId),
                itemResId: ref.RefMgrgameConfig.getRef('key', 'marchSpeedUpItemList').value[1],
            },
            WorldMonsterInvasion: {},
            WorldClearMonster: { cityId, tlHeroId: [heroResId] },
            WorldHeroRetreat: { heroResId, cityId: near },
            WorldHeroDash: { heroResId, cityId: near },
            HeroExplore: { tlResId: [heroResId] },
            HeroExploreComplete: {},
        };
        const name = pick(Object.keys(asks) as (keyof Requests)[])!;
        // A refusal is a fair answer to a random request, so it is swallowed. Only names that were
        // accepted are remembered.
        await player.ask(name, asks[name]!).then(
            () => done.add(name),
            () => {},
        );
        await world.pass(Math.floor(world.dice() * 8000));
        // Checked after each step, so that a failure points to the request or the stretch of time
        // that caused it.
        expect(troubles(world)).toEqual([]);
    }
    // If these had all been refused, the evening would have passed without trouble and proved
    // nothing.
    expect([...done]).toEqual(expect.arrayContaining(['WorldMarch', 'WorldClearMonster', 'HeroExplore']));
    world.check();
});
