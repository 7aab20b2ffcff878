import { CtrlBehavior } from '../../CtrlBehavior';

/** Talking to the world and to the own faction. */
export class CtrlChat extends CtrlBehavior {
    static override readonly __cname = 'CtrlChat';
}
