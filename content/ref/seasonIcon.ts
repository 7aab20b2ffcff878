import { int, picture, table } from '#tools/ref/table';

/** Season icons of the calendar. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        icon: picture,
    },
    rows: [],
});
