import { goods, int, table } from '#tools/ref/table';

/** Discount shop activity goods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        count: int,
        /** Tenths of the price. */
        discount: int,
        poolId: int,
        price: int,
        recharge: int,
        season: int,
        goods,
    },
    rows: [],
});
