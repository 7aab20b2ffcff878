import { CtrlBehavior } from '../../CtrlBehavior';

/** The shops for the game's own currencies. */
export class CtrlShop extends CtrlBehavior {
    static override readonly __cname = 'CtrlShop';
}
