import { table } from '#tools/ref/table';
import { columns } from './chooseShopCoin1';

/** Self-select exchange shop, coin kind 2. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
