import { int, ref, table } from '#tools/ref/table';

/** What the levels of soldier technology bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('soldier'),
        level: int,
        armyNumber: int,
        attack: int,
        defence: int,
        exp: int,
        /** The chance of success, in thousandths. */
        pro: int,
    },
    rows: [],
});
