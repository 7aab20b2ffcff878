import { int, picture, table, text } from '#tools/ref/table';
import { qualities } from './_quality';

/** The colours and frames of heroes by quality. */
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
        /** Behind the card of a hero. */
        kapaiIconBg: picture,
    },
    rows: qualities.map(({ quality, color, frame, card }) => ({
        quality,
        color,
        iconBg: frame,
        smallIconBg: frame,
        fragmentIconBg: 'ui://公用0/碎片',
        smallFragmentIconBg: 'ui://公用0/碎片',
        kapaiIconBg: card,
    })),
});
