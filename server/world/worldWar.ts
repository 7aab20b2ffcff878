import { CityType, FORCES, MAIN_CITIES, NOBODY } from '#app/game/model/world/cityRules';
import { DAY } from '#app/utils/dayRules';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { pick } from '../chance';
import { geography } from './geography';
import { landOf } from './land';
import { nationalWar } from './nationalWar';
import type { Turn } from '../Turn';
import { conquer } from './worldCities';

/*
 * The slow war that the forces wage without any player: now and then a city changes hands. Lands that lie in a force's own part
 * of the country tend to come back to it, and the dead take back what was theirs.
 */

/** How often it happens. */
const EVERY = DAY / 4;
/** A city that was won lately isn't lost again at once. */
const RESPITE = 2 * DAY;
/** One time in so many it is the dead who come. */
const DEAD = 4;
/** Whom a beginner can beat; each force always borders on such a city. */
const EASY = 25;

/** Cities that can change hands this way. */
const TAKEN: readonly number[] = [CityType.stronghold, CityType.town, CityType.fort, CityType.depot];

type Owners = Map<number, number>;

export function wage(turn: Turn, from: number, to: number): void {
    if (!from || Math.floor(from / EVERY) === Math.floor(to / EVERY)) return;
    const { before } = turn;
    const cities = before.world.CmdWorldCity;
    const owners: Owners = new Map(Object.values(cities).map(({ id, force }) => [id, force]));
    const won = new Map(Object.values(cities).map(({ id, occupyTime = 0 }) => [id, occupyTime]));
    const guarded = citiesOfPlayers(turn);
    const rows = new Map(turn.ref.RefMgrcity.getRefAll().map((row) => [row.id, row]));

    for (let round = Math.floor(from / EVERY) + 1; round * EVERY <= to; round++) {
        const now = round * EVERY;
        // The ways to the cities of a war evening stay open.
        if (nationalWar(turn.at(now)).isKnown) continue;
        const luck = { chance: round };
        const attacker = round % DEAD ? weakest(owners, luck) : NOBODY;
        const targets = [...owners.keys()].filter(
            (id) =>
                canFall(rows.get(id)!, owners, attacker) &&
                now - won.get(id)! >= RESPITE &&
                !cities[id]!.state &&
                !guarded.has(id),
        );
        if (!targets.length) continue;
        const cityId = pick(luck, targets, (id) => (rows.get(id)!.belongForce === attacker ? 6 : 1));
        const after = new Map(owners).set(cityId, attacker);
        if (!FORCES.every((force) => hasEasyBorder(after, rows, force))) continue;
        owners.set(cityId, attacker);
        won.set(cityId, now);
        conquer(turn.at(now), cityId, attacker);
    }
}

/** The fewer cities a force has, the likelier it wins one. */
function weakest(owners: Owners, luck: { chance: number }): number {
    const count = (force: number): number => [...owners.values()].filter((owner) => owner === force).length;
    return pick(luck, FORCES, (force) => 1 / (1 + count(force)) ** 2);
}

function canFall({ id, cityType, force }: RefRows['city'], owners: Owners, attacker: number): boolean {
    const owner = owners.get(id)!;
    const beside = geography().file.cityEdgeCity[id] ?? [];
    const isBorder = beside.some((other) => owners.get(other) === attacker);
    if (owner === attacker || !isBorder || !TAKEN.includes(cityType)) return false;
    // What lies next to a main city is never lost, so that nobody is shut in at home.
    if (beside.some((other) => MAIN_CITIES.includes(other))) return false;
    // Towns grow while somebody holds them: free ones are left to players.
    if (attacker === NOBODY || owner === NOBODY) return force === NOBODY && cityType === CityType.stronghold;
    return true;
}

/** Whether heroes from the main city find an easy target at the end of their own land. */
const hasEasyBorder = (owners: Owners, rows: ReadonlyMap<number, RefRows['city']>, force: number): boolean =>
    [...landOf((id) => owners.get(id), force).beyond].some((id) => isEasy(rows.get(id)!));

/** Nobody but its own guards is in a stronghold. */
const isEasy = ({ cityType, minHeroLevel }: RefRows['city']): boolean =>
    cityType === CityType.stronghold && minHeroLevel <= EASY;

/** Where heroes of players are, no city is lost behind their backs. */
function citiesOfPlayers({ before }: Turn): Set<number> {
    const players = Object.values(before.roles).filter(({ script }) => !script);
    return new Set(
        players.flatMap(({ heroesInWorld }) => Object.values(heroesInWorld).map(({ cityId = 0 }) => cityId)),
    );
}
