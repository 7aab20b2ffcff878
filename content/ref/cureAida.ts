import { goods, int, table } from '#tools/ref/table';
import { range } from './_curves';
import { item } from './_goods';

/** What each cure of the secretary costs. */
export default table({
    key: ['id'],
    columns: {
        /** The number of the cure. */
        id: int,
        consume: goods,
    },
    standsFor: 'progress',
    rows: range(1, 12).map((id) => ({ id, consume: item('抗体药剂', 1) })),
});
