import { int, list, mapOf, optional, ref, table, text } from '#tools/ref/table';
import { garrison } from './_army';

/** The cities of the world. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        armyList_season_1: garrison,
        armyList_season_2: garrison,
        belongForce: int,
        /** Bonuses of the city, by `attribute`. */
        cityAdd: mapOf(int),
        cityType: ref('cityType'),
        /** Whose city it is at the start: a `force`, or 4 for nobody's. */
        force: int,
        minHeroLevel: int,
        occupyNpc: list(ref('army')),
        recoverArmyId_season_1: list(ref('army')),
        recoverArmyId_season_2: list(ref('army')),
        /** Cities at the other end of secret paths. */
        secretCitys: list(ref('city')),
        vassalLot: list(int),
        vassalResId: list(int),
        dashList: optional(list(ref('city'))),
        retreatList: optional(list(ref('city'))),
    },
    rows: [],
});
