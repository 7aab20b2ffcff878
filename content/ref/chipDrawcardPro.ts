import { int, table, text } from '#tools/ref/table';

/** Shown chip draw probabilities by season. */
export default table({
    columns: {
        type: int,
        goodsName: text,
        /** Per cent, as shown. */
        proabaility: text,
        season: int,
    },
    rows: [],
});
