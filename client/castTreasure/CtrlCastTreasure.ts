import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { CastTreasureMain } from './LayerCastTreasureMain';

/** The lottery in which a suit is cast. */
export class CtrlCastTreasure extends CtrlBehavior {
    static override readonly __cname = 'CtrlCastTreasure';
    private readonly castTreasureMain = this.createUI(CastTreasureMain);

    openLayerCastTreasureMain(): void {
        this.castTreasureMain.load();
    }
}
