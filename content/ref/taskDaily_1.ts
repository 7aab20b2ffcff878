import { conditions, goodsList, gotoKey, int, picture, table, text } from '#tools/ref/table';

export const columns = {
    id: int,
    name: text,
    completeCondition: conditions,
    detail: text,
    gotoKey,
    /** The task that has to be done before; 0 for none. */
    preTaskId: int,
    icon: picture,
    rewards: goodsList,
};

/** Daily tasks, edition 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
