import { goodsList, int, table } from '#tools/ref/table';
import { equips } from './_equips';
import { item } from './_goods';

const PRICES = [50, 100, 200, 500, 1000, 2000, 3000, 4000, 5000, 6000, 8000, 10_000];
const KING = 1;
const pieces = equips.filter(({ suit }) => suit === KING);

/** The king's suit: its five pieces, and between them what makes them better. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** Yuan. */
        price: int,
        rewards: goodsList,
    },
    rows: PRICES.map((price, i) => {
        const piece = i % 2 ? undefined : pieces[i / 2];
        return {
            id: i + 1,
            price,
            rewards: [
                piece
                    ? {
                          resId: piece.id,
                          number: 1,
                      }
                    : item('鎏金门牌', Math.max(price / 50, 5)),
            ],
        };
    }),
});
