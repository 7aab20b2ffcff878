/*
 * Fills the shop for 黑金币; id 1 belongs to `changed`.
 */
import { table } from '#tools/ref/table';
import { changed, columns, sells } from './chooseShopCoin1';
import { item } from './_goods';
import { heroFragments } from './_offers';

/**
 * Days 39 and 41 both become 21 from season 2 on, so the rows then open together.
 */
const row = sells('黑金币');

/** What has fallen from the sky. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['goods'],
    rows: [
        changed('黑金币', 39),
        row(2, item('陨铁', 3), 1, 100, 39),
        row(3, item('鎏金门牌', 4), 1, 100, 39),
        row(4, heroFragments('纪时', 4), 2, 40, 39),
        row(5, item('王者宝箱', 2), 10, 20, 41),
    ],
});
