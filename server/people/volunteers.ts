import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import { hasEnoughSoldiers } from '#app/game/model/world/dispatchRules';
import type { CmdHeroWorld } from '#protobuf/messages';
import { beSeen } from '../force/members';
import { fillRanks } from '../player/heroes';
import type { Role } from '../state';
import { timerKey } from '../timerKey';
import type { Turn } from '../Turn';
import { marchTime, routeTo, type Sent, setOutTogether } from '../world/marches';
import { citiesNow, defendersOf, isElsewhere } from '../world/worldCities';

/* The people whom nobody plays fight in the events of the world: so an event has two sides whoever plays, and comes to its end. */

interface Volunteer {
    roleId: number;
    heroId: number;
    level: number;
    /** Where he stands; 0 for at home. */
    cityId: number;
}

const isInvented = ({ before }: Turn, { roleId }: { roleId: number }): boolean => !!before.roles[roleId]?.script;

/** Whether a hero has the soldiers for a battle: at home there are new ones. */
function isReady({ ref }: Turn, { CmdHero }: Role, hero: CmdHeroWorld): boolean {
    const limit = ref.RefMgrgameConfig.getRef('key', 'marchSoldierLimit').value;
    const capacity = CmdHero[hero.resId]!.cmdHeroSoldierInfo.reduce((sum, { armyNumber }) => sum + armyNumber, 0);
    const number = hero.cityId ? hero.firstSoldierNumber + hero.secondSoldierNumber : capacity;
    return hasEnoughSoldiers({ number, capacity }, { cityType: 0, isOwn: false }, limit);
}

/** The heroes whom somebody can send into a battle, the best first: those who are in no other, nor on their way. */
function freeHeroes(turn: Turn, role: Role): CmdHeroWorld[] {
    const { CmdHero, heroesInWorld } = role;
    const cities = citiesNow(turn);
    return Object.values(heroesInWorld)
        .filter((hero) => {
            const { resId, battleIndex, cityId = 0 } = hero;
            return (
                !battleIndex && !cities[cityId]?.state && !isElsewhere(turn, role, resId) && isReady(turn, role, hero)
            );
        })
        .toSorted((a, b) => CmdHero[b.resId]!.level - CmdHero[a.resId]!.level);
}

/** The strongest of a force whom nobody plays and who may go to that city, each with one hero. */
export function volunteers(
    turn: Turn,
    force: number,
    cityId: number,
    number: number,
    comes: (one: Volunteer) => boolean = () => true,
): Volunteer[] {
    const { state, ref } = turn;
    const { minHeroLevel } = ref.RefMgrcity.getRef('id', cityId)!;
    const party = Object.values(state.roles)
        .flatMap((role) => {
            if (!role.script || role.CmdRole.force !== force) return [];
            const all = freeHeroes(turn, role).map(({ resId, cityId: place = 0 }) => ({
                roleId: role.CmdRole.id,
                heroId: resId,
                cityId: place,
                level: role.CmdHero[resId]!.level,
            }));
            return all.find((one) => one.level >= minHeroLevel && comes(one)) ?? [];
        })
        .toSorted((a, b) => b.level - a.level)
        .slice(0, number);
    for (const { roleId } of party) beSeen(turn.as(roleId));
    return party;
}

/** Some of a force set out for a city, if they can be there in time. */
function send(turn: Turn, force: number, cityId: number, number: number, within: number): void {
    const ways = new Map<number, number[] | undefined>();
    const wayOf = ({ roleId, cityId: place }: Volunteer): number[] | undefined => {
        if (!ways.has(place)) ways.set(place, routeTo(turn.as(roleId), place || MAIN_CITIES[force - 1]!, cityId));
        return ways.get(place);
    };
    const party = volunteers(turn, force, cityId, number, (one) => {
        const way = wayOf(one);
        return !!way && way.length > 1 && marchTime(turn.as(one.roleId), one.heroId, way) <= within;
    });
    for (const { roleId, heroId, cityId: place } of party) if (!place) fillRanks(turn.as(roleId), heroId);
    const sent = party.map((one): Sent => ({ roleId: one.roleId, heroId: one.heroId, route: wayOf(one)! }));
    if (sent.length) setOutTogether(turn, sent);
}

/** Some of a force go and attack a city, unless others do so already or it is theirs. Whoever plays never keeps them away. */
export function attack(turn: Turn, force: number, cityId: number, number: number, within: number): void {
    const { world } = turn.before;
    const city = citiesNow(turn)[cityId]!;
    const isFought = !!city.state && !!world.sieges[cityId]?.fighting.some((one) => isInvented(turn, one));
    const isComing = Object.values(world.CmdMarch).some(
        (march) =>
            march.tlCityId.at(-1) === cityId &&
            isInvented(turn, march) &&
            turn.state.roles[march.roleId]!.attackers.includes(march.heroResId),
    );
    if (city.force !== force && !isFought && !isComing) send(turn, force, cityId, number, within);
}

/** Some of a force march to a city that it holds, until so many of them are there or on their way. */
export function defend(turn: Turn, force: number, cityId: number, number: number, within: number): void {
    const { roles } = turn.state;
    const there = defendersOf(turn, cityId).filter((one) => {
        const role = turn.before.roles[one.roleId]!;
        return isInvented(turn, one) && isReady(turn, role, role.heroesInWorld[one.heroId]!);
    });
    const coming = Object.values(turn.before.world.CmdMarch).filter(
        (march) =>
            march.forceId === force &&
            march.tlCityId.at(-1) === cityId &&
            isInvented(turn, march) &&
            // Others only walk about.
            timerKey('marchOn', march.heroResId) in roles[march.roleId]!.timers,
    );
    const missing = number - there.length - coming.length;
    if (missing > 0) send(turn, force, cityId, missing, within);
}

/** Some of a force come to a city that it holds, to defend it. */
export function station(turn: Turn, force: number, cityId: number, number: number): void {
    if (citiesNow(turn)[cityId]!.state) return;
    for (const { roleId, heroId } of volunteers(turn, force, cityId, number)) {
        turn.state.roles[roleId]!.heroesInWorld[heroId]!.cityId = cityId;
    }
}
