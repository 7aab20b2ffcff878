import { goodsList, int, ref, table } from '#tools/ref/table';
import { diamond } from './_goods';

/** Diamonds of each stage; together they are the fund's `totalValue`. */
const diamonds = [
    300, 400, 500, 600, 700, 800, 900, 1e3, 1100, 1200, 1300, 1400, 1500, 1600, 1700, 1900, 2100, 2400, 2900, 4588,
];

/** What the super fund brings for the sections of the defence line. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        pveSectionId: ref('pveSection'),
        reward: goodsList,
    },
    standsFor: ['pveSectionId'],
    rows: diamonds.map((number, i) => ({ id: i + 1, pveSectionId: 50 * (i + 1), reward: [diamond(number)] })),
});
