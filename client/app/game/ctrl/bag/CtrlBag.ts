import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ItemInfo, type ShownGoods } from './PanelItemInfo';

/** The bag, and what its items do. */
export class CtrlBag extends CtrlBehavior {
    static override readonly __cname = 'CtrlBag';
    /** The bag's screen. There is none yet. */
    readonly BagMain = { load: (): void => DI.CtrlMgr.CtrlTip.showNotOpen() };
    private readonly itemInfo = this.createUI(ItemInfo);

    /** Tells what goods of any kind are. */
    showItmeTips(cmdItem: ShownGoods): void {
        this.itemInfo.load({ cmdItem });
    }

    showSkillInfo(skill: ShownGoods): void {
        this.showItmeTips(skill);
    }
}
