import { int, ref, table } from '#tools/ref/table';

/** How boxes open. */
export default table({
    key: ['boxResId'],
    columns: {
        boxResId: ref('item'),
        /** 1 gives all at once, 2 lets the player choose. */
        type: int,
    },
    rows: [],
});
