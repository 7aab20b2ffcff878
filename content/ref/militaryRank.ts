import { int, picture, table, text } from '#tools/ref/table';

/** The military ranks. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        icon: picture,
    },
    rows: [],
});
