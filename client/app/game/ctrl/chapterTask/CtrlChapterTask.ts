import { CtrlBehavior } from '../../CtrlBehavior';

/** The tasks of the current chapter. */
export class CtrlChapterTask extends CtrlBehavior {
    static override readonly __cname = 'CtrlChapterTask';
}
