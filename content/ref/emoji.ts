import { int, picture, table } from '#tools/ref/table';

/** Pictures for the chat. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        icon: picture,
    },
    rows: [],
});
