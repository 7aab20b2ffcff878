import { goodsId, int, ref, table } from '#tools/ref/table';

/** What lies in boxes. */
export default table({
    key: ['boxResId', 'resId'],
    columns: {
        boxResId: ref('item'),
        resId: goodsId,
        maxNumber: int,
        minNumber: int,
        /** The chance, against those of the box's other rows. */
        probability: int,
    },
    rows: [],
});
