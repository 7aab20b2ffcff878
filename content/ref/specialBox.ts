/*
 * Lists the boxes by name with their points, and takes id and picture from the `item` table.
 */
import { int, picture, ref, table } from '#tools/ref/table';
import item from './item';

/** Boxes found at the defence line. */
export default table({
    key: ['resId'],
    columns: {
        resId: ref('item'),
        icon: picture,
        /** For opening one. */
        point: int,
    },
    rows: Object.entries({ 破旧宝箱: 1, 青铜宝箱: 2, 白银宝箱: 5, 黄金宝箱: 10, 王者宝箱: 20 }).map(([name, point]) => {
        // The name must match an item's exactly, or the destructuring throws.
        const { resId, icon } = item.rows.find((row) => row.name === name)!;
        return { resId, icon, point };
    }),
});
