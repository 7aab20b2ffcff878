import { CtrlBehavior } from '../CtrlBehavior';

/** Tells screens which badges have changed. */
export class CtrlRedDot extends CtrlBehavior {
    static override readonly __cname = 'CtrlRedDot';
}
