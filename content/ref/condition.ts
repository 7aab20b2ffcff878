import { int, table } from '#tools/ref/table';

/** Kinds of conditions. */
export default table({
    key: ['type'],
    columns: {
        type: int,
    },
    rows: [],
    plain: true,
});
