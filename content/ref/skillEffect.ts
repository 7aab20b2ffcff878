import { int, list, optional, record, ref, table } from '#tools/ref/table';

/** What skills do in battle. */
export default table({
    key: ['id'],
    columns: {
        /** 100 × the skill's id + 1, 2, ... */
        id: int,
        /** Whom it meets. */
        selectType: int,
        conditionAll: list(record({ type: int, value: int })),
        effectParam: record({
            /** A buff that it leaves behind. */
            attribute: optional(ref('skillBuff')),
            value: optional(int),
            rounds: optional(int),
        }),
    },
    rows: [],
});
