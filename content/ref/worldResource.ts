import { int, ref, table } from '#tools/ref/table';

/** Where resources lie on the world map. */
export default table({
    key: ['id'],
    columns: { id: int, type: ref('worldResourceType'), city: ref('city') },
    rows: [],
});
