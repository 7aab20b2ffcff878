import { goodsList, int, table } from '#tools/ref/table';

export const columns = {
    id: int,
    rewards: goodsList,
};

/** Daily sign-in rewards, edition 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
