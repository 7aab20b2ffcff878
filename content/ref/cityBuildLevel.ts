import { conditions, int, ref, table, text } from '#tools/ref/table';

/** What the levels of such a building bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('cityBuild'),
        level: int,
        desc: text,
        effect: conditions,
        exp: int,
    },
    rows: [],
});
