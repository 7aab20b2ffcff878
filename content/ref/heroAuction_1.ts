import { int, ref, table } from '#tools/ref/table';

export const columns = {
    id: int,
    floorPrice: int,
    fragmentNumber: int,
    heroId: ref('hero'),
    shopPrice: int,
};

/** Hero auction rows, edition 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
