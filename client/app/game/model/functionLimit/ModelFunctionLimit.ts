import { DI } from '../../../controller/DI';
import type { RefRows } from '../../../generated/refGen/RefBase';
import { ModelBehavior } from '../../ModelBehavior';

type Condition = RefRows['functionLimit']['condition'][number];

/** Tells whether a feature is open to the player yet. */
export class ModelFunctionLimit extends ModelBehavior {
    static override readonly __cname = 'ModelFunctionLimit';

    override async enter(): Promise<void> {
        await DI.Ref.RefMgrfunctionLimit.preloadRef();
    }

    /** With `showTip` the player reads why a feature is closed. One without a row is always open. */
    checkFunctionLimit(key: string, showTip = false): boolean {
        const row = DI.Ref.RefMgrfunctionLimit.getRef('key', key);
        if (!row || row.condition.every(isMet)) return true;
        if (showTip) DI.showTip(row.tips);
        return false;
    }
}

function isMet({ type, subType, number = 0 }: Condition): boolean {
    const { ModelChapterTask, ModelRole } = DI.ModelMgr;
    switch (type) {
        case 'attribute':
            return Number(ModelRole.getPropertyById(subType)) >= number;
        case 'chapterPieceId':
            return ModelChapterTask.curPieceId > subType;
        case 'chapterTask':
            return ModelChapterTask.isFinished(subType);
        default:
            return false;
    }
}
