import { conditions, int, picture, table, text } from '#tools/ref/table';

/** What can be built in a city of the world. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        condition: conditions,
        icon: picture,
    },
    rows: [],
});
