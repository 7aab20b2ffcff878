import { picture, ref, table } from '#tools/ref/table';

/** Boxes found at the defence line. */
export default table({
    key: ['resId'],
    columns: {
        resId: ref('item'),
        icon: picture,
    },
    rows: [],
});
