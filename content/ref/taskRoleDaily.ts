/*
 * An empty table whose `columns` also shape the editions that import them.
 */
import { goodsList, int, table } from '#tools/ref/table';

export const columns = {
    id: int,
    completeNumber: int,
    rewards: goodsList,
};

/** Daily activity-point rewards. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
