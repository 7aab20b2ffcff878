/*
 * Gives the rest of the game one place from which to open the faction's screens. Each screen has a
 * proxy that is made together with the controller, and each method just loads its own; no
 * parameters are passed and no other state is kept.
 */
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ForceExchequer } from './PanelForceExchequer';
import { ForceZombieAttack } from './rallies/PanelForceZombieAttack';
import { ForceBuff } from './LayerForceBuff';
import { KingRank } from './LayerKingRank';
import { ForceMain } from './LayerForceMain';

/** The player's faction: its offices, treasury, cities and members. */
export class CtrlForce extends CtrlBehavior {
    static override readonly __cname = 'CtrlForce';
    /**
     * Made once and reused, so opening a screen again loads the same proxy instead of a new one.
     */
    private readonly _forceMain = this.createUI(ForceMain);
    private readonly _forceExchequer = this.createUI(ForceExchequer);
    private readonly _forceZombie = this.createUI(ForceZombieAttack);
    private readonly _kingRank = this.createUI(KingRank);
    private readonly _forceBuff = this.createUI(ForceBuff);

    openLayerForceMain(): void {
        this._forceMain.load();
    }
    openLayerExchequer(): void {
        this._forceExchequer.load();
    }
    openLayerZombie(): void {
        this._forceZombie.load();
    }
    openKingRank(): void {
        this._kingRank.load();
    }
    openForceBuff(): void {
        this._forceBuff.load();
    }
}
