/*
 * Fills the shop for 白银币, mostly with skill fragments; id 1 belongs to `changed`.
 */
import { table } from '#tools/ref/table';
import { changed, columns, sells } from './chooseShopCoin1';
import { item } from './_goods';
import { skillFragments } from './_offers';

/**
 * No day here is later than 21, so both seasons open these rows on the same days.
 */
const row = sells('白银币');

/** What can be learned. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['goods'],
    rows: [
        changed('白银币', 17),
        row(2, skillFragments('斩首', 2), 1, 30, 17),
        row(3, skillFragments('致命打击', 2), 1, 30, 17),
        row(4, skillFragments('战场掌控', 2), 2, 30, 19),
        row(5, item('战术沙盘', 4), 3, 30, 17),
        row(6, item('王者强化石', 5), 4, 30, 21),
    ],
});
