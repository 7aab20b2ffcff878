import { table } from '#tools/ref/table';
import { columns } from './heroAuction_1';

/** Hero auction rows, edition 3. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
