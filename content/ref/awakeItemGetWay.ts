import { goodsId, gotoKey, list, optional, table, text } from '#tools/ref/table';

/** Where the items for awakenings can be had. */
export default table({
    key: ['resId'],
    columns: {
        resId: goodsId,
        gotoKey: list(gotoKey),
        tips: optional(text),
    },
    rows: [],
});
