import { goodsList, int, list, ref, table } from '#tools/ref/table';
import { sections } from './_line';

/** The sections of the defence line. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        /** Who comes, in turn, and how many of them. */
        armyId: list(ref('army')),
        heroNumber: int,
        /** For a win, and each full hour. */
        dropGoods: goodsList,
        hourProduce: goodsList,
        /** Each second. */
        produce: goodsList,
    },
    standsFor: 'progress',
    rows: sections,
});
