import { goods, int, table } from '#tools/ref/table';

/** Free shop activity goods. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        count: int,
        poolId: int,
        price: int,
        goods,
    },
    rows: [],
});
