import { CtrlBehavior } from '../../CtrlBehavior';

/** All rankings. */
export class CtrlRank extends CtrlBehavior {
    static override readonly __cname = 'CtrlRank';
}
