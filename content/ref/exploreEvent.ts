import { goodsList, int, table, text } from '#tools/ref/table';

/** What can happen while exploring. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        desc: text,
        pro: int,
        rewards: goodsList,
    },
    rows: [],
});
