import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** Resource shop goods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        crit: int,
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
