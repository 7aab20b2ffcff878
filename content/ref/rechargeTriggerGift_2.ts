import { table } from '#tools/ref/table';
import { columns } from './rechargeTriggerGift_1';

/** Limited-time trigger gifts, edition 2. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
