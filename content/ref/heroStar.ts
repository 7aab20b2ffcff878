import { int, list, table } from '#tools/ref/table';

/** What heroes add to their soldiers by grade, and what the next grade costs. */
export default table({
    key: ['grade'],
    columns: {
        /** Five steps make a star, 30 a colour. */
        grade: int,
        armyNumber: list(int),
        /** The whole bonus at this grade, one value for each soldier in the order of `soldier`. */
        attack: list(int),
        defence: list(int),
        /** Fragments of the hero for this step. */
        expendHeroNumber: int,
        /** Power for this step. */
        number: int,
        qualityRate: list(int),
    },
    rows: [],
});
