import { int, list, ref, settings } from '#tools/ref/table';

/** Monsters that invade the world. */
export default settings({
    monsterMax: [int, 9],
    /** Minutes. */
    refreshTime: [int, 60],
    /** Levels of the city hall from which on stronger ones come, with their attack and the waves of their soldiers. */
    tlMonsterLevel: [list(int), [20, 50, 80]],
    tlMonsterAttack: [list(int), [15000, 30000, 50000]],
    monsterSoldierNumber: [list(int), [5, 15, 25]],
    soldierRecoverTime: [int, 100],
    /** Cities that they spare. */
    removeCityIds: [list(ref('city')), [1202, 1203, 1205]],
});
