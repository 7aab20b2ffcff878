import { int, list, picture, ref, table, text } from '#tools/ref/table';

/** The kinds of soldiers. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        atkRate: int,
        maxDamage: int,
        skill: list(ref('skill')),
        typeIcon: picture,
    },
    rows: [],
});
