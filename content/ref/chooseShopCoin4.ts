/*
 * Fills the shop for 赤金币; id 1 belongs to `changed`.
 */
import { table } from '#tools/ref/table';
import { changed, columns, sells } from './chooseShopCoin1';
import { item } from './_goods';
import { heroFragments } from './_offers';

/**
 * All days here are past 21, so from season 2 on every row opens on day 21.
 */
const row = sells('赤金币');

/** What makes the king's suit better. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['goods'],
    rows: [
        changed('赤金币', 27),
        row(2, item('鎏金门牌', 3), 1, 100, 27),
        row(3, heroFragments('纪时', 3), 2, 40, 27),
        row(4, item('王者宝箱', 1), 8, 20, 29),
        row(5, item('绝密档案', 1), 20, 10, 31),
    ],
});
