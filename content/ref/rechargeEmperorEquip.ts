/*
 * Turns twelve spending steps in yuan into table rows with one reward each. Pieces of one
 * equipment suit alternate with growing numbers of 鎏金门牌 up to step 9; the last three bring 鎏金门牌
 * only.
 */
import { type Goods, goodsList, int, table } from '#tools/ref/table';
import { equips } from './_equips';
import { item } from './_goods';

const KING = 1;
/**
 * Keeps the order of `equips`, which decides the step that gives each piece. `TIERS` reads indexes
 * 0 to 4, so the suit needs at least five entries.
 */
const pieces = equips.filter(({ suit }) => suit === KING).map(({ id: resId }) => ({ resId, number: 1 }));
const plates = (number: number) => item('鎏金门牌', number);

/** Yuan, and what they bring. */
const TIERS: [id: number, price: number, reward: Goods][] = [
    [1, 50, pieces[0]!],
    [2, 100, plates(5)],
    [3, 200, pieces[1]!],
    [4, 500, plates(10)],
    [5, 1000, pieces[2]!],
    [6, 2000, plates(40)],
    [7, 3000, pieces[3]!],
    [8, 4000, plates(80)],
    [9, 5000, pieces[4]!],
    [10, 6000, plates(120)],
    [11, 8000, plates(160)],
    [12, 10_000, plates(200)],
];

/** The king's suit: its five pieces, and between them what makes them better. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Yuan. */
        price: int,
        rewards: goodsList,
    },
    standsFor: ['price'],
    rows: TIERS.map(([id, price, reward]) => ({ id, price, rewards: [reward] })),
});
