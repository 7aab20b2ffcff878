import { int, table } from '#tools/ref/table';
import { diamond, item, power, supplies } from './_goods';
import { limitedColumns, sold } from './_shops';

/** Dearer after every fifth purchase. */
const STEPS = [20, 40, 60, 80].flatMap((price) => Array.from({ length: 5 }, () => price));

const rows = [
    // Whoever comes each day has the first one for nothing, and sometimes twice as much.
    ...[supplies(20_000), power(20_000)].map((goods) => ({
        ...sold(goods, diamond(0), 50),
        priceValue: [0, 10],
        crit: 300,
    })),
    ...[item('零钱袋', 5), item('现金箱', 2)].map((goods) => ({
        ...sold(goods, diamond(0), 20),
        priceValue: STEPS,
        crit: 0,
    })),
    { ...sold(item('5分钟加速', 1), diamond(5), 50), crit: 0 },
    { ...sold(item('30分钟加速', 1), diamond(25), 30), crit: 0 },
    { ...sold(item('1小时加速', 1), diamond(45), 20), crit: 0 },
    { ...sold(item('8小时加速', 1), diamond(320), 5), crit: 0 },
];

/** The resource shop. */
export default table({
    key: ['id'],
    columns: {
        ...limitedColumns,
        /** In a thousand purchases so many bring twice as much. */
        crit: int,
    },
    standsFor: 'nothing',
    rows: rows.map((row, i) => ({ id: i + 1, ...row })),
});
