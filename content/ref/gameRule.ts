import { table, text } from '#tools/ref/table';

/** The rules of features, in words. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        desc: text,
        title: text,
    },
    rows: {},
});
