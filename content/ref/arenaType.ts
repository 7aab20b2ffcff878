import { int, table, text } from '#tools/ref/table';

/** Ring challenge period kinds. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        name: text,
        periodTime: int,
    },
    rows: [],
});
