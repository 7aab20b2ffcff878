import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Tech } from './LayerTech';
import { SoldierTech } from './PanelSoldierTech';

/** The research institute, and the technology of soldiers. */
export class CtrlTech extends CtrlBehavior {
    static override readonly __cname = 'CtrlTech';

    readonly tech = this.createUI(Tech);
    readonly soldierTech = this.createUI(SoldierTech);
}
