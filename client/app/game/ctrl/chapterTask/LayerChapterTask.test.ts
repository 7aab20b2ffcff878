/*
 * Tests the chapter dialog in a running test game: taking rewards up to the next chapter, and the
 * way from a task to its place. The tests enter with a prepared role where they need one, open the
 * dialog and tap rows by path, counted from 1. Where a task leads is read from spies on the camera
 * or the pointer, which are restored at the end so that the next test starts with the real
 * methods.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { addBuilding } from '#server/player/buildings';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const { TaskStatus_complete, TaskStatus_reward } = CmdTaskStatusEnum;
const CHAPTER = 13;

/** Chapter 13 with the first tasks in these states, and the rewards of all others taken. */
const inChapter =
    (...states: CmdTaskStatusEnum[]) =>
    (turn: Turn): void => {
        turn.role.pieceId = CHAPTER;
        turn.role.tasks = Object.fromEntries(
            turn.ref.RefMgrpieceTask.getTlRef('chapterId', CHAPTER)!.map(({ id, completeCondition }, i) => {
                // The progress is set to the full target, which is 1 if the condition names none.
                const { type, number = 1 } = completeCondition[0]!;
                // With one state given, the first task gets it and the others count as taken.
                const cmdTaskStatusEnum = states[i] ?? TaskStatus_reward;
                return [id, { id, tlCmdTaskCondition: [{ type, number }], cmdTaskStatusEnum }];
            }),
        );
    };

test('the last reward of a chapter opens the next one', async () => {
    const game = await TestGame.enter('city', inChapter(TaskStatus_complete));
    const bar = await game.open('MainUITask');
    const chapter = '组件_篇章.btn_Chapter';
    expect([bar.text(`${chapter}.title`), bar.page(`${chapter}.红点`)]).toEqual(['第13篇 她上班了', '有']);
    bar.tap(chapter);
    const screen = await game.screen('ChapterTask');
    expect([screen.page('task_list.1.状态'), screen.page('task_list.2.状态')]).toEqual(['可领取', '已领取']);
    // One reward is still untaken, so that of the chapter is locked.
    expect(screen.at('btn_receive').enabled).toBe(false);

    // The order matters: taking the task's reward is what unlocks the chapter's button.
    for (const button of ['task_list.1.btn_receive', 'btn_receive']) {
        screen.tap(button);
        // The second tap must be swallowed while the first request runs.
        screen.tap(button);
        const rewards = await game.screen('ProxyRewardGet');
        // The end of a chapter is more than that of a task.
        const isEnd = button === 'btn_receive';
        expect(rewards.page('时刻')).toBe(isEnd ? '是' : '否');
        if (isEnd) expect(rewards.text('com_moment.text_words')).toContain('研究所的门再没锁过');
        // Closed by hand, so that the next round waits for a new reward screen.
        DI.CtrlMgr.CtrlTip.rewardGet.unload();
        await game.run(500);
    }
    expect(DI.ModelMgr.ModelChapterTask.curPieceId).toBe(CHAPTER + 1);
    expect(screen.text('text_chapter')).toBe('第14篇 好铁');
    expect(bar.text(`${chapter}.title`)).toBe('第14篇 好铁');
});

test('a task leads to its place in the city', async () => {
    const game = await TestGame.enter('city');
    const screen = await game.open('ChapterTask');
    const look = vi.spyOn(DI.CtrlMgr.CtrlMainCity.mainCityEcs, 'cameraAtMapPos');
    screen.tap('task_list.1.btn_goto');
    await game.run(1000);
    const { x, y } = DI.ModelMgr.ModelBuilding.getBuildingPoint('lot19')!;
    expect(look).toHaveBeenCalledExactlyOnceWith(x, y);
    // The dialog has to be gone once the player is led away.
    expect(screen.proxy.ui).toBeUndefined();
    vi.restoreAllMocks();
});

test.each([
    ['the bank to be opened', 2, 'lot17'],
    ['a house to be built', 4, 'lot1'],
    ['income to be collected', 5, 'lot7'],
])('a task that asks for %s leads there without a tutorial', async (_, row, point) => {
    const game = await TestGame.enter('new', (turn) => {
        turn.role.pieceId = 4;
        // One task is done, and stands above the others.
        addBuilding(turn, 300001, 7);
    });
    const screen = await game.open('ChapterTask');
    const look = vi.spyOn(DI.CtrlMgr.CtrlMainCity.mainCityEcs, 'cameraAtMapPos');
    // Row 1 is the finished task, which is why the table begins with row 2.
    screen.tap(`task_list.${row}.btn_goto`);
    await game.run(1000);
    const { x, y } = DI.ModelMgr.ModelBuilding.getBuildingPoint(point)!;
    expect(look).toHaveBeenCalledExactlyOnceWith(x, y);
    vi.restoreAllMocks();
});

test('a task that asks for higher buildings points at the one that lacks least', async () => {
    const game = await TestGame.enter('city', (turn) => {
        // Both are below the target of 465: level 20 lacks 445, level 30 lacks 435, so the
        // building on lot 4 is expected.
        Object.assign(addBuilding(turn, 300002, 1), { level: 20 });
        Object.assign(addBuilding(turn, 301002, 4), { level: 30 });
    });
    const screen = await game.open('ChapterTask');
    const point = vi.spyOn(DI.CtrlMgr.CtrlGoto, 'addCustomGuideCom').mockReturnValue();
    expect(screen.text('task_list.5.text_desc')).toBe('9座建筑达到465级');
    screen.tap('task_list.5.btn_goto');
    await game.run(1500);
    const city = DI.CtrlMgr.CtrlMainCity.mainCityEcs;
    expect(point).toHaveBeenCalledExactlyOnceWith(city.mainCityBaseMassSystem!.guide_getBuildingCom(4));
    vi.restoreAllMocks();
});
