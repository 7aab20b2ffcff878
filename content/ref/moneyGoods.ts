import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** Money shop goods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        priceType: ref('roleProperty'),
        /** The price of the first purchase, of the second, and so on; the last one stays. */
        priceValue: list(int),
        goods: goodsList,
    },
    rows: [],
});
