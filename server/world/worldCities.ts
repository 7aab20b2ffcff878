import { current, isDraft } from 'immer';
import { yieldOf } from '#app/game/model/main/treasuryRules';
import { addWork } from '#app/game/model/world/cityBuildRules';
import { CityType, isAtCapital, MAIN_CITIES, NOBODY, Take } from '#app/game/model/world/cityRules';
import { guardsOf as guardsOfCity, keepersOf } from '#app/game/model/world/garrisonRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import type { CmdWorldCity } from '#protobuf/messages';
import { calendarAt } from '../calendar';
import { scout } from '../force/scouts';
import { claim } from '../player/claim';
import { GOAL, remindOfGoals } from './goals';
import { happen } from '../people/happen';
import { proclaim } from '../player/chat';
import { marchKey, measureAll } from '../player/heroes';
import { refuse } from '../Refusal';
import type { Role, State } from '../state';
import type { Turn } from '../Turn';

/* Whose the cities of the world are. */

/**
 * Gives the cities that have none yet their first owners: a new world's, and those that a table has got since. All say
 * which level their guards have this season.
 */
export function settleCities(state: State, ref: RefBase): void {
    const { world } = state;
    const { startDate } = calendarAt(state, Infinity);
    for (const row of ref.RefMgrcity.getRefAll()) {
        const city = (world.CmdWorldCity[row.id] ??= newCity(row, startDate));
        const [keeper] = keepersOf(row, state.season);
        if (keeper) city.nocLevel = ref.RefMgrarmy.getRef('id', keeper.id)!.heroLevel;
    }
}

/** What was held before anybody played gives no reward. */
const newCity = ({ id, force }: RefRows['city'], startDate: number): CmdWorldCity => ({
    id,
    force,
    state: 0,
    tlForce: [],
    nocLevel: 1,
    tlCmdWorldCityCastellan: [],
    take: force === NOBODY ? Take.notYet : Take.taken,
    tlCmdWorldCityOrder: [],
    tlCmdCityBuildLevel: [],
    lastTakeDiamondTime: 0,
    firstOccupy: force !== NOBODY,
    occupyTime: startDate,
});

/** The armies that guard a city when nobody has weakened them. */
export const guardsOf = ({ ref, state }: Turn, cityId: number): readonly { id: number; number: number }[] =>
    guardsOfCity(state.world.CmdWorldCity[cityId]!, state.season, ref);

/** A city of the world, to read and to change. */
export const cityOf = ({ state }: Turn, cityId: number): CmdWorldCity =>
    state.world.CmdWorldCity[cityId] ?? refuse('notFound');

/** All cities as they are after what this turn has done, only to read. */
export function citiesNow({ state }: Turn): State['world']['CmdWorldCity'] {
    const { CmdWorldCity } = state.world;
    return isDraft(CmdWorldCity) ? current(CmdWorldCity) : CmdWorldCity;
}

/** Whether a hero walks, explores or fights a beast: then he is missing in the battle for the city where he is said to be. */
export function isElsewhere({ before: { world } }: Turn, { CmdRole, exploration }: Role, heroId: number): boolean {
    return (
        !!world.CmdMarch[marchKey(heroId, CmdRole.id)] ||
        exploration.tlCmdHeroExplore.some(({ resId }) => resId === heroId) ||
        Object.values(world.beasts).some(({ party }) =>
            party.some((one) => one.roleId === CmdRole.id && one.heroId === heroId),
        )
    );
}

/** Heroes whose force holds the city and who are there with their teams. Who has gone nowhere is in his force's main city. */
export function defendersOf(turn: Turn, cityId: number): { roleId: number; heroId: number }[] {
    const { world, roles } = turn.before;
    const { force } = world.CmdWorldCity[cityId]!;
    const home = MAIN_CITIES[force - 1];
    return Object.values(roles).flatMap((role) => {
        const { CmdRole, heroesInWorld } = role;
        if (CmdRole.force !== force) return [];
        return Object.values(heroesInWorld).flatMap((hero) => {
            const isHere = hero.formationIndex && (hero.cityId || home) === cityId;
            return isHere && !isElsewhere(turn, role, hero.resId) ? { roleId: CmdRole.id, heroId: hero.resId } : [];
        });
    });
}

/** A city falls to a force: its heroes go home, orders that have lost their sense end, and behind its zombies a reward waits for the winners. */
export function conquer(turn: Turn, cityId: number, force: number): void {
    const { before, now, ref, state } = turn;
    const city = cityOf(turn, cityId);
    const loser = city.force;
    if (force === loser) return;
    const winner = state.world.forces[force];
    if (winner && !city.firstOccupy) winner.treasury.diamonds += yieldOf(cityId, ref).once;
    Object.assign(city, {
        force,
        state: 0,
        tlForce: [],
        tlCmdWorldCityCastellan: [],
        take: Take.notYet,
        firstOccupy: city.firstOccupy || force !== NOBODY,
        occupyTime: now,
    });
    for (const id of [force, loser]) delete state.world.forces[id]?.CmdWorldCity[cityId];
    scout(turn, cityId, loser, force, true);
    const isGoal = ref.RefMgrforce.getRef('id', force)!.city.includes(cityId);
    if (winner && isGoal && !winner.goals.includes(cityId)) winner.goals.push(cityId);

    const { cityType, cityAdd } = ref.RefMgrcity.getRef('id', cityId)!;
    const changesHeroes = Object.keys(cityAdd).length > 0;
    // What is fought for at the capital is told at the end of the war.
    if (cityType !== CityType.stronghold && !isAtCapital(cityType)) {
        const { name } = ref.RefMgrforce.getRef('id', force)!;
        proclaim(turn, force === NOBODY ? `[#city${cityId}]落入丧尸之手` : `${name}攻下了[#city${cityId}]`);
        const words = { city: ref.RefMgrcity.getRef('id', cityId)!.name, force: name };
        if (loser !== NOBODY) happen(turn, 'cityLost', loser, words);
        if (force !== NOBODY) happen(turn, 'cityWon', force, words);
    }

    for (const { CmdRole, CmdWorldCity, heroesInWorld, script } of Object.values(before.roles)) {
        const { id } = CmdRole;
        if (changesHeroes && (CmdRole.force === force || CmdRole.force === loser)) measureAll(turn.as(id));
        // It would cover the new reward.
        if (CmdWorldCity[cityId]) delete state.roles[id]!.CmdWorldCity[cityId];
        if (CmdRole.force === force) {
            if (isGoal && !script) remindOfGoals(turn.as(id));
            continue;
        }
        for (const { resId } of Object.values(heroesInWorld).filter((hero) => hero.cityId === cityId)) {
            Object.assign(turn.as(id).role.heroesInWorld[resId]!, { cityId: 0, battleIndex: 0 });
        }
    }
}

/** The player has cleared a city of its zombies: its reward is ready for him. */
export function clearCity({ role }: Turn, cityId: number): void {
    role.CmdWorldCity[cityId] = { ...role.CmdWorldCity[cityId], take: Take.ready };
}

/** What a force has won before somebody joins it was for others; diamonds wait for him from now on. */
export function joinForce(turn: Turn): void {
    const { role, before, now, ref } = turn;
    const { force } = role.CmdRole;
    const { value: yielding } = ref.RefMgrgameConfig.getRef('key', 'diamondSalaryCityList');
    for (const city of Object.values(before.world.CmdWorldCity)) {
        if (city.force !== force || (city.take === Take.taken && !yielding.includes(city.id))) continue;
        role.CmdWorldCity[city.id] = { take: Take.taken, lastTakeDiamondTime: now };
    }
    const { goals = [], treasury, lastScouted = 0 } = before.world.forces[force] ?? {};
    for (const goal of goals) claim(turn, GOAL, goal);
    role.lastPacket = treasury?.lastPacket ?? 0;
    role.lastScouted = lastScouted;
}

/** Work on something that is built in a city. */
export function buildOn(turn: Turn, cityId: number, work: number, done: number): void {
    const { tlCmdCityBuildLevel: list } = cityOf(turn, cityId);
    const old = list.find(({ resId }) => resId === work) ?? { resId: work, level: 0, exp: 0 };
    const { level, exp } = addWork(old, done, turn.ref);
    if (list.includes(old)) Object.assign(old, { level, exp });
    else list.push({ resId: work, level, exp });
}
