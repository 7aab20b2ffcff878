import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { BattleFormationEditTeam } from './LayerBattleFormationEditTeam';
import { BattleFormationAttack, BattleFormationRetreat } from './LayerBattleFormationRetreat';
import { BattleFormationSpeedUp, GuideBattleFormationSpeedUp } from './LayerBattleFormationSpeedUp';

/** The teams that march through the world: who leads them, how they hurry, and how they get out of a battle. */
export class CtrlBattleFormation extends CtrlBehavior {
    static override readonly __cname = 'CtrlBattleFormation';

    readonly battleFormationAttack = this.createUI(BattleFormationAttack);
    readonly battleFormationRetreat = this.createUI(BattleFormationRetreat);
    readonly battleFormationSpeedUp = this.createUI(BattleFormationSpeedUp);
    readonly battleFormationEditTeam = this.createUI(BattleFormationEditTeam);
    readonly guideBattleFormationEditTeam = this.createUI(GuideBattleFormationSpeedUp);
}
