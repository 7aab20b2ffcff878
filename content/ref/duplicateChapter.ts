import { goodsList, int, ref, table } from '#tools/ref/table';
import { range } from './_curves';
import { diamond, item } from './_goods';

/** The boxes of the hero relics, one for each stage. */
export default table({
    key: ['resId'],
    columns: {
        resId: ref('duplicateSection'),
        /** The stars that open it. */
        box1Require: int,
        box1: goodsList,
    },
    rows: range(1, 34).map((resId) => ({
        resId,
        box1Require: 3,
        box1: [diamond(20), item('突破石', 10 + resId)],
    })),
});
