import { asked, conditions, goodsList, gotoKey, int, optional, table, text } from '#tools/ref/table';
import { sevenDayTasks } from './_sevenDays';

/** Seven-day tasks. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        type: int,
        completeCondition: conditions,
        day: int,
        detail: asked,
        gotoKey: optional(gotoKey),
        /** The task that has to be done before; 0 for none. */
        preTaskId: int,
        typeNanme: text,
        rewards: goodsList,
    },
    standsFor: ['detail'],
    rows: sevenDayTasks,
});
