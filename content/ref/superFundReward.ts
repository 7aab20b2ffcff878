import { goodsList, int, ref, table } from '#tools/ref/table';

/** Super fund rewards by PVE section. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        pveSectionId: ref('pveSection'),
        reward: goodsList,
    },
    rows: [],
});
