import { goods, int, table } from '#tools/ref/table';
import { pools } from './_offers';

/** Eight places in each pool: yuan that open them, tenths of the price, what the goods are worth, and how many there are. */
const PLACES = (
    [
        [60, 5, 40, 20],
        [100, 5, 80, 20],
        [200, 5, 200, 10],
        [500, 2, 400, 10],
        [1000, 2, 800, 5],
        [2000, 2, 1600, 5],
        [5000, 1, 3200, 3],
        [10_000, 1, 8000, 3],
    ] as const
).map(([recharge, discount, worth, count]) => ({
    recharge,
    discount,
    worth,
    count,
    price: Math.round((worth * discount) / 10),
}));

/** The cheaper, the more was paid for diamonds. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        count: int,
        /** Tenths of the price. */
        discount: int,
        poolId: int,
        /** In diamonds, the discount taken off. */
        price: int,
        /** Yuan that open it. */
        recharge: int,
        season: int,
        goods,
    },
    standsFor: 'nothing',
    rows: [...pools(1, 9, PLACES), ...pools(2, 11, PLACES)].map((row, i) => ({ id: i + 1, ...row })),
});
