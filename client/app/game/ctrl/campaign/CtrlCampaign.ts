import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Duplicate } from './LayerDuplicate';

/** The hub of all campaigns and contests. */
export class CtrlCampaign extends CtrlBehavior {
    static override readonly __cname = 'CtrlCampaign';
    readonly duplicate = this.createUI(Duplicate);

    openCorpseInvasion(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    openLayerDuplicate(): void {
        this.duplicate.load();
    }
}
