import { int, ref, table, text } from '#tools/ref/table';

/** Heroes who fight better together. */
export default table({
    key: ['resId', 'targetResId'],
    columns: {
        resId: ref('hero'),
        /** The hero that the bond is with. */
        targetResId: ref('hero'),
        name: text,
        type: int,
        /** The skill that both use together. */
        skillId: ref('skill'),
    },
    rows: [],
});
