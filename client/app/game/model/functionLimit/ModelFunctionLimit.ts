import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { isOpen } from './functionLimitRules';

/** Tells whether a feature is open to the player yet. */
export class ModelFunctionLimit extends ModelBehavior {
    static override readonly __cname = 'ModelFunctionLimit';

    /** With `showTip` the player reads why a feature is closed. One without a row is always open. */
    checkFunctionLimit(key: RefRows['functionLimit']['key'], showTip = false): boolean {
        const { ModelChapterTask, ModelRole } = DI.ModelMgr;
        const row = DI.Ref.RefMgrfunctionLimit.getRef('key', key);
        const isFree = isOpen(row, {
            pieceId: ModelChapterTask.curPieceId,
            getProperty: (id) => ModelRole.getPropertyById(id),
            isFinished: (taskId) => ModelChapterTask.isFinished(taskId),
        });
        if (!isFree && showTip) DI.showTip(row!.tips);
        return isFree;
    }
}
