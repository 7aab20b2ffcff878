import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** Corpse invasion stages. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        npcList_season_1: list(ref('army')),
        npcList_season_2: list(ref('army')),
        reward: goodsList,
    },
    rows: [],
});
