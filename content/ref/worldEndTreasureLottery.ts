import { goodsList, int, table } from '#tools/ref/table';

/** World-end treasure lottery pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        round: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    rows: [],
});
