import { goodsList, int, table } from '#tools/ref/table';

/** End-of-day treasure pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        quality: int,
        season: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    rows: [],
});
