import { mapOf, int, list, ref, settings } from '#tools/ref/table';
import { garrison } from './_army';

const hours = list(int);
/** Armies that follow each other in the table, so many of each. */
const hordes = (first: number, numbers: number[]) => numbers.map((number, i) => ({ id: first + i, number }));

/** Zombies before the cities of the world. */
export default settings({
    zombieOpenDay: [int, 2],
    zombieRefreshHour: [hours, [12]],
    zombieRefreshCityType: [ref('cityType'), 7],
    /** By season. */
    zombieArmyList: [mapOf(garrison), { 1: hordes(2001, [100, 100, 100]), 2: hordes(2004, [100, 100, 100]) }],
    superZombieOpenHour: [hours, [18]],
    superZombieCityList: [list(ref('city')), [614, 249, 245, 609, 246, 21, 263, 826, 509, 508, 59, 63, 806, 262, 531]],
    superZombieArmyList: [garrison, hordes(2007, [30, 30, 40])],
});
