import { goodsList, int, table } from '#tools/ref/table';

/** Cast-treasure activity lottery pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        times: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    rows: [],
});
