import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The season pass. */
export class CtrlBounty extends CtrlBehavior {
    static override readonly __cname = 'CtrlBounty';
}
