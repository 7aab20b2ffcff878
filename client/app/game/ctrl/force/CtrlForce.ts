import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ForceExchequer } from './PanelForceExchequer';
import { ForceMain } from './LayerForceMain';

/** The player's faction: its offices, treasury, cities and members. */
export class CtrlForce extends CtrlBehavior {
    static override readonly __cname = 'CtrlForce';
    private readonly _forceMain = this.createUI(ForceMain);
    private readonly _forceExchequer = this.createUI(ForceExchequer);

    openLayerForceMain(): void {
        this._forceMain.load();
    }
    openLayerExchequer(): void {
        this._forceExchequer.load();
    }
}
