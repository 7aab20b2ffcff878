import { int, table } from '#tools/ref/table';

/** How losses weaken attack, defence and soldiers. */
export default table({
    columns: {
        attackRate: int,
        defenceRate: int,
        soldierRate: int,
    },
    rows: [],
});
