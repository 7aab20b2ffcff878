import { conditions, int, table, text } from '#tools/ref/table';

/** What favours a force for a day. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        quality: int,
        detail: text,
        effect: conditions,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    rows: [],
});
