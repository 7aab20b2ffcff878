import { int, table, text } from '#tools/ref/table';

/** What the server says when it refuses. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        id: int,
        name: text,
    },
    rows: {},
});
