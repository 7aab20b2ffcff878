import { int, table, text } from '#tools/ref/table';

/** Effect timings by key. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        costTime: int,
    },
    rows: {},
});
