import { gotoKey, list, optional, ref, table, text } from '#tools/ref/table';
import { heroes } from './_heroes';

/** Where the items for awakenings can be had; of all other heroes, at the auction. */
export default table({
    key: ['resId'],
    columns: {
        resId: ref('hero'),
        gotoKey: list(gotoKey),
        tips: optional(text),
    },
    rows: [
        { resId: heroes.石守桥.resId, gotoKey: ['sign'] },
        { resId: heroes.雷不动.resId, gotoKey: ['bounty'] },
    ],
});
