/*
 * Enters a fresh game for each test, changes the role's tasks on the server side and checks what
 * the client's model makes of it. `change` has to be awaited before the model is read, as it also
 * runs the game on. The tests cover the order of a chapter's tasks and the step past the last
 * chapter.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const LAST_CHAPTER = 14;
const FIRST = 1_206_401;

let game: TestGame;

const change = (act: (turn: Turn) => void): Promise<void> => {
    game.world.game.change(act, DI.ModelMgr.ModelRole.CmdRole.id);
    return game.run(50);
};

beforeEach(async () => {
    game = await TestGame.enter('city');
    // Vitest runs the returned function after each test, so no spy on the shared `DI` outlives its
    // test.
    return () => vi.restoreAllMocks();
});

test('tasks whose rewards wait come first, those that are done with last', async () => {
    const { ModelChapterTask } = DI.ModelMgr;
    const finished = vi.spyOn(DI, 'showTaskFinishTip').mockReturnValue();
    const places = () => ModelChapterTask.getChapterTaskInfo().map((id) => id - FIRST + 1);
    await change(({ role }) => role.doneTasks.push(FIRST + 2, FIRST + 4));
    expect(finished.mock.calls).toEqual([['科技累计提升25级'], ['9座建筑达到465级']]);
    // Ids become places counted from 1: FIRST + 2 is 3 and FIRST + 4 is 5, so these two lead.
    expect(places()).toEqual([3, 5, 1, 2, 4, 6, 7]);

    let changes = 0;
    const hear = (): void => void changes++;
    DI.DIEvent.addEvent(DIEventType.chaptertask, game, hear);
    await game.while(ModelChapterTask.requestTaskTakeReward(FIRST + 2));
    DI.DIEvent.removeChapterTaskEvent(game, hear);
    // Once its reward is taken, 3 drops from the front to the end, with a single event.
    expect([places(), changes]).toEqual([[5, 1, 2, 4, 6, 7, 3], 1]);
    expect(UIMgr.instance.checkProxyByName('ProxyRewardGet')).toBe(true);
});

test('after the last chapter the game goes on without tasks', async () => {
    const { ModelChapterTask } = DI.ModelMgr;
    vi.spyOn(DI, 'showTaskFinishTip').mockReturnValue();
    await change(({ role }) => {
        for (const task of Object.values(role.tasks)) task.cmdTaskStatusEnum = 2;
    });
    const reply = await ask(ModelChapterTask.requestTaskTakePieceReward(LAST_CHAPTER));
    expect([reply?.pieceId, ModelChapterTask.curPieceId]).toEqual([15, 15]);
    // Chapter 15 lists no tasks, yet one from before must still count as finished.
    expect([ModelChapterTask.getChapterTaskInfo(), ModelChapterTask.isFinished(FIRST)]).toEqual([[], true]);
});

async function ask<T>(work: Promise<T>): Promise<T> {
    await game.while(work);
    return work;
}
