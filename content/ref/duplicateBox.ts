import { goodsList, int, table } from '#tools/ref/table';

/** Campaign chapter star boxes. */
export default table({
    key: ['chapterId', 'star'],
    columns: {
        chapterId: int,
        star: int,
        box: goodsList,
    },
    rows: [],
});
