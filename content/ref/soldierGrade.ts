import { goodsList, int, ref, table } from '#tools/ref/table';

/** What the grades of soldiers cost. */
export default table({
    key: ['resId', 'grade'],
    columns: {
        resId: ref('soldier'),
        grade: int,
        quality: int,
        consume: goodsList,
    },
    rows: [],
});
