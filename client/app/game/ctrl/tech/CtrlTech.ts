import { CtrlBehavior } from '../../CtrlBehavior';

/** The research institute. */
export class CtrlTech extends CtrlBehavior {
    static override readonly __cname = 'CtrlTech';
}
