import { int, picture, table, text } from '#tools/ref/table';

/** Titles for heroes. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        quality: int,
        icon: picture,
        smallIcon: picture,
        bigIcon: picture,
    },
    rows: [],
});
