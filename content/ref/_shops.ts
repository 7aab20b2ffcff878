import { type Goods, goodsList, int, list, ref } from '#tools/ref/table';

/** What every shop says of its goods. */
export const shopColumns = {
    id: int,
    /** The first one is what the row sells. */
    goods: goodsList,
    priceType: ref('roleProperty'),
    /** The price of the first purchase, of the second, and so on; the last one stays. */
    priceValue: list(int),
};

/** Goods with a limit, and cheaper for the first ones. */
export const limitedColumns = {
    ...shopColumns,
    /** Purchases until it is sold out. */
    times: int,
    /** Tenths of the price, one for each purchase; the last one stays. */
    discount: list(int),
};

const FULL = [10];

/** One thing at one price. */
export const sold = (goods: Goods, price: Goods, times: number) => ({
    goods: [goods],
    priceType: price.resId,
    priceValue: [Number(price.number)],
    times,
    discount: FULL,
});
