import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { CmdPveWeaponInfo } from '#protobuf/messages';
import { BattleUITask } from './LayerBattleUITask';
import { PveEditTeam } from './LayerPveEditTeam';

/** The menus of the defence line: gun, team, boxes and what it has earned. */
export class CtrlPve extends CtrlBehavior {
    static override readonly __cname = 'CtrlPve';

    readonly pveEditTeam = this.createUI(PveEditTeam);
    readonly battleUITask = this.createUI(BattleUITask);

    openLayerPveBox(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
    openLayerPveGunLvUp(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
    openLayerPveHangReward(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
    openLayerPveAutoAttack(_gun: CmdPveWeaponInfo): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
