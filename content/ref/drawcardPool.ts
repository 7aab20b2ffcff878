import { goodsId, int, list, table, text } from '#tools/ref/table';

/** Whom a recruitment can bring. */
export default table({
    columns: {
        goodsId,
        goodsName: text,
        /** The least and the most. */
        number: list(int),
        poolId: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    rows: [],
});
