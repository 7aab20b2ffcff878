import { table } from '#tools/ref/table';
import { seasonTasks } from './_duties';
import { columns } from './taskDaily_1';

/** Season tasks, edition 2. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['detail'],
    rows: seasonTasks,
});
