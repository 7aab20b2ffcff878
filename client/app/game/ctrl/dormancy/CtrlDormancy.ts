import { CtrlBehavior } from '../../CtrlBehavior';

/** The sleep pods, from which heroes are drawn. */
export class CtrlDormancy extends CtrlBehavior {
    static override readonly __cname = 'CtrlDormancy';
}
