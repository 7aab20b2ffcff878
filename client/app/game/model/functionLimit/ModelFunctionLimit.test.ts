/*
 * Runs checkFunctionLimit on stubbed tables and models, with one kind of condition per feature, on
 * both sides of the point where it opens. Each case asks twice in the same state, first silently
 * and then with showTip.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { ModelFunctionLimit } from './ModelFunctionLimit';

const rows = {
    rank: { condition: [{ type: 'attribute', subType: 13, number: 2 }], tips: '军衔达到中尉开启排行榜' },
    toWorld: { condition: [{ type: 'chapterPieceId', subType: 8 }], tips: '篇章第9篇解锁世界' },
    autoGun: { condition: [{ type: 'chapterTask', subType: 1205510 }], tips: '完成第5篇主线任务解锁机枪自动' },
};

// An attribute opens at its number, so rank 2 suffices for 2, but a piece must be passed: 8 is
// still closed and 9 is open.
test.each<[keyof typeof rows, Record<string, number>, boolean]>([
    ['rank', { militaryRank: 1 }, false],
    ['rank', { militaryRank: 2 }, true],
    ['toWorld', { curPieceId: 8 }, false],
    ['toWorld', { curPieceId: 9 }, true],
    ['autoGun', { done: 0 }, false],
    ['autoGun', { done: 1205510 }, true],
])('"%s" with %j is open: %s', (key, { militaryRank, curPieceId, done }, isOpen) => {
    DI.Ref = { RefMgrfunctionLimit: { getRef: (_: string, name: keyof typeof rows) => rows[name] } } as never;
    DI.ModelMgr = {
        ModelRole: { getPropertyById: () => militaryRank },
        ModelChapterTask: { curPieceId, isFinished: (id: number) => id === done },
    } as never;
    // The spy outlives a case, so its calls are reset before they are counted again.
    const showTip = vi.spyOn(DI, 'showTip').mockReset().mockReturnValue();
    const limits = new ModelFunctionLimit();
    expect(limits.checkFunctionLimit(key)).toBe(isOpen);
    expect(showTip).not.toHaveBeenCalled();
    limits.checkFunctionLimit(key, true);
    expect(showTip).toHaveBeenCalledTimes(isOpen ? 0 : 1);
});
