import { int, picture, table, text } from '#tools/ref/table';

/** What can be researched. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        type: int,
        branch: int,
        icon: picture,
    },
    rows: [],
});
