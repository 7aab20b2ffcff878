import { int, table, text } from '#tools/ref/table';

/** What visitors of the city say. */
export default table({
    columns: {
        desc: text,
        type: int,
    },
    rows: [],
    plain: true,
});
