import { int, ref, table } from '#tools/ref/table';

/** What heroes add to their soldiers by level. */
export default table({
    key: ['soldierType', 'level'],
    columns: {
        soldierType: ref('soldier'),
        level: int,
        armyNumber: int,
        attack: int,
        defence: int,
        /** From the level below. */
        exp: int,
    },
    rows: [],
});
