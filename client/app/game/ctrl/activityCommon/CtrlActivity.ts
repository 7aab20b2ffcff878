import { CtrlBehavior } from '../../CtrlBehavior';

/** Activities and welfare, each in its window. */
export class CtrlActivity extends CtrlBehavior {
    static override readonly __cname = 'CtrlActivity';
}
