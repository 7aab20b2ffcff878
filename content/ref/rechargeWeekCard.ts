import { goodsList, int, table } from '#tools/ref/table';

/** What the week card gives each day. */
export default table({
    key: ['day'],
    columns: {
        day: int,
        reward: goodsList,
    },
    rows: [],
});
