import { timeOfSteps } from '#app/ref/skillAniRules';
import { flag, int, keyOf, list, mapOf, optional, record, ref, table, text, type Kind } from '#tools/ref/table';
import { range } from './_curves';
import { aniOf, skillAnis } from './_skillAnis';
import { skills } from './_skills';

const named = keyOf('skillEffectAniStep', 'ani');

/** The steps of a skill: they last as long as the table `skill` tells the server. */
const steps: Kind<string> = (ani, known, row) => {
    const time = Number(known.row('skill', 'resId', (row as { id: number }).id)?.time);
    const lasts = timeOfSteps(skillAnis[ani] ?? []);
    return named(ani, known, row) ?? (lasts === time ? undefined : `${ani} lasts ${lasts} ms, the skill ${time}`);
};

/** How skills look in battle. */
export default table({
    key: ['id'],
    columns: {
        id: ref('skill'),
        ani: optional(steps),
        /** Other steps for some soldiers, from the first level to the last; -1 for no end. With `npc` only for those whom nobody plays (1), or the others (0). */
        ani2: optional(
            list(record({ ani: steps, soldierType: ref('soldier'), soldierLevel: list(int), npc: optional(flag) })),
        ),
        aniTest: optional(text),
        /** The steps of its buffs, by the id of the effect that causes them. */
        buffAni: optional(mapOf(named)),
    },
    rows: skills.flatMap((family) =>
        range(0, family.top).map((level) => ({ id: family.id + level, ...aniOf(family, level) })),
    ),
});
