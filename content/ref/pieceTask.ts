import { conditions, goodsList, gotoKey, int, optional, record, ref, table, text } from '#tools/ref/table';

/** The tasks of the chapters. */
export default table({
    key: ['id'],
    columns: {
        /** 1205000 + 100 × the chapter + the place in it. */
        id: int,
        chapterId: ref('pieceChapter'),
        completeCondition: conditions,
        detail: text,
        gotoParam: record({
            key: optional(gotoKey),
            buildId: optional(ref('building')),
            lot: optional(ref('buildingLot')),
            lotType: optional(int),
            guideSectionResId: optional(int),
        }),
        /** 1 goes to a `key`, 2 to a place in the city, 3 starts a section of the tutorial. */
        gotoType: int,
        ignoreTips: int,
        openByChapter: int,
        /** The task that has to be done before; 0 for none. */
        preTaskId: int,
        rewards: goodsList,
    },
    rows: [],
});
