import { int, list, table } from '#tools/ref/table';

/** Compete opponent search ranges by rank section. */
export default table({
    key: ['rankSection'],
    columns: {
        rankSection: int,
        /** Places of the players who search so. */
        max: int,
        min: int,
        /** How many places ahead rivals stand: one between each two neighbours. Below zero they stand behind. */
        searchSection: list(int),
    },
    standsFor: 'nothing',
    rows: [
        { rankSection: 1, min: 1, max: 10, searchSection: [10, 5, 2, 0, -10, -20] },
        { rankSection: 2, min: 11, max: 50, searchSection: [10, 7, 4, 2, 0, -10] },
        { rankSection: 3, min: 51, max: 200, searchSection: [40, 25, 12, 5, 0, -20] },
        { rankSection: 4, min: 201, max: 500, searchSection: [80, 50, 25, 10, 0, -40] },
        { rankSection: 5, min: 501, max: 1001, searchSection: [100, 60, 30, 10, 0, -50] },
    ],
});
