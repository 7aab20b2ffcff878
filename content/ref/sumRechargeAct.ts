import { int, picture, table, text } from '#tools/ref/table';

/** Total recharge activities. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        desc: text,
        type: int,
        btnTitle: text,
        detail: int,
        endTime: int,
        startTime: int,
        btnIcon: picture,
        imgUrl: picture,
    },
    rows: [],
});
