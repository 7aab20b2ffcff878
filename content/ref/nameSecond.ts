import { int, table, text } from '#tools/ref/table';

/** Second parts of random names. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        gender: int,
    },
    rows: [],
});
