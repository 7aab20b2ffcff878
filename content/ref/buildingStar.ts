import { goodsList, int, list, picture, record, ref, table, text } from '#tools/ref/table';

/** What the stars of a building cost and bring. */
export default table({
    key: ['resId', 'star'],
    columns: {
        resId: ref('building'),
        star: int,
        desc: text,
        /** Gold a cycle at level 1. */
        produce: int,
        icon: picture,
        /** Fragments for this star. */
        consume: goodsList,
        /** Buildings that earn more, in thousandths. */
        effect: list(record({ resId: ref('building'), number: int })),
    },
    rows: [],
});
