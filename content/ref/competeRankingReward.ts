import { goodsList, int, table } from '#tools/ref/table';

/** Compete ranking rewards by rank section. */
export default table({
    key: ['rankSection'],
    columns: {
        rankSection: int,
        reward: goodsList,
    },
    rows: [],
});
