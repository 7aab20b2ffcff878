import { CtrlBehavior } from '../../CtrlBehavior';

/** The bars, buttons and counters around the city and the world. */
export class CtrlMainUI extends CtrlBehavior {
    static override readonly __cname = 'CtrlMainUI';
}
