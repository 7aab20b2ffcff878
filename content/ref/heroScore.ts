import { int, table } from '#tools/ref/table';

/** More damage for a better score. */
export default table({
    key: ['point'],
    columns: {
        point: int,
        harmAdd: int,
    },
    rows: [],
});
