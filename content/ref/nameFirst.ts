import { int, table, text } from '#tools/ref/table';

/** First parts of random names. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        firstName: text,
    },
    rows: [],
});
