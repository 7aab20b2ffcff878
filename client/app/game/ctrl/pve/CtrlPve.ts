import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The menus of the defence line: gun, team, boxes and what it has earned. */
export class CtrlPve extends CtrlBehavior {
    static override readonly __cname = 'CtrlPve';

    openLayerPveBox(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
    openLayerPveGunLvUp(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
    openLayerPveHangReward(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
