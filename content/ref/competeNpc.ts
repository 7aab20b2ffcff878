import { int, list, ref, table, text } from '#tools/ref/table';

/** Compete ranking NPC opponents. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        avatar: text,
        npcInfactPower: int,
        npcList: list(ref('army')),
        npcName: text,
    },
    rows: [],
});
