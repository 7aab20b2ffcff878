import { goodsList, int, list, picture, ref, table, text } from '#tools/ref/table';

/** The forces that fight for the world. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        desc: text,
        /** The cities that the force strives for, in order. */
        city: list(ref('city')),
        icon: picture,
        icon1: picture,
        icon2: picture,
        reward: goodsList,
    },
    rows: [],
});
