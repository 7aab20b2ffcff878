import type { CmdRoleHero, CmdWorldCityInfo } from '#protobuf/messages';
import { MAIN_CITIES } from '#app/game/model/world/cityRules';
import type { Family } from '.';
import { whole } from '../changes';
import type { Turn } from '../Turn';
import { cityOf } from '../worldCities';

/** Cities of which a screen wants to know at once, at most. */
const AT_ONCE = 100;
/** Players of a garrison whom a city shows, the strongest first. */
const SHOWN = 50;

export const world: Family = {
    WorldCityList: ({ state, roleId }) => ({ cmdWorldCityCacheAppMsg: whole(state, roleId, 'CmdWorldCity') }),

    WorldCityInfo: (turn, { tlCityId }) => ({
        tlCmdWorldCityInfo: tlCityId.slice(0, AT_ONCE).map((cityId) => infoOf(turn, cityId)),
    }),

    WorldMarchList: ({ state, roleId }) => ({ cmdMarchCacheAppMsg: whole(state, roleId, 'CmdMarch') }),

    // ---- nothing invades the world yet

    WorldMonsterInvasion: () => ({ tlCmdWorldMonsterInvasionInfo: [] }),
    WorldZombieCityList: () => ({ tlCmdWorldZombieInfo: [] }),
};

/** Who guards a city: armies of the tables, and players' heroes. */
function infoOf(turn: Turn, cityId: number): CmdWorldCityInfo {
    const { ref, state } = turn;
    const [castellan] = cityOf(turn, cityId).tlCmdWorldCityCastellan;
    const row = ref.RefMgrcity.getRef('id', cityId)!;
    const armies = state.season === 1 ? row.armyList_season_1 : row.armyList_season_2;
    const tlCmdRoleHero = garrisonOf(turn, cityId);
    return {
        cityId,
        npcArmyNumber: armies.reduce((sum, { number }) => sum + number, 0),
        roleArmyNumber: tlCmdRoleHero.reduce((sum, { heroResId }) => sum + heroResId.length, 0),
        tlCmdRoleHero: tlCmdRoleHero.slice(0, SHOWN),
        tlCmdWorldPraetorian: [],
        ...(castellan && { ownName: castellan.ownName, roleId: castellan.roleId }),
    };
}

/** Heroes who lead a march team and have gone nowhere are in their force's main city. */
function garrisonOf({ before }: Turn, cityId: number): CmdRoleHero[] {
    const home = MAIN_CITIES.indexOf(cityId) + 1;
    return Object.values(before.roles)
        .flatMap(({ CmdRole: { id, name, avatar, force }, heroesInWorld }) => {
            const heroes = Object.values(heroesInWorld).filter(
                (hero) => hero.formationIndex && (hero.cityId ? hero.cityId === cityId : force === home),
            );
            if (!heroes.length) return [];
            const armyNumber = heroes.reduce((sum, one) => sum + one.firstSoldierNumber + one.secondSoldierNumber, 0);
            return { heroResId: heroes.map(({ resId }) => resId), roleId: id, roleName: name, armyNumber, avatar };
        })
        .toSorted((a, b) => b.armyNumber - a.armyNumber || a.roleId - b.roleId);
}
