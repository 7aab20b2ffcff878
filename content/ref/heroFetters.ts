import { int, ref, table, text } from '#tools/ref/table';
import { bonds } from './_bonds';
import { heroes } from './_heroes';
import { skillNamed } from './_skills';

/** Heroes who fight better together. */
export default table({
    key: ['resId', 'targetResId'],
    columns: {
        resId: ref('hero'),
        /** The hero that the bond is with. */
        targetResId: ref('hero'),
        name: text,
        /** How many heroes it takes. */
        type: int,
        /** The skill that they use together. */
        skillId: ref('skill'),
    },
    rows: bonds.flatMap(({ name, members }) =>
        members.flatMap((member) =>
            members
                .filter((other) => other !== member)
                .map((other) => ({
                    resId: heroes[member].resId,
                    targetResId: heroes[other].resId,
                    name,
                    type: members.length,
                    skillId: skillNamed(name).id,
                })),
        ),
    ),
});
