import { table } from '#tools/ref/table';
import { dayBoxes } from './_pass';
import { columns } from './taskRoleDaily';

/** Daily activity-point rewards for season 2. */
export default table({
    key: ['id'],
    columns,
    standsFor: 'nothing',
    rows: dayBoxes,
});
