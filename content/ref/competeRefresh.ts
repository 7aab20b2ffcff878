import { int, list, table } from '#tools/ref/table';

/** Compete opponent search ranges by rank section. */
export default table({
    key: ['rankSection'],
    columns: {
        rankSection: int,
        max: int,
        min: int,
        searchSection: list(int),
    },
    rows: [],
});
