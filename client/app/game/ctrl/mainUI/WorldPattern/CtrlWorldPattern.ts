import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** How the factions share the world, told when it changes. */
export class CtrlWorldPattern extends CtrlBehavior {
    static override readonly __cname = 'CtrlWorldPattern';
}
