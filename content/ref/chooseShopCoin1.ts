import { type Goods, goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';
import { heroFragments } from './_offers';

export const columns = {
    id: int,
    /** The first of the server's days on which it is there, and the same from season 2 on. */
    days: int,
    days_season_2: int,
    /** Exchanges in a week. */
    times: int,
    goods: goodsList,
    price: goodsList,
};

/** Something for so many coins, from a day on. */
export const sells = (coin: string) => (id: number, goods: Goods, price: number, times: number, days: number) => ({
    id,
    days,
    days_season_2: Math.min(days, 21),
    times,
    goods: [goods],
    price: [item(coin, price)],
});

/** A dearer coin for the first one. */
export const changed = (coin: string, days: number) => sells(coin)(1, item('紫铜币', 10), 10, 60, days);

const row = sells('紫铜币');

/** The plans of the night patrol's suit can be had nowhere else. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['goods'],
    rows: [
        row(1, item('夜巡手电图纸', 1), 10, 3, 9),
        row(2, item('夜巡摩托图纸', 1), 10, 3, 9),
        row(3, item('夜巡面罩图纸', 1), 10, 3, 11),
        row(4, item('夜巡斗篷图纸', 1), 10, 3, 11),
        row(5, item('夜巡猫靴图纸', 1), 10, 3, 15),
        row(101, item('合金锭', 4), 2, 50, 9),
        row(102, heroFragments('唐扣', 3), 1, 20, 11),
        row(103, heroFragments('闻笛', 2), 1, 30, 15),
        row(104, item('黄金宝箱', 1), 3, 20, 15),
    ],
});
