import { int, picture, table, text } from '#tools/ref/table';
import { qualities } from './_quality';

/** The colours and frames of items by quality. */
export default table({
    key: ['quality'],
    columns: {
        quality: int,
        color: text,
        iconBg: picture,
        smallIconBg: picture,
        /** The mark of a fragment, over the picture. */
        fragmentIconBg: picture,
        smallFragmentIconBg: picture,
    },
    rows: qualities.map(({ quality, color, frame }) => ({
        quality,
        color,
        iconBg: frame,
        smallIconBg: frame,
        fragmentIconBg: 'ui://公用0/碎片',
        smallFragmentIconBg: 'ui://公用0/碎片',
    })),
});
