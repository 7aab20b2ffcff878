import { int, ref, table } from '#tools/ref/table';

/** Fragments that a building of each quality takes. */
export default table({
    key: ['resId', 'quality'],
    columns: {
        resId: ref('building'),
        quality: int,
        number: int,
    },
    rows: [],
});
