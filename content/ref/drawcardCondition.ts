import { int, ref, table } from '#tools/ref/table';

/** Recruit conditions. */
export default table({
    key: ['type', 'value'],
    columns: {
        type: ref('drawcard'),
        value: int,
        times: int,
    },
    rows: [],
});
