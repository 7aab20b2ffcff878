import { conditions, goodsList, gotoKey, int, optional, record, table, text } from '#tools/ref/table';

/** What leads to the next military rank. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        completeCondition: conditions,
        /** 1 goes to `gotoKey`, 3 starts a section of the tutorial. */
        gotoType: int,
        /** The task that has to be done before; 0 for none. */
        preTaskId: int,
        rewards: goodsList,
        gotoKey: optional(gotoKey),
        gotoParam: optional(record({ guideSectionResId: int })),
    },
    rows: [],
});
