import { int, ref, table } from '#tools/ref/table';
import { recruits } from './_recruits';

/** How often each way of recruiting can be used in a day. */
export default table({
    key: ['type'],
    columns: {
        type: ref('drawcard'),
        /** 0 for no limit. */
        limitTimes: int,
    },
    rows: recruits.map(({ limitPerDay }, i) => ({ type: i + 1, limitTimes: limitPerDay })),
});
