import { ModelBehavior } from '../../ModelBehavior';

/** The chapters that lead through the first weeks, and the tasks in them. There are none yet. */
export class ModelChapterTask extends ModelBehavior {
    static override readonly __cname = 'ModelChapterTask';
    /** The chapter that the player is in. */
    readonly curPieceId: number = 0;

    isFinished(_taskId: number): boolean {
        return false;
    }
}
