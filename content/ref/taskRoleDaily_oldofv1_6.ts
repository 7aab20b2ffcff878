import { table } from '#tools/ref/table';
import { columns } from './taskRoleDaily';

/** Daily activity-point rewards, older edition. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
