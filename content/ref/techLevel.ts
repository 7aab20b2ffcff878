import { conditions, goodsList, int, list, record, ref, table, text } from '#tools/ref/table';

/** What the levels of a research cost and bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('tech'),
        level: int,
        desc: text,
        /** Seconds. */
        consumeTime: int,
        effect: conditions,
        needPlayerTechLevel: list(record({ resId: ref('tech'), level: int })),
        consume: goodsList,
    },
    rows: [],
});
