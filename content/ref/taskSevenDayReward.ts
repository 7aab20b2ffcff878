import { goodsList, int, table } from '#tools/ref/table';
import { sevenDayBoxes } from './_sevenDays';

/** Seven-day progress rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        completeNumber: int,
        rewards: goodsList,
    },
    standsFor: ['completeNumber'],
    rows: sevenDayBoxes,
});
