import { CityType, MAIN_CITIES } from '#app/game/model/world/cityRules';
import { world } from '#content/map/world/index';
import type { Force, Place } from '#content/map/world/placeCities';
import { mapOf, int, list, ref, settings } from '#tools/ref/table';
import { garrison } from './_army';
import { ownerOf } from './_cities';

const hours = list(int);
/** Armies that follow each other in the table, so many of each. */
const hordes = (first: number, numbers: number[]) => numbers.map((number, i) => ({ id: first + i, number }));

/** Each force has to defend the five of its towns that lie nearest to its main city. */
const homeTowns = (force: Force): number[] => {
    const home = world.city(MAIN_CITIES[force - 1]!);
    const far = ({ cell }: Place): number => world.grid.distance(home.cell, cell);
    const towns = world.original.filter((place) => place.type === CityType.town && ownerOf(place) === force);
    return towns
        .toSorted((a, b) => far(a) - far(b))
        .slice(0, 5)
        .map(({ id }) => id);
};

/** Zombies before the cities of the world. */
export default settings({
    zombieOpenDay: [int, 2],
    zombieRefreshHour: [hours, [12]],
    zombieRefreshCityType: [ref('cityType'), 7],
    /** By season. */
    zombieArmyList: [mapOf(garrison), { 1: hordes(2001, [100, 100, 100]), 2: hordes(2004, [100, 100, 100]) }],
    superZombieOpenHour: [hours, [18]],
    superZombieCityList: [list(ref('city')), ([1, 2, 3] as const).flatMap(homeTowns)],
    superZombieArmyList: [garrison, hordes(2007, [30, 30, 40])],
});
