import { goodsList, int, list, record, ref, table } from '#tools/ref/table';

/** What military ranks allow. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        military: ref('militaryRank'),
        effect: list(record({ type: ref('militaryType'), number: int })),
        consume: goodsList,
    },
    rows: [],
});
