import { goodsList, int, table } from '#tools/ref/table';
import { range } from './_curves';
import { diamond } from './_goods';

/** What the week card gives each day. */
export default table({
    key: ['day'],
    columns: {
        day: int,
        reward: goodsList,
    },
    standsFor: 'progress',
    rows: range(1, 7).map((day) => ({ day, reward: [diamond(400)] })),
});
