import { goodsList, int, list, optional, table, text } from '#tools/ref/table';

/** The chapters that lead through the first weeks. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        desc: optional(text),
        /** The number in two digits. */
        chapter: text,
        /** The story, told when the chapter opens. */
        desc1: text,
        tasks: list(int),
        reward: goodsList,
    },
    rows: [],
});
