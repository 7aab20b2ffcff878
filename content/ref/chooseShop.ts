import { goodsList, int, table } from '#tools/ref/table';

/** Self-select gift items. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        days: int,
        days_season_2: int,
        goods: goodsList,
    },
    rows: [],
});
