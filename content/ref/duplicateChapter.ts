import { goodsList, int, table } from '#tools/ref/table';

/** Campaign chapters. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        box1Require: int,
        box1: goodsList,
    },
    rows: [],
});
