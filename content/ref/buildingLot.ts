import { flag, functionLimit, goodsList, int, list, orNone, record, ref, table } from '#tools/ref/table';
import { gold } from './_goods';

/** The lots of the main city, and how they open. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** The group of buildings that may stand here. */
        type: int,
        open: flag,
        /** What has to be unlocked first. */
        openCondition: list(record({ functionLimit })),
        /** The building that always stands here. */
        resId: orNone(ref('building')),
        /** What opens the lot. */
        consume: goodsList,
    },
    rows: [
        { id: 1, type: 3, open: 0, openCondition: [], resId: 0, consume: [gold(10_000)] },
        { id: 2, type: 3, open: 0, openCondition: [], resId: 0, consume: [gold(200_000)] },
        { id: 3, type: 3, open: 0, openCondition: [], resId: 0, consume: [gold(5_000_000)] },
        { id: 4, type: 2, open: 0, openCondition: [], resId: 0, consume: [gold(50_000)] },
        { id: 5, type: 2, open: 0, openCondition: [], resId: 0, consume: [gold(1_000_000)] },
        { id: 6, type: 2, open: 0, openCondition: [], resId: 0, consume: [gold(20_000_000)] },
        { id: 7, type: 1, open: 0, openCondition: [], resId: 0, consume: [gold(20_000)] },
        { id: 8, type: 1, open: 0, openCondition: [], resId: 0, consume: [gold(500_000)] },
        { id: 9, type: 1, open: 0, openCondition: [], resId: 0, consume: [gold(10_000_000)] },
        { id: 10, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockInfantry' }], resId: 310001, consume: [] },
        { id: 11, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockStable' }], resId: 310002, consume: [] },
        { id: 12, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockArchers' }], resId: 310003, consume: [] },
        { id: 13, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockMagician' }], resId: 310004, consume: [] },
        { id: 14, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockHall' }], resId: 320001, consume: [] },
        { id: 15, type: 4, open: 1, openCondition: [{ functionLimit: 'graduateScholl' }], resId: 320002, consume: [] },
        { id: 16, type: 4, open: 1, openCondition: [], resId: 320003, consume: [] },
        { id: 17, type: 4, open: 0, openCondition: [], resId: 330001, consume: [] },
        { id: 18, type: 4, open: 1, openCondition: [], resId: 320004, consume: [] },
        { id: 19, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockForce' }], resId: 320005, consume: [] },
        { id: 20, type: 4, open: 0, openCondition: [{ functionLimit: 'unlockForce' }], resId: 320006, consume: [] },
    ],
});
