import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The mailbox. */
export class CtrlMail extends CtrlBehavior {
    static override readonly __cname = 'CtrlMail';
}
