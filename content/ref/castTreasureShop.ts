import { goodsList, int, ref, table } from '#tools/ref/table';

/** Cast-treasure activity shop. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        priceType: ref('roleProperty'),
        priceValue: int,
        times: int,
        goods: goodsList,
    },
    rows: [],
});
