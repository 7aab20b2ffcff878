import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The teams that march through the world. */
export class CtrlBattleFormation extends CtrlBehavior {
    static override readonly __cname = 'CtrlBattleFormation';
}
