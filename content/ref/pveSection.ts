import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** The sections of the defence line. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        armyId: list(ref('army')),
        heroNumber: int,
        dropGoods: goodsList,
        hourProduce: goodsList,
        /** Each second. */
        produce: goodsList,
    },
    rows: [],
});
