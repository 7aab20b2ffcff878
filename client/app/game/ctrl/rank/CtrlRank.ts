import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** All rankings. */
export class CtrlRank extends CtrlBehavior {
    static override readonly __cname = 'CtrlRank';
}
