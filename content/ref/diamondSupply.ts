import { int, list, table } from '#tools/ref/table';

/** Diamond supply activity periods. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        continueDay: int,
        openDay: int,
        range: list(int),
        recharge: int,
        round: int,
    },
    rows: [],
});
