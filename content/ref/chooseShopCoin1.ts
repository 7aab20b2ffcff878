import { goodsList, int, table } from '#tools/ref/table';

export const columns = {
    id: int,
    days: int,
    days_season_2: int,
    times: int,
    goods: goodsList,
    price: goodsList,
};

/** Self-select exchange shop, coin kind 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
