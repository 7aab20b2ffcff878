import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The player's faction: its offices, treasury, cities and members. */
export class CtrlForce extends CtrlBehavior {
    static override readonly __cname = 'CtrlForce';
}
