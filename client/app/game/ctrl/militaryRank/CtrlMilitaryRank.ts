import { CtrlBehavior } from '../../CtrlBehavior';

/** Military ranks and the privileges that come with them. */
export class CtrlMilitaryRank extends CtrlBehavior {
    static override readonly __cname = 'CtrlMilitaryRank';
    /** 1: heroes may use tactics. No privilege can be had yet. */
    readonly strategy: number = 0;
}
