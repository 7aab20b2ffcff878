import { int, list, ref, settings } from '#tools/ref/table';

/** Monsters that invade the world. */
export default settings({
    monsterMax: [int, 9],
    /** Minutes. */
    refreshTime: [int, 60],
    /** By beast: the level of its armies, what they tell of its power, and how many there are. */
    tlMonsterLevel: [list(int), [20, 50, 80]],
    tlMonsterAttack: [list(int), [15000, 30000, 50000]],
    monsterSoldierNumber: [list(int), [5, 15, 25]],
    /** Seconds after which a beaten army is back. */
    soldierRecoverTime: [int, 100],
    /** Cities that they spare. */
    removeCityIds: [list(ref('city')), [1202, 1203, 1205]],
});
