import { int, ref, table } from '#tools/ref/table';

/** Items that fire the gun by themselves. */
export default table({
    key: ['id'],
    columns: {
        id: ref('item'),
        /** Seconds. */
        continueTime: int,
        /** Diamonds. */
        cost: int,
        /** Milliseconds between two shots. */
        interval: int,
    },
    rows: [],
});
