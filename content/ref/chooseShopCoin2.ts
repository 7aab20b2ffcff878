/*
 * Fills the shop for 黄铜币; `changed` takes id 1, so its own rows start at 2.
 */
import { table } from '#tools/ref/table';
import { changed, columns, sells } from './chooseShopCoin1';
import { item } from './_goods';
import { heroFragments } from './_offers';

/**
 * Takes id, goods, price, weekly exchanges and first day, in that order.
 */
const row = sells('黄铜币');

/** Those who have a name in the city. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['goods'],
    rows: [
        changed('黄铜币', 13),
        row(2, heroFragments('纪时', 2), 2, 40, 13),
        row(3, heroFragments('闻笛', 3), 1, 20, 13),
        row(4, item('人事档案', 1), 6, 10, 15),
        row(5, item('特别招募令', 1), 10, 10, 17),
        row(6, item('绝密档案', 1), 25, 5, 21),
    ],
});
