import { int, list, ref, table, text } from '#tools/ref/table';

/** Tournament NPC opponents. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        heroResId: text,
        npc: list(ref('army')),
        npcInfactPower: int,
    },
    rows: [],
});
