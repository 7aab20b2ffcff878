import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The player's page, his settings and other players' pages. */
export class CtrlRole extends CtrlBehavior {
    static override readonly __cname = 'CtrlRole';
}
