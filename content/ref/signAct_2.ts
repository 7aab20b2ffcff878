import { table } from '#tools/ref/table';
import { columns } from './signAct_1';

/** Daily sign-in rewards, edition 2. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
