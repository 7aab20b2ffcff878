import { goodsList, int, table } from '#tools/ref/table';

/** King suit recharge rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Yuan. */
        price: int,
        rewards: goodsList,
    },
    rows: [],
});
