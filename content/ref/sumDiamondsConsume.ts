import { goodsList, int, table, text } from '#tools/ref/table';

/** Diamond consumption rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        desc: text,
        number: int,
        period: int,
        rewards: goodsList,
    },
    rows: [],
});
