import { goodsList, int, table } from '#tools/ref/table';

/** Capital war personal achievement rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        number: int,
        rewards: goodsList,
    },
    rows: [],
});
