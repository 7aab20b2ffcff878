import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ForceMain } from './LayerForceMain';

/** The player's faction: its offices, treasury, cities and members. */
export class CtrlForce extends CtrlBehavior {
    static override readonly __cname = 'CtrlForce';
    private readonly _forceMain = this.createUI(ForceMain);

    openLayerForceMain(): void {
        this._forceMain.load();
    }
}
