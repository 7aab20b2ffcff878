import { table } from '#tools/ref/table';
import { dayBoxes } from './_pass';
import { columns } from './taskRoleDaily';

/** Daily activity-point rewards, edition 2. */
export default table({
    key: ['id'],
    columns,
    standsFor: 'nothing',
    rows: dayBoxes,
});
