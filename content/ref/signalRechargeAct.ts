import { int, picture, table, text } from '#tools/ref/table';

/** Single recharge activities. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        desc: text,
        type: int,
        detail: int,
        endTime: int,
        startTime: int,
        imgUrl: picture,
    },
    rows: [],
});
