import { int, table, text } from '#tools/ref/table';

/** Chip slots by equipment type. */
export default table({
    key: ['type', 'equipType'],
    columns: {
        type: int,
        /** A `type` of `equipType`. */
        equipType: int,
        position: text,
    },
    rows: [],
});
