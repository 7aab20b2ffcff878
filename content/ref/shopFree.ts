import { goods, int, table } from '#tools/ref/table';
import { pools } from './_offers';

/** Six places in each pool: a price in diamonds, for goods that are worth a little more. */
const PLACES = [
    { price: 60, worth: 80, count: 5 },
    { price: 90, worth: 120, count: 5 },
    { price: 120, worth: 160, count: 5 },
    { price: 160, worth: 210, count: 5 },
    { price: 240, worth: 300, count: 3 },
    { price: 300, worth: 400, count: 3 },
];

/** What may come free. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        /** How often it can be bought in a day. */
        count: int,
        /** Each day has its pool. */
        poolId: int,
        /** In diamonds. */
        price: int,
        goods,
    },
    standsFor: 'nothing',
    rows: [1, 2].flatMap((season) =>
        pools(season, season === 1 ? 8 : 10, PLACES).map((row, i) => ({ id: i + 1, ...row })),
    ),
});
