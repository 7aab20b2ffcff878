import type { RefRows } from '#app/generated/refGen/RefBase';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { DI } from '#app/controller/DI';

interface Chapter {
    ref: RefRows['pieceChapter'];
    /** What waits for the player comes first. */
    taskIds: readonly number[];
    /** So many rewards have been taken; with the last one, that of the chapter can be. */
    done: number;
    /** A reward waits to be taken. */
    isWaiting: boolean;
}

/** How far the player has come in his chapter. After the last one there is none. */
export function getChapter(): Chapter | undefined {
    const { ModelChapterTask } = DI.ModelMgr;
    const ref = DI.Ref.RefMgrpieceChapter.getRef('id', ModelChapterTask.curPieceId);
    if (!ref) return undefined;
    const taskIds = ModelChapterTask.getChapterTaskInfo();
    const countOf = (status: CmdTaskStatusEnum): number =>
        taskIds.filter((id) => ModelChapterTask.getCmdTask(id)?.cmdTaskStatusEnum === status).length;
    const done = countOf(CmdTaskStatusEnum.TaskStatus_reward);
    return {
        ref,
        taskIds,
        done,
        isWaiting: done === taskIds.length || countOf(CmdTaskStatusEnum.TaskStatus_complete) > 0,
    };
}
