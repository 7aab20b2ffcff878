import { goods, int, table } from '#tools/ref/table';

/** What each cure of the secretary costs. */
export default table({
    key: ['id'],
    columns: {
        /** The number of the cure. */
        id: int,
        consume: goods,
    },
    rows: [],
});
