import { seenSuit } from '#app/game/model/equip/equipRules';
import { enumAttribute, enumCondition } from '#app/generated/refGen/RefEnum';
import { strengthOf } from '#app/game/model/hero/strengthRules';
import { builtFor } from '#app/game/model/world/cityBuildRules';
import { CityType } from '#app/game/model/world/cityRules';
import { hurried, legTime, MarchType, type Pace, walked } from '#app/game/model/world/marchRules';
import type { RoadMap } from '#app/game/model/world/roadRules';
import { daysToSecretPaths, routeOf, secretLength, withSecretPaths } from '#app/game/model/world/routeRules';
import type { CmdMarch, CmdMarchNode } from '#protobuf/messages';
import { isInCapital } from './capitalWar';
import { count } from '../player/counts';
import { geography } from './geography';
import { marchKey, meansOf } from '../player/heroes';
import { warBonuses } from './nationalWar';
import { besiege } from './sieges';
import type { Turn } from '../Turn';
import { cityOf } from './worldCities';

/* Heroes on the roads of the world. Their records say where they are; the server moves them by its own clock, leg by leg. */

export const marchOf = ({ state, roleId }: Turn, heroId: number): CmdMarch | undefined =>
    state.world.CmdMarch[marchKey(heroId, roleId)];

// ---- the way

let secret: RoadMap | undefined;

/** The roads, from a certain day on with the secret paths. Some lead to the capital: they are open in the war for it. */
function waysOf({ ref, seasonDay, state }: Turn): RoadMap {
    const { roads, file } = geography();
    if (daysToSecretPaths(seasonDay, ref) && !state.world.capitalWar.isOn) return roads;
    return (secret ??= withSecretPaths(roads, file, secretLength(ref)));
}

/** The cities next to one. */
export const neighbours = (turn: Turn, cityId: number): number[] => [...(waysOf(turn).get(cityId)?.keys() ?? [])];

/** The cities on a hero's way, both ends included; nothing when he can't get there. */
export function routeTo(turn: Turn, from: number, to: number): number[] | undefined {
    const { before, ref, role } = turn;
    const { CmdWorldCity } = before.world;
    const { force } = role.CmdRole;
    const stopAt = (id: number) => ({
        cityType: ref.RefMgrcity.getRef('id', id)?.cityType ?? CityType.capital,
        isSameForce: CmdWorldCity[id]?.force === force,
        isAtPeace: !CmdWorldCity[id]?.state,
    });
    return routeOf(waysOf(turn), from, to, stopAt, turn.state.world.capitalWar.isOn);
}

/** Milliseconds for each leg of a way. */
function legTimes(turn: Turn, heroId: number, route: readonly number[]): number[] {
    const { before, ref, role } = turn;
    const { force } = role.CmdRole;
    const ways = waysOf(turn);
    const { roads } = geography();
    const valueOf = (key: 'marchSpeed' | 'cityBelongMarchAdd'): number => ref.RefMgrgameConfig.getRef('key', key).value;
    const pace: Pace = {
        speed: valueOf('marchSpeed'),
        ownLand: valueOf('cityBelongMarchAdd'),
        bonus: marchBonus(turn, heroId) + warBonuses(turn).marchSpeed,
    };
    return route.slice(1).map((to, i) => {
        const length = ways.get(route[i]!)!.get(to)!;
        const city = before.world.CmdWorldCity[to];
        // Nobody is faster than others on a secret path.
        if (roads.get(route[i]!)?.get(to) !== length) return legTime(length, false, { ...pace, bonus: 0 });
        if (city?.force !== force) return legTime(length, false, pace);
        const onRoads = builtFor('march_speed', city.tlCmdCityBuildLevel, ref);
        return legTime(length, true, { ...pace, bonus: pace.bonus + onRoads });
    });
}

const marchBonus = ({ roleNow, state, ref }: Turn, heroId: number): number =>
    strengthOf(roleNow.CmdHero[heroId]!, meansOf(roleNow, state, ref), ref).bonuses.reduce(
        (sum, { attribute, value }) => sum + (attribute === enumAttribute.marchSpeed ? value : 0),
        0,
    );

const sumOf = (times: readonly number[]): number => times.reduce((sum, time) => sum + time, 0);

/** Milliseconds for the whole way. */
export const marchTime = (turn: Turn, heroId: number, route: readonly number[]): number =>
    sumOf(legTimes(turn, heroId, route));

// ---- on the way

/** A hero whom an order sends somewhere, and the cities on his way. */
export interface Sent {
    roleId: number;
    heroId: number;
    route: number[];
}

/** Heroes of one order arrive together: nobody is there before the slowest. */
export function setOutTogether(turn: Turn, party: readonly Sent[]): void {
    const time = Math.max(...party.map(({ roleId, heroId, route }) => marchTime(turn.as(roleId), heroId, route)));
    for (const { roleId, heroId, route } of party) setOut(turn.as(roleId), heroId, route, MarchType.march, time);
}

/** One of the player's heroes sets out; the march takes that time. */
export function setOut(
    turn: Turn,
    heroId: number,
    route: number[],
    marchType: MarchType,
    time = marchTime(turn, heroId, route),
): void {
    const { role, roleId, now, state } = turn;
    const { name: playerName, force: forceId } = role.CmdRole;
    const march: CmdMarch = {
        heroResId: heroId,
        roleId,
        playerName,
        forceId,
        marchType,
        tlCityId: route,
        startTime: now,
        endTime: now + time,
        titleId: role.CmdHero[heroId]!.titleId,
        ...seenSuit(role.CmdHero[heroId]!, Object.values(role.CmdEquip), turn.ref),
    };
    state.world.CmdMarch[marchKey(heroId, roleId)] = march;
    role.attackers = role.attackers.filter((id) => id !== heroId);
    if (cityOf(turn, route.at(-1)!).force !== forceId) role.attackers.push(heroId);
    beginLeg(turn, march, 0);
}

/** A march that was hurried stays so: its legs share the time that is left as they would have shared the whole. */
function beginLeg(turn: Turn, march: CmdMarch, index: number): void {
    const { now } = turn;
    const { tlCityId, heroResId } = march;
    const times = legTimes(turn, heroResId, tlCityId.slice(index));
    const endTime = Math.round(now + ((march.endTime - now) * times[0]!) / sumOf(times));
    march.cmdMarchNode = leg(tlCityId[index]!, tlCityId[index + 1]!, now, endTime);
    turn.later('marchOn', endTime, heroResId);
}

export const leg = (fromCityId: number, toCityId: number, startTime: number, endTime: number): CmdMarchNode => ({
    fromCityId,
    toCityId,
    startTime,
    endTime,
    useTime: 0,
    totalTime: endTime - startTime,
    tlCmdMarchNodeSpeed: [],
});

export const marchTimers = {
    /** A hero comes to the end of a leg. */
    marchOn(turn: Turn, heroId: number): void {
        const march = marchOf(turn, heroId);
        // He has come together with others, or a restart has forgotten the march of somebody whom nobody plays.
        if (!march?.cmdMarchNode) {
            turn.role.attackers = turn.role.attackers.filter((id) => id !== heroId);
            return;
        }
        const { tlCityId, forceId } = march;
        const { fromCityId, toCityId } = march.cmdMarchNode;
        // The war for the capital has ended meanwhile: nobody is left there.
        if (isInCapital(turn, toCityId) && !turn.state.world.capitalWar.isOn) return arrive(turn, march, 0);
        const here = cityOf(turn, toCityId);
        const at = tlCityId.indexOf(toCityId);
        const next = tlCityId[at + 1];
        const isOwn = here.force === forceId;
        const attacks = turn.role.attackers.includes(heroId);
        if (!isOwn) {
            if (!next && attacks) {
                const party = partyOf(turn, march);
                for (const one of party) arrive(turn.as(one.roleId), one, toCityId);
                const besiegers = party.map(({ roleId, heroResId }) => ({ roleId, heroId: heroResId }));
                return besiege(turn, forceId, besiegers, toCityId);
            }
            // It has fallen meanwhile.
            const way = tlCityId.slice(0, tlCityId.indexOf(fromCityId) + 1);
            const last = way.findLast((id) => cityOf(turn, id).force === forceId);
            return arrive(turn, march, last ?? 0);
        }
        if (!next || here.state || !mayGoOn(turn, next, forceId, attacks && at + 2 === tlCityId.length)) {
            return arrive(turn, march, toCityId);
        }
        beginLeg(turn, march, at);
    },
};

/** All of a force who come to attack the same city in the same moment. */
function partyOf({ before }: Turn, { forceId, tlCityId, endTime }: CmdMarch): CmdMarch[] {
    return Object.values(before.world.CmdMarch).filter(
        (one) =>
            one.endTime === endTime &&
            one.forceId === forceId &&
            one.tlCityId.at(-1) === tlCityId.at(-1) &&
            before.roles[one.roleId]!.attackers.includes(one.heroResId),
    );
}

/** Whether the next city is still one to march through, or to. */
function mayGoOn(turn: Turn, cityId: number, force: number, isTarget: boolean): boolean {
    return isTarget || cityOf(turn, cityId).force === force;
}

/** The march is over; where 0 stands for the main city, the hero is at home. */
function arrive(turn: Turn, { heroResId, marchType }: CmdMarch, cityId: number): void {
    stand(turn, heroResId, cityId);
    if (marchType === MarchType.march || marchType === MarchType.dash) count(turn, enumCondition.marches);
}

/** A hero is in a city from now on, and on no road. */
export function stand(turn: Turn, heroId: number, cityId: number): void {
    const { state, role, ref } = turn;
    delete state.world.CmdMarch[marchKey(heroId, turn.roleId)];
    const isHome = ref.RefMgrcity.getRef('id', cityId)?.cityType === CityType.main;
    Object.assign(role.heroesInWorld[heroId]!, { cityId: isHome ? 0 : cityId, battleIndex: 0 });
    if (role.attackers.includes(heroId)) role.attackers = role.attackers.filter((id) => id !== heroId);
}

// ---- orders on the way

/** Takes some time off a march. */
export function hurry(turn: Turn, march: CmdMarch, milliseconds: number): void {
    const { now } = turn;
    const node = march.cmdMarchNode!;
    const legsLeft = march.tlCityId.length - march.tlCityId.indexOf(node.toCityId);
    const endTime = hurried(now, march.endTime, milliseconds, legsLeft);
    const faster = (endTime - now) / (march.endTime - now);
    if (!(faster < 1)) return;
    node.tlCmdMarchNodeSpeed.push({ time: now, endTime: node.endTime });
    node.endTime = Math.round(now + (node.endTime - now) * faster);
    march.endTime = endTime;
    turn.later('marchOn', node.endTime, march.heroResId);
}

/** The hero turns round where he is, and goes back to the city that he left last. */
export function callBack(turn: Turn, march: CmdMarch): void {
    const { now, role } = turn;
    const { fromCityId, toCityId, totalTime, ...rest } = march.cmdMarchNode!;
    const done = walked(rest, now);
    const startTime = Math.round(now - (1 - done) * totalTime);
    const endTime = startTime + totalTime;
    Object.assign(march, { marchType: MarchType.recall, tlCityId: [toCityId, fromCityId], startTime, endTime });
    march.cmdMarchNode = leg(toCityId, fromCityId, startTime, endTime);
    role.attackers = role.attackers.filter((id) => id !== march.heroResId);
    turn.later('marchOn', endTime, march.heroResId);
}
