import { goods, int, table } from '#tools/ref/table';

/** Treasure rewards by id. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        rewards: goods,
    },
    rows: [],
});
