import { goodsList, int, table } from '#tools/ref/table';

import { item, power } from './_goods';

/** Capital war personal achievement rewards. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        number: int,
        rewards: goodsList,
    },
    standsFor: 'nothing',
    rows: [50_000, 100_000, 200_000, 300_000, 450_000, 600_000, 800_000, 1_000_000].map((number, i) => ({
        id: i + 1,
        number,
        rewards: [
            item('荣誉勋章', 50 + 10 * i),
            item('战术沙盘', 10 + 2 * i),
            power(50_000 * (i + 1)),
            item('突破石', 50 + 10 * i),
        ],
    })),
});
