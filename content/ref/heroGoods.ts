import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** Hero auction and hero spirit shop goods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Tenths of the price, one for each purchase. */
        discount: list(int),
        priceType: ref('roleProperty'),
        /** The price of the first purchase, of the second, and so on; the last one stays. */
        priceValue: list(int),
        times: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    rows: [],
});
