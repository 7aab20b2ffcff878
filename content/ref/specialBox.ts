import { picture, ref, table } from '#tools/ref/table';
import item from './item';

/** Boxes found at the defence line. */
export default table({
    key: ['resId'],
    columns: {
        resId: ref('item'),
        icon: picture,
    },
    rows: ['破旧宝箱', '青铜宝箱', '白银宝箱', '黄金宝箱', '王者宝箱'].map((name) => {
        const { resId, icon } = item.rows.find((row) => row.name === name)!;
        return { resId, icon };
    }),
});
