import { table } from '#tools/ref/table';
import { dailyTasks } from './_duties';
import { columns } from './taskDaily_1';

/** Daily tasks for season 2. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['detail'],
    rows: dailyTasks,
});
