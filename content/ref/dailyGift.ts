import { goodsList, int, table, text } from '#tools/ref/table';

/** Daily gift packs. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        money: int,
        rewards: goodsList,
    },
    rows: [],
});
