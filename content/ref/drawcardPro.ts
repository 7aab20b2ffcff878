import { int, table, text } from '#tools/ref/table';

/** The chances of a recruitment, as shown. */
export default table({
    columns: {
        type: int,
        goodsName: text,
        /** Thousandths. */
        proabaility: int,
    },
    rows: [],
});
