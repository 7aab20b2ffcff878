import { goodsList, int, table } from '#tools/ref/table';

/** World-end treasure shop. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        priceValue: int,
        round: int,
        times: int,
        goods: goodsList,
    },
    rows: [],
});
