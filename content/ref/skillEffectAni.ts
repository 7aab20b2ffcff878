import { mapOf, int, keyOf, list, optional, record, ref, table, text } from '#tools/ref/table';

const steps = keyOf('skillEffectAniStep', 'ani');

/** How skills look in battle. */
export default table({
    key: ['id'],
    columns: {
        id: ref('skill'),
        ani: optional(steps),
        /** Other steps for some soldiers, from the first level to the last; -1 for no end. */
        ani2: optional(list(record({ ani: steps, soldierType: ref('soldier'), soldierLevel: list(int) }))),
        aniTest: optional(text),
        /** The steps of its buffs, by the id of the effect that causes them. */
        buffAni: optional(mapOf(steps)),
    },
    rows: [],
});
