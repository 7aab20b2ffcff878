import { asked, conditions, goodsList, gotoKey, int, optional, record, ref, table } from '#tools/ref/table';
import { chapters, taskGold, taskId } from './_chapters';

/** The tasks of the chapters. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        chapterId: ref('pieceChapter'),
        completeCondition: conditions,
        detail: asked,
        gotoParam: record({
            key: optional(gotoKey),
            buildId: optional(ref('building')),
            /** 0 looks for an empty one of `lotType`. */
            lot: optional(int),
            lotType: optional(int),
            guideSectionResId: optional(ref('guideSection')),
        }),
        /** 1 goes to a `key`, 2 to a place in the city, 3 starts a section of the tutorial. */
        gotoType: int,
        ignoreTips: int,
        openByChapter: int,
        /** The task that has to be done before; 0 for none. */
        preTaskId: int,
        rewards: goodsList,
    },
    standsFor: ['detail'],
    rows: chapters.flatMap(({ tasks }, i) =>
        tasks.map(({ number, rewards, ...task }) => ({
            ...task,
            id: taskId(i + 1, number),
            chapterId: i + 1,
            ignoreTips: 0,
            openByChapter: 0,
            preTaskId: 0,
            rewards: [taskGold(i + 1), ...rewards],
        })),
    ),
});
