import { mapOf, int, list, ref, settings } from '#tools/ref/table';
import { garrison } from './_army';

const hours = list(int);

/** Zombies before the cities of the world. */
export default settings({
    zombieOpenDay: [int, 2],
    zombieRefreshHour: [hours, [12]],
    zombieRefreshCityType: [ref('cityType'), 7],
    /** By the server's day. */
    zombieArmyList: [mapOf(garrison), {}],
    superZombieOpenHour: [hours, [18]],
    superZombieCityList: [list(ref('city')), [614, 249, 245, 609, 246, 21, 263, 826, 509, 508, 59, 63, 806, 262, 531]],
    superZombieArmyList: [garrison, []],
});
