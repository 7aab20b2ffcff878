import { int, table, text } from '#tools/ref/table';

/** Chip kinds. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
    },
    rows: [],
});
