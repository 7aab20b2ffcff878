import { goodsList, int, table } from '#tools/ref/table';

/** Rewards for opening them. */
export default table({
    key: ['point'],
    columns: {
        point: int,
        rewards: goodsList,
    },
    rows: [],
});
