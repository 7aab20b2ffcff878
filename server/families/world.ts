/*
 * Gathers the requests about the world map into one family and answers those about cities itself.
 * A city's details join the guards from the tables, the players' heroes who defend it, and its
 * castellan if it has one. Roles are read from turn.before, so the numbers don't mix with changes
 * made during the turn.
 */
import type { CmdRoleHero, CmdWorldCityInfo } from '#protobuf/messages';
import type { Family } from '.';
import { whole } from '../changes';
import { loginOutTime } from '../force/members';
import type { Turn } from '../Turn';
import { cityOf, defendersOf, guardsOf } from '../world/worldCities';
import { worldBeasts } from './worldBeasts';
import { worldMarches } from './worldMarches';
import { worldZombies } from './worldZombies';

/** Players of a garrison whom a city shows, the strongest first. */
const SHOWN = 50;

/**
 * If two of these families had a request of the same name, the later one would win without a
 * warning.
 */
export const world: Family = {
    ...worldMarches,
    ...worldBeasts,
    ...worldZombies,

    WorldCityList: ({ state, roleId }) => ({ cmdWorldCityCacheAppMsg: whole(state, roleId, 'CmdWorldCity') }),

    WorldCityInfo: (turn, { tlCityId }) => ({ tlCmdWorldCityInfo: tlCityId.map((cityId) => infoOf(turn, cityId)) }),
};

/** Who guards a city: armies of the tables, and players' heroes. */
function infoOf(turn: Turn, cityId: number): CmdWorldCityInfo {
    const { roles } = turn.before;
    // Undefined where the city has no castellan; the three fields about him are then left out of
    // the answer.
    const [castellan] = cityOf(turn, cityId).tlCmdWorldCityCastellan;
    // Whoever waits there for soldiers won't fight.
    const fighters = defendersOf(turn, cityId).filter(({ roleId, heroId }) => {
        const { firstSoldierNumber, secondSoldierNumber } = roles[roleId]!.heroesInWorld[heroId]!;
        return firstSoldierNumber + secondSoldierNumber > 0;
    });
    // The numbers count different things: roleArmyNumber counts heroes with soldiers, while the
    // garrison lists players, also one whose heroes have none left. For the guards, a siege on
    // record decides even when it has left 0 of them; the tables count only where there is none.
    return {
        cityId,
        npcArmyNumber: guardsLeft(turn, cityId),
        roleArmyNumber: fighters.length,
        tlCmdRoleHero: garrisonOf(turn, cityId).slice(0, SHOWN),
        tlCmdWorldPraetorian: [],
        ...(castellan && {
            ownName: castellan.ownName,
            roleId: castellan.roleId,
            loginOutTime: loginOutTime(turn, roles[castellan.roleId]!),
        }),
    };
}

/** After an attack that has failed there are fewer for a while. */
const guardsLeft = (turn: Turn, cityId: number): number =>
    turn.before.world.sieges[cityId]?.guards.length ??
    guardsOf(turn, cityId).reduce((sum, { number }) => sum + number, 0);

/** By player, the strongest first. */
function garrisonOf(turn: Turn, cityId: number): CmdRoleHero[] {
    const { roles } = turn.before;
    const heroes = defendersOf(turn, cityId);
    // The set gives each player one entry, however many heroes he has there. Players of equal
    // strength are ordered by id, so the list, and who falls beyond SHOWN, doesn't change from one
    // request to the next.
    return [...new Set(heroes.map(({ roleId }) => roleId))]
        .map((roleId) => {
            const { CmdRole, heroesInWorld } = roles[roleId]!;
            // Picks this player's heroes out of the city's defenders: the empty array drops those
            // of others.
            const heroResId = heroes.flatMap((one) => (one.roleId === roleId ? one.heroId : []));
            // Both rows of all his heroes count: 300 + 200 and 100 + 0 make 600.
            const armyNumber = heroResId.reduce((sum, id) => {
                const { firstSoldierNumber, secondSoldierNumber } = heroesInWorld[id]!;
                return sum + firstSoldierNumber + secondSoldierNumber;
            }, 0);
            return { heroResId, roleId, roleName: CmdRole.name, armyNumber, avatar: CmdRole.avatar };
        })
        .toSorted((a, b) => b.armyNumber - a.armyNumber || a.roleId - b.roleId);
}
