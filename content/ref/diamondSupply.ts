import { int, list, table } from '#tools/ref/table';

/** Diamonds bought, and the least and the most that the box brings for them. */
const BOXES = [
    [60, 20, 50],
    [300, 20, 80],
    [500, 30, 100],
    [1000, 50, 150],
] as const;

/** Boxes of diamonds for whoever buys diamonds. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        continueDay: int,
        /** The server's day on which it begins. */
        openDay: int,
        range: list(int),
        recharge: int,
        round: int,
    },
    standsFor: ['recharge'],
    rows: [1, 2].flatMap((round) =>
        BOXES.map(([recharge, ...range], i) => ({
            id: 4 * (round - 1) + i + 1,
            continueDay: 4,
            openDay: 9999,
            range,
            recharge,
            round,
        })),
    ),
});
