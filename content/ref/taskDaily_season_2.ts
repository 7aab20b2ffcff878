import { table } from '#tools/ref/table';
import { columns } from './taskDaily_1';

/** Daily tasks for season 2. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
