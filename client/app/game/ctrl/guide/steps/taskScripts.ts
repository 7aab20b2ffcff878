import type { Steps } from '#framework/task/Coroutine';
import { UIMgr } from '#framework/layer/UIMgr';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { type Errand, isDone, taskToDo } from '../errands';
import { type Find, isOpen, type ScriptBase } from '../ScriptBase';
import { letFire } from './lineScripts';
import { commonScripts } from './commonScripts';

/** Milliseconds for which a player looks at a building before he is reminded of his tasks. */
const READING = 4000;

const { TaskStatus_complete, TaskStatus_uncomplete } = CmdTaskStatusEnum;
const statusOf = (taskId: number) => DI.ModelMgr.ModelChapterTask.getCmdTask(taskId)?.cmdTaskStatusEnum;
const first = (): number => DI.ModelMgr.ModelChapterTask.getChapterTaskInfo()[0] ?? 0;

/** What the player is after, if shots lead to it. Rewards that wait come first. */
function findShooting(): Errand | undefined {
    if (statusOf(first()) !== TaskStatus_uncomplete) return undefined;
    const { gunHits, lineSection } = enumCondition;
    const shoots = ({ completeCondition }: Errand): boolean =>
        [gunHits, lineSection].includes(completeCondition[0]!.type);
    return [DI.CtrlMgr.CtrlGuide.errand, taskToDo()].find((one) => one && shoots(one) && !isDone(one));
}

/** Opens the chapter window, from the bar of the defence line or of the city. */
function* openChapter(at: ScriptBase): Steps {
    yield* at.expect(() => isOpen('MainUITask'));
    yield* at.wait(300);
    yield* seeBars(at);
    const bar = isOpen('BattlePVE') ? 'BattleUITask' : 'MainUITask';
    yield* at.enter('ChapterTask', at.child(bar, '组件_篇章', 'btn_Chapter'), { isSpotlight: true });
}

/** They make way for the ring around a building: whoever looks at one for long is helped on. */
function* seeBars(at: ScriptBase): Steps {
    if (DI.CtrlMgr.CtrlMainUI.mainUITask.isVisibleExcludeFull) return;
    if (!at.isForce) yield* at.wait(READING);
    DI.DIEvent.dispatchEvent(DIEventType.touchStart);
}

/** Takes the reward of a task, and closes what shows it. */
function* take(at: ScriptBase, taskId: number, row: () => number): Steps {
    const isTaken = (): boolean => statusOf(taskId) !== TaskStatus_complete || !isOpen('ChapterTask');
    yield* at.tap(() => at.child('ChapterTask', 'task_list', row(), 'btn_receive')(), {}, isTaken);
    yield* at.letPass('ProxyRewardGet');
    yield* at.expect(() => isTaken());
    yield* at.wait(300);
}

/** The row of a task on the screen, from 1. */
const rowOf = (taskId: number) => (): number =>
    (DI.CtrlMgr.CtrlChapterTask.chapterTask.ui?.guide_taskItemIndex(taskId) ?? 0) + 1;

interface Receive {
    taskId: number;
    finishGuide?: number;
    /** 1: the tasks that follow, too, and on to the next that isn't done. */
    nextTask?: number;
    closeAll?: number;
}

/** Steps around the tasks of the chapters. */
export const taskScripts = {
    *receiveChapterTask(at: ScriptBase, { taskId, finishGuide, nextTask, closeAll }: Receive): Steps {
        // The rest is up to the player, if something comes between.
        if (finishGuide) commonScripts.finishGuide(at);
        if (!at.isForce) return;
        if (statusOf(taskId) === TaskStatus_complete) {
            yield* openChapter(at);
            yield* take(at, taskId, rowOf(taskId));
            if (nextTask) {
                while (statusOf(first()) === TaskStatus_complete && isOpen('ChapterTask')) {
                    yield* take(at, first(), () => 1);
                }
                if (statusOf(first()) === TaskStatus_uncomplete) {
                    const next = at.child('ChapterTask', 'task_list', 1, 'btn_goto');
                    yield* at.tap(next, {}, () => !isOpen('ChapterTask'));
                }
            }
        }
        if (!closeAll) return;
        yield* at.leave('ChapterTask');
        UIMgr.instance.unLoadAll();
    },

    *reveiveChapter(at: ScriptBase): Steps {
        const { ModelChapterTask } = DI.ModelMgr;
        const chapter = ModelChapterTask.curPieceId;
        const isOver = (): boolean => ModelChapterTask.curPieceId !== chapter;
        yield* openChapter(at);
        yield* at.tap(at.child('ChapterTask', 'btn_receive'), {}, isOver);
        yield* at.letPass('ProxyRewardGet');
        yield* at.expect(isOver);
        UIMgr.instance.unLoadAll();
    },

    /** Leads to whatever the chapter asks for next. */
    *guideChapterTask(at: ScriptBase): Steps {
        const shooting = findShooting();
        if (shooting && isOpen('BattlePVE') && !isOpen('ChapterTask')) {
            return yield* letFire(at, () => isDone(shooting));
        }
        yield* openChapter(at);
        const isClosed = (): boolean => !isOpen('ChapterTask');
        const wayOut: Find = () => {
            const task = taskToDo();
            if (!task) return at.child('ChapterTask', 'btn_receive')();
            const button = statusOf(task.id) === TaskStatus_complete ? 'btn_receive' : 'btn_goto';
            return at.child('ChapterTask', 'task_list', rowOf(task.id)(), button)();
        };
        yield* at.tap(wayOut, {}, isClosed);
    },

    /** Shows rewards that the section's end brings. */
    *showGetReward(at: ScriptBase, rewards: Parameters<typeof DI.CtrlMgr.CtrlTip.showRewardGet>[0]): Steps {
        DI.CtrlMgr.CtrlTip.showRewardGet(rewards);
        yield* at.letPass('ProxyRewardGet');
        if (DI.CtrlMgr.CtrlTip.checkShowHeroEff(rewards)) yield* at.wait(2000);
    },
    *checkCloseRewardGet(at: ScriptBase): Steps {
        yield* at.wait(1000);
        if (!isOpen('ProxyRewardGet')) return;
        yield* at.free(() => !isOpen('ProxyRewardGet'));
        UIMgr.instance.unLoadAll();
        yield* at.wait(200);
    },
};
