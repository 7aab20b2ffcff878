import { int, picture, table, text } from '#tools/ref/table';

/** Kinds of mail. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        type: text,
        mailTypeList: int,
        icon: picture,
    },
    rows: [],
});
