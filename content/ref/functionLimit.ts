/*
 * Decides when functions of the game open and what players read until then. Most rows come from
 * two helpers that word the tip and leave the condition to `finished`, which checks that the
 * chapter exists. The others spell out their condition: a rank, a single task or a chapter.
 */
import { int, list, oneOf, optional, record, table, text } from '#tools/ref/table';
import { chapters, taskNamed } from './_chapters';

/** Opens at the beginning of a chapter. */
const inChapter = (chapter: number, what: string) => ({
    condition: [finished(chapter - 1)],
    tips: `篇章第${chapter}篇解锁${what}`,
});

/**
 * Unlike `inChapter`, asks for the named chapter itself: 13 here needs chapter 13 finished, while
 * 13 there needs only chapter 12.
 */
const afterChapter = (chapter: number, what: string) => ({
    condition: [finished(chapter)],
    tips: `完成第${chapter}篇主线任务解锁${what}`,
});

/**
 * Chapters count from 1, the array from 0.
 */
function finished(chapter: number) {
    // Rows are built on import, so a wrong number stops the loading of this table. `inChapter(1)`
    // would throw too, as it asks for chapter 0.
    if (!chapters[chapter - 1]) throw new Error(`there is no chapter ${chapter}`);
    return { type: 'chapterPieceId' as const, subType: chapter };
}

/** When functions are unlocked. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        condition: list(
            record({ type: oneOf('attribute', 'chapterPieceId', 'chapterTask'), subType: int, number: optional(int) }),
        ),
        /** Shown while the function is closed. */
        tips: text,
    },
    rows: {
        rank: { condition: [{ type: 'attribute', subType: 13, number: 2 }], tips: '军衔达到中尉开启排行榜' },
        graduateScholl: inChapter(13, '科技研究所'),
        toWorld: inChapter(9, '世界'),
        unlockHall: inChapter(6, '市政厅'),
        unlockMagician: inChapter(9, '战车营'),
        unlockInfantry: inChapter(9, '步兵营'),
        unlockStable: inChapter(9, '骑兵营'),
        unlockArchers: inChapter(9, '射手营'),
        quickSoldierUp: inChapter(13, '兵阶5次升级'),
        unlockForce: afterChapter(13, '锻造所'),
        autoGun: {
            condition: [{ type: 'chapterTask', subType: taskNamed(5, '防线推进到第12关') }],
            tips: '完成第5篇主线任务解锁机枪自动',
        },
        heroDecompose: inChapter(8, '英雄分解'),
        // Its button isn't there before: nobody reads the tip.
        attackCity: { condition: [{ type: 'chapterPieceId', subType: 9 }], tips: '篇章第9篇解锁攻城按钮' },
        duplicate: inChapter(12, '英雄遗迹'),
    },
});
