import { goodsList, int, ref, table } from '#tools/ref/table';

/** What a breakthrough of equipment costs. */
export default table({
    key: ['resId'],
    columns: {
        /** The piece as it will be. */
        resId: ref('equip'),
        /** The chance of success, in thousandths. */
        pro: int,
        /** Seconds. */
        time: int,
        consume: goodsList,
    },
    rows: [],
});
