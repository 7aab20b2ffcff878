import { asked, conditions, goodsList, gotoKey, int, optional, picture, table, text } from '#tools/ref/table';
import { dailyTasks } from './_duties';

export const columns = {
    id: int,
    name: text,
    completeCondition: conditions,
    detail: asked,
    /** Without one the button finds by itself where the task is done. */
    gotoKey: optional(gotoKey),
    /** The task that has to be done before; 0 for none. */
    preTaskId: int,
    icon: optional(picture),
    rewards: goodsList,
};

/** Daily tasks, edition 1. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['detail'],
    rows: dailyTasks,
});
