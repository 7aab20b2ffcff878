/*
 * Hands the PVE panel base the address of the victory layout, and nothing more.
 */
import { BattleUIPanelSystemPVE } from './BattleUIPanelSystemPVE';

/** A section is won. */
export class BattleUIWinSystemPVE extends BattleUIPanelSystemPVE {
    static override readonly __cname = 'BattleUIWinSystemPVE';
    protected readonly url = 'ui://战斗PVE/胜利_PVE';
}
