import { table } from '#tools/ref/table';
import { weekTasks } from './_duties';
import { columns } from './taskDaily_1';

/** Seven-day tasks of the season pass. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['detail'],
    rows: weekTasks,
});
