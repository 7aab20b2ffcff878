import { int, list, oneOf, optional, record, table, text } from '#tools/ref/table';
import { taskNamed } from './_chapters';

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
        graduateScholl: { condition: [{ type: 'chapterPieceId', subType: 12 }], tips: '篇章第13篇解锁科技研究所' },
        toWorld: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁世界' },
        unlockHall: { condition: [{ type: 'chapterPieceId', subType: 5 }], tips: '篇章第6篇解锁市政厅' },
        unlockMagician: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁战车营' },
        unlockInfantry: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁步兵营' },
        unlockStable: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁骑兵营' },
        unlockArchers: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁射手营' },
        quickSoldierUp: { condition: [{ type: 'chapterPieceId', subType: 12 }], tips: '篇章第13篇解锁兵阶5次升级' },
        unlockForce: { condition: [{ type: 'chapterPieceId', subType: 13 }], tips: '完成第13篇主线任务解锁锻造所' },
        autoGun: {
            condition: [{ type: 'chapterTask', subType: taskNamed(5, '防线推进到第12关') }],
            tips: '完成第5篇主线任务解锁机枪自动',
        },
        heroDecompose: { condition: [{ type: 'chapterPieceId', subType: 7 }], tips: '篇章第8篇解锁英雄分解' },
        attackCity: { condition: [{ type: 'chapterPieceId', subType: 9 }], tips: '篇章第9篇解锁攻城按钮' },
        duplicate: { condition: [{ type: 'chapterPieceId', subType: 11 }], tips: '篇章第12篇解锁英雄遗迹' },
    },
});
