import { goodsList, table } from '#tools/ref/table';
import { armyColumns } from './_army';

/** The armies of the zombies that forces hunt. */
export default table({
    key: ['id'],
    columns: {
        ...armyColumns,
        reward: goodsList,
    },
    rows: [],
});
