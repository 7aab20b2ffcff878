import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Forging, strengthening and wearing equipment. */
export class CtrlEquip extends CtrlBehavior {
    static override readonly __cname = 'CtrlEquip';

    openLayerEquipInfo(equipId: number): void {
        DI.CtrlMgr.CtrlBag.showItmeTips({ resId: equipId });
    }
}
