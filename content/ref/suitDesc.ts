import { int, list, record, table, text } from '#tools/ref/table';

/** What a suit brings, in words. */
export default table({
    key: ['resId'],
    columns: {
        /** A `sameType` of `equip`. */
        resId: int,
        property: list(record({ type: int, desc: text })),
    },
    rows: [],
});
