import { goodsList, int, oneOf, payKey, picture, table } from '#tools/ref/table';
import { range } from './_curves';
import { gift } from './_triggerGifts';

export const columns = {
    id: int,
    /** What it is worth, in diamonds. */
    earning: int,
    payChannelKey: payKey,
    /** Diamonds that must be bought for it; 0: the gift itself is for sale. */
    recharegeDiamond: int,
    /** For how many seconds it is on offer. */
    time: int,
    icon: picture,
    rewards: goodsList,
    /** What it follows, and which section or rank; 0 for any. */
    occasion: oneOf('section', 'rank', 'defeats'),
    at: int,
};

const PRICES = [6, 30, 68];
const priceOf = (i: number): number => PRICES[i % PRICES.length]!;

/** Gifts that are on offer for a short time, and bought. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['occasion', 'at'],
    rows: [
        ...range(1, 20).map((i) => ({ id: i, ...gift('section', 50 * i, priceOf(i), 6) })),
        ...range(2, 11).map((rank) => ({ id: 19 + rank, ...gift('rank', rank, priceOf(rank), 7) })),
        ...range(1, 13).map((i) => ({ id: 30 + i, ...gift('defeats', 0, priceOf(i - 1), 5) })),
    ],
});
