import { goodsList, int, list, ref, table, text } from '#tools/ref/table';

/** Season-pass shop goods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** Tenths of the price, one for each purchase. */
        discount: list(int),
        priceType: ref('roleProperty'),
        /** The price of the first purchase, of the second, and so on; the last one stays. */
        priceValue: list(int),
        times: int,
        goods: goodsList,
    },
    rows: [],
});
