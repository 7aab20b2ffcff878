import { int, table } from '#tools/ref/table';

/** Recruit limits by kind. */
export default table({
    key: ['type'],
    columns: {
        type: int,
        limitTimes: int,
    },
    rows: [],
});
