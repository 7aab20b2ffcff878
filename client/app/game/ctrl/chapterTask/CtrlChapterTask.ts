import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ChapterTask } from './LayerChapterTask';

/** The tasks of the current chapter. */
export class CtrlChapterTask extends CtrlBehavior {
    static override readonly __cname = 'CtrlChapterTask';
    readonly chapterTask = this.createUI(ChapterTask);
}
