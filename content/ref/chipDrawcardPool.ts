import { goodsId, int, list, table, text } from '#tools/ref/table';

/** Chip draw pools by season. */
export default table({
    columns: {
        goodsId,
        goodsName: text,
        /** The least and the most. */
        number: list(int),
        poolId: int,
        season: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    rows: [],
});
